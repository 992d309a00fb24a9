/*
 * Runs profiles end to end: each test starts a fresh realm, asks it through clients, and checks
 * answers, pushes and stored rows. `play` sets the scene and returns helpers tied to the profile
 * of its first player, so another client handed to `save` or `see` acts on that same profile, as a
 * moderator or a stranger would. Where messages alone don't lead to a state, tests reach into the
 * store, the clock or a turn of the realm.
 */
import { expect, test } from 'vitest';
import { Achievements, ConsentType } from '../../contract/codes/accounts.ts';
import { ChatMessageType } from '../../contract/codes/chat.ts';
import type { ProfileRecord } from '../../contract/profile.ts';
import { text } from '../framework/text.ts';
import { addPicture } from '../image/pictures.ts';
import { sendMessage } from '../one2one/sendMessage.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';
import { mayChoose } from './patterns.ts';

/**
 * The picture places as an empty profile has them, with 0 for no picture; words, looks and films
 * are simply absent.
 */
const EMPTY = { img0: 0, img1: 0, img2: 0, img3: 0 };

async function play(name = 'Teal Fox') {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port, name);
  const picture = (player = fox.player) => addPicture(realm.store, { player, made: realm.clock.seconds() }, 'kites');
  // The accountId is the fox's whoever asks, so a save by another client goes to `moderate`.
  // Places that `profile` doesn't name are sent as 0, which asks for them to be emptied.
  const save = (profile: Partial<ProfileRecord>, client = fox) =>
    client.ask('profile.save', { accountId: fox.player, ...EMPTY, ...profile });
  const see = async (client = fox) => (await client.ask('profile.get', { accountId: fox.player })).profile;
  return { port, realm, fox, picture, save, see };
}

test('a save replaces the profile; four pictures and words are worth a badge, once', async () => {
  const { fox, picture, save, see } = await play();
  // A look fills a place as well as a picture does: with content3 all four places count as filled,
  // though img3 stays 0.
  const look = JSON.stringify({ avatarString: 'ATADABAPAA', bgId: -3 });
  const pictures = { img0: picture(), img1: picture(), img2: picture() };
  await save({ ...pictures, rid1: 7, content3: look, text: 'Kites!' });
  // This save is complete as well, so it would bring a second badge if the first were not counted
  // once. It leaves out rid1, which must then be gone: nothing of the earlier record is merged in.
  await save({ ...pictures, content3: look, text: 'More kites!' });
  expect(await see()).toEqual({ accountId: fox.player, ...pictures, img3: 0, content3: look, text: 'More kites!' });
  await fox.until(() => fox.pushes('badges.unlocked')[0]);
  expect(fox.pushes('badges.unlocked').flatMap(({ badges }) => badges.map(([id]) => id))).toEqual([
    Achievements.COMPLETED_PROFILE,
  ]);
});

test('only own pictures and clean words are kept, and nothing is judged twice', async () => {
  const { realm, fox, picture, save, see } = await play();
  const owl = realm.store.numbers("select id from accounts where name = 'Pocket Owl'")[0] ?? 0;
  await save({ img0: picture(), text: 'Kites' });
  const before = await see();
  // One bad thing in each: a picture of the owl, the same as the background of a look, a look that
  // is no JSON, a film that does not exist, and words with a phone number.
  const refused: Partial<ProfileRecord>[] = [
    { img1: picture(owl) },
    { content1: JSON.stringify({ avatarString: 'ATADABAPAA', bgId: picture(owl) }) },
    { content1: 'no look' },
    { videoKey: 'unknown', videoId: 9999 },
    { text: 'Call me: 0171 234 56 78' },
  ];
  // The checks come before the profile is written, so a refused save leaves the whole record as it
  // was, img0 included.
  for (const profile of refused) expect(await save(profile)).toMatchObject({ isCustom: true });
  expect(await see()).toEqual(before);
  // A lite account is judged more strictly. 'Kites' passes because it equals what is stored and is
  // not judged again, 'Kites!' is new and refused, and a lone emoji is accepted.
  realm.store.run('update accounts set lite = 1 where id = ?', fox.player);
  expect(await save({ text: 'Kites' })).not.toHaveProperty('isCustom');
  expect(await save({ text: 'Kites!' })).toMatchObject({ errorText: text(5934) });
  expect(await save({ text: '🪁' })).not.toHaveProperty('isCustom');
});

test('a moderator takes things away, and what the player has added meanwhile stays', async () => {
  const { port, picture, save, see } = await play();
  const [first, later] = [picture(), picture()];
  await save({ img0: first, img1: first, text: 'Rude' });
  const moderator = await TestClient.play(port, 'Mod Pincushion');
  // The realm remembers this view for the moderator. The later save is compared with it, and not
  // just with what is stored by then.
  const seen = await see(moderator);
  await save({ img0: later, img1: first, img2: later, text: 'Rude' });
  // Place 0 was seen with `first` but holds `later` now, so it stays. Place 1 still holds `first`,
  // as seen, and is emptied. Place 2 was empty when seen, so its 0 in this save takes nothing
  // away. The words differ from those seen and are replaced.
  await save({ ...seen, img0: 0, img1: 0, text: 'Kind' }, moderator);
  expect(await see()).toMatchObject({ img0: later, img1: 0, img2: later, text: 'Kind' });
  const owl = await TestClient.play(port, 'Pocket Owl');
  expect(await save({}, owl)).toMatchObject({ isCustom: true });
});

test('plain cloth comes with a level, patterns with a later one; others see the choice', async () => {
  const { port, realm, fox } = await play('Pocket Owl');
  const sock = await TestClient.play(port, 'Lemon Sock');
  const bee = await TestClient.play(port, 'Marble Bee');
  const choose = (client: TestClient, selectedPattern: number) =>
    client.ask('profile.set.bgpattern', { selectedPattern });
  // The same number depends on who asks: 12 is refused to the sock but not to the owl, 17 to the
  // owl but not to the bee. Even the bee does not get 9. `fox` is the Pocket Owl in this test.
  expect(await choose(sock, 12)).toMatchObject({ isCustom: true });
  expect(await choose(fox, 17)).toMatchObject({ isCustom: true });
  expect(await choose(bee, 9)).toMatchObject({ isCustom: true });
  await choose(fox, 12);
  await choose(bee, 17);
  const patterns = () => bee.pushes('account.update').map(({ account }) => account.bg_pat);
  // The bee is told of the owl's choice as well as of its own, so two pushes must have come before
  // the order is compared.
  await bee.until(() => patterns()[1]);
  expect(patterns()).toEqual([12, 17]);
  const shown = realm.store.rows<{ id: number; pattern: number }>('select id, pattern from accounts where is_own = 1');
  const early = shown.filter(({ id, pattern }) => pattern !== 0 && !mayChoose(realm.store, id, pattern));
  expect(early).toEqual([]); // nor have the realm's own players any that they could not have chosen
});

test('who takes the consent back is hidden from others until there is a new one', async () => {
  const { port, realm, fox, save, see } = await play();
  const owl = await TestClient.play(port, 'Pocket Owl');
  await save({ text: 'Kites' });
  const { TEXT } = ChatMessageType;
  realm.act((turn) => sendMessage(turn, { from: fox.player, to: owl.player, type: TEXT, text: 'Hello' }));
  const messages = async () => {
    const asked = { recepientId: fox.player, index: 0, amount: 20, reinit: true };
    const history = await owl.ask('one2one.chatmsg.get', asked);
    return history.messages.filter(({ fromAccountId }) => fromAccountId === fox.player).length;
  };
  const posts = async () => {
    const { posts: shown } = await owl.ask('walls.profile.view', { index: 0, amount: 20, profileOwner: fox.player });
    return shown.filter(({ post }) => post.owner.accountId === fox.player).length;
  };
  const friends = async () => {
    const list = { index: 0, amount: 20, contentId: fox.player, contentTypeId: null };
    return (await owl.ask('friendship.list.get', list)).list.length;
  };
  // Counted while the consent still stands, to compare with later. A check further down makes sure
  // that none of the three was 0, or the zeros in between would prove nothing.
  const before = [await posts(), await messages(), await friends()];
  await fox.ask('account.change.consent', { nct: ConsentType.CONSENT_WITHDRAWN });
  expect(await see(owl)).toEqual({ accountId: fox.player, ...EMPTY });
  expect([await posts(), await messages(), await friends()]).toEqual([0, 0, 0]);
  expect(await fox.ask('account.settings.get.data', {})).toMatchObject({ b: 0, m: [] });
  // Owners go on seeing their own profile; it is hidden from others, not deleted.
  expect(await see()).toMatchObject({ text: 'Kites' });
  await fox.ask('account.change.consent', { nct: ConsentType.NO_CONSENT, a: 9, p: 'mum@post.example' });
  expect([await posts(), await messages()]).toEqual([0, 0]); // asking a parent is no yes yet
  realm.clock.ahead += 2000;
  // Of the messages only this new one is shown, hence 1: those from before stay hidden until there
  // is a consent again.
  realm.act((turn) => sendMessage(turn, { from: fox.player, to: owl.player, type: TEXT, text: '😃' }));
  expect(await messages()).toBe(1);
  realm.store.run('update consents set age = null');
  await fox.ask('account.change.consent', { nct: ConsentType.USER_CONSENT, a: 17 });
  const [postsBefore, messagesBefore, friendsBefore] = before;
  expect([(await see(owl)).text, await posts(), await friends()]).toEqual(['Kites', postsBefore, friendsBefore]);
  // Everything from before is back, and the emoji sent in the meantime makes one more.
  expect(await messages()).toBe((messagesBefore ?? 0) + 1);
  expect(Math.min(...before)).toBeGreaterThan(0);
  // A deleted account is told apart from a hidden one: it is answered with an error, a hidden one
  // with an empty profile.
  realm.store.run('delete from accounts where id = ?', owl.player);
  expect(await fox.ask('profile.get', { accountId: owl.player })).toMatchObject({ errorText: 'accountDeleted' });
});
