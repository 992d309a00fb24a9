import type { Locator } from '@playwright/test';
import type { Player } from './player.ts';

/** With a finger, wherever it flies by now. Its banner, if it has one, is behind it. */
export async function tapInFlight({ page }: Player, bird: Locator): Promise<void> {
  const screen = page.viewportSize() ?? { width: 0, height: 0 };
  for (;;) {
    const { x = 0, y = 0, width = 0, height = 0 } = (await bird.boundingBox()) ?? {};
    const centre = x + width / 2;
    if (centre > 40 && centre < screen.width - 40) {
      await page.touchscreen.tap(centre, y + height / 2);
      return;
    }
    await page.waitForTimeout(100);
  }
}
