import { DimmingMode } from '../../../contract/codes/interface.ts';
import { pageBar } from '../bars.ts';
import { Dimensions } from '../Dimensions.ts';
import { $, $new, type Elements, type ElementSet } from '../dom/ElementSet.ts';
import { keepInSight } from './keepInSight.ts';
import { OverlayController, type OverlayHdl } from './OverlayController.ts';
import { placeInContent } from '../util/places.ts';
import { getCenterX, getCenterY } from '../util/UiUtil.ts';

/** How far below the middle of what was pressed a bubble begins, in px. */
const DISTANCE = 20;
/** Above other overlays that don't dim the page. */
const LEVEL = 2;

/** Where a bubble lies beside what it points at, in px. */
export interface BubblePlace {
  /** From the middle of the pressed element to the bubble's upper left corner. */
  x: number;
  y: number;
  /** From the middle of the pressed element's width to the tap, as seen from the bubble's left edge. */
  tapX: number;
  tapY?: number;
  /** "onecol": one column wide; "w230": at least 230 px wide, but for phones. */
  extraClass?: string;
  /** The element is at the foot of the screen. */
  expandsUp?: boolean;
}

/**
 * A bubble whose tap points at the button that has opened it. It doesn't dim the page, and a press beside it closes it, as
 * does going to another page. Each one opens once:
 *
 *     new SpeechbubbleOverlayController().open($button, () => this.forget(), $choices, { x: -90, y: 0, tapX: 59 });
 */
export class SpeechbubbleOverlayController {
  readonly #$frame = $new('div', 'speech-menu speechbubble');
  readonly #$content = $new('div', 'speechbubble-content speech-menu-content').appendTo(this.#$frame);
  #hdl: OverlayHdl | undefined;

  open(anchor: Elements, onClose: () => void, content: Elements, place: BubblePlace): void {
    const $anchor = $(anchor);
    this.#lie($anchor, place);
    this.#$frame.on('click', (press) => {
      if (press.target === this.#$frame.get()) this.#hdl?.close();
    });
    this.#$content.empty().append(content);
    const follow = () => {
      $anchor.get()?.scrollIntoView({ block: 'center', behavior: 'instant' });
      this.#lie($anchor, place);
      this.#stayOnScreen();
    };
    Dimensions.get().addWindowResizeListener(follow); // the device may be turned
    this.#hdl = OverlayController.get().openOverlay(this.#$frame, DimmingMode.NO_DIM, {
      closesOnBack: true,
      // Else the page would move away from under the tap.
      keepTopbarAlwaysOpen: pageBar.current?.floatingTopbarIsOpen() ?? false,
      onPostDomPreTransition: () => {
        this.#$frame.css('z-index', LEVEL);
        this.#stayOnScreen();
      },
      onClose: () => {
        this.#hdl = undefined;
        Dimensions.get().removeWindowResizeListener(follow);
        onClose();
      },
    });
  }

  /** For what takes the place of the first content. */
  getContainer$(): ElementSet {
    return this.#$content;
  }

  /** Closes the bubble, if it is open; what has opened above it stays. */
  close(): void {
    this.#hdl?.closeOnlyThis();
    this.#hdl = undefined;
  }

  #stayOnScreen(): void {
    const dimensions = Dimensions.get();
    const isRowDown = pageBar.current?.floatingTopbarIsOpen() ?? false;
    keepInSight(
      this.#$frame,
      dimensions.getStaticTopbarHeight() + (isRowDown ? dimensions.getDynamicTopbarHeight() : 0),
    );
  }

  #lie($anchor: ElementSet, { x, y, tapX, tapY, extraClass, expandsUp }: BubblePlace): void {
    const { offsetWidth: width = 0, offsetHeight: height = 0 } = $anchor.get() ?? {};
    const middle = getCenterY($anchor);
    if (extraClass) this.#$frame.addClass(extraClass);
    // On a phone that lies on its side, overlays have the middle of the content area to themselves.
    const { left: edge } = placeInContent('#overlayContainer');
    this.#$frame.css('left', getCenterX($anchor) - edge + x).css('--tap', `${width / 2 + tapX}px`);
    if (tapY) this.#$frame.css('--tap-top', `${height / 2 + tapY}px`);
    if (expandsUp) {
      this.#$frame.addClass('speech-menu-above').css('bottom', Dimensions.get().getContentAreaHeight() - middle + y);
    } else {
      this.#$frame.css('top', middle + DISTANCE + y);
    }
  }
}
