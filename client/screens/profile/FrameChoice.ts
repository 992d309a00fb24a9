/*
 * Offers the ways to fill one profile frame and is the host that its flows report to. A flow tells
 * when something is chosen, ready, failed or cancelled; the loading sign goes into the frame
 * itself, and finished content is handed to `take` of the frames. The bubble with the choice may
 * close in between, so the steps for success and failure look whether `$element` is still in the
 * document.
 */
import { ContentCreateContext, ProfileMediaFlowPlacement } from '../../../contract/codes/walls.ts';
import { ImageFlowController } from '../creationflows/ImageFlowController.ts';
import { LookFlowController } from '../creationflows/LookFlowController.ts';
import type { MediaFlow, MediaFlowHost } from '../creationflows/MediaFlow.ts';
import { VideoFlowController } from '../creationflows/VideoFlowController.ts';
import { $new } from '../../framework/dom/ElementSet.ts';
import type { MediaFrames } from './ProfileMediaFlowController.ts';

/** One opened choice, for one frame. */
export class FrameChoice implements MediaFlowHost {
  readonly placement: ProfileMediaFlowPlacement;
  readonly $element = $new('div', 'profile-choices');
  /** Something is chosen and not there yet. */
  isBusy = false;
  readonly #frames: MediaFrames;
  readonly #flows: MediaFlow[];

  constructor(placement: ProfileMediaFlowPlacement, frames: MediaFrames) {
    this.placement = placement;
    this.#frames = frames;
    // A film frame gets one flow, a picture frame two; the flows get `this` only after its
    // placement and frames are set.
    this.#flows =
      placement === ProfileMediaFlowPlacement.VIDEO
        ? [new VideoFlowController(this)]
        : [new ImageFlowController(this), new LookFlowController(this)];
    for (const flow of this.#flows) this.$element.append(flow.getHtml$());
    // In the bubble they are entries of a menu.
    const $buttons = this.$element.find('button').removeClass('button button-quiet button-tall');
    $buttons.addClass('speech-entry');
  }

  getCreateContext(): ContentCreateContext {
    const { PROFILE_IMAGE_BIG, PROFILE_IMAGE_SMALL } = ContentCreateContext;
    return this.placement === ProfileMediaFlowPlacement.IMAGE_0 ? PROFILE_IMAGE_BIG : PROFILE_IMAGE_SMALL;
  }

  selectFlow(): void {
    this.#frames.find$(this.placement).find('.imageFlow-error').remove();
  }

  contentSelected(flow: MediaFlow): void {
    this.isBusy = true;
    this.#frames.find$(this.placement).append(flow.getLoadingElement$());
  }

  contentReady(flow: MediaFlow): void {
    this.isBusy = false;
    flow.getLoadingElement$().remove();
    // Asked at this moment: with the choice no longer shown, the receiver must not close a bubble
    // that was opened since.
    const isAwaited = this.$element.isInDom();
    this.#frames.take(this.placement, { content: flow.getContent(), roomId: flow.getRoomId(), isAwaited });
  }

  /** The bubble tells why; where it has closed meanwhile, the frame does. */
  errorOccurred(flow: MediaFlow): void {
    this.isBusy = false;
    flow.getLoadingElement$().remove();
    const $place = this.$element.isInDom() ? this.$element.empty() : this.#frames.find$(this.placement);
    $place.append(flow.getErrorElement$());
  }

  cancelled(flow: MediaFlow): void {
    this.isBusy = false;
    flow.getLoadingElement$().remove();
  }

  destroy(): void {
    for (const flow of this.#flows) {
      // The sign stands in the frame, outside `$element`, so removing `$element` alone would leave
      // it there.
      flow.getLoadingElement$().remove();
      flow.destroy();
    }
    this.$element.remove();
  }
}
