/*
 * Draws what can appear in a hole besides a bird, and what a caught bird leaves. The pieces are
 * arranged around 0, 0, and later ones lie over earlier ones: the body of the bomb hides the lower
 * end of its cord, and the sparks lie over the diamond.
 */
import { GOLD, INK, line, OAT, POPPY, TEAL } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, ellipse, rule, type Svg } from '../base/svg.ts';
import { diamond } from '../icons/diamond.ts';
import { star } from '../icons/star.ts';

/**
 * What gets painted is its line colour, 8 wide, under a lighter stitch of 3.6 on the same path.
 */
const CORD = '#D9A871';

/** A star with so many points, from its middle. */
const burst = (radius: number, points: number, waist: number): string =>
  `M${Array.from({ length: 2 * points }, (_point, i) => {
    const angle = (i * Math.PI) / points - Math.PI / 2;
    const reach = i % 2 ? radius * waist : radius;
    return `${(Math.cos(angle) * reach).toFixed(1)} ${(Math.sin(angle) * reach).toFixed(1)}`;
  }).join('L')}Z`;

/**
 * With radius 12, `burst` alternates four tips at 12 with four notches at 12 * 0.37, about 4.4,
 * beginning with a tip at the top.
 */
const spark = (x: number, y: number, radius: number): Svg =>
  at(x, y, 1, felt(burst(radius, 4, 0.37), '#FFF7C8', { shade: 0, outline: 1.8, outlineColour: line(GOLD) }));

/** Gives more time. */
export const alarm: Svg = at(
  0,
  2,
  1,
  felt(ellipse(-24, -34, 15), POPPY, { shade: 4 }) +
    felt(ellipse(24, -34, 15), POPPY, { shade: 4 }) +
    felt(ellipse(0, 0, 42), TEAL, { shade: 7 }) +
    felt(ellipse(0, 0, 31), OAT, { shade: 3, outline: 2.6 }) +
    rule('M0 -18V0L13 8', INK, 6),
);

/** Takes time away, and looks it. */
export const bomb: Svg = at(
  0,
  6,
  1,
  rule('M14 -34C20 -54 36 -46 40 -58', line(CORD), 8) +
    stitch('M14 -34C20 -54 36 -46 40 -58', '#E9C79A', 3.6, '5 4') +
    at(41, -60, 1, felt(burst(15, 7, 0.5), '#FFD35C', { shade: 2, outline: 2.6 })) +
    felt(ellipse(0, 0, 39), '#4A3F6B') +
    felt('M2 -42L24 -36L20 -24L-2 -30Z', '#8A8FB0', { shade: 2, outline: 2.6 }) +
    stitch('M-29 8Q-6 32 24 20', '#8C84B8', 2.6) +
    rule('M-20 -10L-10 -6M16 -10L6 -6M-10 10Q-2 4 6 10', '#FFFFFF', 5),
);

/** What a caught bird leaves: its diamond, or a star for its points. */
export const won: Svg = at(-34, -34, 1.06, diamond) + spark(-40, -30, 12) + spark(42, -18, 9) + spark(34, 34, 7);
/**
 * The shift up and left brings the enlarged star back over the middle of the hole.
 */
export const points: Svg = at(-50, -52, 1.56, star);
