/*
 * Shows the shared draft of a new post at the top of a wall and leads from there to posting or to
 * the composer. ContentDraft.of(0) holds the content; this class keeps none itself and redraws all
 * of it in #show. That redraw runs when the draft tells its followers, when the typing restriction
 * changes and when the composer closes. A press on the post button hands the draft to #onPost,
 * while the other buttons go through openPostOverlay, which lets one composer be open at a time.
 * Since the draft outlives the field, destroy has to end the subscriptions.
 */
import { ContentAreaControllerBtn as Pressed, type WallContext } from '../../../contract/codes/walls.ts';
import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import type { Account } from '../../players/accounts/Account.ts';
import { followTypingRestriction } from '../creationflows/followTypingRestriction.ts';
import { isTypingRestricted } from '../creationflows/isTypingRestricted.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';
import type { OnPost } from './Composer.ts';
import { ContentDraft } from './ContentDraft.ts';
import { hasWords, isBegun, isPostable } from './ContentRecord.ts';
import { PostButton } from './PostButton.ts';
import { PostOverlay, type PostOverlayOptions } from './PostOverlay.ts';
import { showAnswers } from './showAnswers.ts';
import { showThumbnail } from './showThumbnail.ts';
import { getCreatePostFieldHTML$ } from './templates.ts';
import { promptFor, wallHead } from './wallHead.ts';

/**
 * The field at the top of a wall. It shows the player's draft, which one press posts from here; any other press opens
 * the composer at that place.
 */
export class PostField {
  readonly #onPost: OnPost;
  readonly #wall: WallContext;
  readonly #owner: Account | undefined;
  /**
   * The same instance serves every wall's field and the composer, so a post on its way from one of
   * them keeps the others busy too.
   */
  readonly #draft = ContentDraft.of(0);
  readonly #$element = $new('div', 'create-post-field').append(getCreatePostFieldHTML$());
  readonly #$text = $new('button', 'create-content-text');
  readonly #$tags = $new('button', 'walls-tagLine');
  readonly #$waiting = $new('p', 'create-content-waiting')
    .append($new('i', 'loading loading-small'))
    .append($new('span', '', Lumt.get(6950)));
  readonly #postButton: PostButton;
  readonly #lock;
  /**
   * Both callbacks run #show, which needs #wall and #postButton. Field initializers run before the
   * constructor body, so neither callback may fire until that body is done.
   */
  readonly #unfollow = [followTypingRestriction(() => this.#show()), this.#draft.follow(() => this.#show())];
  readonly #openComposer: (options: PostOverlayOptions) => unknown;
  #isOpen = false;

  /** `owner` is the player on whose wall it stands, where that is not the player's own. */
  constructor(
    onPost: OnPost,
    wall: WallContext,
    owner?: Account,
    openComposer: (options: PostOverlayOptions) => unknown = (options) => new PostOverlay(options),
  ) {
    this.#onPost = onPost;
    this.#openComposer = openComposer;
    this.#wall = wall;
    this.#owner = owner;
    wallHead(this.#$element, wall);
    this.#$element.find('.create-content-text-wrapper').append(this.#$text);
    this.#$element.find('.create-content-tag').append(this.#$tags);
    // Pressing again while a post is on its way does nothing, because ContentDraft.post then
    // returns false.
    this.#postButton = new PostButton(
      this.#$element,
      () => this.#draft.post(this.#draft.read(), this.#onPost),
      this.#draft,
    );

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
    // The poll button has its own handler because the level reward is asked first: when eatsClick
    // returns true, no composer opens.
    $poll.on('click', () => {
      if (!rewards.eatsClick($poll, LevelRewardId.REWARD_POLL_WALLPOST)) this.openPostOverlay(Pressed.POLL_BTN);
    });
    this.#show();
  }

  getHtml$(): ElementSet {
    return this.#$element;
  }

  /** Opens the composer, with the part open that belongs to the pressed button. */
  openPostOverlay(pressed: Pressed): void {
    if (this.#isOpen) return;
    // Set before the composer is made, so that even an onClose during that call would leave the
    // field ready to open again.
    this.#isOpen = true;
    this.#openComposer({
      wall: this.#wall,
      prompt: promptFor(this.#wall, this.#owner?.getName()),
      profileId: this.#owner?.getAccountId() ?? 0,
      pressed,
      onPost: this.#onPost,
      // ContentDraft.save tells no follower, so this redraw is what brings the words from the
      // composer into the field.
      onClose: () => {
        this.#isOpen = false;
        this.#show();
      },
    });
  }

  destroy(): void {
    this.#lock.closeView();
    this.#postButton.destroy();
    for (const unfollow of this.#unfollow) unfollow();
    this.#$element.remove();
  }

  #prompt(): string {
    return isTypingRestricted() ? Lumt.get(2923) : promptFor(this.#wall, this.#owner?.getName());
  }

  /**
   * Text of nothing but blanks counts as no words and gives way to the prompt. A post on its way
   * is still shown, since read() returns it until it is gone.
   */
  #show(): void {
    const draft = this.#draft.read();
    const isWaiting = this.#draft.isWaiting();
    this.#$element.toggleClass('has-draft', isWaiting || isBegun(draft));
    this.#$text.text(hasWords(draft) ? draft.text : this.#prompt());
    this.#$tags
      .text(draft.tagLine)
      .attr('aria-label', draft.tagLine ? null : Lumt.get(3234))
      .toggleClass('emptyTagLine', !draft.tagLine);
    showThumbnail(this.#$element.find('.create-content-text-wrapper'), draft);
    const $tagSlot = this.#$element.find('.create-content-tag');
    showAnswers($tagSlot, draft);
    if (isWaiting) $tagSlot.before(this.#$waiting);
    else this.#$waiting.remove();
    // While a picture is awaited the draft does not hold it yet, and a press would post without
    // it. Otherwise words with one poll answer hide the button, and words with none or two show
    // it.
    this.#postButton.toggle(!isWaiting && isPostable(draft, { isComment: false }));
  }
}
