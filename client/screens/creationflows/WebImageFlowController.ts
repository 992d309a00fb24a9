/*
 * Takes a picture from a hidden file field and sends it up, with the room button beside it. A
 * press clears the field and selects the flow, then opens the picker unless the flow can reuse
 * what it has. The change event begins an attempt, which passes the checks of type and size, then
 * the rules, then the upload. Where a frame is needed, FrameUpload takes over at the change event
 * and #take isn't called.
 */
import { $new } from '../../framework/dom/ElementSet.ts';
import { askForRules } from './askForRules.ts';
import type { ImageFlowSide, PictureSource } from './Attempt.ts';
import { choiceButton, closeInLite, isClosedInLite } from './choiceButton.ts';
import { FrameUpload } from './FrameUpload.ts';
import { LARGEST_PICTURE } from './limits.ts';
import { roomButton } from './roomButton.ts';
import { uploadForm } from './uploadForm.ts';

/** Old browsers cannot look into a file field, and some addresses ask to be treated like them. */
const needsFrame = (field: HTMLInputElement): boolean =>
  !('File' in window) || !field.files || window.location.href.includes('iframe');

/** In browsers a picture is chosen with the browser's own picker. */
export class WebImageFlowController implements PictureSource {
  readonly $element = $new('div', 'imageFlow-container');
  readonly #flow: ImageFlowSide;
  readonly #$button = closeInLite(choiceButton('imageFlow-selectImage', 'picture', 1046));
  readonly #field = document.createElement('input');

  constructor(flow: ImageFlowSide) {
    this.#flow = flow;
    this.#field.type = 'file';
    this.#field.name = 'data';
    this.#field.accept = 'image/*';
    this.#field.hidden = true;
    const frame = needsFrame(this.#field) ? new FrameUpload(flow, this.#field) : undefined;
    this.$element
      .append(roomButton(flow))
      .append(this.#$button)
      .append(frame?.$form ?? this.#field);
    this.#$button.on('click', () => this.#choose());
    this.#field.addEventListener('change', () => {
      if (frame) frame.upload();
      else this.#take(this.#field.files?.[0]);
    });
  }

  destroy(): void {
    this.$element.remove();
  }

  #choose(): void {
    if (isClosedInLite(this.#$button)) return;
    // Browsers fire no change event when the same file is chosen again, so the old value has to go
    // before the picker opens.
    this.#field.value = '';
    this.#flow.select();
    if (!this.#flow.reuse()) this.#field.click();
  }

  #take(file: File | undefined): void {
    if (!file) return;
    const attempt = this.#flow.begin();
    // The accept attribute only guides the picker, so other files can arrive. A file whose type
    // the browser doesn't know has an empty type and is turned down too.
    if (!file.type.toLowerCase().startsWith('image/')) {
      attempt.fail({ text: 1293 });
    } else if (file.size > LARGEST_PICTURE) {
      // A file of exactly 4,194,304 bytes passes; one byte more fails here with the status for
      // content that is too large, without a request.
      attempt.fail({ status: 413 });
    } else {
      askForRules(attempt, () => {
        const form = new FormData();
        form.append('data', file);
        form.append('imageDataUrl', '');
        form.append('taid', String(this.#flow.getToAccount() ?? 0));
        form.append('referrerType', String(this.#flow.getCreateContext()));
        uploadForm(attempt, form);
      });
    }
  }
}
