/*
 * Checks that the landing page fits its windows. The first group of tests walks each layout
 * through several window sizes on one loaded page and measures four buttons. The second opens a
 * context for each device, with touch and its own user agent, and measures zoom and overflow both
 * ways up.
 */
import { expect, type Layout, press, test } from './player.ts';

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
    const page = await player.sitDown(layout);
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await page.goto('/');
    await player.expectChoice();
    for (const [width, height] of windows) {
      // The page is not loaded again between sizes, so the layout has to follow the change by
      // itself.
      await page.setViewportSize({ width, height });
      for (const name of ['Log in', 'Create your avatar', 'Choose language', 'For parents']) {
        const button = page.getByRole('button', { name });
        await expect(button, `${name} in ${width} x ${height}`).toBeInViewport({ ratio: 1 });
        const box = await button.boundingBox();
        // The shorter side counts: a button of 120 x 40 fails with 40. A button without a box
        // counts as 0 and fails, too.
        expect(Math.min(box?.width ?? 0, box?.height ?? 0), name).toBeGreaterThanOrEqual(44);
        await press(button, { trial: true }); // nothing lies over it
      }
    }
  });
}

const DEVICES = {
  'an iPhone': { width: 390, height: 750, userAgent: '(iPhone; CPU iPhone OS 17_0 like Mac OS X) Mobile/15E148' },
  'an older iPhone': { width: 375, height: 553, userAgent: '(iPhone; CPU iPhone OS 15_0 like Mac OS X) Mobile/15E148' },
  'an older iPad': { width: 768, height: 954, userAgent: '(iPad; CPU OS 15_5 like Mac OS X) Mobile/15E148' },
  'an iPad': { width: 820, height: 1100, userAgent: '(Macintosh; Intel Mac OS X 10_15_7) Version/17.0' },
  'an Android phone': { width: 412, height: 780, userAgent: '(Linux; Android 14; Pixel 8) Chrome/126.0.0.0 Mobile' },
  'an Android tablet': { width: 800, height: 1200, userAgent: '(Linux; Android 14; SM-X200) Chrome/126.0.0.0' },
};

for (const [device, { width, height, userAgent }] of Object.entries(DEVICES)) {
  test(`${device} shows the whole page in its real size, upright and on its side`, async ({ player, browser }) => {
    const context = await browser.newContext({
      baseURL: player.origin,
      userAgent: `Mozilla/5.0 ${userAgent}`,
      viewport: { width, height },
      isMobile: true,
      hasTouch: true,
    });
    const page = await context.newPage();
    // Taken away before the page's own scripts run, so the client has to tell upright from
    // sideways without screen.orientation. The word in the device's name decides, so renaming a
    // device can change its test.
    if (device.includes('older')) await page.addInitScript('delete Screen.prototype.orientation');
    await page.goto('/');
    const scale = () => page.evaluate(() => (window.visualViewport?.scale ?? 0) * 100);
    const beside = () => page.evaluate(() => window.innerWidth - (window.visualViewport?.width ?? 0));
    // How far the document reaches beyond the window's lower edge. Less than 2 is let through,
    // which leaves room for rounding.
    const below = () => page.evaluate(() => document.documentElement.scrollHeight - window.innerHeight);
    for (const size of [
      { width, height },
      { width: height, height: width },
    ]) {
      await page.setViewportSize(size);
      // Allows a zoom between 99 and 131 percent, both excluded: 100 is 15 away from 115 and
      // passes, 132 is 17 away and fails. Polling gives the page time to adapt to the new size
      // before the two single measurements below.
      await expect.poll(async () => Math.abs((await scale()) - 115)).toBeLessThan(16);
      expect(await beside()).toBeLessThan(2);
      expect(await below()).toBeLessThan(2);
    }
    await context.close();
  });
}
