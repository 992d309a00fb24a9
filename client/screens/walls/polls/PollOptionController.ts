/*
 * Shows a single answer, as words or as a picture, with its votes and later its bar. It keeps its
 * own count, which starts from the record and is written back only when the caller asks for that.
 * The poll raises the count first and then calls updateBar with the highest count of all answers,
 * since an option knows nothing of the others.
 */
import { PollType } from '../../../../contract/codes/walls.ts';
import type { PollOptionRecord } from '../../../../contract/walls.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { pressable } from '../../../framework/dom/pressable.ts';
import { cssAddress } from '../../../framework/dom/safeText.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { AdTrackingUtil } from '../../../framework/util/AdTrackingUtil.ts';
import { ImageOverlayController } from '../../../players/image/ImageOverlayController.ts';
import { getThumbnailUrl } from '../../../players/image/imageUrls.ts';
import { LookBookController } from '../../lookbook/LookBookController.ts';
import type { UserFeedWallPost } from '../UserFeedWallPost.ts';

export const getPollTextOptionTemplate$ = template('.poll-answer-text');
export const getPollMediaOptionTemplate$ = template('.poll-answer-picture');

/** One answer of a poll, and how many have chosen it. */
export class PollOptionController {
  /**
   * Counted from 0 in the code and in the input's value, from 1 wherever the player sees or hears
   * it.
   */
  readonly #index: number;
  readonly #record: PollOptionRecord;
  readonly #post: UserFeedWallPost;
  readonly #$option: ElementSet;
  /** Another view of the same post may have counted a vote in the record that this one is yet to hear of. */
  #votes: number;

  constructor(index: number, post: UserFeedWallPost, record: PollOptionRecord, pollName: string) {
    this.#index = index;
    this.#record = record;
    this.#post = post;
    this.#votes = record.votes;
    const isText = post.getPollType() === PollType.TEXT;
    this.#$option = isText ? getPollTextOptionTemplate$() : getPollMediaOptionTemplate$();
    // The value is what the poll reads back as the chosen option.
    this.#part('.choice').attr('name', pollName).attr('value', index);
    if (isText) {
      this.#part('.poll-answer-number').text(`${index + 1}.`);
      this.#part('.poll-answer-words').text(record.str);
    } else {
      this.#part('.poll-answer-number').text(index + 1);
      // A picture has no words to name the input, so its number does.
      this.#part('.choice').attr('aria-label', index + 1);
      this.#showPicture(this.#part('.poll-answer-tile'));
    }
    this.#showVotes();
  }

  getContainer$(): ElementSet {
    return this.#$option;
  }

  getOptionIndex(): number {
    return this.#index;
  }

  getVotes(): number {
    return this.#votes;
  }

  onPressVotes(action: () => void): void {
    // The footer exists in both kinds of answer and stays when the results are shown, so the
    // action can be bound once at the start.
    this.#part('.poll-answer-footer').on('click', action);
  }

  incVoteAndUpdate(delta: number, writeRecord: boolean): void {
    this.#votes += delta;
    // The whole count is written, not the difference: two views that both go from 2 to 3 leave 3
    // in a shared record, not 4.
    if (writeRecord) this.#record.votes = this.#votes;
    this.#showVotes();
  }

  markVotedFor(): void {
    this.#$option.addClass('isVotedFor').append($new('i', 'tick'));
  }

  /** Shows the result beside that of the leading answer. */
  updateBar(mostVotes: number): void {
    // The leader fills the bar: 3 votes beside 7 give 43%. The check for 0 avoids a division that
    // would yield NaN.
    const share = mostVotes > 0 ? Math.round((this.#votes * 100) / mostVotes) : 0;
    // All answers that share the highest count lead; with no votes there is no leader.
    this.#$option.addClass('isCounted').toggleClass('isLeading', mostVotes > 0 && this.#votes === mostVotes);
    this.#$option.css('--share', `${share}%`);
    // Once counted, the answer can't be chosen any more. On later calls there is nothing left to
    // remove.
    this.#$option.find('.poll-answer-choice > .choice').remove();
  }

  #part(selector: string): ElementSet {
    return part(this.#$option, selector);
  }

  #showVotes(): void {
    // One vote has a text of its own; 0 takes the same text as larger numbers.
    const unit = Lumt.get(this.#votes === 1 ? 2585 : 2586);
    this.#part('.poll-answer-votes').text(this.#votes);
    this.#part('.poll-answer-footer').attr('aria-label', `${this.#index + 1}: ${this.#votes} ${unit}`);
  }

  #showPicture($tile: ElementSet): void {
    // For picture answers the string of the record holds a look, used when there is no image id
    // above 0.
    const { imageId, str: look } = this.#record;
    const name = `${this.#index + 1}: ${Lumt.get(6050)}`;
    if (imageId > 0) {
      // Runs when the picture is opened, and reports the view under the post's id for tracking.
      const onOpen = () => AdTrackingUtil.doTrack('WALL_POST_IMAGE_FULLVIEW', this.#post.getIdForAdtracking());
      $tile.css('background-image', cssAddress(getThumbnailUrl(imageId)));
      pressable($tile, name, () => ImageOverlayController.openImageFullscreenOverlay(imageId, onOpen));
      return;
    }
    const isTeskuLite = this.#post.getOwnerAccount().isTeskuLite();
    LookBookController.get().getLookContent($tile, look, null, null, isTeskuLite);
    pressable($tile, name, () => LookBookController.get().displayFullScreen(look, false, isTeskuLite));
  }
}
