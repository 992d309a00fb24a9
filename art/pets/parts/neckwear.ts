/*
 * Draws what a pet wears round its neck, in the units of the head. sitting() paints it after the
 * head and in the same group, so it moves and tilts along. Some pieces share one strap and add
 * their own part on top, while others are cut whole and do without it.
 */
import { PetAge } from '../../../contract/codes/pets.ts';
import type { Weave } from '../../base/cloths.ts';
import { type Colour, dark, GOLD, light, line } from '../../base/colours.ts';
import { cord, felt, stitch } from '../../base/felt.ts';
import { ellipse, rule, type Svg } from '../../base/svg.ts';
import { byAge } from './growth.ts';
import { THREAD } from './pieces.ts';

/**
 * The seam follows the strap's curve but stops two units short of either end.
 */
const band = (colour: Colour): Svg =>
  cord('M-36 -112Q14 -90 66 -112', colour, 11, 17) + stitch('M-34 -112Q14 -90 64 -112', THREAD, 2, '5 5');

export const collar = (colour: Colour): Svg =>
  band(colour) + felt(ellipse(16, -88, 11), GOLD, { shade: 3, outline: 2.4 });

/**
 * The strokes come after the disc and stay within its edge: the bar runs from x = 5 to 27, the
 * disc from 2 to 30.
 */
export const bell = (colour: Colour): Svg =>
  band(colour) +
  felt(ellipse(16, -86, 14), GOLD, { shade: 4, outline: 2.6 }) +
  rule('M5 -84H27M16 -84v8', line(GOLD), 3);

/**
 * The knot comes last because it has to cover the inner ends of the loops and the gap between
 * them, from x = 14 to 18.
 */
export const bow = (colour: Colour): Svg =>
  band(colour) +
  felt('M14 -98C-4 -118 -34 -112 -32 -92C-32 -74 -4 -76 14 -90Z', colour, { shade: 5 }) +
  felt('M18 -98C36 -118 66 -112 64 -92C64 -74 36 -76 18 -90Z', colour, { shade: 5 }) +
  felt(ellipse(16, -94, 9, 10), light(colour, 0.3), { shade: 2, outline: 2.6 });

/**
 * The seam runs along the two slanting edges only, and turns at y = -60, above the cloth's tip at
 * -52.
 */
export const kerchief = (colour: Colour, weave: Weave = 'dots'): Svg =>
  felt(
    'M-44 -118Q14 -92 74 -118C76 -104 68 -98 58 -92L18 -52L-26 -92C-38 -98 -46 -104 -44 -118Z',
    { main: colour, second: light(colour, 0.75), weave },
    { shade: 6 },
  ) + stitch('M-20 -92L18 -60L52 -92', THREAD, 2.4);

/** A knitted scarf whose loose end has stripes; on small bodies it is shorter. */
export const scarf = (colour: Colour, stripe: Colour, age: PetAge = PetAge.ADULT): Svg =>
  `<g transform="translate(0 -98) scale(1 ${byAge(age, 0.72, 0.92, 1)}) translate(0 98)">` +
  felt('M-10 -100L-22 -42L8 -38L20 -98Z', { main: colour, second: stripe, weave: 'breton' }, { shade: 5 }) +
  rule('M-20 -38l-2 9M-11 -37l-1 9M-2 -36l0 9M6 -35l1 9', line(colour), 3.4) +
  '</g>' +
  felt(
    'M-48 -122Q14 -96 78 -122C84 -112 82 -100 74 -94Q14 -74 -42 -94C-52 -100 -54 -112 -48 -122Z',
    { main: colour, second: dark(colour, 0.4), weave: 'knit' },
    { shade: 6 },
  );
