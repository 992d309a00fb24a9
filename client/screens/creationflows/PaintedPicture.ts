import { $new } from '../../framework/dom/ElementSet.ts';
import type { ImageFlowSide, PictureSource } from './Attempt.ts';
import { paintedForm } from './roomButton.ts';
import { uploadForm } from './uploadForm.ts';

/** A picture that its host has painted already: it has no buttons and only goes up. */
export class PaintedPicture implements PictureSource {
  readonly $element = $new('div', 'imageFlow-container');
  readonly #flow: ImageFlowSide;
  readonly #dataUrl: string;
  readonly #roomId: number;

  constructor(flow: ImageFlowSide, dataUrl: string, roomId: number) {
    this.#flow = flow;
    this.#dataUrl = dataUrl;
    this.#roomId = roomId;
  }

  upload(): void {
    uploadForm(this.#flow.begin(this.#roomId), paintedForm(this.#flow, this.#dataUrl));
  }

  destroy(): void {
    this.$element.remove();
  }
}
