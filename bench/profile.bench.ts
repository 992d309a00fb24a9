import { heapOf, inBrowser } from './inBrowser.ts';
import type { Comparison } from './main.ts';

const STYLES = ['framework/kit/tokens', 'framework/kit/base', 'framework/kit/cards', 'screens/profile/profile'];
const ROUNDS = 60;

/** What a profile costs beside React rendering the same elements, and what many of them leave behind. */
export function compare(): Promise<Comparison> {
  const styles = STYLES.map((name) => `client/${name}.css`);
  return inBrowser('profile.ts', styles, async (tab, devtools) => {
    const run = (call: string) => tab.evaluate<number>(`measurements.${call}`);
    await run('start()');
    // They take turns, and the fastest round counts: other work only adds to it.
    let [ours, react] = [Infinity, Infinity];
    for (let i = 0; i < ROUNDS; i++) {
      ours = Math.min(ours, await run("showTen('ours')"));
      react = Math.min(react, await run("showTen('react')"));
    }
    await run('visit(0, 10)');
    const ten = await heapOf(devtools);
    await run('visit(10, 50)');
    const fifty = await heapOf(devtools);
    return {
      title: 'Profiles',
      results: {
        'ten shown, beside React': {
          ours: `${ours.toFixed(1)} ms`,
          beside: `${react.toFixed(1)} ms`,
          times: (ours / react).toFixed(2),
        },
        'heap after fifty, beside that after ten': {
          ours: `${fifty.toFixed(0)} kB`,
          beside: `${ten.toFixed(0)} kB`,
          times: (fifty / ten).toFixed(2),
        },
      },
    };
  });
}
