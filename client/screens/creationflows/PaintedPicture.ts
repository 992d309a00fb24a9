import { $new } from '../../framework/dom/ElementSet.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { ImageFlowSide, PictureSource } from './Attempt.ts';
import { uploadPainted } from './roomButton.ts';
import type { RoomPicture } from './roomPictures.ts';

/** A picture that its host has painted already: it goes up at once, and when that went wrong, with a press. */
export class PaintedPicture implements PictureSource {
  readonly $element = $new('div', 'imageFlow-container');
  readonly #flow: ImageFlowSide;
  readonly #picture: RoomPicture;

  constructor(flow: ImageFlowSide, picture: RoomPicture) {
    this.#flow = flow;
    this.#picture = picture;
    this.$element.append($new('button', 'button button-second', Lumt.get(1214)).on('click', () => this.upload()));
  }

  upload(): void {
    uploadPainted(this.#flow, this.#flow.begin(), this.#picture);
  }

  destroy(): void {
    this.$element.remove();
  }
}
