import { Dimensions } from '../Dimensions.ts';
import type { ElementSet } from '../dom/ElementSet.ts';

/** Free around a menu, for its shadow, in px. */
const MARGIN = 4;
/** With less room than this below its button, a menu lies over the button. */
const LEAST = 150;

/**
 * Keeps an open speech menu in the free part of the screen, which begins below the bars. Where it reaches over an edge it
 * moves back, and goes on pointing at its button; where it is too high, its `speech-menu-content` scrolls.
 */
export function keepInSight($menu: ElementSet, bars: number): void {
  const $content = $menu.find('.speech-menu-content').css('--room', '');
  const { offsetLeft, offsetTop, offsetWidth, offsetHeight, offsetParent } = $menu.get() as HTMLElement;
  const left = Math.max(MARGIN, Math.min(offsetLeft, (offsetParent?.clientWidth ?? 0) - offsetWidth - MARGIN));
  const tap = Number.parseFloat($menu.css('--tap')) + offsetLeft - left;
  $menu.css('left', left).css('--tap', `${tap}px`);

  const isAbove = $menu.hasClass('speech-menu-above');
  const bottom = isAbove ? offsetTop + offsetHeight : Dimensions.get().getContentAreaHeight() - MARGIN;
  let top = Math.max(offsetTop, bars);
  if (bottom - top < Math.min(offsetHeight, LEAST)) top = Math.max(bars, bottom - offsetHeight);
  if (!isAbove) $menu.css('top', top);
  const frame = offsetHeight - ($content.get()?.offsetHeight ?? 0);
  $content.css('--room', `${bottom - top - frame}px`);
}
