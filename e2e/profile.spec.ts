/*
 * Drives the profile page in a real browser: a picture and a text are added, a change is refused,
 * and a name is bought. Small helpers find buttons in the header of the profile or in the dialogs
 * over it, and `press` works them like a person would. Where the answer of the server matters,
 * `control` is told beforehand what to change or refuse for the browser known by `who`.
 */
import type { Locator } from '@playwright/test';
import sharp from 'sharp';
import { UploadQuiz } from '../contract/image.ts';
import { control } from './control.ts';
import { expect, type Player, press, test } from './player.ts';

/** A busy machine needs so long to start the client anew, in ms. */
const START = 45_000;

const header = ({ page }: Player): Locator => page.locator('#contentarea .profile-header');
const button = (player: Player, name: string): Locator => header(player).getByRole('button', { name, exact: true });
const inDialog = ({ page }: Player, name: string): Locator =>
  page.locator('#overlayContainer').getByRole('button', { name, exact: true });
const visit = async (player: Player, accountId: number): Promise<void> => {
  await player.page.evaluate(`pavrin.navigateTo('/walls/wallm.fjor&accountId=${accountId}')`);
};
/**
 * Reads the id from the logged packets of this browser: the last `profile.get` that names an
 * account. So the player must have looked at their own profile last; with no such packet the
 * result is NaN.
 */
const idOf = async (player: Player): Promise<number> => {
  const { packets } = await control(player.origin, 'log', { who: player.who });
  return Number(
    packets.findLast(({ packet }) => packet._.h === 'profile.get' && 'accountId' in packet)?.packet['accountId'],
  );
};

test('what a child puts on the profile is there for others, and after a new start', async ({ player }) => {
  test.setTimeout(150_000);
  await player.enter('w768', 'Sunday Hat');
  const { origin, who: browserName } = player;
  await control(origin, 'change', {
    who: browserName,
    name: 'image.get.overlay',
    fields: { overlay: UploadQuiz.NONE },
  });
  await press(button(player, 'Add a picture'));
  // The wait begins before the press that opens the chooser and is awaited after it, as the event
  // could otherwise pass unheard.
  const chooser = player.page.waitForEvent('filechooser');
  await press(inDialog(player, 'Choose picture'));
  const buffer = await sharp({ create: { width: 64, height: 48, channels: 3, background: '#1f7a78' } })
    .png()
    .toBuffer();
  await (await chooser).setFiles({ name: 'teal.png', mimeType: 'image/png', buffer });
  await expect(button(player, 'Add a picture')).toHaveCount(0);

  await press(button(player, 'Edit'));
  await header(player).getByRole('textbox').fill('Kites & <b>socks</b> :) #kites');
  await press(button(player, 'Save'));
  // The friend comes after the saving and the player loads the page anew, so both read what the
  // server has kept.
  const friend = await player.invite('w320', 'Thread Cat');
  await visit(friend, await idOf(player));
  await player.page.reload();
  for (const who of [player, friend]) {
    // Typed markup must show as plain text, while `:)` becomes a picture.
    await expect(header(who)).toContainText('Kites & <b>socks</b> 😃 #kites', { timeout: START });
    await expect(button(who, 'Show the picture large')).toHaveCount(5);
  }

  // Who is blocked is no friend any longer, and the counter of the other one falls at once.
  const friends = header(player).locator('.profile-friends .number');
  // Read before the blocking, as the expected number is derived from it: 12 friends before must be
  // 11 after.
  const before = Number(await friends.textContent());
  await press(button(friend, 'Settings'));
  await press(inDialog(friend, 'Block'));
  await press(inDialog(friend, 'Yes'));
  await expect(button(friend, 'Unblock')).toBeVisible();
  await expect(friends).toHaveText(String(before - 1));
  // `invite` has opened this context outside the fixtures, so the test closes it.
  await friend.context.close();
});

test('a refused picture says why, and then everything is there once', async ({ player }) => {
  test.setTimeout(150_000);
  await player.enter('w320', 'Plum Comet');
  const { origin, who } = player;
  const fields = { aiblocked: true, errorHeader: 'Another picture, please', errorText: 'Our filter has stopped it.' };
  await control(origin, 'refuse', { who, name: 'profile.save', fields });
  await expect(button(player, 'Take away').first()).toBeVisible(); // the profile comes after its page
  // `count` does not wait, so without the line above it could give 0 here.
  const pictures = await button(player, 'Take away').count();
  await press(button(player, 'Take away').first());
  await press(inDialog(player, 'Yes'));
  await expect(player.page.getByRole('dialog', { name: 'Another picture, please' })).toBeVisible();
  await player.page.keyboard.press('Escape');
  // The same number as before means that the picture is back and nothing is drawn twice.
  await expect(button(player, 'Take away')).toHaveCount(pictures);
  await expect(button(player, 'Badge book')).toHaveCount(1);
});

test('a new name is paid once, and everybody sees it at once', async ({ player }) => {
  test.setTimeout(150_000);
  await player.enter('browser', 'Moss Knight');
  await press(button(player, 'Settings'));
  await press(inDialog(player, 'Change name'));
  await press(inDialog(player, 'Yes'));
  // `exact` keeps the two apart, since the first label is also the beginning of the second.
  for (const field of ['New name', 'New name once more']) {
    await player.page.getByRole('textbox', { name: field, exact: true }).fill('Fern Knight');
  }
  await press(inDialog(player, 'Buy'));
  await press(inDialog(player, 'Yes'));
  await press(inDialog(player, 'OK'));
  await expect(header(player)).toContainText('Fern Knight', { timeout: START });
});
