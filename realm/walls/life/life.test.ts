import { expect, test, vi } from 'vitest';
import { NotificationType } from '../../../contract/codes/chat.ts';
import { freshRealm } from '../../testing/freshRealm.ts';
import { TestClient } from '../../testing/TestClient.ts';
import { isStopped } from '../../words/words.ts';
import { FIRST_POSTS } from './firstPosts.ts';
import { liveOnWalls } from './liveOnWalls.ts';
import { LATER_POSTS, REPLIES } from './words.ts';

const { VOTED_IN_A_POLL_72h_NOTIF } = NotificationType;

test('a new world has full walls, by people who exist, in words that everybody may write', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  const { posts } = await fox.ask('walls.global.view', { index: 0, amount: 50, hashTag: null });
  expect(posts.length).toBe(FIRST_POSTS.filter(({ forFriends, on }) => !forFriends && !on).length);
  expect((await fox.ask('walls.friend.view', { index: 0, amount: 10 })).posts.length).toBe(10);

  const people = new Set(realm.store.rows<{ name: string }>('select name from accounts').map(({ name }) => name));
  const named = FIRST_POSTS.flatMap(({ by, on = by, tagged = [], sharedBy = [], comments = [] }) => [
    by,
    on,
    ...tagged,
    ...sharedBy,
    ...comments.map(([name]) => name),
  ]);
  expect(named.filter((name) => !people.has(name))).toEqual([]);
  const written = FIRST_POSTS.flatMap(({ text, comments = [] }) => [text, ...comments.map(([, words]) => words)]);
  expect([...written, ...LATER_POSTS, ...Object.values(REPLIES).flat()].filter(isStopped)).toEqual([]);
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
  for (let second = 0; second < 3; second++) realm.act(liveOnWalls);
  vi.restoreAllMocks();
  const page = { index: 0, amount: 10 };
  const { comments } = await fox.ask('walls.post.getallcomments', { ...page, postId: post.post.id });
  expect(comments.length).toBeGreaterThan(0);
  expect(
    (await fox.ask('walls.post.get', { postId: post.post.id, shareAccountId: 0 })).post.post.likes,
  ).toBeGreaterThan(0);

  const poll = realm.store.row<{ id: number }>(
    'select id from posts where poll = 1 and voting_ends > ? order by created desc',
    realm.clock.seconds(),
  );
  await fox.ask('walls.post.vote', { postId: poll?.id ?? 0, optionId: 0, shareAccountId: 0 });
  realm.store.run('update votes set cast_at = cast_at - 260000 where player = ?', fox.player);
  await vi.waitFor(async () => {
    const { notifications } = await fox.ask('notifications.get', page);
    expect(notifications.map(({ type, referrerId }) => [type, referrerId])).toContainEqual([
      VOTED_IN_A_POLL_72h_NOTIF,
      poll?.id,
    ]);
  }, 3000);
});
