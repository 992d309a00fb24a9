import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import { type ContentCreateContext, type WallContext, WallPostType } from '../../../contract/codes/walls.ts';
import type { ComposerHost } from '../creationflows/ComposerHost.ts';
import { ComposerParts, type PartsOwner } from '../creationflows/ComposerParts.ts';
import { InputFieldController } from '../creationflows/InputFieldController.ts';
import { isTypingRestricted } from '../creationflows/isTypingRestricted.ts';
import type { RoomPicture } from '../creationflows/roomPictures.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';
import type { LevelRewardDecorateView } from '../../players/levels/LevelRewardDecorateView.ts';
import { SmileyKeyboardController } from '../keyboard/SmileyKeyboardController.ts';
import type { OnPost } from './Composer.ts';
import { ContentDraft } from './ContentDraft.ts';
import { type ContentRecord, emptyRecord, isPostable, isSame } from './ContentRecord.ts';
import { promptFor } from './wallHead.ts';

/** Whoever a composer belongs to. */
export interface ContentAreaHandler {
  /** There is something to post, or no longer. */
  togglePostBtn(isPostable: boolean): void;
  /** Uploads name it. */
  getCreateContext(): ContentCreateContext;
  /** A part has opened or closed, or a picture has come. */
  resized?(): void;
}

/** What is posted in any case: the player only adds words. */
export interface Preset {
  /** A look as JSON text, or the picture of a room, which goes up first. */
  content: string | RoomPicture;
  /** Fills its place below the words. */
  paint($place: ElementSet): void;
}

export interface ContentAreaOptions {
  /** The post that is commented on; 0 for a new post. */
  postId: number;
  /** The field grows so far, then it scrolls. */
  maxTextRows: number;
  /** What the empty field says, unless only emoji can be written. */
  prompt: string;
  /** On whose wall the post will stand; 0: on the player's own, or everybody's. */
  profileId?: number;
  /** The player's draft stays as it is. */
  preset?: Preset;
}

/**
 * What is being written in one composer: words, a medium and a poll. Each change is kept as a draft at once, so that it
 * outlives the composer. The markup is that of `Composer.template.fjor`; where it has no button for a part, there is none.
 */
export class ContentAreaController implements ComposerHost, PartsOwner {
  readonly #owner: ContentAreaHandler;
  readonly #options: ContentAreaOptions;
  readonly #draft: ContentDraft | undefined;
  readonly #$area: ElementSet;
  readonly #$mediaPart: ElementSet;
  readonly #$pollPart: ElementSet;
  readonly #$mediaButton: ElementSet;
  readonly #$pollButton: ElementSet;
  readonly #text: InputFieldController;
  readonly #parts: ComposerParts;
  readonly #lock: LevelRewardDecorateView | undefined;
  readonly #unfollow: (() => void) | undefined;
  #prompt: string;
  #record: ContentRecord;
  #isReading = true;

  constructor($container: ElementSet, owner: ContentAreaHandler, options: ContentAreaOptions) {
    this.#owner = owner;
    this.#options = options;
    const { postId, maxTextRows: maxRows, profileId = 0, preset } = options;
    this.#prompt = options.prompt;
    this.#draft = preset ? undefined : ContentDraft.of(postId);
    this.#record = emptyRecord(postId);
    this.#$area = $container.find('.create-content-area');
    this.#$mediaPart = $container.find('.post-create-media');
    this.#$pollPart = $container.find('.post-create-poll');
    this.#$mediaButton = $container.find('.createField-mediaBtn');
    this.#$pollButton = $container.find('.createField-pollBtn');
    const $tagSlot = $container.find('.create-content-tag');
    this.#text = new InputFieldController(this, { maxRows, postId, profileId, prompt: () => this.#ask(), $tagSlot });
    const left = this.#draft?.takeParts();
    const painted = typeof preset?.content === 'object' ? preset.content : undefined;
    this.#parts = left?.handTo(this) ?? new ComposerParts(this, owner.getCreateContext(), painted);
    $container
      .find('.create-content-text-wrapper')
      .append(this.#text.getHtml$())
      .on('click', () => this.focusOnText());
    this.#$mediaPart.append(this.#parts.media.getHtml$());
    this.#$pollPart.append(this.#parts.poll.getHtml$());
    this.#$mediaButton.on('click', () => this.openAddMedia());
    if (this.#$pollButton.length > 0) {
      const rewards = LevelRewardController.get();
      this.#lock = rewards.decorateElementView(this.#$pollButton, LevelRewardId.REWARD_POLL_WALLPOST);
      this.#$pollButton.on('click', () => {
        if (!rewards.eatsClick(this.#$pollButton, LevelRewardId.REWARD_POLL_WALLPOST)) this.openAddPoll();
      });
    }
    this.#bindSmileyButton($container);
    if (preset) this.#begin(preset);
    else this.#restore(left);
    this.#unfollow = this.#draft?.follow(() => this.#follow());
  }

  /** A copy: whoever publishes it may add to it. */
  getContent(): ContentRecord {
    return structuredClone(this.#record);
  }

  isMediaPresent(): boolean {
    return Boolean(this.#record.media);
  }

  /** Gives the field its height, once it can be measured. */
  fit(): void {
    this.#text.fit();
  }

  focusOnText(): void {
    this.#text.focusOnText();
  }

  openSmileyKeyboard(): void {
    this.#text.openSmileyKeyboard();
  }

  openTagEditor(): void {
    this.#text.getTagController().openTagEditor();
  }

  /** The post will stand on another wall: the empty field asks for something else. */
  setWallContext(wall: WallContext): void {
    this.#prompt = promptFor(wall);
    this.#text.showPrompt();
  }

  /** Opens a part, unless the draft has opened it already. */
  showPart(part: 'media' | 'poll'): void {
    if (part === 'media') this.#toggleMedia(true);
    else this.#togglePoll(true);
  }

  /** Opens the part for pictures, or hides it. What was chosen there stays, and is posted. */
  openAddMedia(): void {
    this.#toggleMedia(this.#$mediaPart.hasClass('hidden'));
  }

  /** Opens the part for polls, or closes it, which ends the poll. */
  openAddPoll(): void {
    if (this.#$pollPart.hasClass('hidden')) this.#togglePoll(true);
    else this.closePart('poll');
  }

  /** Hands it to whoever publishes it. It can't be changed here until the answer, after which `onGone` may run. */
  post(onPost: OnPost, onGone?: () => void): void {
    const isTaken = this.#draft?.post(this.getContent(), onPost, (isGone) => {
      this.setLocked(false);
      if (isGone) onGone?.();
    });
    if (isTaken) this.setLocked(true);
  }

  /** Takes words and tags away. What is posted in any case stays. */
  clearWords(): void {
    this.#text.autoLoad(emptyRecord(this.#options.postId));
    this.dataChanged();
  }

  setLocked(isLocked: boolean): void {
    for (const $part of [this.#$area, this.#$mediaPart, this.#$pollPart]) $part.attr('inert', isLocked ? '' : null);
  }

  /** Ends. What is still on its way comes into the draft. */
  destroy(): void {
    this.#isReading = true; // what ends now is no change
    this.#unfollow?.();
    this.#lock?.closeView();
    this.#text.destroy();
    if (this.#draft && this.#parts.isBusy()) this.#draft.keep(this.#parts);
    else this.#parts.destroy();
  }

  getCreateContext(): ContentCreateContext {
    return this.#owner.getCreateContext();
  }

  dataChanged(): void {
    if (this.#isReading) return;
    this.#read();
    this.#draft?.save(this.#record);
    this.#judge();
  }

  closePart(part: 'media' | 'poll'): void {
    if (part === 'media') this.#toggleMedia(false);
    else {
      this.#parts.poll.clear();
      this.#togglePoll(false);
    }
  }

  /** Emoji go where somebody writes: into the words, or into an answer. */
  #bindSmileyButton($container: ElementSet): void {
    let written: EventTarget | null = null;
    $container.on('focusin', ({ target }) => {
      if (target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement) written = target;
    });
    $container.find('.smileyBtn').on('click', (press) => {
      press.stopPropagation();
      if (EventUtil.clickSpam()) return;
      const answer = this.#parts.poll.findInput(written);
      if (answer) SmileyKeyboardController.get().open(answer);
      else this.openSmileyKeyboard();
    });
  }

  #read(): void {
    const tags = this.#text.getTagController();
    const given = this.#options.preset?.content;
    this.#record = {
      ...this.#record,
      text: this.#text.getText(),
      ...this.#parts.getContent(),
      ...(typeof given === 'string' && { media: given, contentType: WallPostType.LOOK }),
      taggedAccounts: [...tags.getTaggedAccountIds()],
      tagLine: tags.getTagLine(),
    };
  }

  #judge(): void {
    const { preset, postId } = this.#options;
    if (preset) this.#$mediaPart.toggleClass('hidden', this.isMediaPresent()); // until then one sees how far it is
    const isPollOpen = !this.#$pollPart.hasClass('hidden') && this.#$pollPart.length > 0;
    const isWaiting = this.#parts.isBusy() || (preset !== undefined && !this.isMediaPresent());
    this.#owner.togglePostBtn(!isWaiting && isPostable(this.#record, { isComment: postId !== 0, isPollOpen }));
    this.#owner.resized?.();
  }

  /** The post that was on its way is gone, or back. */
  #follow(): void {
    if (this.#draft && !this.#draft.isPosting() && !isSame(this.#draft.read(), this.#record)) this.#restore();
  }

  /** Shows the draft. `left` are parts that an earlier composer has left behind. */
  #restore(left?: ComposerParts): void {
    if (!this.#draft) return;
    this.#isReading = true;
    const record = this.#draft.readNew();
    this.#text.autoLoad(record);
    if (!left) this.#parts.autoLoad(record);
    this.#toggleMedia(Boolean(record.media) || this.#parts.media.isBusy());
    this.#togglePoll(Boolean(record.poll?.pollOptions.length) || this.#parts.poll.isBusy());
    this.#record = record;
    this.#isReading = false;
    this.#judge();
  }

  #begin(preset: Preset): void {
    for (const $button of [this.#$mediaButton, this.#$pollButton]) $button.hide();
    const $picture = $new(
      'div',
      `preset-picture ${typeof preset.content === 'string' ? 'preset-look' : 'preset-room'}`,
    );
    preset.paint($picture);
    const $place = $new('div', 'preset').append($picture).append(this.#$mediaPart); // its seam is sewn on the picture
    this.#$area.after($place);
    if (typeof preset.content === 'object') this.#parts.media.uploadRoomImage();
    this.#isReading = false;
    this.dataChanged();
  }

  #toggleMedia(isOpen: boolean): void {
    this.#$mediaPart.toggleClass('hidden', !isOpen);
    this.#$mediaButton.attr('aria-expanded', String(isOpen));
    this.#owner.resized?.();
  }

  #togglePoll(isOpen: boolean): void {
    this.#$pollPart.toggleClass('hidden', !isOpen);
    this.#$pollButton.attr('aria-expanded', String(isOpen));
    this.#text.showPrompt();
    this.dataChanged();
  }

  #ask(): string {
    const asksQuestion = this.#$pollPart.length > 0 && !this.#$pollPart.hasClass('hidden');
    if (asksQuestion) return Lumt.get(2578);
    return isTypingRestricted() ? Lumt.get(2923) : this.#prompt;
  }
}
