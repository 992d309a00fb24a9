/*
 * Draws a frog-shaped pack behind the figure, with straps of the same colour in front. Body, eyes
 * and mouth go into one sprite in that order, so the eyes sit on top of the body's edge.
 */
import { INK, light, line } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { ellipse, fill, rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { packStraps } from './straps.ts';

/** A plush frog that rides on the back and looks over the shoulder. */
export const frogPack: Design = (cut, { main }) => {
  const top = -cut.trunk;
  // The white is shifted by 1 and the pupil by 2 to the left, which makes the frog look that way.
  const eye = (x: number) =>
    felt(ellipse(x, top + 2, 11), main, { outline: 2.8, shade: 3 }) +
    fill(ellipse(x - 1, top + 2, 6.4), '#FFFFFF') +
    fill(ellipse(x - 2, top + 3, 4), INK);
  const belly = fill(`M-100 ${top + 60}C-80 ${top + 50} -60 ${top + 56} -50 ${top + 70}V0H-100Z`, light(main, 0.5));
  return [
    sprite(
      -70,
      felt(
        `M-96 ${top + 30}C-96 ${top + 6} -70 ${top + 2} -50 ${top + 4}H10V-14H-70C-92 -14 -98 -30 -96 ${top + 30}Z`,
        main,
        {
          shade: 8,
          inside: belly,
        },
      ) +
        eye(-84) +
        eye(-60) +
        rule(`M-92 ${top + 28}Q-76 ${top + 40} -58 ${top + 30}`, line(main), 3),
    ),
    packStraps(cut, main),
  ];
};
