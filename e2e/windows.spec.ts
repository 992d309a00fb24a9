import { expect, type Layout, test } from './player.ts';

/** Upright, on their side, zoomed, and large. */
const WINDOWS: Record<Layout, [width: number, height: number][]> = {
  w320: [
    [320, 480],
    [320, 150],
    [568, 320],
  ],
  w768: [
    [768, 520],
    [1024, 768],
  ],
  browser: [
    [911, 512],
    [1920, 950],
    [820, 1180],
  ],
};

for (const [layout, windows] of Object.entries(WINDOWS) as [Layout, (typeof WINDOWS)[Layout]][]) {
  test(`on ${layout} the first buttons are in sight and large enough in every window`, async ({ player }) => {
    const { page } = player;
    await player.sitDown(layout);
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await page.goto('/');
    await player.expectChoice();
    for (const [width, height] of windows) {
      await page.setViewportSize({ width, height });
      for (const name of ['Log in', 'Create your avatar', 'Choose language', 'For parents']) {
        const button = page.getByRole('button', { name });
        await expect(button, `${name} in ${width} x ${height}`).toBeInViewport({ ratio: 1 });
        const box = await button.boundingBox();
        expect(Math.min(box?.width ?? 0, box?.height ?? 0), name).toBeGreaterThanOrEqual(44);
        await button.click({ trial: true }); // nothing lies over it
      }
    }
  });
}
