/*
 * Places a bubble with a text beside a given spot and lets CSS classes bring it in and out. The
 * same element serves one show after another, until `remove` ends that for good.
 */
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { part, template } from '../../framework/pages/template.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import { whenTransitionEnds } from '../../framework/util/motionEnd.ts';

const getDailyGiftGameTipBubbleTemplate$ = template('.dailygiftgame-tipBubble-container');

/** From a cell to the bubble that speaks of it. */
const PHONE = [90, 90] as const;
const LARGE = [120, 125] as const;

/** Says to a newcomer what to press. */
export class TipBubble {
  readonly $element: ElementSet = getDailyGiftGameTipBubbleTemplate$();
  #isRemoved = false;

  show([left, top]: readonly [left: number, top: number], text: TextId): void {
    if (this.#isRemoved) return;
    // A cell at 222, 147 in the large layout puts the bubble at 102, 22.
    const [x, y] = LayoutTarget.w320.isActive() ? PHONE : LARGE;
    part(this.$element, '.dailygiftgame-tipBubble').text(Lumt.get(text));
    this.$element.css({ left: left - x, top: top - y }).addClass('bubbleIn fadeIn');
  }

  hide(onHidden: () => void): void {
    this.$element.removeClass('bubbleIn fadeIn');
    // The classes go first: the transition whose end is awaited starts with their removal.
    whenTransitionEnds(this.$element, onHidden);
  }

  remove(): void {
    this.#isRemoved = true;
    this.$element.remove();
  }
}
