import { ContentCreateContext } from '../../../contract/codes/walls.ts';
import { DimmingMode, OpenMode } from '../../../contract/codes/interface.ts';
import { showAlertUsingSimpleTextOverlay } from '../../framework/dialogs/showConfirm.ts';
import { $, $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { CenteredOverlay } from '../../framework/overlays/CenteredOverlay.ts';
import { captionButtons } from './captions.ts';
import { ImageFlowController } from './ImageFlowController.ts';
import { LookFlowController } from './LookFlowController.ts';
import type { MediaFlow, MediaFlowHost } from './MediaFlow.ts';
import { partHeader } from './partHeader.ts';

interface Chooser {
  /** Something is on its way, or no longer. */
  onChange(): void;
  /** The number of a picture, or a look as JSON text. */
  onChosen(content: string | number): void;
  /** The dialog has closed before the picture came: the sign shows how far it is. */
  onLeft($sign: ElementSet): void;
  onEnd(): void;
}

/**
 * Chooses the picture of one answer, in a dialog of its own. It ends with its dialog, or where a picture is still on its
 * way, with that.
 */
export class PollMediaFlowController implements MediaFlowHost {
  readonly #chooser: Chooser;
  readonly #flows: readonly MediaFlow[] = [
    new ImageFlowController(this, { contextClass: 'postCreate', useThumbnail: true }),
    new LookFlowController(this),
  ];
  readonly #$choices = $new('div', 'create-part-choices');
  readonly #$stage = $new('div', 'create-part-stage');
  readonly #overlay: CenteredOverlay;
  #isOpen = true;
  #isBusy = false;

  constructor(chooser: Chooser) {
    this.#chooser = chooser;
    for (const flow of this.#flows) this.#$choices.append(flow.getHtml$());
    captionButtons(this.#$choices);
    const $dialog = $new('div', 'card create-part poll-chooser')
      .append(partHeader(3298, () => this.#overlay.closeOnlyThis()))
      .append(this.#$choices)
      .append(this.#$stage);
    this.#overlay = new CenteredOverlay($dialog, DimmingMode.NO_DIM, {
      openMode: OpenMode.SIMPLE_BUBBLE,
      onClose: () => {
        this.#isOpen = false;
        if (this.#isBusy) this.#chooser.onLeft(this.#$stage.children());
        else this.#end();
      },
    });
    this.#overlay.open();
  }

  isBusy(): boolean {
    return this.#isBusy;
  }

  getCreateContext(): ContentCreateContext {
    return ContentCreateContext.POLL_OPTION_IMAGE;
  }

  destroy(): void {
    this.#isBusy = false;
    if (this.#isOpen) this.#overlay.closeOnlyThis();
    else this.#end();
  }

  selectFlow(): void {
    // The choices stay until something is chosen.
  }

  cancelled(): void {
    this.#show($(null), false);
    if (!this.#isOpen) this.#end();
  }

  contentSelected(flow: MediaFlow): void {
    this.#show(flow.getLoadingElement$(), true);
  }

  contentReady(flow: MediaFlow): void {
    this.#isBusy = false;
    this.#chooser.onChosen(flow.getContent() as string | number);
    this.destroy();
  }

  errorOccurred(flow: MediaFlow): void {
    this.#show(flow.getErrorElement$(), false);
    if (this.#isOpen) return;
    showAlertUsingSimpleTextOverlay(flow.getErrorElement$().text());
    this.#end();
  }

  #show($content: ElementSet, isBusy: boolean): void {
    this.#isBusy = isBusy;
    this.#$choices.toggleClass('hidden', isBusy);
    this.#$stage.empty().append($content);
    this.#chooser.onChange();
  }

  #end(): void {
    for (const flow of this.#flows) flow.destroy();
    this.#chooser.onEnd();
  }
}
