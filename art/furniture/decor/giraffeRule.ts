/*
 * Draws a giraffe whose long neck carries a measuring rule, as SVG markup for the wall. The neck
 * with its patches comes first, then the rule with ticks and buttons, then horns, ears, head and
 * face. A scarf goes on last and covers the place where head, neck and the top of the rule meet.
 * The ticks are decoration, with no numbers or unit attached.
 */
import { INK, light, line, mix } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { piece, stroke } from '../joinery/felt.ts';
import { dot, each, times } from '../joinery/flat.ts';
import { rounded } from '../joinery/fronts.ts';
import { hang } from '../joinery/wall.ts';
import { small } from './parts.ts';

/** How tall are you today? One button for every birthday. */
export const giraffeRule: Furnishing = {
  cells: [2, 6],
  suits: [0, 2, 3, 4, 5],
  draw: ({ main, second, thread }) => {
    // Coat and patches are fixed tones tinted with main, the patches more strongly, so the animal
    // suits the chosen colour but still looks like a giraffe.
    const coat = mix('#F2C25E', main, 0.12);
    const spot = mix('#B9713A', main, 0.25);
    // Patches are one outline about 8 units in radius, scaled by r / 8, so r = 6 draws it at 0.75.
    // The ticks run from 86 to 86 + 22 * 7.7 = 255.4, within the rule's 78 to 264, and every
    // fourth is 9 long instead of 5. Buttons are 31 apart, close to the 30.8 between long ticks.
    // Horns are a wide dark stroke under a narrower coat-coloured one, and come before the head so
    // that it hides their lower ends.
    return hang(
      piece('M26 267V96C24 78 30 66 36 62H54C56 80 54 96 54 108V267Z', coat, {
        shade: 5,
        inside: each(
          [
            [32, 96, 6],
            [46, 112, 7],
            [33, 130, 6],
            [48, 150, 6],
            [32, 168, 7],
            [47, 190, 7],
            [33, 210, 6],
            [48, 232, 7],
            [32, 250, 6],
          ],
          ([x, y, r]) => at(x, y, r / 8, fill('M-8 -3L-2 -9L7 -6L8 4L0 8L-7 5Z', spot)),
        ),
      }) +
        piece(rounded(34, 78, 14, 186, 2), '#FFF3C4', { shade: 2, outline: 1.5 }) +
        stroke(
          times(23, (i) => `M35 ${86 + i * 7.7}h${i % 4 ? 5 : 9}`),
          INK,
          1.2,
        ) +
        each(
          [
            [112, main],
            [143, second],
            [174, thread],
            [205, main],
            [236, second],
          ],
          ([y, colour]) =>
            piece(ellipse(57, y, 5), colour, { shade: 1, outline: 1.4 }) +
            dot(55.5, y, 0.9, line(colour)) +
            dot(58.5, y, 0.9, line(colour)),
        ) +
        stroke('M36 30V16M48 30V16', line(spot), 6) +
        stroke('M36 30V16M48 30V16', coat, 3) +
        dot(36, 14, 4.4, line(spot)) +
        dot(48, 14, 4.4, line(spot)) +
        dot(36, 14, 3, spot) +
        dot(48, 14, 3, spot) +
        piece('M28 40Q12 28 10 40Q14 48 28 48ZM56 40Q72 28 74 40Q70 48 56 48Z', coat, small) +
        piece('M42 26C56 26 60 36 57 48C62 58 58 74 42 74C26 74 22 58 27 48C24 36 28 26 42 26Z', coat, { shade: 4 }) +
        fill('M27 60C30 52 54 52 57 60C58 69 52 73 42 73C32 73 26 69 27 60Z', light(coat, 0.55)) +
        dot(34, 45, 2.5, INK) +
        dot(50, 45, 2.5, INK) +
        dot(38, 60, 1.3, spot) +
        dot(46, 60, 1.3, spot) +
        stroke('M36 66Q42 70 48 66', line(spot), 1.6) +
        stroke('M31 43l-3 -1M32 41l-2 -3M53 43l3 -1M52 41l2 -3', INK, 1.2) +
        piece('M30 78Q42 86 54 78L52 88Q42 94 32 88Z', thread, small),
    );
  },
};
