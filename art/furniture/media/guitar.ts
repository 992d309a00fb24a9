/*
 * Draws a guitar leaning on a small stand. The instrument is built upright from flat layers around
 * its own foot, then shrunk and tilted as one group, so its parts keep their places whatever the
 * tilt. The stand is split in two: the back legs are painted before the guitar and the front rest
 * after it, which makes the guitar sit between them.
 */
import { dark, light } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, piece, rod, seam, stroke, WOOD } from '../joinery/felt.ts';
import { each, times } from '../joinery/flat.ts';
import { button, rounded } from '../joinery/fronts.ts';
import { stand } from '../joinery/space.ts';
import { roundShadow } from '../joinery/turnery.ts';

/** Six frets, three strings, many songs. */
export const guitar: Furnishing = {
  cells: [1, 1],
  suits: [0, 1, 2, 3, 4, 10, 11, 12],
  draw: ({ main, thread }) => {
    const strings = stroke('M-3 -148V-38M0 -148V-38M3 -148V-38', CREAM, 0.9);
    // The petals reach from 5 to 15 out from the centre. The dark hole of radius 8 painted over
    // them leaves a ring of petal tips.
    const flower = times(6, (i) => at(0, 0, 1, fill(ellipse(0, -10, 4, 5), thread), i * 60));
    // Inside the tilted group the neck comes before the body, which hides its lower end, and the
    // strings come after the sound hole so that they cross it.
    return (
      roundShadow(0.5, 0.5, 0.45) +
      stand(
        0.5,
        0.5,
        0,
        rod('M4 -60L24 -5M4 -60L-20 -5', '#8A5535', 2.6) +
          at(
            5,
            3,
            0.95,
            rod('M0 -66V-150', WOOD, 7) +
              stroke(
                times(6, (i) => `M-4 ${-84 - i * 11}h8`),
                dark(WOOD, 0.3),
                1.4,
              ) +
              piece('M-8 -146L-10 -172Q0 -178 10 -172L8 -146Z', main, { shade: 2 }) +
              each([-152, -161], (y) => button(-12, y, thread, 3.4) + button(12, y, thread, 3.4)) +
              `${piece('M0 -88C20 -90 26 -74 20 -60C18 -54 30 -46 30 -28C30 -8 16 -4 0 -4C-16 -4 -30 -8 -30 -28C-30 -46 -18 -54 -20 -60C-26 -74 -20 -90 0 -88Z', main, { shade: 6 })}${seam('M0 -82C14 -84 20 -74 15 -62C12 -52 24 -44 24 -28C24 -14 14 -10 0 -10C-14 -10 -24 -14 -24 -28C-24 -44 -12 -52 -15 -62C-20 -74 -14 -84 0 -82Z', light(main, 0.7))}` +
              at(0, -54, 1, flower + piece(ellipse(0, 0, 8), dark(main, 0.5), { shade: 0, outline: 1.6 })) +
              strings +
              piece(rounded(-11, -31, 22, 6, 2), WOOD, { shade: 1, outline: 1.5 }),
            -5,
          ) +
          rod('M-20 -6Q2 5 24 -5', '#8A5535', 2.6),
      )
    );
  },
};
