import { expect, test } from './player.ts';

test('whatever does not arrive at the start is told, and the next try works', async ({ player }) => {
  test.slow(); // the client starts five times
  const { page } = player;
  const told: string[] = [];
  page.on('dialog', (dialog) => {
    told.push(dialog.message());
    void dialog.accept();
  });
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
  expect(told).toEqual([offline, offline, offline, 'Loading templates error', offline, offline]);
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
  const visit = player.page.goto('/');
  const dialog = await told;
  expect(dialog.message()).toBe('Web storage not supported by your browser');
  await dialog.accept();
  await visit;
});
