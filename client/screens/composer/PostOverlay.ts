import {
  ContentAreaControllerBtn as Pressed,
  ContentCreateContext,
  type WallContext,
} from '../../../contract/codes/walls.ts';
import type { OnPost } from './Composer.ts';
import { ContentAreaController, type ContentAreaHandler } from './ContentAreaController.ts';
import { ContentDraft } from './ContentDraft.ts';
import { openOverPage } from './openOverPage.ts';
import { PostButton } from './PostButton.ts';
import { getCreatePostFieldHTML$ } from './templates.ts';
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

/** The composer that the field of a wall opens. */
export class PostOverlay implements ContentAreaHandler {
  readonly #core: ContentAreaController;
  readonly #postButton: PostButton;

  constructor({ wall, prompt, profileId, pressed, onPost, onClose }: PostOverlayOptions) {
    const $fields = getCreatePostFieldHTML$();
    wallHead($fields, wall);
    this.#postButton = new PostButton($fields, () => this.#core.post(onPost, close), ContentDraft.of(0));
    this.#core = new ContentAreaController($fields, this, { postId: 0, maxTextRows: ROWS, prompt, profileId });
    const close = openOverPage($fields, {
      onOpened: () => setTimeout(() => goTo(this.#core, pressed), 0), // the overlay takes the focus first
      onClosed: () => {
        this.#postButton.destroy();
        this.#core.destroy();
        onClose();
      },
    });
  }

  togglePostBtn(isPostable: boolean): void {
    this.#postButton.toggle(isPostable);
  }

  getCreateContext(): ContentCreateContext {
    return ContentCreateContext.WALLPOST;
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
