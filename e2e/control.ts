import type { BrowserContext } from '@playwright/test';
import type { Commands, Results } from '../realm/control/commands.ts';

/** Gives the realm at `origin` a command through its control door: `await control(origin, 'cut', { who: 'Teal Fox' })`. */
export async function control<Name extends keyof Commands>(
  origin: string,
  name: Name,
  command: Commands[Name],
): Promise<Results[Name]> {
  const answer = await fetch(new URL('/control', origin), {
    method: 'POST',
    body: JSON.stringify({ do: name, ...command }),
  });
  if (!answer.ok) throw new Error(`${name}: ${await answer.text()}`);
  return (await answer.json()) as Results[Name];
}

/** Gives a browser a name by which commands find it, also before anybody has logged in there. */
export async function label(context: BrowserContext, origin: string, who: string): Promise<void> {
  await context.addCookies([{ name: 'realm_label', value: who, url: origin }]);
}
