/*
 * Holds back or breaks off the request for one page's script, to see what the client shows
 * meanwhile. The first test leaves the waiting page and returns before the script is let through;
 * the second lets it fail and then tries again.
 */
import { expect, test } from './player.ts';

const SCRIPT = /\/shared\/MediaPageController-.+\.js$/;

test('a page whose script is late turns the spool, starts at once when it comes, and concerns nobody who has left', async ({
  player,
}) => {
  const page = await player.sitDown('w320');
  // Does nothing until the script is asked for; the route then puts in its place a function that
  // lets that request go on.
  let arrive = () => undefined as void;
  await page.route(SCRIPT, (route) => {
    arrive = () => void route.continue();
  });
  await page.goto('/');
  await player.logIn('Teal Fox');
  await player.expectToBeIn();
  const area = page.locator('#contentarea');
  const open = (address: string) => page.evaluate(`pavrin.navigateTo('/${address}.fjor')`);
  await open('media/media');
  await expect(area).toHaveClass(/pavrin_loading/);
  // Leaving must end the loading sign although the script is still held back.
  await open('walls/wallg');
  await expect(area).not.toHaveClass(/pavrin_loading/);
  await open('media/media');
  await expect(page.locator('#mediapage')).toBeAttached();
  arrive();
  await expect(page.getByRole('tab').first()).toBeVisible();
  await expect(area).not.toHaveClass(/pavrin_loading/);
  await expect(area.locator('.mediapage-sheet')).toHaveCSS('display', 'flex');
});

test('who hears that a page has not come is at the same page after the next start', async ({ player }) => {
  const { page } = player;
  await page.route(SCRIPT, (route) => route.abort());
  await player.enter('browser', 'Velvet Frog');
  await page.evaluate("pavrin.navigateTo('/media/media.fjor')");
  await expect(page.locator('.load-failure')).toContainText('Check your internet connection');
  // The block has to go before the button is pressed, or the next attempt would fail like the
  // first.
  await page.unroute(SCRIPT);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('tab').first()).toBeVisible();
});
