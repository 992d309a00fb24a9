/*
 * Checks the column of friends and cafe from both ends: one player is watched in a browser while
 * another, in a second browser or as a bare TestClient, writes, asks for friendship or ends it.
 * tab, cards and card find things by what is visible, so the same helpers serve different layouts
 * and follow whichever list is open.
 */
import type { Locator } from '@playwright/test';
import { TestClient } from '../realm/testing/TestClient.ts';
import { control } from './control.ts';
import { expect, type Player, press, test } from './player.ts';

const tab = ({ page }: Player, name: 'Friends' | 'Cafe'): Locator =>
  page.locator('#friendbar-buttons, #frame .topbarStatic').getByRole('button', { name });
const cards = ({ page }: Player): Locator => page.locator('.friendlist:visible .friendlist-polaroid-wrapper');
/**
 * The text may be the name or the last message. A card can thus be found by name while a search
 * for its message finds none, which is how a read message is told from an unread one.
 */
const card = (player: Player, name: string): Locator => cards(player).filter({ hasText: name });

test.slow(); // two browsers log in

test('a message is unseen, then unread, then read, and the next log-in finds it so', async ({ player: hat }) => {
  await hat.enter('w768', 'Sunday Hat');
  await expect(cards(hat).first()).toBeVisible();
  // Leaves the friends' list, so that the message arrives unseen and the counter has a reason to
  // appear.
  await press(tab(hat, 'Cafe'));
  const fox = await hat.invite('w320', 'Teal Fox');

  await press(tab(fox, 'Friends'));
  await press(card(fox, 'Sunday Hat'));
  await fox.page.getByRole('textbox', { name: 'Write to Sunday Hat' }).fill('Is <i>this</i> your hat?');
  await fox.page.keyboard.press('Enter');
  const counter = tab(hat, 'Friends').locator('.unseenCounter');
  await expect(counter).toBeVisible(); // others may have written, too
  await press(tab(hat, 'Friends'));
  await expect(counter).toBeHidden();
  await expect(card(hat, 'Teal Fox')).toContainText('Is <i>this</i> your hat?');
  await press(card(hat, 'Teal Fox'));
  await expect(card(hat, 'Is <i>this</i> your hat?')).toHaveCount(0);

  const reported = async () => JSON.stringify(await control(hat.origin, 'log', { who: hat.who }));
  // The reload has to wait until the client has reported the reading, or the next log-in could
  // still find the message unread.
  await expect.poll(reported, { timeout: 15_000 }).toContain('one2one.chatMsg.markAllRead');
  await hat.page.reload();
  await hat.expectToBeIn();
  await expect(card(hat, 'Teal Fox')).toBeVisible();
  await expect(card(hat, 'Is <i>this</i> your hat?')).toHaveCount(0);
  await fox.context.close();
});

test('who becomes a friend moves from the cafe to the friends, and back when that ends', async ({ player: pear }) => {
  const bear = await TestClient.play(Number(new URL(pear.origin).port), 'Biscuit Bear');
  await pear.enter('browser', 'Snow Pear');
  // The requests below want an account id, so the bear looks the pear up by name first.
  const { accounts } = await bear.ask('friendbar.account.search', { index: 0, amount: 1, search: 'Snow Pear' });
  const receiverId = accounts[0]?.accountId ?? 0;

  await press(tab(pear, 'Cafe'));
  await pear.page.locator('.friendlist:visible').getByRole('searchbox').fill('biscuit');
  // The bear shows up in the cafe before it asks for friendship, so the request must change a card
  // that is already there.
  await expect(cards(pear)).toHaveCount(1);
  await bear.ask('friendship.request.send', { receiverId });
  await expect(card(pear, 'Biscuit Bear')).toContainText('Friend request');
  await press(card(pear, 'Biscuit Bear'));
  await press(pear.page.getByRole('button', { name: 'Yes' }));
  await expect(card(pear, 'Biscuit Bear')).toHaveCount(0);
  // The chat covers the column: its tabs stand in the top bar, too.
  await press(pear.page.locator('.topbarContainer').getByRole('button', { name: 'Friends' }));
  await expect(card(pear, 'Biscuit Bear')).toBeVisible();

  await bear.ask('friendship.relation.break', { accountId: receiverId });
  // The friends' list is still open, so the card has to vanish from it without a reload.
  await expect(card(pear, 'Biscuit Bear')).toHaveCount(0);
});
