import { ContentAreaControllerBtn as Pressed, type WallContext } from '../../../contract/codes/walls.ts';
import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import type { Account } from '../../players/accounts/Account.ts';
import { followTypingRestriction } from '../creationflows/followTypingRestriction.ts';
import { isTypingRestricted } from '../creationflows/isTypingRestricted.ts';
import type { Medium } from '../creationflows/MediaFieldController.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';
import type { Composer, OnPost } from './Composer.ts';
import { ContentDraft } from './ContentDraft.ts';
import { type ContentRecord, isBegun, isPostable, hasWords } from './ContentRecord.ts';
import { PostButton } from './PostButton.ts';
import { type OpenComposer, PostOverlay, type PostOverlayOptions } from './PostOverlay.ts';
import { showAnswers } from './showAnswers.ts';
import { showThumbnail } from './showThumbnail.ts';
import { getCreatePostFieldHTML$ } from './templates.ts';
import { promptFor, wallHead } from './wallHead.ts';

/**
 * The field at the top of a wall. It shows the player's draft, which one press posts from here; any other press opens
 * the composer at that place.
 */
export class PostField implements Composer {
  /** That of the wall that is open. All walls share one draft: while it is on its way, the next wall's field waits too. */
  static #latest: PostField | undefined;
  readonly #onPost: OnPost;
  readonly #wall: WallContext;
  readonly #owner: Account | undefined;
  readonly #draft = new ContentDraft(0);
  readonly #$element = $new('div', 'create-post-field').append(getCreatePostFieldHTML$());
  readonly #$text = $new('button', 'create-content-text');
  readonly #$tags = $new('button', 'walls-tagLine');
  readonly #postButton: PostButton;
  readonly #lock;
  readonly #unfollow = followTypingRestriction(() => this.#show());
  readonly #openComposer: (options: PostOverlayOptions) => OpenComposer;
  #overlay: OpenComposer | undefined;
  /** What was published last, and the composer that it came from. */
  #published: { content: ContentRecord; from: OpenComposer | undefined } | undefined;
  #lateMedium: Medium | undefined;
  #isPosting = false;

  /** `owner` is the player on whose wall it stands, where that is not the player's own. */
  constructor(
    onPost: OnPost,
    wall: WallContext,
    owner?: Account,
    openComposer: (options: PostOverlayOptions) => OpenComposer = (options) => new PostOverlay(options),
  ) {
    this.#onPost = onPost;
    this.#openComposer = openComposer;
    this.#wall = wall;
    this.#owner = owner;
    wallHead(this.#$element, wall);
    this.#$element.find('.create-content-text-wrapper').append(this.#$text);
    this.#$element.find('.create-content-tag').append(this.#$tags);
    this.#postButton = new PostButton(this.#$element, () => this.post(this.#draft.read()));

    const rewards = LevelRewardController.get();
    const $poll = this.#$element.find('.createField-pollBtn');
    this.#lock = rewards.decorateElementView($poll, LevelRewardId.REWARD_POLL_WALLPOST);
    const opens = ($pressed: ElementSet, place: Pressed) =>
      $pressed.on('click', (press) => {
        press.stopPropagation();
        this.openPostOverlay(place);
      });
    opens(this.#$element.find('.create-content-area'), Pressed.TEXT_FIELD);
    opens(this.#$tags, Pressed.TAG_BTN);
    opens(this.#$element.find('.createField-mediaBtn'), Pressed.MEDIA_BTN);
    opens(this.#$element.find('.smileyBtn'), Pressed.SMILEY_BTN);
    $poll.on('click', () => {
      if (!rewards.eatsClick($poll, LevelRewardId.REWARD_POLL_WALLPOST)) this.openPostOverlay(Pressed.POLL_BTN);
    });
    this.#show();
    if (PostField.#latest?.isPosting()) this.togglePosting(true);
    PostField.#latest = this;
  }

  getHtml$(): ElementSet {
    return this.#$element;
  }

  isPosting(): boolean {
    return this.#isPosting;
  }

  /** Opens the composer, with the part open that belongs to the pressed button. */
  openPostOverlay(pressed: Pressed): void {
    if (this.#overlay) return;
    this.#overlay = this.#openComposer({
      wall: this.#wall,
      prompt: promptFor(this.#wall, this.#owner?.getName()),
      profileId: this.#owner?.getAccountId() ?? 0,
      pressed,
      onPost: (content) => this.post(content),
      onClose: () => {
        this.#overlay = undefined;
        this.#takeLateMedium();
        this.#show();
      },
      onLateMedium: (medium) => (PostField.#latest ?? this).#addLate(medium), // another wall may be open by now
    });
    this.#overlay.togglePosting(this.#isPosting);
  }

  /** Posts once, however often it is pressed. */
  post(content: ContentRecord): void {
    if (this.#isPosting) return;
    this.#published = { content, from: this.#overlay };
    this.togglePosting(true);
    this.#onPost(structuredClone(content), this);
  }

  togglePosting(isPosting: boolean): void {
    this.#isPosting = isPosting;
    this.#postButton.togglePosting(isPosting);
    this.#overlay?.togglePosting(isPosting);
    const latest = PostField.#latest;
    if (latest && latest !== this && latest.isPosting() !== isPosting) latest.togglePosting(isPosting);
  }

  /** The composer that it came from closes. One that was opened meanwhile stays, with what was written there. */
  reset(): void {
    this.togglePosting(false);
    const { content, from } = this.#published ?? {};
    this.#published = undefined;
    const isGone = !content || this.#draft.clearIfStill(content);
    if (this.#overlay && this.#overlay === from) this.#overlay.close();
    else if (isGone) this.#overlay?.reset();
    this.#show();
    const latest = PostField.#latest;
    if (latest && latest !== this) latest.#follow(isGone);
  }

  destroy(): void {
    this.#lock.closeView();
    this.#unfollow();
    this.#$element.remove();
  }

  /** What another wall's field has posted. */
  #follow(isGone: boolean): void {
    if (isGone) this.#overlay?.reset();
    this.#show();
  }

  #addLate(medium: Medium): void {
    this.#lateMedium = medium;
    this.#takeLateMedium();
    this.#show();
  }

  /** An open composer would not know of it: then it waits. */
  #takeLateMedium(): void {
    if (!this.#lateMedium || this.#overlay) return;
    this.#draft.addMedium(this.#lateMedium);
    this.#lateMedium = undefined;
  }

  #prompt(): string {
    return isTypingRestricted() ? Lumt.get(2923) : promptFor(this.#wall, this.#owner?.getName());
  }

  #show(): void {
    const draft = this.#draft.read();
    this.#$element.toggleClass('has-draft', isBegun(draft));
    this.#$text.text(hasWords(draft) ? draft.text : this.#prompt());
    this.#$tags
      .text(draft.tagLine)
      .attr('aria-label', draft.tagLine ? null : Lumt.get(3234))
      .toggleClass('emptyTagLine', !draft.tagLine);
    showThumbnail(this.#$element.find('.create-content-text-wrapper'), draft);
    showAnswers(this.#$element.find('.create-content-tag'), draft);
    this.#postButton.toggle(isPostable(draft, { isComment: false }));
  }
}
