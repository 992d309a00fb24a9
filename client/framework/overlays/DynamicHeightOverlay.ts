import type { DimmingMode } from '../../../contract/codes/interface.ts';
import { $, $new, type Elements } from '../dom/ElementSet.ts';
import { OverlayController, type OverlayHdl, type OverlayParameters } from './OverlayController.ts';

/** Shows its content as high as that is, in the middle of what lies below the top bar. */
export class DynamicHeightOverlay {
  readonly #parameters: OverlayParameters;
  readonly #dimmingMode: DimmingMode;
  readonly #$container = $new('div', 'dynamicHeightOverlay');
  #hdl: OverlayHdl | null = null;

  constructor(content: Elements, dimmingMode: DimmingMode, params: OverlayParameters = {}) {
    const $content = $(content).addClass('overlayContent');
    this.#dimmingMode = dimmingMode;
    this.#parameters = { ...params, $reactiveContainer: params.$reactiveContainer ?? $content };
    this.#$container.append($content);
  }

  open(): void {
    this.#hdl = OverlayController.get().openOverlay(this.#$container, this.#dimmingMode, this.#parameters);
  }

  closeAllAboveIncludingThis(): void {
    this.#hdl?.close();
  }

  /** Null before `open`. */
  getHdl(): OverlayHdl | null {
    return this.#hdl;
  }
}
