/*
 * Checks how the realm's own players keep the walls alive: what hangs there at the start, a room
 * furnished anew, later posts that don't repeat, and reactions to a visitor. Each test makes a
 * fresh realm, so nothing that one stores reaches the next. Where chance or time would decide, the
 * tests take hold of it: they mock Math.random, pass in the time, or move a stored one back.
 * Results are read partly as a client sees them and partly from the store.
 */
import { expect, test, vi } from 'vitest';
import { NotificationType } from '../../../contract/codes/chat.ts';
import { findPicture } from '../../image/pictures.ts';
import { freshRealm } from '../../testing/freshRealm.ts';
import { TestClient } from '../../testing/TestClient.ts';
import { isStopped } from '../../words/words.ts';
import { addPost } from '../addPost.ts';
import { FIRST_POSTS } from './firstPosts.ts';
import { FIRST_ROOMS } from './firstRooms.ts';
import { furnishesAnew } from './furnishesAnew.ts';
import { liveOnWalls } from './liveOnWalls.ts';
import { LATER_POSTS, versionsOf } from './laterPosts.ts';
import { nextPost } from './nextPost.ts';
import { REPLIES } from './words.ts';

const FIRST = [...FIRST_POSTS, ...FIRST_ROOMS];
const { VOTED_IN_A_POLL_72h_NOTIF } = NotificationType;

test('a new world has full walls, by people who exist, in words that everybody may write', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  const { posts } = await fox.ask('walls.global.view', { index: 0, amount: 50, hashTag: null });
  // Posts for friends and posts on somebody's wall are not global, so they are left out of the
  // count, just as writeFirstPosts.ts stores them.
  expect(posts.length).toBe(FIRST.filter(({ forFriends, on }) => !forFriends && !on).length);
  expect((await fox.ask('walls.friend.view', { index: 0, amount: 10 })).posts.length).toBe(10);

  const people = new Set(realm.store.rows<{ name: string }>('select name from accounts').map(({ name }) => name));
  // A post without "on" counts its author twice here, which does no harm, as the list is only
  // searched for names that no account has.
  const named = FIRST.flatMap(({ by, on = by, tagged = [], sharedBy = [], comments = [] }) => [
    by,
    on,
    ...tagged,
    ...sharedBy,
    ...comments.map(([name]) => name),
  ]);
  expect(named.filter((name) => !people.has(name))).toEqual([]);
  const written = FIRST.flatMap(({ text, comments = [] }) => [text, ...comments.map(([, words]) => words)]);
  // One text can stand for several versions, and each is checked, since any of them may be posted.
  const later = LATER_POSTS.flatMap(({ text, answers = [] }) => [...versionsOf(text), ...answers]);
  expect([...written, ...later, ...Object.values(REPLIES).flat()].filter(isStopped)).toEqual([]);
});

test('from the second evening on a friend has furnished anew, and the picture leads there', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  const homes = () => realm.store.rows('select id, data from rooms where data is not null');
  const before = homes();
  const toldByMarel = 'insert into marel_told select id, ?, 0 from accounts where id <> ?';
  // Every account but the visitor's gets the topic, so whoever might act is ruled out and two
  // tries must leave all rooms as they were.
  realm.store.run(toldByMarel, 'a person', fox.player); // who has been there may have furnished
  for (let tries = 0; tries < 2; tries++) realm.act((turn) => furnishesAnew.act(turn, fox.player));
  expect(homes()).toEqual(before);
  realm.store.run("delete from marel_told where topic = 'a person'");
  for (let tries = 0; tries < 2; tries++) realm.act((turn) => furnishesAnew.act(turn, fox.player)); // the first one wakes somebody
  const { posts } = await fox.ask('walls.friend.view', { index: 0, amount: 1 });
  const { room } = await fox.ask('room.get', { rid: posts[0]?.post.r ?? 0, aid: null });
  // The pair of id and data is compared: the room that the newest post leads to must not be among
  // the rooms as they stood before.
  expect(before).not.toContainEqual({ id: room?.id, data: room?.d });
  expect(await findPicture(realm, posts[0]?.post.imageId ?? 0, 'small', false)).toBeDefined();
});

test('whoever reads for a month reads something new each time, and after that the writing goes on', async () => {
  const { realm } = await freshRealm();
  const start = realm.clock.seconds();
  // Storing the text is part of the step: nextPost finds out from the posts in the store what has
  // been said, so without addPost it could choose the same again.
  const write = (now: number): string => {
    const text = nextPost(realm.store, now)?.text ?? '';
    addPost(realm.store, now, { owner: 4, isGlobal: true, text });
    return text;
  };
  const versions = LATER_POSTS.flatMap(({ text }) => versionsOf(text));
  // Posts come 240 seconds apart, so 10800 of them fit into the 30 days for which nextPost holds
  // words back. Up to that many versions, none is free again before all have had their turn.
  const written = versions.map((_version, at) => write(start + at * 240));
  expect(new Set(written)).toEqual(new Set(versions));
  // By now every version has been said within the month, so this one comes from the fallback in
  // nextPost, which then chooses among all versions.
  expect(versions).toContain(write(start + versions.length * 240));
});

test('a visitor is liked and answered, also by friends alone, and hears how a poll stands after three days', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  vi.spyOn(Math, 'random').mockReturnValue(0.001); // whatever can happen, happens
  const { post } = await fox.ask('walls.post.publish', {
    type: 1,
    global: false,
    text: 'Who is there?',
    wallAccountId: 0,
    imageId: null,
    videoId: null,
    contentString: null,
    taggedAccounts: [],
  });
  // Each call stands for one second of the realm and adds at most one like and one comment to this
  // post.
  for (let second = 0; second < 3; second++) realm.act(liveOnWalls);
  // Chance has to be free again before the poll is looked at, or the fixed number would go on
  // steering the realm and later tests.
  vi.restoreAllMocks();
  const page = { index: 0, amount: 10 };
  const { comments } = await fox.ask('walls.post.getallcomments', { ...page, postId: post.post.id });
  expect(comments.length).toBeGreaterThan(0);
  expect(
    (await fox.ask('walls.post.get', { postId: post.post.id, shareAccountId: 0 })).post.post.likes,
  ).toBeGreaterThan(0);

  // A vote needs a poll that is still open, hence the comparison with the realm's own clock.
  const poll = realm.store.row<{ id: number }>(
    'select id from posts where poll = 1 and voting_ends > ? order by created desc',
    realm.clock.seconds(),
  );
  await fox.ask('walls.post.vote', { postId: poll?.id ?? 0, optionId: 0, shareAccountId: 0 });
  // Three days are 259200 seconds, so moving the vote back by 260000 puts it 800 seconds past them
  // without any waiting.
  realm.store.run('update votes set cast_at = cast_at - 260000 where player = ?', fox.player);
  // The notification doesn't come in answer to a request, so the list is asked for again until it
  // is there or 3000 milliseconds are over.
  await vi.waitFor(async () => {
    const { notifications } = await fox.ask('notifications.get', page);
    expect(notifications.map(({ type, referrerId }) => [type, referrerId])).toContainEqual([
      VOTED_IN_A_POLL_72h_NOTIF,
      poll?.id,
    ]);
  }, 3000);
});
