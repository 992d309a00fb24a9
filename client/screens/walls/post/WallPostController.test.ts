/*
 * Presses the buttons of a wall post in the page and checks what its controller then shows and
 * sends. Each test logs in and loads the template before it shows a post, since the choice of
 * buttons and the markup depend on them. Requests reach a fake socket that the test answers
 * itself, so the moment between press and answer can be checked too. An accepted answer comes back
 * to the row as an update through a stub feed.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { PostRecord, ShownPost } from '../../../../contract/walls.ts';
import { $ } from '../../../framework/dom/ElementSet.ts';
import { FakeSocket } from '../../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../../framework/testing/useTemplates.ts';
import { moderation } from '../../moderation/slot.ts';
import { logIn } from '../../../testing/logIn.ts';
import { accountRecord } from '../../../testing/records.ts';
import { postViews } from '../postview/slot.ts';
import { shownPost } from '../testing/posts.ts';
import { blockUpdate, type WallPostUpdate } from '../updates/WallPostUpdate.ts';
import { UserFeedWallPost } from '../UserFeedWallPost.ts';
import { getPostHTML } from './getPostHTML.ts';
import markup from './Post.template.fjor?raw';
import { WallPostController } from './WallPostController.ts';

beforeEach(() => {
  vi.spyOn(window, 'alert').mockReturnValue();
});

/** A post on a wall that holds nothing else. */
function show(more: Partial<PostRecord> = {}, shown: Partial<Omit<ShownPost, 'post'>> = {}) {
  const post = new UserFeedWallPost(shownPost(812, more, shown));
  const feed = {
    // Runs the update on the row at once. The row is declared further down, so an update during
    // its construction would throw.
    addGroupUpdateImmediate: (_group: unknown, update?: WallPostUpdate) => update?.performUpdate(row),
    removeItem: vi.fn(),
  };
  // Selectors in the tests search the whole page, so a post from an earlier call must go first.
  $('.walls-post-container').remove();
  const $post = getPostHTML(post).appendTo('#frame');
  const row: WallPostController = new WallPostController($post, post, { getFeed: () => feed });
  return { row, $post, feed, post };
}
/**
 * Looks at the element's own hidden attribute only; one that was removed counts as not visible,
 * too.
 */
const visible = (selector: string) => $(`${selector}:not([hidden])`).length > 0;

const [ME, OTHER] = [accountRecord(1), accountRecord(7)];

// An empty string means that the button stays hidden. Order decides: another's ad ends the choice
// before the moderator's branch, and my own post that somebody shared gets neither button, as its
// owner can't report it.
it.each<[who: string, post: Partial<PostRecord>, myType: number, remove: string, report: string]>([
  ['of somebody else', {}, 1, '', '[1023]'],
  ['of my own', { owner: ME }, 1, '[1015]', ''],
  ['on my wall', { toAccount: ME, global: false }, 1, '[1015]', ''],
  ['that I have shared', { sharer: ME }, 1, '[1024]', ''],
  ['of my own that somebody shared', { owner: ME, sharer: OTHER }, 1, '', ''],
  ['of a guide', { owner: accountRecord(5, { type: 4 }) }, 1, '', ''],
  ['of a guide, seen by a moderator,', { owner: accountRecord(5, { type: 4 }) }, 3, '[1022]', ''],
  ['that is an ad', { owner: accountRecord(5, { type: 7 }) }, 3, '', ''],
  ['seen by a moderator', {}, 3, '[1022]', '[1379]'],
])('a post %s can be deleted, reported or moderated', async (_who, post, type, remove, report) => {
  const openOverlay = vi.fn();
  // Must be set before the post is shown, because the controller reads the slot while it binds the
  // report button.
  moderation.current = type === 3 ? { openOverlay } : undefined;
  await logIn({ account: accountRecord(1, { type: type as 1 }) });
  useTemplates(markup);
  show(post);
  const wordsOf = (button: string) => $(`${button}:not([hidden])`).text();
  expect([wordsOf('.walls-post-deletePost'), wordsOf('.walls-post-reportPost')]).toEqual([remove, report]);
  if (report === '[1379]') {
    $('.walls-post-reportPost').trigger('click');
    expect(openOverlay).toHaveBeenCalledExactlyOnceWith(5);
  }
  moderation.current = undefined;
});

it.each([
  ['a line of 150 characters', false, 'x'.repeat(150), 1],
  ['190 characters on two lines', true, `${'x'.repeat(95)}\n${'x'.repeat(95)}`, 1],
  [
    "a guide's short greeting in long markup",
    false,
    `<p nofilter="true" style="${'color:red;'.repeat(20)}">Hello</p>`,
    4,
  ],
])('%s: the rest is offered: %s', async (_what, isLong, text, type) => {
  await logIn();
  useTemplates(markup);
  show({ text, owner: accountRecord(5, { type: type as 1 }) });
  expect(visible('.walls-post-see-more')).toBe(isLong);
});

it('a like shows at once, goes out once, and goes back when it is refused', async () => {
  await logIn();
  useTemplates(markup);
  const { post } = show({ sharer: OTHER, likes: 11_999 });
  const $heart = $('.walls-post-likePost');
  // The prefix matches the removal of a like as well, so a wrongly sent unlike would be counted.
  const sent = () => FakeSocket.last.names().filter((name) => name.startsWith('walls.post.like')).length;

  // The post stays likeable until the answer comes, so the second press is taken for a like again
  // and dropped while the first is under way.
  $heart.trigger('click').trigger('click');
  expect([$heart.attr('aria-pressed'), sent()]).toEqual(['true', 1]);
  expect(FakeSocket.last.packet('walls.post.like')).toMatchObject({ id: 812, shareAccountId: 7 });
  FakeSocket.last.answer('walls.post.like', { errorType: 'gone', errorText: 'This post is gone', isCustom: true });
  expect([$heart.attr('aria-pressed'), post.isLikeable()]).toEqual(['false', true]);
  expect(window.alert).toHaveBeenLastCalledWith('This post is gone');

  $heart.trigger('click');
  FakeSocket.last.answer('walls.post.like', { likes: 12_000 });
  // The post keeps the full number, while the counter stops at 9999.
  expect([post.isLikeable(), post.getLikes(), $('.walls-post-likes').text()]).toEqual([false, 12_000, '9999']);
  $heart.trigger('click');
  FakeSocket.last.answer('walls.post.likedelete', { likes: 0 });
  expect([$heart.attr('aria-pressed'), visible('.walls-post-likes')]).toEqual(['false', false]);
});

it('what is shared says so until it is taken back; friends-only posts cannot be shared', async () => {
  await logIn();
  useTemplates(markup);
  const { row, $post } = show({ sharer: OTHER, sharedCount: 2 });
  row.showShareBtn(true);
  expect($post.find('.walls-post-other-name-wrapper').text()).toBe('[1021]');
  row.showShareBtn(false);
  expect($post.find('.walls-post-other-name-wrapper').text()).toContain('Player 5');
  // The post is shown first, then the button is looked up in the new markup.
  expect([show({ global: false, sharedCount: 3 }).row.getShares(), visible('.walls-post-sharePost')]).toEqual([
    undefined,
    false,
  ]);
});

it('words of players stay words, those of guides may be markup, and a blocked author loses the buttons', async () => {
  await logIn();
  useTemplates(markup);
  const text = '<b style="color: #f00" onclick="alert(1)">Hi</b><!-- nofilter=TRUE -->';
  const { row, $post } = show({ text });
  expect([$post.find('.walls-post-text').text(), $post.find('.walls-post-text b').length]).toEqual([text, 0]);
  blockUpdate().performUpdate(row);
  expect($post.find('.count-button').length).toBe(0);

  // The same text from a guide becomes an element that keeps its style but loses its click
  // handler.
  const $guides = show({ text, owner: accountRecord(5, { type: 4 }) }).$post.find('.walls-post-text b');
  expect([$guides.text(), $guides.attr('style'), $guides.attr('onclick')]).toEqual(['Hi', 'color: #f00', undefined]);
});

it('its words open it, and the hashtags in them lead elsewhere', async () => {
  await logIn();
  useTemplates(markup);
  const decorateWallPostView = vi.fn();
  postViews.current = { decorateWallPostView } as unknown as typeof postViews.current;
  const $words = show({ text: 'Look at this #kite' }).$post.find('.walls-post-text');
  $words.on('click', (press) => press.preventDefault()); // the tests stay on their page
  // The press bubbles up to the words, whose handler ignores targets inside a link or button.
  $words.find('.hashtag').trigger('click');
  expect(decorateWallPostView).not.toHaveBeenCalled();
  $words.trigger('click');
  expect(decorateWallPostView).toHaveBeenCalledOnce();
  postViews.current = undefined;
});
