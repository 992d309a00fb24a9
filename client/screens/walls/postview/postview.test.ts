/*
 * Opens posts with their real markup and plays the server by hand through a fake socket. A test
 * fills `written`, opens a post above a mocked wall and calls serve() for each request for
 * comments, so what is on screen depends on which pages the view asked for. Pushed messages stand
 * for what others do. Time is moved on by hand as well, since overlays need it to open and close.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { CommentRecord, ShownComment } from '../../../../contract/walls.ts';
import composer from '../../composer/Composer.template.fjor?raw';
import dialogs from '../../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { $ } from '../../../framework/dom/ElementSet.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { FakeSocket } from '../../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../../framework/testing/useTemplates.ts';
import keyboard from '../../keyboard/SmileyKeyboard.overlayTemplate.fjor?raw';
import { logIn } from '../../../testing/logIn.ts';
import { accountRecord } from '../../../testing/records.ts';
import postMarkup from '../post/Post.template.fjor?raw';
import { shownPost } from '../testing/posts.ts';
import type { WallPostUpdate } from '../updates/WallPostUpdate.ts';
import { UserFeedWallPost } from '../UserFeedWallPost.ts';
import comments from './Comment.template.fjor?raw';
import { OpenedPosts } from './OpenedPosts.ts';
import { followPost } from './subscription.ts';

const POST = 812;

/**
 * Account 7 writes unless a test says otherwise; the player is account 1, so by default these are
 * somebody else's comments.
 */
const comment = (id: number, more: Partial<CommentRecord> = {}): ShownComment => ({
  comment: {
    id,
    postId: POST,
    type: 1,
    owner: accountRecord(7),
    text: `Comment ${id}`,
    createdTimestamp: 0,
    editedTimestamp: 0,
    likes: 0,
    quarantined: false,
    tagCount: 0,
    tagLine: '',
    ...more,
  },
  likeable: true,
  blocked: false,
});

/** What the server has. */
let written: ShownComment[];
/**
 * Reads the socket's log anew on each call, so the number of requests can be checked at any point
 * of a test.
 */
const requests = () => FakeSocket.last.sent.flat().filter(({ _ }) => _.h === 'walls.post.getallcomments');
/** Answers the newest request for comments, and tells how many are shown then. */
function serve(): number {
  // The slice follows the index and amount that were really asked for, so a wrong page shows up as
  // wrong comments. Past the end it gives an empty answer.
  const { index, amount } = requests().at(-1) as unknown as { index: number; amount: number };
  FakeSocket.last.answer('walls.post.getallcomments', { comments: written.slice(index, index + amount) });
  return shown().length;
}
/**
 * Counts paragraphs of text, so a comment without words would not appear here.
 */
const shown = () => $('#overlayContainer .wallComment-text').elements.map((words) => words.textContent);
const scroll = () => $('#overlayContainer .walls-post-body-content').get() as HTMLElement;
const write = (amount: number, from = 1) => Array.from({ length: amount }, (_, i) => comment(from + i));
/**
 * Leaves out elements that are hidden themselves. Comment buttons that are not offered keep their
 * hidden attribute, so this finds just those that the player can press.
 */
const part = (selector: string) => $(`#overlayContainer ${selector}:not([hidden])`);

/**
 * Stands for the wall beneath. Only addGroupUpdateImmediate is cleared between tests; removeItem
 * keeps its calls, which is why it is checked by its last one.
 */
const wall = { addGroupUpdateImmediate: vi.fn(), removeItem: vi.fn() };
/** Opens a post in a window of this height, and waits until it stands. */
function open(height: number, post = shownPost(POST), commentId?: number): void {
  // Goes past openWallPost, so no request for the post itself needs an answer.
  new OpenedPosts().decorateWallPostView(new UserFeedWallPost(post), wall, undefined, undefined, commentId);
  // The height decides whether ten comments fill the window, and with that whether more are asked
  // for without scrolling.
  scroll().style.cssText = `height: ${height}px; overflow: auto`;
  // Comments are requested only once the opening transition is over, so without this wait serve()
  // would find no request.
  vi.advanceTimersByTime(2000);
}
function readToTheEnd(): void {
  scroll().scrollTop = scroll().scrollHeight;
  // A browser reports scrolling only later, so the event is triggered by hand.
  $(scroll()).trigger('scroll');
}
const send = (words: string) => {
  // Setting a value fires no event, so the composer has to be told of the input.
  $('#overlayContainer textarea').val(words).trigger('input');
  part('.createField-postBtn').trigger('click');
};

beforeEach(async () => {
  // Must come before a post is opened, as the views ask who is logged in while they are being
  // built.
  await logIn();
  useTemplates(postMarkup + comments + composer + keyboard + dialogs);
  wall.addGroupUpdateImmediate.mockClear();
});

it('comments come ten by ten as one reads on, and no more are asked for at the end', () => {
  written = write(25);
  open(100);
  expect(serve()).toBe(10);
  expect(requests()).toHaveLength(1);
  // 25 comments make pages of 10, 10 and 5. The last holds fewer than were asked for, which marks
  // the end.
  for (const expected of [20, 25]) {
    readToTheEnd();
    expect(serve()).toBe(expected);
  }
  readToTheEnd();
  expect(requests()).toHaveLength(3);
});

it('in a high window they come without scrolling, also behind ten that are held back', () => {
  written = [...write(10).map(({ comment: held }) => comment(held.id, { quarantined: true })), ...write(2, 11)];
  open(5000);
  // The first answer holds ten comments, all quarantined, so none is shown. That must not count as
  // the end: the next request starts at index 10 and brings the two that can be seen.
  expect(serve()).toBe(0);
  expect(serve()).toBe(2);
  expect(requests()).toHaveLength(2);
});

it('one that is meant comes with all before it, and in sight', () => {
  written = write(40);
  open(100, undefined, 33);
  // A single answer brings all 40, so the request reached beyond number 33 instead of stopping at
  // the usual ten.
  expect(serve()).toBe(40);
  // If no comment is marked, NaN makes the comparison below fail instead of passing by chance.
  const { top } = $('.wallComment.isMeant').get()?.getBoundingClientRect() ?? { top: NaN };
  expect(top - scroll().getBoundingClientRect().top).toBeLessThan(100);
});

it("one's own comment comes with the rest, once, and the wall hears of it", () => {
  written = write(12);
  open(100);
  serve();
  // Asks for what follows the first ten, so a page is still on its way when the player's own
  // comment is published.
  readToTheEnd();
  send('Mine');
  const own = comment(13, { text: 'Mine', owner: accountRecord(1) });
  FakeSocket.last.answer('walls.comment.add', { comment: own, commentCount: 13 });
  written = [...written, own];
  serve();
  // This answer brings 11, 12 and the player's own once more. The total must still be 13, so none
  // may be listed twice.
  FakeSocket.last.answer('walls.post.getallcomments', { comments: written.slice(10) });
  expect(shown().slice(-3)).toEqual(['Comment 11', 'Comment 12', 'Mine']);
  expect([shown().length, $('#overlayContainer textarea').val()]).toEqual([13, '']);
  const update = wall.addGroupUpdateImmediate.mock.lastCall?.[1] as WallPostUpdate;
  const row = { setCommentCount: vi.fn() };
  // The wall gets an update object, not a number; running it on a bare row shows what it would do
  // there.
  update.performUpdate(row as never);
  expect(row.setCommentCount).toHaveBeenCalledWith(13);
});

it.each([
  ['at the top stays there', false],
  ['near the end goes along', true],
])('somebody else writes: who reads %s', (_who, goesAlong) => {
  written = write(12);
  open(100);
  serve();
  if (goesAlong) scroll().scrollTop = scroll().scrollHeight;
  written = write(13);
  const news = { action: 'comment.add', commentCount: 13, comment: comment(13) };
  FakeSocket.last.push('walls.postview.update', news);
  // Ten were shown, so the new comment cannot just be put below them: 11 and 12 have to come
  // first, and one answer brings all three.
  expect(serve()).toBe(13);
  // Measured after the comments have come, so that only the movement that follows is compared.
  const before = scroll().scrollTop;
  vi.advanceTimersByTime(50);
  expect(scroll().scrollTop > before).toBe(goesAlong);
});

it.each([
  ['textblocked', ''],
  ['other', 'Mine'],
])('after a refusal (%s) the field holds "%s"', (reason, left) => {
  written = [];
  open(100);
  serve();
  send('Mine');
  // The reason becomes a flag of the refusal. textblocked empties the field; publishComment knows
  // no flag called other and so leaves the words for another try.
  FakeSocket.last.answer('walls.comment.add', { errorType: 'x', isCustom: true, errorText: 'No', [reason]: true });
  expect($('#overlayContainer textarea').val()).toBe(left);
});

it('the topmost post hears what others do, also after "Back"', () => {
  written = write(1);
  const push = () =>
    FakeSocket.last.push('walls.postview.update', { action: 'comment.add', commentCount: 2, comment: comment(2) });
  open(100);
  serve();
  // A second follower now lies on top, so the push below must not reach the opened post until this
  // one is gone.
  const unfollow = followPost({ postId: POST + 1, onChange: vi.fn() });
  push();
  expect(shown()).toHaveLength(1);
  unfollow();
  // Unloads the page below, as "Back" does; the opened post must go on hearing what happens.
  pavrin.getPage().doUnload();
  vi.advanceTimersByTime(0);
  push();
  // No serve() is needed: the only page held one comment out of ten asked for, so the end was
  // known and the new one could be added at once.
  expect([shown().length, part('.walls-post-comment-count').text()]).toEqual([2, '2']);
  FakeSocket.last.push('walls.postview.update', { action: 'comment.delete', commentId: 2, commentCount: 1 });
  expect([shown(), part('.walls-post-comment-count').text()]).toEqual([['Comment 1'], '1']);
  FakeSocket.last.push('walls.postview.update', { action: 'user.blocked', blockedAccountId: 5 });
  expect(part('.count-button:not(.wallComment-like), textarea')).toHaveLength(0);
});

/**
 * Type 3 is the one with moderator permissions, for the author of a comment as well as for the
 * player.
 */
const [ME, MODERATOR] = [accountRecord(1), accountRecord(7, { type: 3 })];

// Buttons are told apart by the number of their text in brackets: [1015] deletes, [1023] reports
// and [1076] deletes as a moderator.
it.each<[who: string, owner: object, postOwner: object, myType: number, buttons: string[]]>([
  ['of somebody else', accountRecord(7), accountRecord(5), 1, ['[1023]']],
  ['of my own', ME, accountRecord(5), 1, ['[1015]']],
  ['below my post', accountRecord(7), ME, 1, ['[1015]', '[1023]']],
  ['of a moderator below my post', MODERATOR, ME, 1, ['[1023]']],
  ['of a guide', accountRecord(7, { type: 4 }), accountRecord(5), 1, []],
  ['seen by a moderator', accountRecord(7), accountRecord(5), 3, ['[1076]']],
])('a comment %s can be deleted or reported', async (_who, owner, postOwner, type, buttons) => {
  // Replaces the login from beforeEach, and has to come before open(), because the buttons are
  // chosen while the comment is being built.
  await logIn({ account: accountRecord(1, { type: type as 1 }) });
  written = [comment(1, { owner: owner as typeof ME })];
  open(500, shownPost(POST, { owner: postOwner as typeof ME }));
  serve();
  expect(part('.wallComment-footer button').elements.map((button) => button.textContent)).toEqual(buttons);
});

it('a heart goes out once, and back when it is refused', () => {
  written = write(1);
  open(500);
  serve();
  const $heart = part('.wallComment-like');
  // The second click falls into the time before the answer and must be ignored, or it would take
  // the like back.
  $heart.trigger('click').trigger('click');
  expect($heart.attr('aria-pressed')).toBe('true');
  expect(FakeSocket.last.names().filter((name) => name === 'walls.comment.like')).toHaveLength(1);
  FakeSocket.last.answer('walls.comment.like', { errorType: 'x', isCustom: true, errorText: 'No' });
  expect($heart.attr('aria-pressed')).toBe('false');
  // This click goes out only because the refusal has also released the lock on the button.
  $heart.trigger('click');
  FakeSocket.last.answer('walls.comment.like', { likes: 3 });
  expect([$heart.attr('aria-pressed'), part('.wallComment-likes').text()]).toEqual(['true', '3']);
});

it('a comment that is deleted goes, and a post that is deleted closes', () => {
  written = write(2);
  open(500, shownPost(POST, { owner: ME, commentCount: 2 }));
  serve();
  const confirm = () => {
    // The dialog needs time to open before its button can be pressed.
    vi.advanceTimersByTime(2000);
    part('.simpleText-button-right').trigger('click');
  };
  // The post is the player's own, so both comments offer deletion; the first button belongs to
  // comment 1, and comment 2 has to remain.
  part('.wallComment-delete').eq(0).trigger('click');
  confirm();
  FakeSocket.last.answer('walls.comment.delete', { commentCount: 1 });
  expect([shown(), part('.walls-post-comment-count').text()]).toEqual([['Comment 2'], '1']);
  part('.walls-post-deletePost').eq(0).trigger('click');
  confirm();
  FakeSocket.last.answer('walls.post.delete', {});
  vi.advanceTimersByTime(2000);
  // Deleting the post has to reach both sides: the wall drops its row by list id, and the view
  // above it closes.
  expect(wall.removeItem).toHaveBeenLastCalledWith(String(POST));
  expect(part('.walls-post-container')).toHaveLength(0);
});
