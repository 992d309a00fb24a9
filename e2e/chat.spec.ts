/*
 * Lets two players, each in a browser context of their own, meet in chats and checks on one side
 * what the other has done. It covers words and refusals between friends, a new friendship, changes
 * to a group, and a level gained in the middle of a chat. Both have to be logged in with the chat
 * open before anything is written, since the tests look for changes that arrive without a reload.
 * Each test closes the context of the guest it has invited.
 */
import { control } from './control.ts';
import { openChat } from './openChat.ts';
import { expect, type Player, press, pressTwice, test } from './player.ts';

const overlay = ({ page }: Player) => page.locator('#overlayContainer');
/**
 * Looks for the words in the text as displayed, so markup is found only if it appears as plain
 * characters.
 */
const message = (player: Player, words: string) => overlay(player).locator('.one2one-chatMsg', { hasText: words });

/**
 * Filling replaces whatever stood in the field, and Enter sends it.
 */
async function write(player: Player, words: string): Promise<void> {
  await overlay(player).locator('.chatTextArea').fill(words);
  await player.page.keyboard.press('Enter');
}

test.slow(); // two browsers log in

test('two friends write to each other, on a phone and beside it, and nothing that they write is more than words', async ({
  player: fox,
}) => {
  await fox.enter('browser', 'Teal Fox');
  const owl = await fox.invite('w320', 'Pocket Owl');
  const wall = owl.page.locator('#contentarea .create-post-field');
  // Two walls are visited in turn, only the first of which has the field for posts. That way a
  // later step back shows itself by the field's return.
  await owl.page.evaluate("pavrin.navigateTo('/walls/wallg.fjor')");
  await expect(wall).toBeVisible();
  await owl.page.evaluate("pavrin.navigateTo('/walls/walld.fjor')");
  await expect(wall).toHaveCount(0);
  await openChat(fox, 'Pocket Owl');
  await openChat(owl, 'Teal Fox');
  // Taken as markup, this would show a bold x and run a script through the broken picture. The
  // friend must see the very characters.
  const trick = '<b>x</b> & <img src=x onerror=alert(1)>';
  await write(fox, trick);
  await expect(message(owl, trick)).toBeVisible();
  await write(owl, 'Haha :D');
  // The smiley typed as two characters reaches the friend as an emoji.
  await expect(message(fox, 'Haha 😃')).toBeVisible();

  await control(fox.origin, 'refuse', { who: fox.who, name: 'one2one.chatmsg.send', fields: { errorText: 'Not now' } });
  // The listener is set up before the message is sent and awaited only afterwards. The dialog
  // holds the page until it is accepted, so waiting for it after the sending could come too late.
  const told = fox.page.waitForEvent('dialog').then(async (dialog) => {
    const words = dialog.message();
    await dialog.accept();
    return words;
  });
  await write(fox, 'One more');
  expect(await told).toBe('Not now');
  // The refused message is not lost: it stays in its sender's chat with a mark.
  await expect(message(fox, 'One more')).toContainText('Not sent');

  // The second half of a double tap doesn't reach the chat.
  await press(overlay(owl).getByRole('button', { name: 'Give something' }));
  const gifts = overlay(owl).locator('.giftList');
  await pressTwice(gifts.getByRole('button', { name: 'Close' }));
  await expect(gifts).toHaveCount(0);

  // Going back in the browser changes the page below, and nothing of it comes over the way out of the chat.
  await owl.page.goBack();
  // Counts the field instead of asking whether it is visible, because the chat still lies over the
  // page.
  await expect(wall).toHaveCount(1, { timeout: 15_000 });
  await press(overlay(owl).getByRole('button', { name: 'Back' }));
  await expect(overlay(owl).locator('.one2one')).toHaveCount(0);
  await owl.context.close();
});

test('two strangers become friends in their chat, and can write without opening it again', async ({ player: fox }) => {
  await fox.enter('browser', 'Teal Fox');
  const zigzag = await fox.invite('w320', 'Zigzag');
  await openChat(fox, 'Zigzag', 'Cafe');
  await expect(overlay(fox)).toContainText('You can write to Zigzag when you are friends.');
  await press(overlay(fox).getByRole('button', { name: 'Friend request' }));
  await openChat(zigzag, 'Teal Fox', 'Cafe');
  await press(overlay(zigzag).getByRole('button', { name: 'Yes' }));
  // Both sides are checked, as neither has opened the chat anew since the friendship began.
  for (const { one, other } of [
    { one: fox, other: 'Zigzag' },
    { one: zigzag, other: 'Teal Fox' },
  ]) {
    await expect(message(one, 'You are friends now!')).toBeVisible();
    await expect(overlay(one).getByRole('textbox', { name: `Write to ${other}` })).toBeEnabled();
    await expect(overlay(one).getByRole('button', { name: 'Send a picture' })).toBeVisible();
  }
  await write(zigzag, 'Hello friend');
  await expect(message(fox, 'Hello friend')).toBeVisible();
  await zigzag.context.close();
});

test('a group sees at once who comes, who goes and what it is called', async ({ player: fox }) => {
  await fox.enter('browser', 'Teal Fox');
  const sock = await fox.invite('w768', 'Lemon Sock');
  await openChat(fox, 'Pillow fort');
  await openChat(sock, 'Pillow fort');
  // The tags in the name are there to be read: the other member must see them as written, not a
  // slanted 2.
  await overlay(fox).getByRole('textbox', { name: 'Name of the group' }).fill('Fort <i>2</i>');
  await fox.page.keyboard.press('Enter');
  await expect(overlay(sock).locator('.chat-groupName')).toHaveText('Fort <i>2</i>');

  await press(overlay(fox).getByRole('button', { name: 'Add members' }));
  await press(overlay(fox).getByRole('button', { name: /Violet Ant \d+/ }));
  await press(overlay(fox).getByRole('button', { name: 'Save' }));
  const members = overlay(sock).locator('.one2many-list');
  // The new member stands at the end of the list, in the browser of someone who did nothing.
  await expect(members.locator('.accountName').last()).toHaveText('Violet Ant');

  // Left unsent on purpose: losing the membership below must not take the half-written words away.
  await overlay(sock).locator('.chatTextArea').fill('Shall we');
  await press(overlay(fox).getByRole('button', { name: 'Group settings' }));
  await press(overlay(fox).getByRole('button', { name: 'Edit members' }));
  await press(
    overlay(fox)
      .getByRole('button', { name: /Lemon Sock \d+/ })
      .last(),
  );
  await press(overlay(fox).getByRole('button', { name: 'Save' }));
  await expect(overlay(sock)).toContainText('You are not in this group any more.');
  await expect(overlay(sock).locator('.chatTextArea')).toHaveValue('Shall we');
  await expect(members).not.toContainText('Lemon Sock');

  // Someone who is out of the group can still use its list: pressing a member opens a chat for two
  // in place of the group's.
  await press(members.getByRole('button', { name: 'Teal Fox' }).last());
  await expect(overlay(sock).locator('.one2one')).toBeVisible();
  await expect(overlay(sock).locator('.one2many')).toHaveCount(0);

  await press(overlay(fox).getByRole('button', { name: 'Group settings' }));
  await press(overlay(fox).getByRole('button', { name: 'Delete group' }));
  await press(overlay(fox).getByRole('button', { name: 'OK', exact: true }));
  await expect(overlay(fox).locator('.one2many')).toHaveCount(0);
  // The deleted group has to leave the friend bar as well, not only the open chat.
  await expect(fox.page.locator('#frame_friendbar')).not.toContainText('Fort <i>2</i>');
  await sock.context.close();
});

test('a Pilu brings its sender a level, whose star lies over the open chat, and then the chat goes on', async ({
  player: fish,
}) => {
  // Given before the log-in, so that the points for the Pilu are what lifts the player to the next
  // level.
  await control(fish.origin, 'give', { who: 'Paper Fish', points: 90 }); // it shows with the next points
  await fish.enter('w768', 'Paper Fish');
  const fox = await fish.invite('w320', 'Teal Fox');
  await openChat(fox, 'Paper Fish');
  await openChat(fish, 'Teal Fox');
  await press(overlay(fish).getByRole('button', { name: 'Send a Pilu' }));
  await press(
    overlay(fish)
      .getByRole('button', { name: /^Send \w+$/ })
      .first(),
  );
  const celebration = fish.page.locator('#frame .levelup-overlay');
  // The celebration goes on only by being pressed: the star first, then one basket after the
  // other, and only then does it vanish.
  await press(celebration.locator('.levelup-overlay-star'), { timeout: 20_000 });
  await press(celebration.locator('.levelup-overlay-basket1'));
  await press(celebration.locator('.levelup-overlay-basket2'));
  await expect(celebration).toHaveCount(0, { timeout: 20_000 });
  await press(fish.page.getByRole('dialog').last().getByRole('button', { name: 'Close' })); // of what it has brought
  // Writing once more shows that the chat below has outlived the celebration and still reaches the
  // friend.
  await write(fish, 'I have a new level!');
  await expect(message(fox, 'I have a new level!')).toBeVisible();
  await fox.context.close();
});
