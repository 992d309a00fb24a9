/*
 * Drives the comments below a wall post in two browsers at once, then the discovery page in one.
 * openPost brings a player to the post by its text, and from there opened and comment look inside
 * the dialog that has a textbox, which tells the post from the lists and questions that open over
 * it. What one player does is checked in the other's page, so both have the post open before
 * anything is written.
 */
import { expect, type Player, press, test } from './player.ts';

const BUTTON = 'Has anybody seen my blue button?';

const go = ({ page }: Player, address: string) => page.evaluate(`pavrin.navigateTo('${address}')`);
const opened = ({ page }: Player) => page.getByRole('dialog').filter({ has: page.getByRole('textbox') });
const comment = (player: Player, words: string) => opened(player).locator('.wallComment', { hasText: words });

test.setTimeout(180_000); // two browsers log in

async function openPost(player: Player): Promise<void> {
  await go(player, '/walls/wallg.fjor');
  const words = player.page.getByRole('article').filter({ hasText: BUTTON }).first().getByText(BUTTON);
  await press(words, { position: { x: 12, y: 8 } }); // there is a hashtag further on
  await expect(opened(player).locator('.wallComment').first()).toBeVisible();
}

test('what somebody writes below a post comes in where others read it, and their heart comes back', async ({
  player,
}) => {
  await player.enter('w320', 'Zigzag');
  await openPost(player);
  const friend = await player.invite('w768', 'Lemon Sock');
  await openPost(friend);

  // hasText compares plain text, so the tags must show as typed: taken as markup, the page would
  // read "Look under the cat!" and the locators below would find nothing.
  const words = 'Look <b>under</b> the cat!';
  await opened(player).getByRole('textbox').fill(words);
  await press(opened(player).getByRole('button', { name: 'Send' }));
  await expect(comment(player, words)).toBeInViewport();
  await expect(opened(player).getByRole('textbox')).toHaveValue('');

  await press(comment(friend, words).getByRole('button', { name: 'Like' }));
  // The button bears this name once the friend's heart has arrived here.
  await press(comment(player, words).getByRole('button', { name: '1 like' }));
  // The post is a dialog too, so last() picks the one opened over it. Escape then has to leave the
  // post open for the next steps.
  await expect(player.page.getByRole('dialog').last()).toContainText('Lemon Sock');
  await player.page.keyboard.press('Escape');

  await opened(player).getByRole('textbox').fill('Call me: 0171 2345678');
  await press(opened(player).getByRole('button', { name: 'Send' }));
  await expect(player.page.getByRole('dialog').last()).toContainText('Please change a word');
  await player.page.keyboard.press('Escape');

  await press(comment(player, words).getByRole('button', { name: 'Delete' }));
  await press(player.page.getByRole('dialog').last().getByRole('button', { name: 'Delete' }));
  await expect(comment(player, words)).toHaveCount(0);
  await friend.context.close();
});

test('a tile of the discovery page opens its post, and a search without a result says so', async ({ player }) => {
  await player.enter('browser', 'Inky Otter');
  const { page } = player;
  await go(player, '/walls/walld.fjor');
  await press(page.getByRole('button', { name: BUTTON }), { position: { x: 20, y: 12 } });
  await expect(opened(player)).toContainText('Lemon Sock');
  await page.keyboard.press('Escape');
  await page.locator('#walld_slist').getByRole('searchbox').fill('#nobodywroteaboutthis');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Nothing found for #nobodywroteaboutthis')).toBeVisible();
});
