import type { DimmingMode } from '../../../contract/codes/interface.ts';
import { Dimensions } from '../Dimensions.ts';
import { $, $new, type Elements } from '../dom/ElementSet.ts';
import { LayoutTarget } from '../environment/LayoutTarget.ts';
import { OverlayController, type OverlayHdl, type OverlayParameters } from './OverlayController.ts';

export interface CenteredParameters extends OverlayParameters {
  /** On phones it starts below the floating top bar, not only below the row that always stays. */
  topAlignUnderTopBarDynamicW320?: boolean;
  /** Tablet and browser: `getMaxHeight` tells how much room there is below the top bar. */
  shouldCenterBelowTopBar?: boolean;
  /** Together with `shouldCenterBelowTopBar`: reaches down to the keyboard. */
  bottomAllignForKeyboardInput?: boolean;
}

/** Shows its content in the middle of the screen: the kind for most dialogs. A press beside the content closes it. */
export class CenteredOverlay {
  readonly #parameters: CenteredParameters;
  readonly #dimmingMode: DimmingMode;
  readonly #$container = $new('div', 'vCenteredOverlay');
  #maxHeight: number | undefined;
  #hdl: OverlayHdl | null = null;

  constructor($overlayContent: Elements, dimmingMode: DimmingMode, params: CenteredParameters = {}) {
    const $content = $($overlayContent).addClass('overlayContent');
    this.#dimmingMode = dimmingMode;
    this.#parameters = { ...params, $reactiveContainer: params.$reactiveContainer ?? $content };
    this.#$container.append($new('div', 'hCenteredOverlay').append($content));
    if (LayoutTarget.w320.isActive()) {
      this.#$container.toggleClass('belowBothRows', Boolean(params.topAlignUnderTopBarDynamicW320));
    } else if (params.shouldCenterBelowTopBar) {
      this.#maxHeight = LayoutTarget.browser.isActive()
        ? window.innerHeight - Dimensions.get().getStaticTopbarHeight()
        : Dimensions.get().getMainAreaHeight();
      if (params.bottomAllignForKeyboardInput) this.#$container.css('bottom', 0);
    }
  }

  /** The room for the content, where it was asked for. */
  getMaxHeight(): number | undefined {
    return this.#maxHeight;
  }

  open(): OverlayHdl {
    this.#hdl = OverlayController.get().openOverlay(this.#$container, this.#dimmingMode, this.#parameters);
    return this.#hdl;
  }

  closeAllAboveIncludingThis(): void {
    this.#hdl?.close();
  }

  closeOnlyThis(): void {
    this.#hdl?.closeOnlyThis();
  }

  /** Null before `open`. */
  getHdl(): OverlayHdl | null {
    return this.#hdl;
  }
}
