/*
 * Breaks the connection at awkward moments and checks what the client has kept after it starts
 * anew. In one test the realm has received a post but its answer never came, so the draft must go;
 * in the other a message was written while there was no line, so it must return to its field. Both
 * rely on the realm's log to know what really arrived.
 */
import { control } from './control.ts';
import { openChat } from './openChat.ts';
import { expect, type Player, press, test } from './player.ts';

const field = ({ page }: Player) => page.locator('.create-post-field');
const openWall = ({ page }: Player) => page.evaluate("pavrin.navigateTo('/walls/wallg.fjor')");

/** Keeps the answer back, and waits until what was sent has arrived. */
async function withoutAnswer(
  { origin, who }: Player,
  name: 'walls.post.publish' | 'one2one.chatmsg.send',
  send: () => Promise<void>,
) {
  // The hold must be in place before anything is sent, or the answer could slip through.
  await control(origin, 'hold', { who, name });
  await send();
  // The log is searched for a packet of that name, whichever it is, so this fits a test that sends
  // one such packet.
  const arrived = async () => (await control(origin, 'log', { who })).packets.some(({ packet }) => packet._.h === name);
  await expect.poll(arrived).toBe(true);
}

test('where the client starts anew before the answer, a post that is on the wall is no draft any more', async ({
  player,
}) => {
  await player.enter('w768', 'Velvet Frog');
  await openWall(player);
  await press(field(player).locator('.create-content-text'));
  const composer = player.page.locator('.create-content-overlay');
  await composer.getByRole('textbox').fill('A boat of felt');
  await withoutAnswer(player, 'walls.post.publish', () => press(composer.getByRole('button', { name: 'Post' })));
  await control(player.origin, 'close', { who: player.who, code: 4001 }); // as after a new start of the realm
  await player.expectReload('4001');
  await player.expectToBeIn();
  await openWall(player);
  await expect(player.page.getByRole('article').filter({ hasText: 'A boat of felt' })).toHaveCount(1);
  await expect(field(player)).not.toContainText('A boat of felt');
});

test('a message that never arrived stands in the field of its chat again', async ({ player }) => {
  await player.enter('browser', 'Pocket Owl');
  const { page, origin, who } = player;
  const write = async (words: string) => {
    await page.locator('.chatTextArea').fill(words);
    await page.keyboard.press('Enter');
  };
  await openChat(player, 'Teal Fox');
  await withoutAnswer(player, 'one2one.chatmsg.send', () => write('Are you there?'));
  // The way back is shut before the line is cut. The other way round, the client could connect
  // again in time to send the next message.
  await control(origin, 'shut', { who, address: '/pipe' });
  await control(origin, 'cut', { who });
  await write('I have found your button');
  // The realm must be reachable again before the reload, as the page has to log in.
  await control(origin, 'calm', { who });
  await page.reload();
  await player.expectToBeIn();
  await openChat(player, 'Teal Fox');
  await expect(page.locator('.chatTextArea')).toHaveValue('I have found your button');
  // The first message did arrive, so it stands in the chat exactly once and was not sent a second
  // time.
  await expect(page.locator('.one2one-chatMsg', { hasText: 'Are you there?' })).toHaveCount(1);
});
