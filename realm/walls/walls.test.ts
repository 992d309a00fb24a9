/*
 * Plays the walls through connected clients on a fresh realm, so that requests, the store and the
 * pushed news are tested together. world gives each test its own realm and three players, and the
 * tests then ask in the players' names and compare answers and pushes. The order of the steps
 * counts: a client has to look at a wall or follow a post before the action whose news it should
 * get. The store is touched directly just to set up what no request here does, or to look at what
 * was kept.
 */
import { expect, test } from 'vitest';
import type { NewComment, NewPost, ShownPost } from '../../contract/walls.ts';
import { text } from '../framework/text.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';

/**
 * These four fields may be null or empty but not missing, unlike roomId, which can be left out.
 */
const attached = { imageId: null, videoId: null, contentString: null, taggedAccounts: [] };
/**
 * more is spread last and so overrides the defaults. A wallAccountId of 0 puts the post on the
 * author's own wall.
 */
const written = (text: string, more: Partial<NewPost> = {}): NewPost => ({
  ...attached,
  type: 1,
  global: true,
  text,
  wallAccountId: 0,
  ...more,
});
const comment = (postId: number, text: string): NewComment => ({
  ...attached,
  postId,
  text,
  shareAccountId: 0,
  type: 1,
  videoKey: null,
});
const page = { index: 0, amount: 10 };
const list = { ...page, contentTypeId: null };
const texts = ({ posts }: { posts: ShownPost[] }) => posts.map(({ post }) => post.text);
const names = (answer: { list: { name: string }[] }) => answer.list.map(({ name }) => name);

/** The owl is a friend of the fox, the noodle is not. */
async function world() {
  const { port, realm } = await freshRealm();
  // An empty start lets the tests compare whole lists instead of searching them for their own
  // posts.
  realm.store.run('delete from posts');
  const [fox, owl, noodle] = [
    await TestClient.play(port, 'Teal Fox'),
    await TestClient.play(port, 'Pocket Owl'),
    await TestClient.play(port, 'Star Noodle'),
  ];
  // Meant for posts that should succeed: a refusal carries no post, so reading the id from it
  // throws and ends the test. Where a refusal is expected, the tests ask directly.
  const post = async (who: TestClient, content: NewPost) => (await who.ask('walls.post.publish', content)).post.post.id;
  return { realm, fox, owl, noodle, post };
}

test('a post for friends reaches friends alone, whatever a client asks for', async () => {
  const { fox, owl, noodle, post } = await world();
  const wall = { ...page, profileOwner: fox.player };
  // Looking at the wall before anything is published makes it possible to check below which posts
  // are pushed to the noodle.
  await noodle.ask('walls.profile.view', wall);
  // Tagging the noodle must not open the post to it: tag leaves out whoever is no friend, without
  // refusing the post.
  const id = await post(fox, written('Secret den', { global: false, taggedAccounts: [owl.player, noodle.player] }));
  await post(fox, written('Kite day'));

  expect(texts(await owl.ask('walls.friend.view', page))).toEqual(['Kite day', 'Secret den']);
  expect(texts(await owl.ask('walls.profile.view', wall))).toEqual(['Kite day', 'Secret den']);
  expect(texts(await noodle.ask('walls.profile.view', wall))).toEqual(['Kite day']);
  // The list is compared as a whole, so a push of the secret post would fail here as well, not
  // just its showing up on the wall.
  expect(noodle.pushes('walls.profile.newpost').map((push) => push.post.post.text)).toEqual(['Kite day']);

  // The answer for an id that doesn't exist is the measure for the ones that follow.
  const gone = await noodle.ask('walls.post.get', { postId: 999_999, shareAccountId: 0 });
  expect(gone).toMatchObject({ isCustom: true });
  for (const answer of [
    await noodle.ask('walls.post.get', { postId: id, shareAccountId: 0 }),
    await noodle.ask('walls.post.getallcomments', { ...page, postId: id }),
    await noodle.ask('walls.post.like', { id, shareAccountId: 0 }),
    await noodle.ask('walls.tagged.accounts', { ...list, contentId: id, contentId2: null }),
    await noodle.ask('walls.comment.add', comment(id, 'Hi')),
  ]) {
    // The entire answer has to be equal. A different text or an extra field would tell the noodle
    // that the post exists.
    expect(answer).toEqual(gone);
  }
  // The noodle is no friend and was not tagged.
  expect(names(await owl.ask('walls.tagged.accounts', { ...list, contentId: id, contentId2: null }))).toEqual([
    'Pocket Owl',
  ]);
});

test('likes, shares, comments and votes show on walls and in the opened post at once, and the bell tells of them', async () => {
  const { fox, owl, noodle, post } = await world();
  // Having looked at the wall for everyone, the noodle gets the changes to both posts as
  // walls.stats.update.
  await noodle.ask('walls.global.view', { ...page, hashTag: null });
  const other = await post(fox, written('Another'));
  const id = await post(fox, written('What shall we sew? #Sewing', { pollType: 1, pollOptions: ['A hat', 'A bag'] }));
  // Two posts are opened in turn, and the later takes the place of the earlier: the like of
  // 'Another' is missing from the walls.postview.update pushes expected below.
  await noodle.ask('walls.post.subscribe', { postId: other });
  await noodle.ask('walls.post.subscribe', { postId: id });

  expect(await owl.ask('walls.post.like', { id, shareAccountId: 0 })).toEqual({ likes: 1 });
  // The same like again: the count stays at 1, and the pushes and notifications below hold no
  // second trace of it.
  expect(await owl.ask('walls.post.like', { id, shareAccountId: 0 })).toEqual({ likes: 1 });
  await owl.ask('walls.post.like', { id: other, shareAccountId: 0 });
  expect(await owl.ask('walls.post.share', { id })).toEqual({ shares: 1 });
  expect(await fox.ask('walls.post.share', { id })).toMatchObject({ isCustom: true });
  await owl.ask('walls.post.vote', { postId: id, optionId: 1, shareAccountId: 0 });
  // Refused although it names another option, as a vote can't be changed.
  expect(await owl.ask('walls.post.vote', { postId: id, optionId: 0, shareAccountId: 0 })).toMatchObject({
    isCustom: true,
  });
  const { comment: words, commentCount } = await owl.ask('walls.comment.add', comment(id, 'A bag with <b>wings</b>'));
  expect(commentCount).toBe(1);

  // Pushes arrive apart from the answers, so the test waits until there are four, one each for the
  // like, the share, the vote and the comment.
  const opened = await noodle.until(() =>
    noodle.pushes('walls.postview.update').length > 3 ? noodle.pushes('walls.postview.update') : undefined,
  );
  expect(opened).toMatchObject([
    { action: 'post.like', likes: 1 },
    { action: 'post.share', shares: 1 },
    { action: 'post.vote', option: 1 },
    { action: 'comment.add', commentCount: 1 },
  ]);
  // The wall hears of both posts, so the like of 'Another' stands second, and a comment is called
  // post.comment here instead of comment.add.
  expect(noodle.pushes('walls.stats.update').map(({ postId, action }) => [postId === id, action])).toEqual([
    [true, 'post.like'],
    [false, 'post.like'],
    [true, 'post.share'],
    [true, 'post.vote'],
    [true, 'post.comment'],
  ]);
  const { notifications } = await fox.ask('notifications.get', page);
  // Newest first, the reverse of the steps above: the comment, the vote, the share, the like of
  // 'Another' and the first like. That is why the fourth alone refers to the other post. The
  // refused vote and the repeated like would shift the list if they left an entry.
  expect(notifications.slice(0, 5).map(({ type, referrerId }) => [type, referrerId === id])).toEqual([
    [0, true],
    [10, true],
    [3, true],
    [1, false],
    [1, true],
  ]);
  expect(names(await fox.ask('voters.list.get', { ...list, contentId: id, contentId2: 1 }))).toEqual(['Pocket Owl']);
  expect(names(await fox.ask('likes.list.get', { ...list, contentTypeId: 1, contentId: id }))).toEqual(['Pocket Owl']);

  // Written as #Sewing and found as 'sewing', since tags are kept in small letters. The noodle has
  // neither liked nor voted, so it sees likeable true and voted -1 beside the counts of the
  // others.
  const found = await noodle.ask('walls.global.view', { ...page, hashTag: 'sewing' });
  expect(found.posts).toMatchObject([
    { post: { id, likes: 1, sharedCount: 1, commentCount: 1 }, likeable: true, voted: -1 },
  ]);
  // The owl wrote nothing, so what stands on its wall is the copy it shared, and that names it as
  // the sharer.
  const copies = await fox.ask('walls.profile.view', { ...page, profileOwner: owl.player });
  expect(copies.posts[0]?.post.sharer?.name).toBe('Pocket Owl');

  await owl.ask('walls.comment.delete', { id: words.comment.id, postId: id });
  // Index 4 is the fifth push, the first after the four compared above.
  const gone = await noodle.until(() => noodle.pushes('walls.postview.update')[4]);
  expect(gone).toMatchObject({ action: 'comment.delete', commentId: words.comment.id, commentCount: 0 });
});

test('what may not be written is refused with the words and the way in which the client tells', async () => {
  const { realm, fox, owl, noodle, post } = await world();
  // Returns the bare answer, so refusals can be compared instead of ending the test.
  const publish = (content: NewPost) => fox.ask('walls.post.publish', content);
  expect(await publish(written('Call me: 0123 456 789'))).toMatchObject({
    aiblocked: true,
    errorHeader: text(5930),
  });
  // The noodle is no friend of the fox, so its wall is closed to the fox; the same post on the
  // owl's wall passes further down.
  expect(await publish(written('Hi', { wallAccountId: noodle.player }))).toMatchObject({ isCustom: true });
  expect(await publish(written('Mine', { imageId: 1 }))).toMatchObject({ errorText: text(6903) });
  expect(await publish(written('Gone', { videoId: 9999 }))).toMatchObject({ errorText: text(2621) });
  // A blank is trimmed away, which leaves a post without any content.
  expect(await publish(written(' '))).toMatchObject({ isCustom: true });
  expect(await publish(written('Nobody can paint it', { contentString: '{"avatarString":"x"}' }))).toMatchObject({
    isCustom: true,
  });
  const id = await post(fox, written('Hi', { wallAccountId: owl.player }));
  // Refused words are marked textblocked in a comment, where the post above got aiblocked.
  expect(await owl.ask('walls.comment.add', comment(id, 'fox@tesku.invalid'))).toMatchObject({ textblocked: true });
  expect(await owl.ask('walls.comment.add', comment(id, ' '))).toMatchObject({ isCustom: true });
  // Empty words are refused on their own but pass with a tag, which counts as content.
  const onlyTags = { ...comment(id, ''), taggedAccounts: [fox.player] };
  expect(await owl.ask('walls.comment.add', onlyTags)).toMatchObject({ commentCount: 1 });
  // Set straight in the store, and it lasts for the rest of the test, so the steps that need the
  // fox's full rights come before it. Plain words are then refused, while emoji and a hashtag
  // pass, in the answers of a poll too.
  realm.store.run('update accounts set lite = 1 where id = ?', fox.player);
  expect(await publish(written('Words'))).toMatchObject({ missingPerm: true });
  expect(await publish(written('🦊 #poll', { pollType: 1, pollOptions: ['🎩', '🧢'] }))).toHaveProperty('post');
});

test('who may delete, and how a block closes posts', async () => {
  const { realm, fox, owl, noodle, post } = await world();
  // One post stands on the fox's wall and one is for everyone, so the right of a wall's owner can
  // be told apart from that of an author.
  const id = await post(owl, written('On your wall', { wallAccountId: fox.player }));
  const mine = await post(owl, written('For all'));
  const { comment: words } = await noodle.ask('walls.comment.add', comment(mine, 'Hm'));
  expect(await noodle.ask('walls.post.delete', { id: mine })).toMatchObject({ isCustom: true });
  // Being a friend of the post's author isn't enough: the fox wrote neither the comment nor the
  // post.
  expect(await fox.ask('walls.comment.delete', { id: words.comment.id, postId: mine })).toMatchObject({
    isCustom: true,
  });
  // The owl wrote this one, but it stands on the fox's wall, and that suffices. An empty object is
  // the answer to a deletion that worked.
  expect(await fox.ask('walls.post.delete', { id })).toEqual({});

  await fox.ask('friendship.account.block', { accountId: owl.player });
  expect(await fox.until(() => fox.pushes('walls.user.blocked')[0])).toMatchObject({ blockedAccountId: owl.player });
  // The first post is gone, which leaves 'For all'. A block doesn't hide it from this wall but
  // marks it as blocked and not to be shared.
  const { posts } = await fox.ask('walls.global.view', { ...page, hashTag: null });
  expect(posts).toMatchObject([{ blocked: true, shareable: false }]);
  expect(await fox.ask('walls.post.like', { id: mine, shareAccountId: 0 })).toMatchObject({ errorText: text(6901) });
  expect(await fox.ask('walls.comment.add', comment(mine, 'Why?'))).toMatchObject({ errorText: text(5946) });

  // The same player was refused the same deletion above, so the changed account type is what makes
  // the difference.
  realm.store.run('update accounts set type = 3 where id = ?', noodle.player);
  await noodle.ask('walls.post.delete', { id: mine, isModeratorDelete: true, reason: 4, accountId: owl.player });
  // The text and the reason are kept in deletions after the post itself is gone.
  expect(realm.store.row('select text, reason from deletions')).toEqual({ text: 'For all', reason: 4 });
});

test('friends are tagged and found by a part of their name; the line names the last one', async () => {
  const { fox, owl, post } = await world();
  const search = { ...list, contentId: 0, postId: 0, commentId: -1 };
  // Matches inside the name, across the blank and whatever the case: 'KET o' is found in 'Pocket
  // Owl'.
  expect(names(await fox.ask('walls.tag.accounts', { ...search, searchParam: 'KET o' }))).toEqual(['Pocket Owl']);
  const all = (await fox.ask('walls.tag.accounts', search)).list.map(({ accountId }) => accountId);
  const id = await post(fox, written('Us'));
  // The owl is moved to the end because the line names the last one tagged. The expected numbers
  // follow from the list, so with three friends they are 'Pocket Owl and 2 more' and a count of 3.
  // The fox needs at least two friends for this, as the line for a single one has no 'more'.
  const taggedAccounts = [...all.filter((friend) => friend !== owl.player), owl.player];
  expect(await fox.ask('walls.tag.save', { postId: id, commentId: null, taggedAccounts })).toEqual({
    tagLine: `Pocket Owl and ${all.length - 1} more`,
    tagCount: all.length,
  });
  // Being tagged gives the owl no right to change the tags, not even to clear them with an empty
  // list.
  expect(await owl.ask('walls.tag.save', { postId: id, commentId: null, taggedAccounts: [] })).toMatchObject({
    isCustom: true,
  });
});

test('discovery ends with a section that says so, and a search without result is that section alone', async () => {
  const { fox, post } = await world();
  // Published one after another, as the sections below expect them newest first.
  for (const text of ['One', 'Two #kites', 'Three', 'Four']) await post(fox, written(text));
  const ask = (index: number, hashTag: string | null) =>
    fox.ask('walls.disco.view', { index, amount: 5, hashTag, reload: false });
  const { sections } = await ask(0, null);
  // A place without a tile is turned into null, which makes the last section [null], the sign that
  // nothing follows. The friend finder has an empty string and keeps it, since ?? replaces just
  // null and undefined.
  expect(sections.map(({ id, i }) => [id, i.map((tile) => tile?.cs ?? null)])).toEqual([
    [0, ['Four', '#kites', 'Three']],
    [1, ['', 'Two #kites', 'One']], // first the friend finder
    [2, [null]],
  ]);
  // Section 2 was the end, so asking from 3 gives no section at all, not even another closing one.
  expect((await ask(3, null)).sections).toEqual([]);
  await post(fox, written('Five')); // while somebody reads on
  // Section 1 is the same as before 'Five' was published. If new posts moved the sections,
  // somebody reading on would meet 'Three' a second time.
  expect((await ask(1, null)).sections[0]?.i.map((tile) => tile?.cs)).toEqual(['', 'Two #kites', 'One']);
  expect((await ask(0, 'none')).sections).toEqual([{ id: 0, i: [null] }]);
});
