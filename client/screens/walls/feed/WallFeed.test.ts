/*
 * Drives a `WallFeed` in a real scrolling element against a source that notes each request and
 * answers when the test says so. Tests can thus look at the feed between question and answer, or
 * answer too late. Each post shows its id as its words, so `rows` reads off the order at once.
 * Answers pass through `chunkOf`, so posts that are held back are counted but not shown.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { Special } from '../../../../contract/walls.ts';
import { $, $new } from '../../../framework/dom/ElementSet.ts';
import { useTemplates } from '../../../framework/testing/useTemplates.ts';
import { logIn } from '../../../testing/logIn.ts';
import { accountRecord } from '../../../testing/records.ts';
import post from '../post/Post.template.fjor?raw';
import question from '../specials/Question.template.fjor?raw';
import { shownPost } from '../testing/posts.ts';
import { blockUpdate, commentCountUpdate, likeUpdate } from '../updates/WallPostUpdate.ts';
import { UserFeedWallPost } from '../UserFeedWallPost.ts';
import { chunkOf } from './PostSource.ts';
import { WallFeed } from './WallFeed.ts';

const QUESTION: Special = { t: 'feedback', id: 1, a: 2, q: 'How are you?' };

/** Requests of the feed, the newest last. */
let asked: { index: number; answer: (ids: number[], more?: { held?: number[]; special?: Special }) => void }[];
let feed: WallFeed;

/** Posts show their ids as their words, and players have those of their posts. */
const record = (id: number, quarantined = false) =>
  shownPost(id, { text: String(id), quarantined, owner: accountRecord(id) });
/**
 * Ids in falling order, as a wall has its newest first: `from(50)` gives 50 down to 41.
 */
const from = (first: number, amount = 10) => Array.from({ length: amount }, (_, i) => first - i);
const rows = () => $('.walls-post-text, .feedback-body').elements.map((words) => words.textContent);
const announce = (id: number) => feed.notifyOfNewPost(new UserFeedWallPost(record(id)));
/**
 * The event is triggered by hand, so the feed hears of it at once. A value far too high, such as
 * 1e6, stands for the very end.
 */
const scrollTo = (top: number) => {
  const list = $('.wall').get();
  if (list) list.scrollTop = top;
  $('.wall').trigger('scroll');
};

beforeEach(async () => {
  await logIn();
  useTemplates(post + question);
  vi.spyOn(window, 'alert').mockReturnValue();
  // The source keeps this test's own list, so a late request from an earlier feed can't slip into
  // the next test's `asked`.
  const requests: typeof asked = [];
  asked = requests;
  const $wall = $new('div', 'wall')
    .css({ height: 300, overflow: 'auto' })
    .append($new('div', 'static', 'head'));
  $wall.appendTo('#frame');
  const source: ConstructorParameters<typeof WallFeed>[1] = (index, amount, onChunk) => {
    requests.push({
      index,
      answer: (ids, { held = [], special } = {}) =>
        onChunk(
          chunkOf(
            { posts: ids.map((id) => record(id, held.includes(id))), ...(special && { special }) },
            index,
            amount,
          ),
        ),
    });
  };
  // The feed is read through a function, as the variable isn't set yet while the constructor runs.
  feed = new WallFeed($wall, source, { getFeed: () => feed });
});

it('the next posts come before the reader is at the end, and none twice', () => {
  // Ten posts come and nine are shown, with the question after the first. The held one still
  // counts, so the next request starts at 10.
  asked[0]?.answer(from(50), { held: [48], special: QUESTION });
  expect(rows()).toEqual(['50', 'How are you?', '49', '47', '46', '45', '44', '43', '42', '41']);
  scrollTo(1e6);
  // A second scroll while the first is being dealt with must not lead to a second request.
  scrollTo(1e6);
  vi.advanceTimersByTime(500);
  expect(asked.map(({ index }) => index)).toEqual([0, 10]);
  // Posts 42 and 41 are there already, and so is the question, so just 40 to 38 are added. Five
  // posts are fewer than asked for and end the wall: the last scroll asks for nothing.
  asked[1]?.answer(from(42, 5), { special: QUESTION });
  expect(rows().slice(-3)).toEqual(['40', '39', '38']);
  scrollTo(1e6);
  vi.advanceTimersByTime(5000);
  expect(asked.length).toBe(2);
});

it('where the posts end before the screen does, more are asked for at once', () => {
  // All ten are held back, so nothing is shown, but that is not the end of the wall. The next
  // request must follow without any scrolling.
  asked[0]?.answer(from(50), { held: from(50) });
  expect(asked.at(-1)?.index).toBe(10);
});

it('new posts wait behind a notice until the reader is at the top, and are then posts like all others', () => {
  asked[0]?.answer(from(50));
  scrollTo(400);
  announce(51);
  announce(52);
  // Post 51 isn't shown yet, but must keep this count until it is. The group's id is a string here
  // and a number further down; both have to reach the post.
  feed.addGroupUpdateImmediate({ groupName: 'shareGroup', groupId: '51' }, commentCountUpdate({ commentCount: 7 }));
  expect([$('.skyButton').text(), rows()[0]]).toEqual(['[1124]', '50']);
  // At the top the waiting posts go in, newest first, below the head, and the notice loses its
  // button.
  scrollTo(0);
  expect([rows().slice(0, 3), $('.skyButton').length, $('.wall').children().get(0)?.textContent]).toEqual([
    ['52', '51', '50'],
    0,
    'head',
  ]);
  feed.addGroupUpdateImmediate({ groupName: 'shareGroup', groupId: 51 }, likeUpdate({ likes: 3 }));
  feed.addGroupUpdateImmediate({ groupName: 'blockGroup', groupId: 52 }, blockUpdate());
  const row = (at: number) => $('.walls-post-container').eq(at);
  expect([row(1).find('.walls-post-comment-count').text(), row(1).find('.walls-post-likes').text()]).toEqual([
    '7',
    '3',
  ]);
  expect(row(0).find('.counts').length).toBe(0);
  feed.removeItem('51');
  expect(rows().slice(0, 2)).toEqual(['52', '50']);
});

it('a press on the notice starts the wall anew, and what was asked for before is dropped', () => {
  // The scroll leaves a second request open, which the restart makes out of date.
  asked[0]?.answer(from(50));
  scrollTo(1e6);
  vi.advanceTimersByTime(500);
  announce(51);
  $('.skyButton').trigger('click');
  // Comes after the restart and must be dropped: no rows, and the newest request starts at 0
  // again.
  asked[1]?.answer(from(40));
  expect([rows(), asked.at(-1)?.index]).toEqual([[], 0]);
  asked.at(-1)?.answer(from(51));
  // Post 51 was announced and is in the new answer too, but ten rows show that it isn't there
  // twice. The head outlives the restart.
  expect([rows()[0], rows().length, $('.static').text()]).toEqual(['51', 10, 'head']);
});
