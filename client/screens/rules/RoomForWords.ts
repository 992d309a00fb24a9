import { Dimensions } from '../../framework/Dimensions.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';

/** What head, buttons and edges of a dialog need below the top bar, in px. */
export interface Around {
  phone: number;
  others: number;
}

/** Keeps the words of a dialog as high as the window leaves room for, however it is turned or resized. */
export class RoomForWords {
  readonly #$words: ElementSet;
  readonly #around: Around;
  readonly #fit = () => this.fit();

  constructor($words: ElementSet, around: Around) {
    this.#$words = $words;
    this.#around = around;
    Dimensions.get().addWindowResizeListener(this.#fit);
  }

  fit(): void {
    const { phone, others } = this.#around;
    const around = LayoutTarget.w320.isActive() ? phone : others;
    this.#$words.css('max-height', Math.max(0, Dimensions.get().getMainAreaHeight() - around));
  }

  end(): void {
    Dimensions.get().removeWindowResizeListener(this.#fit);
  }
}
