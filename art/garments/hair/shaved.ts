import { type Colour, line } from '../../base/colours.ts';
import { fill, rule, type Svg } from '../../base/svg.ts';

/** The side and top of the skull, from ear to temple. */
const SKULL = 'M-96 -70C-97 -78 -98 -84 -98 -92C-100 -163 -58 -201 4 -201C70 -201 108 -160 106 -98V-84';

/** Hair so short that the skin shines through; `hairline` closes it from the temple back to the ear. */
export const shaved = (colour: Colour, hairline: string, strength: number): Svg =>
  `<g opacity="${strength}">${fill(`${SKULL}${hairline}`, colour)}</g>${rule(SKULL, line(colour), 3.4)}`;

/** Faded sides below a longer top. */
export const faded = (colour: Colour): Svg =>
  shaved(colour, 'C102 -112 98 -128 90 -150Q4 -180 -72 -150C-85 -120 -88 -92 -96 -70Z', 0.62);
