/*
 * Plays three stories through the browser: a friend request sent from the finder, school details
 * entered and deleted again, and a warning followed by a time-out. What the client tells by a
 * native alert is caught by a promise that is set up before the press that brings the alert about,
 * and awaited after it. Where a second party is needed, a scripted client or a second browser logs
 * in to the same realm. The school story starts a realm of its own and closes it whatever happens.
 */
import type { Locator } from '@playwright/test';
import { TestClient } from '../realm/testing/TestClient.ts';
import { ownRealm } from './ownRealm.ts';
import { expect, Player, press, test } from './player.ts';

/**
 * Overlays can lie on top of one another, and the last in the document is taken. The locator looks
 * anew at each use, so the same call finds a dialog that has opened since.
 */
const dialog = ({ page }: Player): Locator => page.locator('#overlayContainer').getByRole('dialog').last();
const button = (player: Player, name: string): Locator => dialog(player).getByRole('button', { name, exact: true });
const openFinder = ({ page }: Player): Promise<void> =>
  press(page.locator('#contentarea').getByRole('button', { name: 'Friend finder' }));

/** What the client tells next in the browser's own words. */
const told = async ({ page }: Player): Promise<string> => {
  // Waiting starts when the function is called, not when its promise is awaited. Call it before
  // the action, or an alert that comes quickly is missed.
  const alert = await page.waitForEvent('dialog', { timeout: 60_000 });
  const words = alert.message();
  await alert.accept();
  return words;
};

// One wait for an alert may already last 60 seconds, so a test with several of them needs more
// than the usual time.
test.beforeEach(() => test.setTimeout(180_000));

test('on a phone somebody who likes the same things becomes a friend', async ({ player: fox }) => {
  await fox.enter('w320', 'Teal Fox');
  await openFinder(fox);
  await expect(dialog(fox)).toContainText('+ 2 more', { timeout: 15_000 });
  const rows = dialog(fox).locator('.finder-choose');
  const name = (await rows.first().locator('.accountName').textContent()) ?? '';
  // The first row is pressed once and the second twice, so the second press on row 1 takes back
  // the first one. The request checked below is the one to the first row's player, whose name was
  // read above.
  for (const row of [0, 1, 1]) await press(rows.nth(row));
  // Not awaited yet: the press has to happen while the alert is being listened for. An open alert
  // also holds up the page until it is accepted, which this promise does.
  const sent = told(fox);
  await press(button(fox, 'Send requests'));
  expect(await sent).toBe('Your friend requests have been sent.');

  const friend = await TestClient.play(Number(new URL(fox.origin).port), name);
  const { accounts } = await friend.ask('friendbar.account.search', { index: 0, amount: 1, search: 'Teal Fox' });
  // The answer names the request by the account id of the one who asked, hence the search for Teal
  // Fox. If the search finds nobody, the id sent is 0.
  await friend.ask('friendship.request.respond', {
    requestId: accounts[0]?.accountId ?? 0,
    accepted: true,
    msgId: 0,
  });
  await press(fox.page.locator('#frame .topbarStatic').getByRole('button', { name: 'Friends' }));
  await expect(fox.page.locator('.friendlist:visible')).toContainText(name);
});

test('on a tablet a child finds their class, and can take the details back', async ({ player }) => {
  const realm = await ownRealm({ REALM_INTERESTS: '0' });
  try {
    // The same browser page is used, but with the origin of the new realm, so that everything
    // below talks to that one.
    const fox = new Player(player.page, player.who, realm.origin);
    await fox.enter('w768', 'Teal Fox');
    await openFinder(fox);
    await press(button(fox, 'Add school'));
    // The letters are typed one by one, as suggestions follow the typing; three of them have to be
    // enough to offer the school.
    await dialog(fox).getByLabel('Name of your school').pressSequentially('spo');
    await press(button(fox, 'Spool Hill School'));
    await dialog(fox).getByLabel('Grade').selectOption('Grade 5');
    await dialog(fox).getByLabel('Class').selectOption('B');
    // The tag is meant to come out as plain characters. If the name were put into the page as
    // HTML, the text checked further down would lack it.
    await dialog(fox).getByLabel('First name only').fill('<b>Signe');
    await press(button(fox, 'Save'));
    await expect(dialog(fox).locator('.finder-band').first()).toHaveText(/Grade 5 B/);
    const badge = fox.page.getByText('School bell');
    await expect(badge).toBeVisible({ timeout: 15_000 });
    // Escape has to take away the badge alone: the finder beneath must still be open for its Close
    // button to be pressed afterwards.
    await fox.page.keyboard.press('Escape');
    await expect(badge).toBeHidden();
    await press(button(fox, 'Close'));

    await press(fox.page.locator('#contentarea').getByRole('button', { name: 'Settings' }));
    await press(button(fox, 'Settings'));
    await expect(dialog(fox)).toContainText('First name: <b>Signe');
    await press(button(fox, 'Edit: School'));
    await press(button(fox, 'Delete'));
    const deleted = told(fox);
    await press(button(fox, 'Yes'));
    expect(await deleted).toBe('Your school details have been deleted.');
    await fox.context.close();
  } finally {
    await realm.close();
  }
});

test('a player reads the very words of a moderator, and stays away during a time-out', async ({ player: owl }) => {
  await owl.enter('w320', 'Quiet Drum');
  const moderator = await owl.invite('browser', 'Mod Pincushion');
  // A third player looks up the account id, which the address of the wall needs.
  const { accounts } = await (
    await TestClient.play(Number(new URL(owl.origin).port), 'Zigzag')
  ).ask('friendbar.account.search', { index: 0, amount: 1, search: 'Quiet Drum' });
  await moderator.page.evaluate(`pavrin.navigateTo('/walls/wallm.fjor&accountId=${accounts[0]?.accountId}')`);
  await expect(moderator.page.getByRole('heading', { name: 'Wall of Quiet Drum' })).toBeVisible(); // their own page has such a button, too
  await press(moderator.page.locator('#contentarea').getByRole('button', { name: 'Settings' }));
  await press(button(moderator, 'Warn or time-out'));
  // Goes through the whole form for one step and returns when the moderator has been told that it
  // was sent. The reason and the words are the same each time, so the step is what differs between
  // the two calls.
  const write = async (step: string) => {
    await dialog(moderator).getByLabel('Choose a step').selectOption(step);
    await dialog(moderator).getByLabel('Choose a reason').selectOption('Insults');
    await dialog(moderator).getByLabel('What the player did').fill('You called <b>Fox</b> a sock.');
    const sent = told(moderator);
    await press(button(moderator, 'Send'));
    expect(await sent).toBe('Sent. The player will see your message.');
  };
  await write('Warning');
  await expect(dialog(owl)).toContainText('You called <b>Fox</b> a sock.');
  await press(button(owl, 'Close'));

  // Listening begins before the time-out is written, because the player's alert may come while the
  // moderator's own is still being waited for.
  const words = told(owl);
  await write('Time-out, 1 day');
  // One entry is the warning and the other the time-out, so both have been kept.
  await expect(dialog(moderator).locator('.moderation-history > div')).toHaveCount(2);
  expect(await words).toContain('You called <b>Fox</b> a sock.');
  expect(await told(owl)).toContain('You have a time-out until');
  await owl.expectChoice();
  // Logging in again must be refused with the same words, which shows that the time-out outlasts
  // the session it ended.
  const refused = told(owl);
  await owl.logIn('Quiet Drum');
  expect(await refused).toContain('You have a time-out until');
  await moderator.context.close();
});
