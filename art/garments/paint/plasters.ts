/*
 * One plaster is drawn around (0, 0) and used three times, with a shift, scale and turn for each
 * place.
 */
import { light } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { at, fill } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';

/** Plasters with stars on cheek, knee and elbow. */
export const plasters: Design = (_cut, { main, second }) => {
  // The star is part of the drawing and shrinks with it: on the elbow its scale is 0.36 * 0.6 =
  // 0.216.
  const plaster =
    felt('M-17 -7C-21 -7 -21 7 -17 7H17C21 7 21 -7 17 -7Z', main, {
      outline: 2.4,
      shade: 2,
      inside: fill('M-7 -9H7V9H-7Z', light(main, 0.35)),
    }) + at(0, 0, 0.36, MOTIFS.star(second));
  return [
    sprite(100, at(-50, -26, 0.95, plaster, -18)),
    sprite(120, at(-1, 4, 0.82, plaster, 12)),
    sprite(150, at(0, 24, 0.6, plaster, 70)),
  ];
};
