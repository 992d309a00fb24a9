/*
 * Lets the player add words to a picture or look that is given, and publishes both as a wall post.
 * The constructor builds the fields, the wall switch, the button and the controller, then opens
 * them over the page or on the full screen. A press on the button locks them all and hands the
 * content to `publishWallPost`, which gets this object to report back to. `reset` then either
 * thanks the player and closes, or frees the fields for another try.
 */
import { ContentCreateContext, WallContext } from '../../../../contract/codes/walls.ts';
import { showAlertUsingSimpleTextOverlay } from '../../../framework/dialogs/showConfirm.ts';
import { $new } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import { publishWallPost } from '../../walls/publishWallPost.ts';
import type { Composer } from '../Composer.ts';
import { ContentAreaController, type ContentAreaHandler, type Preset } from '../ContentAreaController.ts';
import { openOverPage } from '../openOverPage.ts';
import { openOnScreen } from '../phone/openOnScreen.ts';
import { PostButton } from '../PostButton.ts';
import { getCreatePostFieldHTML$ } from '../templates.ts';
import { wallHead } from '../wallHead.ts';

export interface PictureToPost extends Preset {
  /** What is said when everybody can see it, or the player's friends. */
  posted: { title: TextId; everyone: TextId; friends: TextId };
  /** The player has read that. */
  onPosted?: () => void;
}

const ROWS = 3;
const { GLOBAL_WALL, FRIEND_WALL } = WallContext;

/**
 * Posts a picture that is there already. The player adds words, and a press on the head chooses who will see it:
 *
 *     PicturePost.open({
 *       content: look, // or { roomId, dataUrl }
 *       paint: ($place) => LookBookController.get().getLookContent($place, look),
 *       posted: { title: 1758, everyone: 1757, friends: 1756 },
 *     });
 */
export class PicturePost implements ContentAreaHandler, Composer {
  readonly #picture: PictureToPost;
  readonly #$fields = getCreatePostFieldHTML$();
  readonly #$wall = $new('button', 'preset-wall').append($new('i', 'glyph glyph-rotate'));
  readonly #postButton: PostButton;
  readonly #core: ContentAreaController;
  readonly #close: () => void;
  #wall: WallContext = GLOBAL_WALL;
  #isPosting = false;

  static open(picture: PictureToPost): void {
    new PicturePost(picture);
  }

  private constructor(picture: PictureToPost) {
    this.#picture = picture;
    // `#otherWall` is worked out at the press and not here, so each press turns to the wall that
    // is not chosen at that moment.
    this.#$fields.find('.headed-top').append(this.#$wall.on('click', () => this.#turnTo(this.#otherWall)));
    this.#postButton = new PostButton(this.#$fields, () => this.#post());
    this.#core = new ContentAreaController(this.#$fields, this, {
      postId: 0,
      maxTextRows: ROWS,
      prompt: Lumt.get(1029),
      preset: picture,
    });
    this.#showWall();
    // Both ways of opening take the same two events and return how to close, so the type of one
    // serves for both; `onClosing` on phones is optional.
    const open: typeof openOverPage = LayoutTarget.w320.isActive() ? openOnScreen : openOverPage;
    this.#close = open(this.#$fields, {
      onOpened: () => this.#core.fit(),
      onClosed: () => this.#core.destroy(),
    });
  }

  togglePostBtn(isPostable: boolean): void {
    this.#postButton.toggle(isPostable);
  }

  getCreateContext(): ContentCreateContext {
    return ContentCreateContext.WALLPOST;
  }

  // Who sees it

  get #otherWall(): WallContext {
    return this.#wall === GLOBAL_WALL ? FRIEND_WALL : GLOBAL_WALL;
  }

  /**
   * The field, the controller and the head have to name the same wall, so they change together
   * here.
   */
  #turnTo(wall: WallContext): void {
    this.#wall = wall;
    this.#core.setWallContext(wall);
    this.#showWall();
  }

  #showWall(): void {
    wallHead(this.#$fields, this.#wall);
    const name = Lumt.get(this.#wall === GLOBAL_WALL ? 1028 : 1027);
    this.#$wall.attr('aria-label', `${Lumt.get(3512)}: ${name}`);
  }

  // Posting

  #post(): void {
    // The button may be pressed again before the answer is there; this keeps it to one post.
    if (this.#isPosting) return;
    this.togglePosting(true);
    publishWallPost(this.#core.getContent(), { isGlobal: this.#wall === GLOBAL_WALL }, this);
  }

  /**
   * The wall switch is locked along with the words because `#tellPosted` reads `#wall` after the
   * answer: a turn in between would thank for the wrong wall.
   */
  togglePosting(isPosting: boolean): void {
    this.#isPosting = isPosting;
    this.#postButton.togglePosting(isPosting);
    this.#core.setLocked(isPosting);
    // The mere presence of `disabled` switches a button off, whatever its value, so the string
    // 'false' would not free it.
    this.#$wall.attr('disabled', isPosting ? '' : null);
  }

  /** What the filter has stopped can be posted with other words. */
  reset(isPublished: boolean): void {
    // Nothing is unlocked on this path: `#isPosting` stays true behind the thanks, so the same
    // picture cannot go out twice before the composer closes.
    if (isPublished) {
      this.#tellPosted();
      return;
    }
    this.#core.clearWords();
    this.togglePosting(false);
  }

  #tellPosted(): void {
    const { posted, onPosted } = this.#picture;
    const words = this.#wall === GLOBAL_WALL ? posted.everyone : posted.friends;
    // The composer closes once the player has dismissed the thanks, and `onPosted` runs after
    // that.
    showAlertUsingSimpleTextOverlay(words, posted.title, undefined, () => {
      this.#close();
      onPosted?.();
    });
  }
}
