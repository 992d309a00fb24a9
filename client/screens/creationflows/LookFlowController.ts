/*
 * A press on the button opens the look book, and the look picked there is kept as text, announced
 * to the host as selected, painted, and announced again once it is ready. A look from a draft
 * joins the same path at `#load`. The text and its container together mark the current choice, so
 * a painting that ends late can be told from the one that still counts.
 */
import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import { ContentAreaViewType, WallPostType } from '../../../contract/codes/walls.ts';
import { $, $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';
import { lookBook } from '../lookbook/slot.ts';
import { choiceButton } from './choiceButton.ts';
import { showOwnLook } from './showOwnLook.ts';
import type { MediaFlow, MediaFlowHost, SavedMedia } from './MediaFlow.ts';

const $newLook = () => $new('div', 'lookFlow-lookContainer');

/** Lets the player choose one of their own looks. */
export class LookFlowController implements MediaFlow {
  readonly kind = ContentAreaViewType.LOOK_FLOW;
  readonly #host: MediaFlowHost;
  readonly #$button = choiceButton('lookFlow-selectLook', 'wardrobe', 1753);
  readonly #lock = LevelRewardController.get().decorateElementView(this.#$button, LevelRewardId.REWARD_LOOKBOOK);
  #$look = $newLook();
  #look = '';

  constructor(host: MediaFlowHost) {
    this.#host = host;
    this.#$button.on('click', () => {
      // While the level reward holds the click back, the host hears nothing and no look book
      // opens.
      if (LevelRewardController.get().eatsClick(this.#$button, LevelRewardId.REWARD_LOOKBOOK)) return;
      host.selectFlow(this);
      lookBook.current?.openLookBookForMediaFlow((look) => this.#load(look));
    });
  }

  getHtml$(): ElementSet {
    return this.#$button;
  }

  /**
   * Numbers, films and '' are passed over, so the flow stays as it was.
   */
  autoLoad({ media }: SavedMedia): void {
    if (typeof media === 'string' && media) this.#load(media);
  }

  /** The look as JSON text. */
  getContent(): string {
    return this.#look;
  }

  getContentType(): WallPostType {
    return WallPostType.LOOK;
  }

  getRoomId(): number {
    return 0;
  }

  getMediaElement$(): ElementSet {
    return this.#$look;
  }

  getLoadingElement$(): ElementSet {
    return $(null);
  }

  getErrorElement$(): ElementSet {
    return $(null);
  }

  setOnLoadedImg(callback: () => void): void {
    callback(); // its element has its size from the beginning
  }

  /**
   * A new container, not an emptied one: choosing the same look again gives equal text, and only
   * the container then tells the old painting from the new.
   */
  reset(): void {
    this.#look = '';
    this.#$look = $newLook();
  }

  destroy(): void {
    this.#lock.closeView();
    this.#$button.remove();
    this.#$look.remove();
  }

  /**
   * The text is set before the host is told, since `MediaFieldController` asks `getContent` at
   * once and counts a look that has its text as no longer busy.
   */
  #load(look: string): void {
    this.#look = look;
    const $look = this.#$look;
    this.#host.contentSelected(this);
    showOwnLook($look, look, () => {
      if (this.#$look === $look && this.#look === look) this.#host.contentReady(this);
    });
  }
}
