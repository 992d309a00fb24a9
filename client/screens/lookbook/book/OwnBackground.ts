import { ContentCreateContext } from '../../../../contract/codes/walls.ts';
import { $new } from '../../../framework/dom/ElementSet.ts';
import { ImageFlowController } from '../../creationflows/ImageFlowController.ts';
import type { MediaFlowHost } from '../../creationflows/MediaFlow.ts';

interface Events {
  /** A picture is on its way. */
  onBegun: () => void;
  onReady: (pictureId: number) => void;
}

/** Lets the player choose or take a picture as the background of a look. It shows how far it is, or what went wrong. */
export class OwnBackground implements MediaFlowHost {
  readonly $element = $new('div', 'profile-mediaFlow');
  /** A picture is on its way. */
  isBusy = false;
  readonly #events: Events;
  readonly #flow: ImageFlowController;

  constructor(events: Events) {
    this.#events = events;
    this.#flow = new ImageFlowController(this, { contextClass: 'postCreate', useThumbnail: true });
    const $buttons = this.#flow.getHtml$();
    // In the bubble they are entries of a menu.
    $buttons.find('button').removeClass('button button-quiet button-tall').addClass('speech-entry');
    this.$element.append($buttons);
  }

  getCreateContext(): ContentCreateContext {
    return ContentCreateContext.LOOK_BG;
  }

  selectFlow(): void {
    // there is only this one
  }

  contentSelected(): void {
    this.isBusy = true;
    this.#events.onBegun();
    this.$element.empty().append(this.#flow.getLoadingElement$());
  }

  contentReady(): void {
    this.isBusy = false;
    this.$element.empty();
    this.#events.onReady(Number(this.#flow.getContent()));
  }

  errorOccurred(): void {
    this.isBusy = false;
    this.$element.empty().append(this.#flow.getErrorElement$());
  }

  /** The rules were not agreed to, or the picker was closed. */
  cancelled(): void {
    this.isBusy = false;
    this.$element.empty().append(this.#flow.getHtml$());
  }

  destroy(): void {
    this.#flow.destroy();
  }
}
