/*
 * Follows one outfit from the wardrobe into the look book, onto the wall and to a friend's
 * browser. The counts build on each other: two looks at the start, four after two saves, three
 * after one is deleted. The post is made before that deletion, so the friend's view also shows
 * that a post keeps its look when the page in the book is gone.
 */
import { TestClient } from '../realm/testing/TestClient.ts';
import { expect, type Player, press, pressTwice, test } from './player.ts';

test.setTimeout(180_000); // two browsers log in

const go = ({ page }: Player, address: string) => page.evaluate(`pavrin.navigateTo('/${address}')`);
const button = ({ page }: Player, name: string) => page.locator('#dressUp').getByRole('button', { name, exact: true });
const dialog = ({ page }: Player) => page.getByRole('dialog').last();
/**
 * Avatars that are marked hidden are left out, so this counts looks that are shown and not pages.
 */
const looks = ({ page }: Player) => page.locator('#overlayContainer .lookbook-avatar:not(.hidden)');
const diamonds = async ({ page }: Player) => Number(await page.locator('.currencyBar-currency:visible').innerText());

test('an outfit comes into the book, onto the wall and before the eyes of others', async ({ player }) => {
  await player.enter('w320', 'Inky Otter'); // two looks, and a free page
  const before = await diamonds(player);
  await go(player, 'shop/wardrobe.fjor');
  await press(button(player, 'Save this look'));
  await press(dialog(player).getByRole('button', { name: 'Next background' }));
  // Two quick presses must save one look. A second copy would use up the free page twice over and
  // upset the counts below.
  await pressTwice(dialog(player).getByRole('button', { name: 'Save', exact: true }));
  await expect(player.page.locator('#overlayContainer .create-look')).toHaveCount(0);

  await press(button(player, 'Save this look'));
  await press(dialog(player).getByRole('button', { name: 'Save', exact: true })); // before the room
  await press(dialog(player).getByRole('button', { name: 'Buy page' }));
  // The price is checked against the balance read at the start, so the test does not depend on how
  // much the player owns. The balance may change a moment after the press, hence the polling.
  await expect.poll(() => diamonds(player)).toBe(before - 300);

  await press(button(player, 'My look book'));
  await expect(looks(player)).toHaveCount(3); // four pages come at a time
  // Scrolling to the last look brings in the pages that follow, and with them the fourth.
  await looks(player).last().scrollIntoViewIfNeeded();
  await expect(looks(player)).toHaveCount(4);
  const pages = player.page.locator('#overlayContainer .lookbook-page');
  // This is looked up anew at each use. It means the newest look until that one is deleted, and
  // the one before it from then on.
  const last = pages.filter({ has: player.page.locator('.lookbook-avatar:not(.hidden)') }).last();
  await press(last.getByRole('button', { name: 'Post' }));
  await player.page.getByRole('textbox').last().fill('Hats for otters!');
  const head = dialog(player).locator('.headed-top');
  await press(head.getByRole('button', { name: 'Who can see it: Everyone' }));
  await press(head.getByText('Friends'), { force: true }); // the button reaches over the words
  await expect(head).toContainText('Everyone');
  await press(dialog(player).getByRole('button', { name: 'Post', exact: true }));
  await press(dialog(player).getByRole('button', { name: 'OK' }));
  await press(last.getByRole('button', { name: 'Delete' }));
  await expect(looks(player)).toHaveCount(3);

  const friend = await player.invite('browser', 'Star Noodle');
  const post = friend.page.getByRole('article').filter({ hasText: 'Hats for otters!' });
  await go(friend, 'walls/wallg.fjor');
  await expect(post.locator('.look')).toBeVisible();
  // Any other player can search for the account id, which the address of the wall needs.
  const stranger = await TestClient.play(Number(new URL(player.origin).port), 'Biscuit Bear');
  const { accounts } = await stranger.ask('friendbar.account.search', { index: 0, amount: 1, search: 'Inky Otter' });
  await go(friend, `walls/wallm.fjor&accountId=${accounts[0]?.accountId}`);
  await press(friend.page.getByRole('button', { name: 'Look book', exact: true }));
  await expect(looks(friend)).toHaveCount(3);
  await friend.context.close();
});
