import { Dimensions } from '../Dimensions.ts';
import type { ElementSet } from '../dom/ElementSet.ts';

/** Where less than this is left for the words, in px, the whole dialog scrolls in place of a strip in its middle. */
const LEAST = 200;

/** Keeps the words of a dialog as high as the window leaves room for, however it is turned or resized. */
export class RoomForWords {
  readonly #$words: ElementSet;
  readonly #around: number;
  readonly #fit = () => this.fit();

  /** `around` is what head, buttons and edges of the dialog need below the top bar, in px. */
  constructor($words: ElementSet, around: number) {
    this.#$words = $words;
    this.#around = around;
    Dimensions.get().addWindowResizeListener(this.#fit);
  }

  fit(): void {
    const room = Dimensions.get().getMainAreaHeight() - this.#around;
    this.#$words.css('max-height', room < LEAST ? 'none' : room);
  }

  end(): void {
    Dimensions.get().removeWindowResizeListener(this.#fit);
  }
}
