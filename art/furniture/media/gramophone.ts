/*
 * Draws a gramophone on a turned table. The table is a profile of radius and height pairs with a
 * round top, and the box, record and label are stacked on it at rising heights. The horn is a flat
 * flower held by a curved rod, painted last so that it stands over the record.
 */
import { dark, INK, light } from '../../base/colours.ts';
import { at, ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block } from '../joinery/boxes.ts';
import { GOLD, piece, rod, seam, WOOD } from '../joinery/felt.ts';
import { times } from '../joinery/flat.ts';
import { stand } from '../joinery/space.ts';
import { disc, drum, roundShadow, turned } from '../joinery/turnery.ts';

/** A horn sewn from petals. */
export const gramophone: Furnishing = {
  cells: [1, 1],
  draw: ({ main, second, thread }) => {
    // One upright petal is turned by 45 degrees eight times to close the circle. An even count
    // keeps the two shades alternating where the last petal meets the first.
    const petals = times(8, (i) =>
      at(
        0,
        0,
        1,
        piece('M-12 -12C-17 -38 17 -38 12 -12Z', i % 2 ? main : light(main, 0.25), { shade: 3, outline: 1.7 }),
        i * 45,
      ),
    );
    // The horn uses a raw group because its width and height are stretched by different amounts,
    // 1.02 and 1.12, while at takes a single size.
    return (
      roundShadow(0.5, 0.5, 0.47) +
      turned(
        0.5,
        0.5,
        [
          [0.36, 0.04],
          [0.1, 0.35],
          [0.12, 1.05],
          [0.34, 1.3],
        ],
        WOOD,
      ) +
      drum(0.5, 0.5, 0.47, 1.3, 1.42, WOOD, { thread: false }) +
      block(0.18, 0.18, 0.64, 0.64, 1.44, 1.88, second, {
        radius: 6,
        thread: false,
        front: seam('M3 10H23', thread),
      }) +
      piece(disc(0.5, 0.5, 0.34, 1.94), '#4A4E66', { shade: 2 }) +
      piece(disc(0.5, 0.5, 0.12, 1.95), thread, { shade: 0, outline: 1.4 }) +
      stand(
        0.5,
        0.5,
        1.94,
        rod('M18 -2C30 -20 28 -44 6 -56', GOLD, 4) +
          `<g transform="translate(-1 -66) rotate(-16) scale(1.02 1.12)">${petals}${piece(ellipse(0, 0, 15), dark(main, 0.35), { shade: 3, outline: 1.7 })}${piece(ellipse(2, 1, 6), INK, { shade: 0, outline: 0 })}</g>`,
      )
    );
  },
};
