import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import { type ContentCreateContext, WallPostType } from '../../../contract/codes/walls.ts';
import type { ComposerHost } from '../creationflows/ComposerHost.ts';
import { InputFieldController } from '../creationflows/InputFieldController.ts';
import { isTypingRestricted } from '../creationflows/isTypingRestricted.ts';
import { MediaFieldController, type Medium } from '../creationflows/MediaFieldController.ts';
import { PollFieldController } from '../creationflows/PollFieldController.ts';
import type { RoomPicture } from '../creationflows/roomPictures.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';
import type { LevelRewardDecorateView } from '../../players/levels/LevelRewardDecorateView.ts';
import { ContentDraft } from './ContentDraft.ts';
import { type ContentRecord, emptyRecord, isPostable } from './ContentRecord.ts';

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
export class ContentAreaController implements ComposerHost {
  readonly #owner: ContentAreaHandler;
  readonly #options: ContentAreaOptions;
  readonly #draft: ContentDraft;
  readonly #$text: ElementSet;
  readonly #$mediaPart: ElementSet;
  readonly #$pollPart: ElementSet;
  readonly #$mediaButton: ElementSet;
  readonly #$pollButton: ElementSet;
  readonly #text: InputFieldController;
  readonly #media: MediaFieldController;
  readonly #poll: PollFieldController;
  readonly #lock: LevelRewardDecorateView | undefined;
  #record: ContentRecord;
  #isReading = true;
  #onLateMedium: ((medium: Medium) => void) | undefined;

  constructor($container: ElementSet, owner: ContentAreaHandler, options: ContentAreaOptions) {
    this.#owner = owner;
    this.#options = options;
    const { postId, maxTextRows: maxRows, profileId = 0, preset } = options;
    this.#draft = new ContentDraft(postId);
    this.#record = emptyRecord(postId);
    this.#$text = $container.find('.create-content-text-wrapper');
    this.#$mediaPart = $container.find('.post-create-media');
    this.#$pollPart = $container.find('.post-create-poll');
    this.#$mediaButton = $container.find('.createField-mediaBtn');
    this.#$pollButton = $container.find('.createField-pollBtn');
    const $tagSlot = $container.find('.create-content-tag');
    const $smileyButton = $container.find('.smileyBtn');
    const prompt = () => this.#prompt();
    this.#text = new InputFieldController(this, { maxRows, postId, profileId, prompt, $tagSlot, $smileyButton });
    const painted = typeof preset?.content === 'object' ? preset.content : undefined;
    this.#media = new MediaFieldController(this, () => this.#toggleMedia(false), painted);
    this.#poll = new PollFieldController(
      () => this.dataChanged(),
      () => this.#closePoll(),
    );
    this.#$text.append(this.#text.getHtml$()).on('click', () => this.focusOnText());
    this.#$mediaPart.append(this.#media.getHtml$());
    this.#$pollPart.append(this.#poll.getHtml$());
    this.#$mediaButton.on('click', () => this.openAddMedia());
    if (this.#$pollButton.length > 0) {
      const rewards = LevelRewardController.get();
      this.#lock = rewards.decorateElementView(this.#$pollButton, LevelRewardId.REWARD_POLL_WALLPOST);
      this.#$pollButton.on('click', () => {
        if (!rewards.eatsClick(this.#$pollButton, LevelRewardId.REWARD_POLL_WALLPOST)) this.openAddPoll();
      });
    }
    if (preset) this.#begin(preset);
    else this.#restore();
    this.#isReading = false;
    this.#judge();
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
    else this.#closePoll();
  }

  /** Empties everything, tags too. The draft is gone. */
  reset(): void {
    this.#isReading = true;
    this.#text.autoLoad(emptyRecord(this.#options.postId));
    this.#media.clear();
    this.#poll.clear();
    this.#toggleMedia(false);
    this.#togglePoll(false);
    this.#isReading = false;
    this.#read();
    this.#judge();
    if (!this.#options.preset) this.#draft.clear();
  }

  /** Ends, but for a picture on its way: that one is handed over once it is there. */
  leave(onLateMedium: (medium: Medium) => void): void {
    if (this.#media.isBusy()) this.#onLateMedium = onLateMedium;
    else this.destroy();
  }

  destroy(): void {
    this.#isReading = true; // what ends now is no change
    this.#lock?.closeView();
    for (const field of [this.#text, this.#media, this.#poll]) field.destroy();
  }

  getCreateContext(): ContentCreateContext {
    return this.#owner.getCreateContext();
  }

  dataChanged(): void {
    if (this.#isReading) return;
    if (this.#onLateMedium) {
      this.#handOver(this.#onLateMedium);
      return;
    }
    this.#read();
    if (!this.#options.preset) this.#draft.save(this.#record);
    this.#judge();
  }

  #handOver(onLateMedium: (medium: Medium) => void): void {
    if (this.#media.isBusy()) return;
    const medium = this.#media.getMedium();
    this.destroy();
    if (medium) onLateMedium(medium);
  }

  #read(): void {
    const medium = this.#getMedium();
    const tags = this.#text.getTagController();
    this.#record = {
      ...this.#record,
      text: this.#text.getText(),
      media: medium?.media ?? '',
      contentType: medium?.contentType ?? WallPostType.NORMAL,
      roomId: medium?.roomId ?? null,
      poll: this.#poll.getContent(),
      taggedAccounts: [...tags.getTaggedAccountIds()],
      tagLine: tags.getTagLine(),
    };
  }

  #getMedium(): Medium | undefined {
    const given = this.#options.preset?.content;
    if (typeof given === 'string') return { media: given, contentType: WallPostType.LOOK, roomId: 0 };
    return this.#media.getMedium();
  }

  #judge(): void {
    const { preset } = this.#options;
    if (preset) this.#$mediaPart.toggleClass('hidden', this.isMediaPresent()); // until then one sees how far it is
    const isPollOpen = !this.#$pollPart.hasClass('hidden') && this.#$pollPart.length > 0;
    const isWaiting = this.#media.isBusy() || this.#poll.isBusy() || (preset && !this.isMediaPresent());
    const isComment = this.#options.postId !== 0;
    this.#owner.togglePostBtn(!isWaiting && isPostable(this.#record, { isComment, isPollOpen }));
    this.#owner.resized?.();
  }

  #restore(): void {
    this.#record = this.#draft.read();
    this.#text.autoLoad(this.#record);
    this.#media.autoLoad(this.#record);
    this.#poll.autoLoad(this.#record.poll);
    if (this.#record.media) this.#toggleMedia(true);
    if (this.#record.poll?.pollOptions.length) this.#togglePoll(true);
  }

  #begin(preset: Preset): void {
    for (const $button of [this.#$mediaButton, this.#$pollButton]) $button.hide();
    const $picture = $new(
      'div',
      `preset-picture ${typeof preset.content === 'string' ? 'preset-look' : 'preset-room'}`,
    );
    preset.paint($picture);
    const $place = $new('div', 'preset').append($picture).append(this.#$mediaPart); // its seam is sewn on the picture
    this.#$text.closest('.create-content-area').after($place);
    if (typeof preset.content === 'object') this.#media.uploadRoomImage();
    this.#read();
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

  #prompt(): string {
    const asksQuestion = this.#$pollPart.length > 0 && !this.#$pollPart.hasClass('hidden');
    if (asksQuestion) return Lumt.get(2578);
    return isTypingRestricted() ? Lumt.get(2923) : this.#options.prompt;
  }

  #closePoll(): void {
    this.#poll.clear();
    this.#togglePoll(false);
  }
}
