/*
 * Drives polls through real post controllers, with a fake socket in place of the server and a feed
 * that hands each update to the rows put up by the running test. The rows are built from the
 * post's own markup and read back from the page, so bars, marks and texts are checked as a player
 * would see them. The clock follows performance.now(), which lets the countdown move with the
 * test's timers.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { PostRecord, ShownPost } from '../../../../contract/walls.ts';
import { $ } from '../../../framework/dom/ElementSet.ts';
import { FakeSocket } from '../../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../../framework/testing/useTemplates.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { SeeWhoController } from '../../seewho/SeeWhoController.ts';
import { logIn } from '../../../testing/logIn.ts';
import { accountRecord } from '../../../testing/records.ts';
import { getPostHTML } from '../post/getPostHTML.ts';
import post from '../post/Post.template.fjor?raw';
import { WallPostController } from '../post/WallPostController.ts';
import { shownPost } from '../testing/posts.ts';
import { blockUpdate } from '../updates/WallPostUpdate.ts';
import type { PostFeed } from '../WallController.ts';
import { UserFeedWallPost } from '../UserFeedWallPost.ts';
import answer from './PollAnswer.template.fjor?raw';

const NOW = 1_800_000_000;

beforeEach(async () => {
  // Rows of an earlier test would otherwise still receive the updates that the feed passes round.
  rows.length = 0;
  await logIn();
  useTemplates(post + answer);
  vi.spyOn(window, 'alert').mockReturnValue();
  vi.spyOn(RealmUtil.get(), 'getServerTimeSecs').mockImplementation(() => NOW + Math.round(performance.now() / 1000));
});

/** All copies of the post that one wall shows. */
const rows: WallPostController[] = [];
const feed: PostFeed = {
  // The update reaches every row at once, the one it came from included, so a vote that comes back
  // must not count again.
  addGroupUpdateImmediate: (_group, update) => rows.forEach((row) => update?.performUpdate(row)),
  removeItem: vi.fn(),
};
const wall = { getFeed: () => feed };

/**
 * Each call makes its own record and options, so two copies of post 812 share no counts and agree
 * only through updates.
 */
function show(votes: number[], more: Partial<PostRecord> = {}, shown: Partial<Omit<ShownPost, 'post'>> = {}) {
  const options = votes.map((count, i) => ({ str: `<b>${i}</b>`, imageId: 0, votes: count }));
  const record = new UserFeedWallPost(shownPost(812, { pollType: 1, options, ...more }, shown));
  const $post = getPostHTML(record).appendTo('#frame');
  const row = new WallPostController($post, record, wall);
  rows.push(row);
  return { row, record, $post };
}
/**
 * Reads the answers of all copies on the page in one list, in the order the copies were added.
 */
const shares = () => $('.poll-answer').elements.map((option) => option.style.getPropertyValue('--share'));
const classes = (name: string) => $('.poll-answer').elements.map((option) => Number(option.classList.contains(name)));

// Bars are measured against the leading answer, not the total: 3 of 7 votes gives 42.86, shown as
// 43%. A tie marks both answers, and with no votes at all none leads.
it.each([
  [[5, 3, 0], ['100%', '60%', '0%'], [1, 0, 0], '[2577]'],
  [[1, 1], ['100%', '100%'], [1, 1], '[2577]'],
  [[7, 3], ['100%', '43%'], [1, 0], '[2577]'],
  [[0, 1], ['0%', '100%'], [0, 1], '[2579]'],
  [[0, 0], ['0%', '0%'], [0, 0], '[2577]'],
])('votes %s give bars of %s', (votes, bars, leading, header) => {
  // The player owns this post, so the results are there without a vote.
  show(votes, { owner: accountRecord(1) });
  expect([shares(), classes('isLeading'), $('.walls-post-poll-header').text()]).toEqual([bars, leading, header]);
});

it('a vote goes out once, and shows wherever the post is shown', () => {
  const { row, record } = show([2, 0], { sharer: accountRecord(7) });
  const { row: opened, $post } = show([2, 0]);
  const $vote = $('.poll-vote').eq(0);
  $vote.trigger('click');
  expect(window.alert).toHaveBeenLastCalledWith('[3309]');
  $('.choice').eq(1).trigger('click');
  // The tick is carried over before anything is sent; only the vote itself goes through the feed.
  opened.takeTickFrom(row);
  expect($post.find('.choice:checked').val()).toBe('1');
  // The second press finds the button disabled, hence a single packet.
  $vote.trigger('click').trigger('click');
  expect(FakeSocket.last.names().filter((name) => name === 'walls.post.vote').length).toBe(1);
  expect(FakeSocket.last.packet('walls.post.vote')).toMatchObject({ postId: 812, optionId: 1, shareAccountId: 7 });
  FakeSocket.last.answer('walls.post.vote', {});
  row.incommingPollVote(1);
  // There is no answer 9, so this changes nothing.
  row.incommingPollVote(9);
  // The second answer goes from 0 to 1 by the player's vote and to 2 by the other one.
  expect([record.getVotedPollOption(), record.getPollOptions()?.map(({ votes }) => votes)]).toEqual([1, [2, 2]]);
  // The other copy heard only of the player's vote, so its second answer has 1 against 2, which is
  // 50%.
  expect([classes('isVotedFor'), shares()]).toEqual([
    [0, 1, 0, 1],
    ['100%', '100%', '100%', '50%'],
  ]);
  expect($post.find('.choice, .poll-vote').length).toBe(0);
});

it('across a block nobody is offered a vote', () => {
  const { row } = show([2, 1]);
  // One row is blocked while it is shown, the next is built from a post already blocked; both must
  // end with results and no inputs.
  blockUpdate().performUpdate(row);
  show([2, 1], {}, { blocked: true });
  expect([$('.poll-vote, .choice').length, shares()]).toEqual([0, ['100%', '50%', '100%', '50%']]);
});

it('the last hour is counted by the second, until the end', () => {
  // The end is rounded the same way as the mocked clock, so exactly 3000 ms later no seconds are
  // left.
  const { row } = show([1], { tsVotingEnd: NOW + Math.round(performance.now() / 1000) + 3 });
  const timer = () => $('.walls-post-poll-timer').text();
  const texts = [timer()];
  vi.advanceTimersByTime(3000);
  expect([...texts, timer()]).toEqual(['[2596]', '[2603]']);
  row.closeViews();
});

it('voters are listed only after the vote, and where the poll allows it', () => {
  const open = vi.spyOn(SeeWhoController, 'openPollVotersList').mockReturnValue(undefined as never);
  const press = (more: Partial<PostRecord>, voted: number) => {
    const { $post } = show([4, 0], more, { voted });
    $post.find('.walls-post-poll-header, .poll-answer-footer').trigger('click');
    // Emptying the recorded calls lets each press report only its own.
    return open.mock.calls.splice(0).map(([, option, count]) => [option, count]);
  };
  // Header and answers are all pressed, but the second answer has no votes and so opens no list.
  expect([press({}, -1), press({ noSeeWho: true }, 0), press({}, 0)]).toEqual([
    [],
    [],
    [
      [null, 4],
      [0, 4],
    ],
  ]);
});
