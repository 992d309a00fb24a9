import type { Axis } from './axis.ts';

/** Browsers lay out in steps of a 64th of a pixel, but report fewer digits. */
const STEP = 64;

/**
 * The size of an element with its margins, as it is laid out: fractions count, since a hundred rows add them up,
 * and transforms don't, since lists are filled while their dialog still grows. An element that is not displayed has none.
 */
export function outerSize(element: HTMLElement, axis: Axis): number {
  const style = getComputedStyle(element);
  const sides = axis.size === 'height' ? (['top', 'bottom'] as const) : (['left', 'right'] as const);
  const sum = (names: string[]) =>
    names.reduce((total, name) => total + (Number.parseFloat(style.getPropertyValue(name)) || 0), 0);
  const own = Number.parseFloat(style[axis.size]);
  if (Number.isNaN(own)) return 0;
  const frame =
    style.boxSizing === 'border-box' ? [] : sides.flatMap((side) => [`padding-${side}`, `border-${side}-width`]);
  return Math.round((own + sum([...frame, ...sides.map((side) => `margin-${side}`)])) * STEP) / STEP;
}
