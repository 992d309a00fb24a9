import { CloseMode, DimmingMode, OpenMode } from '../../../contract/codes/interface.ts';
import {
  ContentAreaControllerBtn as Pressed,
  ContentCreateContext,
  type WallContext,
} from '../../../contract/codes/walls.ts';
import { AccountAvatarView } from '../../players/accounts/AccountAvatarView.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { AvatarPaintTarget } from '../../players/avatars/AvatarPaintTarget.ts';
import { $new } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { OverlayController, type OverlayHdl } from '../../framework/overlays/OverlayController.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { OnPost } from './Composer.ts';
import { ContentAreaController, type ContentAreaHandler } from './ContentAreaController.ts';
import { ContentDraft } from './ContentDraft.ts';
import { PostButton } from './PostButton.ts';
import { getCreateContentOverlayTemplate$, getCreatePostFieldHTML$ } from './templates.ts';
import { wallHead } from './wallHead.ts';

export interface PostOverlayOptions {
  wall: WallContext;
  prompt: string;
  /** On whose wall the post will stand; 0: on the player's own, or everybody's. */
  profileId: number;
  /** What was pressed on the wall. */
  pressed: Pressed;
  onPost: OnPost;
  onClose: () => void;
}

const ROWS = 3;

/** The composer over the dimmed wall, with the player's figure beside it. */
export class PostOverlay implements ContentAreaHandler {
  readonly #$element = getCreateContentOverlayTemplate$();
  readonly #core: ContentAreaController;
  readonly #postButton: PostButton;
  readonly #hdl: OverlayHdl;
  #figure: AccountAvatarView | undefined;

  constructor({ wall, prompt, profileId, pressed, onPost, onClose }: PostOverlayOptions) {
    const $box = this.#$element.find('.create-content-box').append(getCreatePostFieldHTML$());
    const $close = $new('button', 'close').attr('aria-label', Lumt.get(2315));
    $box.children().append($close.on('click', () => this.close()));
    wallHead($box, wall);
    this.#postButton = new PostButton($box, () => this.#core.post(onPost, () => this.close()), ContentDraft.of(0));
    this.#core = new ContentAreaController($box, this, { postId: 0, maxTextRows: ROWS, prompt, profileId });
    this.#hdl = OverlayController.get().openOverlay(this.#$element, DimmingMode.ALL, {
      $reactiveContainer: $box,
      openMode: OpenMode.NONE,
      closeMode: CloseMode.INSTANT,
      onOpenTransitionCompleted: () => {
        if (!LayoutTarget.w320.isActive()) this.#paintFigure();
        setTimeout(() => goTo(this.#core, pressed), 0); // the overlay takes the focus first
      },
      onClose: () => {
        this.#figure?.closeView();
        this.#postButton.destroy();
        this.#core.destroy();
        onClose();
      },
    });
  }

  close(): void {
    this.#hdl.closeOnlyThis();
  }

  togglePostBtn(isPostable: boolean): void {
    this.#postButton.toggle(isPostable);
  }

  getCreateContext(): ContentCreateContext {
    return ContentCreateContext.WALLPOST;
  }

  #paintFigure(): void {
    const $figure = this.#$element.find('.create-content-avatar');
    this.#figure = new AccountAvatarView(ClientContext.get().getAccount(), AvatarPaintTarget.IMG600x700, $figure, true);
  }
}

/** Goes to the part of a composer whose button was pressed. */
export function goTo(core: ContentAreaController, pressed: Pressed): void {
  core.fit();
  if (pressed === Pressed.TEXT_FIELD) core.focusOnText();
  else if (pressed === Pressed.SMILEY_BTN) core.openSmileyKeyboard();
  else if (pressed === Pressed.TAG_BTN) core.openTagEditor();
  else core.showPart(pressed === Pressed.MEDIA_BTN ? 'media' : 'poll');
}
