import type { ProfileMediaFlowPlacement } from '../../../contract/codes/walls.ts';
import type { MediaContent } from '../creationflows/MediaFlow.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { FrameChoice } from './FrameChoice.ts';

/** What the player has chosen: the id of a picture, a look as JSON text, or a film. */
export interface ChosenMedium {
  content: MediaContent;
  /** The room that the picture shows; 0: none. */
  roomId: number;
  /** The bubble with the choice is still open. */
  isAwaited: boolean;
}

/** The profile, as the picker sees it. */
export interface MediaFrames {
  /** The frame as it stands on the page now. */
  find$(placement: ProfileMediaFlowPlacement): ElementSet;
  take(placement: ProfileMediaFlowPlacement, chosen: ChosenMedium): void;
}

/**
 * Lets the owner of a profile fill its frames. A picture on its way goes on when the bubble has closed, and ends in the frame
 * that it was chosen for.
 */
export class ProfileMediaFlowController {
  readonly #frames: MediaFrames;
  readonly #choices = new Set<FrameChoice>();

  constructor(frames: MediaFrames) {
    this.#frames = frames;
  }

  /** Buttons for what can come into this frame. */
  getHtml$(placement: ProfileMediaFlowPlacement): ElementSet {
    for (const earlier of this.#choices) {
      if (earlier.isBusy && earlier.placement !== placement) continue;
      earlier.destroy();
      this.#choices.delete(earlier);
    }
    const choice = new FrameChoice(placement, this.#frames);
    this.#choices.add(choice);
    return choice.$element;
  }

  destroy(): void {
    for (const choice of this.#choices) choice.destroy();
    this.#choices.clear();
  }
}
