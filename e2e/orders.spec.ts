/*
 * Has the realm do to a client what can go wrong on a line: throw it out, cut it off, close it
 * with a reason, refuse it or be out of reach. Each test sets up the trouble through the control
 * calls and then checks what the player is told and whether the client starts again. Troubles that
 * concern the very first connection are set up before the page is opened.
 */
import { PASSWORD } from '../realm/testing/password.ts';
import { control } from './control.ts';
import { expect, Player, test } from './player.ts';

test('a player who is thrown out hears why, and the client starts again', async ({ player }) => {
  const { page, origin } = player;
  await page.goto('/');
  await player.logIn('Marble Bee');
  await player.expectToBeIn();
  // The listener has to stand before the kick, since the alert can come before that call has
  // returned.
  const told = page.waitForEvent('dialog');
  await control(origin, 'kick', { who: 'Marble Bee', message: 'Time for a break.' });
  const dialog = await told;
  expect(dialog.message()).toBe('Time for a break.');
  await dialog.accept();
  await player.expectReload('11');
});

test('logging in elsewhere asks here what to do', async ({ player, browser }) => {
  await player.page.goto('/');
  await player.logIn('Paper Fish');
  await player.expectToBeIn();
  // A page made by the browser itself has its own storage, so it counts as a different device and
  // shares no login with the first.
  const elsewhere = await browser.newPage();
  await elsewhere.goto(player.origin);
  await elsewhere.getByRole('button', { name: 'Log in' }).click();
  await new Player(elsewhere, 'elsewhere', player.origin).fillIn('Paper Fish', PASSWORD);
  await expect(player.page.getByRole('dialog')).toBeVisible();
  await elsewhere.close();
});

test('a line that is cut mends itself, and what was asked meanwhile is answered', async ({ player }) => {
  const { page, origin, who } = player;
  await page.goto('/');
  await player.expectChoice();
  // With the login's answer held back, the cut is sure to fall between question and answer.
  await control(origin, 'hold', { who, name: 'landingpage.login' });
  await player.logIn('Plum Comet');
  await control(origin, 'cut', { who });
  await control(origin, 'calm', { who }); // the answer finds nobody, or comes only now
  await player.expectToBeIn();
});

test('a server that ends its service says so and stays away', async ({ player }) => {
  const { page, origin, who } = player;
  await page.goto('/');
  await player.expectChoice();
  // The code is 4000 here and in the next test; the reason makes the difference. With this one the
  // client stays and shows its status, with autoReload it starts again.
  await control(origin, 'close', { who, code: 4000, reason: { shutdownLumt: 1097 } });
  await expect(page.locator('#pipe-status')).toContainText('Unable to connect');
});

test('a server that restarts has the client start again', async ({ player }) => {
  const { page, origin, who } = player;
  await page.goto('/');
  await player.expectChoice();
  await control(origin, 'close', { who, code: 4000, reason: { autoReload: true } });
  await player.expectReload('4000');
  await player.expectChoice();
});

test('a server that refuses the client says why, and its button tries again', async ({ player }) => {
  const { page, origin, who } = player;
  const refusal = { success: false, errorText: 'This community is being sewn anew.' };
  // The fields replace those in the answer to the session request, which the page makes while it
  // loads.
  await control(origin, 'change', { who, name: '/session', fields: refusal });
  const told = new Promise<string>((resolve) => {
    page.once('dialog', (dialog) => {
      resolve(dialog.message());
      void dialog.accept(); // the page does not finish loading before
    });
  });
  await page.goto('/');
  expect(await told).toBe('This community is being sewn anew.');
  await player.expectChoice();
});

test('who can reach the server by no way hears so, and decides when to try again', async ({ player }) => {
  const { page, origin, who } = player;
  // Both addresses are shut, as with one left open the client could still get through by it.
  for (const address of ['/pipe', '/conn']) await control(origin, 'shut', { who, address });
  const told = new Promise<{ words: string; starts: number }>((resolve) => {
    page.once('dialog', (dialog) => {
      // The number of sessions is taken at the moment of the alert. One means that the client had
      // not started over by itself before it told the player.
      resolve({ words: dialog.message(), starts: player.sessions.length });
      // The realm is put right before the alert is accepted, because accepting sets off the new
      // start, which has to succeed.
      void control(origin, 'calm', { who }).then(() => dialog.accept());
    });
  });
  await page.goto('/');
  const words = "We can't reach Tesku right now. Please try again in a little while.";
  expect(await told).toEqual({ words, starts: 1 });
  await player.expectReload('3');
  await player.expectChoice();
});
