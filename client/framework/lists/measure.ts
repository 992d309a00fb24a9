import type { Axis } from './axis.ts';

/** Browsers lay out in steps of a 64th of a pixel, but report fewer digits. */
const STEP = 64;

export interface ElementSize {
  /** From border to border. */
  box: number;
  /** With its margins. */
  outer: number;
}

/**
 * The size of an element along an axis, as it is laid out: fractions count, since a hundred rows add them up, and
 * transforms don't, since lists are filled while their dialog still grows. An element that is not displayed has none.
 */
export function measure(element: HTMLElement, axis: Axis): ElementSize {
  const style = getComputedStyle(element);
  const sides = axis.size === 'height' ? ['top', 'bottom'] : ['left', 'right'];
  const sum = (names: string[]) =>
    names.reduce((total, name) => total + (Number.parseFloat(style.getPropertyValue(name)) || 0), 0);
  const size = Number.parseFloat(style[axis.size]);
  if (Number.isNaN(size)) return { box: 0, outer: 0 };
  const frame =
    style.boxSizing === 'border-box' ? [] : sides.flatMap((side) => [`padding-${side}`, `border-${side}-width`]);
  const box = size + sum(frame);
  return { box, outer: Math.round((box + sum(sides.map((side) => `margin-${side}`))) * STEP) / STEP };
}

export const outerSize = (element: HTMLElement, axis: Axis): number => measure(element, axis).outer;
