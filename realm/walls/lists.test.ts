/*
 * Checks over real clients who can be tagged and who gets to see the lists of a post. Three
 * players stand for three cases: the owner of a post for friends, a friend, and somebody who is no
 * friend. The owner tags both others, and then each of them asks.
 */
import { expect, test } from 'vitest';
import { LikeContentType } from '../../contract/codes/walls.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';

const names = ({ list }: { list: { name: string }[] }) => list.map(({ name }) => name);

test('friends can be tagged, and lists of a post for friends are closed to others', async () => {
  const { port, realm } = await freshRealm();
  const [fox, owl, noodle] = [
    await TestClient.play(port, 'Teal Fox'),
    await TestClient.play(port, 'Pocket Owl'),
    await TestClient.play(port, 'Star Noodle'),
  ];
  const post = realm.store.insert('posts', { owner: fox.player, is_global: 0, created: 1, type: 1, text: '' });
  const page = { index: 0, amount: 15, contentId: post };
  // With postId 0 no post is looked up: these are the friends to choose from before one exists.
  const search = { ...page, contentId: 0, contentTypeId: null, postId: 0, commentId: -1 };
  const friends = names(await fox.ask('walls.tag.accounts', search));
  expect(friends).toContain('Pocket Owl');
  expect(friends).toEqual(
    names(await fox.ask('friendship.list.get', { ...page, contentId: fox.player, contentTypeId: null })),
  );
  // Case doesn't matter and the match may lie inside the name, across the space: "ket o" is found
  // in "pocket owl".
  expect(names(await fox.ask('walls.tag.accounts', { ...search, searchParam: 'KET o' }))).toEqual(['Pocket Owl']);

  const taggedAccounts = [owl.player, noodle.player];
  const line = await fox.ask('walls.tag.save', { postId: post, commentId: null, taggedAccounts });
  // Two were sent and one is counted, as Star Noodle is no friend and is left out without an
  // error.
  expect(line).toEqual({ tagLine: 'Pocket Owl', tagCount: 1 });
  const tags = { ...page, contentTypeId: null, contentId2: null };
  expect(names(await owl.ask('walls.tagged.accounts', tags))).toEqual(['Pocket Owl']);
  expect(await noodle.ask('walls.tagged.accounts', tags)).toMatchObject({ isCustom: true });
  const likes = { ...page, contentTypeId: LikeContentType.POST };
  expect(await noodle.ask('likes.list.get', likes)).toMatchObject({ isCustom: true });
  // Being able to read the post, and even being tagged in it, isn't enough to change its tags.
  expect(await owl.ask('walls.tag.save', { postId: post, commentId: null, taggedAccounts: [] })).toMatchObject({
    isCustom: true,
  });
});
