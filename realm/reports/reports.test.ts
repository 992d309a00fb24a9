/*
 * Sends reports as clients do, each test in a fresh realm, and checks what comes of them in a
 * moderator's history, in the answers and in the table. One test follows the evidence from a room
 * chat to the moderator's note; the other goes through what is refused and the limit on the number
 * of reports.
 */
import { expect, test } from 'vitest';
import { UserReportContentType, UserReportType } from '../../contract/codes/accounts.ts';
import { ChatMessageType } from '../../contract/codes/chat.ts';
import { RoomChatPrivacyType } from '../../contract/codes/items.ts';
import { text } from '../framework/text.ts';
import { keepMessage } from '../one2one/messages.ts';
import { end, open, say } from '../rooms/chat/happenings.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';

const { WALL_POST, ONE_2_ONE_CHAT, PROFILE, IMAGE, ROOM_CHAT } = UserReportContentType;
const MISSING = 99_999;
const reason = { reportTypeId: UserReportType.BULLYING, reportText: 'Always' };

test('moderators read what was said in a room chat before somebody was reported there, though it has ended', async () => {
  const { port, realm } = await freshRealm();
  const [fox, zigzag] = [await TestClient.play(port), await TestClient.play(port, 'Zigzag')];
  const room = 7;
  realm.act((turn) => {
    const spot = { x: 1, y: 1, angle: 0 };
    // Opened and ended in one turn, before anybody reports: the lines have to outlast the chat.
    const chat = open(turn, zigzag.player, room, { privacy: RoomChatPrivacyType.PINCODE, pin: 1 }, spot);
    say(turn, chat, zigzag.player, 'Go <away>');
    say(turn, chat, fox.player, 'Stop that');
    end(turn, chat);
  });
  // In a room chat it is a guest who is reported, so the content is the player; the room goes
  // along as contentSubId and leads to the evidence.
  const guest = { contentId: zigzag.player, contentTypeId: ROOM_CHAT };
  await fox.ask('userreport.submit', { ...guest, ...reason, contentSubId: room });
  // The room is not asked for here, as it is no part of what tells one report from another.
  expect(await fox.ask('userreport.allow', guest)).toEqual({ allowReport: false });

  const moderator = await TestClient.play(port, 'Mod Pincushion');
  const { notes } = await moderator.ask('moderation.get.history', { accountId: zigzag.player });
  // Three parts with blank lines between them: the reason as a text, the reporter's words, and the
  // lines of the chat with their angle brackets as typed.
  const note = `${text(1087)}\n\nAlways\n\nZigzag: Go <away>\nTeal Fox: Stop that`;
  expect(notes).toMatchObject([{ type: 12, submittedby: 'Teal Fox', note }]);
});

test('what does not exist, or is not for the reader, is not reported; nobody buries the moderators', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  const [owl, zigzag] = realm.store.numbers("select id from accounts where name in ('Pocket Owl', 'Zigzag')");
  const letter = { from: owl ?? 0, to: zigzag ?? 0, type: ChatMessageType.TEXT, text: 'A secret' };
  // The fox is neither sender nor receiver, so the message exists but cannot be found for this
  // reporter.
  const ofOthers = keepMessage(realm.store, 1, letter);
  const report = (contentTypeId: UserReportContentType, contentId: number) =>
    fox.ask('userreport.submit', { contentId, contentTypeId, ...reason });
  // A post that does not exist, a message between others, a kind that cannot be reported at all,
  // and an account that does not exist: the answer is the same for all four.
  const nothing = [report(WALL_POST, MISSING), report(ONE_2_ONE_CHAT, ofOthers), report(IMAGE, 1), report(PROFILE, 0)];
  for (const answer of await Promise.all(nothing)) expect(answer).toMatchObject({ errorText: text(6052) });
  const posts = realm.store.numbers('select id from posts limit 31');
  // The four refusals before have cost nothing: 30 of these 31 reports are kept, and just the last
  // meets the limit.
  const answers = await Promise.all(posts.map((post) => report(WALL_POST, post)));
  expect([answers[29], answers[30]]).toMatchObject([{}, { errorText: text(5949) }]);
  expect(realm.store.numbers('select count(*) from reports')).toEqual([30]);
});
