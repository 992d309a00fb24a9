/*
 * Plays moderation through connected clients, each test in a fresh realm: a warning comes back
 * until it is closed, a time-out ends a visit and blocks log-ins, and wrong punishments are
 * refused. The two requests built at the top are shared. They carry the whole letter with its
 * ending, so that the history can be seen to keep the words without it.
 */
import { expect, test } from 'vitest';
import { ModeratorPunishType } from '../../contract/codes/accounts.ts';
import { text } from '../framework/text.ts';
import { PASSWORD } from '../testing/password.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';

const { WARNING, TIMEOUT, ROOM_CHAT_TIMEOUT } = ModeratorPunishType;
const DAY = 86_400;
const letter = (ending: string) => `Be <b>kind</b>\n\n${ending}\n\n${text(1246)}`;
const warning = { type: WARNING, timeoutLength: 0, reasonHeader: text(1220), reasonText: letter(text(1244)) };
const timeOut = { type: TIMEOUT, timeoutLength: DAY, reasonHeader: text(1221), reasonText: letter(text(1321)) };

test('a warning is shown, with its words as text, until it was closed', async () => {
  const { port } = await freshRealm();
  const owl = await TestClient.play(port, 'Pocket Owl');
  const moderator = await TestClient.play(port, 'Mod Pincushion');
  await moderator.ask('moderation.punish.submit', { accountId: owl.player, ...warning });
  const shown = await owl.until(() => owl.pushes('show.popup')[0]);
  expect(shown.h).toContain('Be &lt;b&gt;kind&lt;/b&gt;<br><br>');

  // Logs in anew on each call. Asking for the pages seen is what makes the server send unread
  // pop-ups again.
  const atLogIn = async () => {
    const client = await TestClient.play(port, 'Pocket Owl');
    await client.ask('newbie.get.pagesseen', {});
    // Closes nothing: stored pop-ups have triggers above 1000, and 5 is below.
    await client.ask('account.overlay.check', { t: 5 });
    return { client, popups: client.pushes('show.popup') };
  };
  const { client, popups } = await atLogIn();
  expect(popups.map(({ t }) => t)).toEqual([shown.t]);
  // The trigger is the row's id plus 1000, so 1001 would delete the pop-up with id 1, if it
  // belongs to this player.
  await client.ask('account.overlay.check', { t: shown.t });
  expect((await atLogIn()).popups).toEqual([]);
});

test('a time-out ends a visit and refuses every log-in until it is over; the history tells of it', async () => {
  const { port, realm } = await freshRealm();
  const visitor = await TestClient.connect(port);
  const logIn = () => visitor.ask('landingpage.login', { loginName: 'Pocket Owl', loginPassword: PASSWORD });
  const { autologinKey = null, clientData } = await logIn();
  const accountId = clientData.account.accountId;
  const moderator = await TestClient.play(port, 'Team Bobbin');
  await moderator.ask('moderation.punish.submit', { accountId, ...warning });
  await moderator.ask('moderation.punish.submit', { accountId, ...timeOut });
  const kick = await visitor.until(() => visitor.pushes('app.kick')[0]);
  expect(kick).toMatchObject({ message: timeOut.reasonText, messageBoxTitle: text(1221) });

  const refused = { isCustom: true };
  // The pattern leaves the date open, as it depends on the running clock. Minutes have two digits,
  // hours may have one.
  expect(JSON.stringify(await logIn())).toMatch(/time-out until \d+\.\d+\.\d+ - \d+:\d\d/);
  const check = () => visitor.ask('landingpage.check', { autologinKey });
  // The client starts anew after the words, and others can log in there.
  expect([await check(), await check(), await check()]).toMatchObject([refused, { allowSignup: true }, refused]);
  // The clock is moved in milliseconds, while the time-out's length is in seconds: this is one day
  // and one second.
  realm.clock.ahead = DAY * 1000 + 1000;
  expect(await check()).toMatchObject({ clientData: { account: { accountId } } });

  const { notes } = await moderator.ask('moderation.get.history', { accountId });
  // Newest first: the time-out was given after the warning.
  expect(notes).toMatchObject([
    { type: TIMEOUT, submittedby: 'Team Bobbin', note: 'Be <b>kind</b>' },
    { type: WARNING, note: 'Be <b>kind</b>' },
  ]);
});

// Each change is laid over a valid time-out, so a row breaks one rule at a time. The first changes
// nothing, since there the sender is what is wrong.
test.each<[what: string, who: string, change: object]>([
  ['who is no moderator', 'Teal Fox', {}],
  ['with a step that there is not', 'Mod Pincushion', { timeoutLength: 7 * DAY }],
  ['with a step of room chats', 'Mod Pincushion', { type: ROOM_CHAT_TIMEOUT }],
  ['against a guide', 'Mod Pincushion', { accountId: 1 }],
])('nobody is punished by somebody %s', async (_what, who, change) => {
  const { port } = await freshRealm();
  const client = await TestClient.play(port, who);
  const { player: accountId } = await TestClient.play(port, 'Zigzag');
  const answer = await client.ask('moderation.punish.submit', { accountId, ...timeOut, ...change });
  expect(answer).toMatchObject({ isCustom: true });
  // A refusal alone would not prove that nothing was stored: the player must still be able to log
  // in.
  expect(await TestClient.play(port, 'Zigzag')).toMatchObject({ player: accountId });
});
