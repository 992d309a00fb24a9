/*
 * Draws a round stamp with a toothed edge and a word across it, slightly turned.
 */
import { LEAF } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import { at, type Svg } from '../base/svg.ts';

export const STAMP = { width: 68, height: 68 };

/** "Mine", by the codes of the languages that have their own. */
export const MINE: Record<string, string> = {
  en: 'Mine',
  da: 'Min',
  no: 'Min',
  sv: 'Min',
  fi: 'Oma',
  pl: 'Moje',
  de: 'Meins',
  nl: 'Mijn',
  sk: 'Moje',
};

/**
 * Each tooth takes two points, a tip and a notch, hence twice as many points as teeth.
 */
const TEETH = 16;
const edge = Array.from({ length: 2 * TEETH }, (_, i) => {
  // Even points lie at radius 39, odd ones at 35. Point 0 is "39.0 0.0" and point 1, turned by
  // 11.25 degrees, is "34.3 6.8".
  const [angle, radius] = [(i * Math.PI) / TEETH, i % 2 ? 35 : 39];
  return `${(radius * Math.cos(angle)).toFixed(1)} ${(radius * Math.sin(angle)).toFixed(1)}`;
});

/** Pressed onto what somebody owns already. */
export const ownedStamp = (word: string): Svg =>
  at(
    34,
    34,
    0.8,
    felt(`M${edge.join('L')}Z`, LEAF, { shade: 5 }) +
      '<circle r="29" fill="none" stroke="#E3F0D0" stroke-width="2" stroke-dasharray="5 4" stroke-linecap="round"/>' +
      `<text y="8" text-anchor="middle" font-family="Baloo 2" font-weight="800" font-size="${word.length > 4 ? 18 : 22}" fill="#fff">${word}</text>`,
    -12,
  );
