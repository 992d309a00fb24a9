/*
 * Runs one view of a poll, from the choice of an answer to the bars that show the result. The
 * constructor builds an option controller for each answer and starts the clock; updatePollVotes
 * then sums the options' counts and draws the results once they may be seen. A vote is counted
 * only when the server has accepted it, and is then passed on through the callback so that other
 * views can count it too. Each view keeps its own counts, and close must be called to stop a
 * running countdown.
 */
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { showAlert } from '../../../framework/dialogs/showAlert.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { startInterval, stopTimer, type Timer } from '../../../framework/pages/timers.ts';
import { part } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { formatTimeUntil } from '../../../framework/util/timeTexts.ts';
import { getNextId } from '../../../framework/util/UiUtil.ts';
import { SeeWhoController } from '../../seewho/SeeWhoController.ts';
import type { UserFeedWallPost } from '../UserFeedWallPost.ts';
import { PollOptionController } from './PollOptionController.ts';

/** The time left is counted by the second when it is no more than this, in s. */
const LAST_HOUR = 3600;

/** A poll: answers to choose from, and once the player has voted, who leads. */
export class PollController {
  readonly #post: UserFeedWallPost;
  readonly #onVoted: (option: number) => void;
  readonly #$poll: ElementSet;
  readonly #$header: ElementSet;
  readonly #$timer: ElementSet;
  readonly #$vote = $new('button', 'poll-vote button button-main', Lumt.get(2580));
  /**
   * The position in this list is the answer's number in the record, in the input's value and in
   * the vote that is sent.
   */
  readonly #options: PollOptionController[];
  #totalVotes = 0;
  /**
   * Goes from false to true and never back. Until then no bars are drawn and no voters can be
   * opened.
   */
  #showsResults = false;
  /**
   * Guards against counting the player's vote twice; a negative option in the post means no vote
   * yet.
   */
  #hasVoted: boolean;
  #countdown: Timer | undefined;

  /** `onVoted` hears of the player's own vote. */
  constructor($poll: ElementSet, post: UserFeedWallPost, onVoted: (option: number) => void) {
    this.#post = post;
    this.#hasVoted = post.getVotedPollOption() >= 0;
    this.#onVoted = onVoted;
    this.#$poll = $poll;
    // The total is read at the press, so votes that came in later are included.
    this.#$header = part($poll, '.walls-post-poll-header').on('click', () => this.#openVoters(null, this.#totalVotes));
    this.#$timer = part($poll, '.walls-post-poll-timer');
    // The name joins the answers of this view and keeps them apart from a second view of the same
    // post, whose ticks would otherwise interfere.
    const name = `poll-${getNextId()}`;
    const records = post.getPollOptions() ?? [];
    this.#options = records.map((record, index) => new PollOptionController(index, post, record, name));
    const $options = $new('div', 'poll-answers').appendTo($poll);
    for (const option of this.#options) {
      $options.append(option.getContainer$());
      option.onPressVotes(() => this.#openVoters(option.getOptionIndex(), option.getVotes()));
    }
    this.#$vote.on('click', () => this.#vote()).appendTo($poll);
    this.#startTimer();
  }

  /** Counts anew; results that are shown once stay. */
  updatePollVotes(votedOption: number | null, showResults: boolean): void {
    // The sum is made from the options, so their counts must be raised before this is called.
    const votes = this.#options.map((option) => option.getVotes());
    this.#totalVotes = votes.reduce((sum, count) => sum + count, 0);
    if (showResults && !this.#showsResults) {
      this.#showsResults = true;
      this.#$poll.addClass('showsResults');
      this.#$vote.remove();
    }
    // A vote that comes in before the player has voted changes the numbers, but gives away no
    // leader.
    if (!this.#showsResults) return;
    const count = String(this.#totalVotes);
    this.#$header.text(this.#totalVotes === 1 ? Lumt.get(2579) : Lumt.get(2577).replace('$COUNT$', count));
    // Every bar depends on the highest count, so one new vote means all are drawn again. With
    // votes of 4 and 2 the bars are 100% and 50%; one more for the first makes the second 40%.
    const most = Math.max(...votes);
    for (const option of this.#options) option.updateBar(most);
    // The mark is appended anew at each call, so an option may be passed only once per view; other
    // updates pass null.
    if (votedOption !== null) this.#options[votedOption]?.markVotedFor();
  }

  /** The player has voted, here or where the same post is shown a second time. It counts once. */
  onVotedInOtherController(option: number): void {
    const voted = this.#options[option];
    // Drops an answer that doesn't exist and the echo of a vote this view has already counted.
    if (!voted || this.#hasVoted) return;
    this.#hasVoted = true;
    this.#post.setVotedPollOption(option);
    voted.incVoteAndUpdate(1, true);
    this.updatePollVotes(option, true);
  }

  /** Somebody else has voted. */
  incommingPollVote(option: number, writeRecord: boolean): void {
    this.#options[option]?.incVoteAndUpdate(1, writeRecord);
    // Null because the player's own mark doesn't change, false because another's vote must not
    // open the results.
    this.updatePollVotes(null, false);
  }

  /** The answer that is ticked, and not sent yet. */
  getTicked(): number | undefined {
    const ticked = this.#$poll.find('.choice:checked').get() as HTMLInputElement | undefined;
    // The value is turned into a number only if something is ticked. The first answer gives 0, so
    // callers must compare with undefined and not test for falsy.
    return ticked && Number(ticked.value);
  }

  tick(option: number | undefined): void {
    const choices = this.#$poll.find('.choice');
    // With undefined no value matches, and all ticks are cleared.
    for (const choice of choices)
      (choice as HTMLInputElement).checked = Number((choice as HTMLInputElement).value) === option;
  }

  close(): void {
    stopTimer(this.#countdown);
  }

  #vote(): void {
    const option = this.getTicked();
    if (option === undefined) {
      showAlert(Lumt.get(3309, 'Please select an option'));
      return;
    }
    // Disabled before the request goes out, so a second press can't send the vote again while the
    // reply is awaited.
    this.#$vote.attr('disabled', '');
    const shareAccountId = this.#post.getShareAccountId();
    pavrin.getPage().pipeRequest(
      'walls.post.vote',
      { postId: this.#post.getPostId(), optionId: option, shareAccountId },
      () => {
        // This view counts first; when the listener sends the vote round and it returns here, it
        // is already marked as voted.
        this.onVotedInOtherController(option);
        this.#onVoted(option);
      },
      (_handle, error) => tellRefusal(error),
    );
  }

  #openVoters(option: number | null, count: number): void {
    if (this.#post.noPollSeeWho() || !this.#showsResults || count === 0) return;
    SeeWhoController.openPollVotersList(this.#post.getPostId(), option, count);
  }

  // The end of the poll

  #startTimer(): void {
    const end = this.#post.getTsVotingEnd();
    // A poll that is closed shows its end, whatever time is set for it.
    if (this.#post.isPollClosed()) {
      this.#showEnd();
      return;
    }
    if (!end) return;
    // Measured against the server's time, not the clock of the device.
    const secondsLeft = () => end - RealmUtil.get().getServerTimeSecs();
    this.#showTimeLeft(secondsLeft());
    // With exactly 3600 s left the counting starts; with 3601 the text is written once and stays.
    if (secondsLeft() <= LAST_HOUR) {
      this.#countdown = startInterval(() => this.#showTimeLeft(secondsLeft()), 1000);
    }
  }

  #showTimeLeft(seconds: number): void {
    if (seconds <= 0) {
      // Stopped first, so that no later tick runs once the end is shown.
      this.close();
      this.#showEnd();
      return;
    }
    this.#$timer.attr('hidden', null).addClass('isCounting');
    this.#$timer.text(Lumt.get(2596).replace('$TIME$', formatTimeUntil(seconds)));
  }

  #showEnd(): void {
    this.#$timer.attr('hidden', null).removeClass('isCounting').text(Lumt.get(2603));
  }
}
