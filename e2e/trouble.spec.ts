/*
 * Breaks the start of the client in three ways and checks what the player is told: files that do
 * not arrive, a request that is refused, and storage that throws. The words are gathered from
 * browser dialogs, which have to be accepted, since an open dialog holds up the page. Each failure
 * is arranged before the step that runs into it.
 */
import { control } from './control.ts';
import { expect, test } from './player.ts';

test('whatever does not arrive at the start is told, and the next try works', async ({ player }) => {
  test.slow(); // the client starts five times
  const { page } = player;
  const told: string[] = [];
  page.on('dialog', (dialog) => {
    told.push(dialog.message());
    void dialog.accept();
  });
  // Only the first request for the file is aborted; the route is then used up, so the client's
  // next try gets through.
  const fails = async (file: string) => {
    await page.route(
      ({ pathname }) => pathname === file,
      (route) => route.abort(),
      { times: 1 },
    );
  };
  for (const file of [
    '/main_browser.css',
    '/framework/outerframe.fjor',
    '/landingpage/landingpage.fjor',
    '/templates/overlayTemplates.fjor',
  ]) {
    await fails(file);
    await page.goto('/');
    await player.expectChoice();
  }
  await fails('/landingpage/loginpage.fjor');
  await page.getByRole('button', { name: 'Log in' }).click();
  await fails('/framework/framewithfriendbar.fjor');
  await player.logIn('Velvet Frog');
  await player.expectToBeIn();
  const offline = 'Unable to connect with the server.\nCheck your internet connection and try again.';
  // Six failures give six messages in the order they were arranged: four files at the start, then
  // the login page and the frame. The templates, fourth, have words of their own.
  expect(told).toEqual([offline, offline, offline, 'Loading templates error', offline, offline]);
});

test('whoever signs up or logs in reads when a part of the world does not start, and which; the next start works', async ({
  player,
}) => {
  const { page } = player;
  const told: string[] = [];
  page.on('dialog', (dialog) => {
    told.push(dialog.message());
    void dialog.accept();
  });
  const refuse = () => control(player.origin, 'refuse', { who: player.who, name: 'petsystem.get', fields: {} });
  await refuse();
  await page.goto('/');
  await page.getByRole('button', { name: 'Create your avatar' }).click();
  await expect.poll(() => told.length).toBe(1);
  // Arranged anew only after the first message has come, so that this refusal meets the login and
  // not the sign-up.
  await refuse();
  await player.expectChoice();
  await player.logIn('Velvet Frog');
  await expect.poll(() => told.length).toBe(2);
  await player.expectToBeIn();
  for (const words of told)
    expect(words).toMatch(/^Something went wrong while Tesku was starting.*\(code \d+\/\d+\)$/s);
});

test('a browser without storage hears why it stays outside', async ({ player }) => {
  await player.page.addInitScript(() => {
    const denied = {
      get() {
        throw new DOMException('Access is denied', 'SecurityError');
      },
    };
    Object.defineProperties(window, { localStorage: denied, sessionStorage: denied });
  });
  const told = player.page.waitForEvent('dialog');
  // Not awaited yet: the dialog can hold up loading, so the visit may end only once it is
  // accepted.
  const visit = player.page.goto('/');
  const dialog = await told;
  expect(dialog.message()).toBe('Web storage not supported by your browser');
  await dialog.accept();
  await visit;
});
