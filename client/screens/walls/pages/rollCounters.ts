import { SCROLL_DIRECTION } from '../../../../contract/codes/interface.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { topbar } from '../../topbar/slot.ts';

/** A finger that has moved less has only pressed something, in px. */
const SWIPE = 10;

/**
 * Phones: whoever reads on has the whole screen, unless the counters stay, and they roll down again for whoever turns
 * back, also at the very top. The position of the list says nothing of that: it moves by itself as the row comes and goes.
 */
export function rollCounters($list: ElementSet, { stay = false } = {}): void {
  if (!LayoutTarget.w320.isActive()) return;
  const roll = (way: number) => {
    if (way >= SWIPE) topbar.current?.toggleFloatingTopbar(SCROLL_DIRECTION.UP);
    else if (way <= -SWIPE && !stay) topbar.current?.toggleFloatingTopbar(SCROLL_DIRECTION.DOWN);
  };
  const placeOf = (event: Event) => (event as TouchEvent).changedTouches[0]?.clientY ?? 0;
  let startedAt = 0;
  $list.on('touchstart', (event) => (startedAt = placeOf(event)));
  $list.on('touchend touchcancel', (event) => roll(placeOf(event) - startedAt));
  $list.on('wheel', (event) => roll(-(event as WheelEvent).deltaY));
}
