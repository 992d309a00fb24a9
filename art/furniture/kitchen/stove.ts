/*
 * Draws a stove with an oven window, a lidded pot and a frying pan. The oven door's parts are flat
 * art for the front of the block; the pots are built in cells on the worktop above. The eggs and
 * the pan's handle are drawn straight in page coordinates, so they depend on a point taken from
 * the pan's centre. Nearer or higher things are painted later.
 */
import { light } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, plank, shadow } from '../joinery/boxes.ts';
import { CREAM, GOLD, piece, rod, seam, WOOD } from '../joinery/felt.ts';
import { times } from '../joinery/flat.ts';
import { button, niche } from '../joinery/fronts.ts';
import { spot, stand } from '../joinery/space.ts';
import { toyFace } from '../joinery/toys.ts';
import { disc, drum, vessel } from '../joinery/turnery.ts';
import { steam } from './parts.ts';

/** A bun rises behind the oven window; two eggs look up from the pan. */
export const stove: Furnishing = {
  cells: [2, 2],
  draw: ({ main, second, thread }) => {
    const bun = piece('M17 76C14 54 52 54 50 76Z', '#D99A52', { shade: 3, outline: 1.6 }) + toyFace(34, 67, 6);
    // The bun is part of the niche's own art, painted over the glow, and its base at 76 stays
    // above the window's lower edge at 80.
    const oven = niche(12, 42, 56, 38, '#B5652E', fill('M12 42H68V80H12Z', '#FFC45E', 0.55) + bun);
    const knobs = times(4, (i) => button(15 + i * 15.5, 14, i % 2 ? second : thread, 5));
    // Hangs from the rail at 33 and is painted after it. Its left edge at 53 keeps it off the bun,
    // which ends near 50.
    const towel = piece(
      'M53 33H67V62Q60 66 53 62Z',
      { main: second, weave: 'gingham', second: CREAM },
      { shade: 2, outline: 1.5 },
    );
    // Repeats the pan's centre, 1.35 and 1.3, which the burner disc and both pan outlines share;
    // move them all together.
    const [x, y] = spot(1.35, 1.3, 2.35);
    const egg = (dx: number, dy: number) =>
      piece(ellipse(x + dx, y + dy, 9, 5.5), '#FFFFFF', { shade: 1, outline: 1.2 }) +
      piece(ellipse(x + dx, y + dy - 1.5, 4, 2.8), GOLD, { shade: 0, outline: 1 });
    // The handle goes before the pan so that its inner end is covered. The eggs are worked out at
    // height 2.35 but lie at 2.47; at 45 units to one of height that is 5.4, hence the lift of 5.
    return (
      shadow(0, 0, 2, 2) +
      block(0.05, 0.02, 1.9, 0.16, 2, 2.95, main, { radius: 9 }) +
      block(0.05, 0.08, 1.9, 1.86, 0.08, 2.2, main, {
        radius: 8,
        thread: false,
        front: knobs + seam('M6 25H70', light(main, 0.7)) + oven + rod('M12 33H66', CREAM, 3) + towel,
      }) +
      plank(0.02, 0.08, 1.96, 1.9, 2.18, 2.3, CREAM, { top: '' }) +
      piece(disc(0.55, 0.6, 0.4, 2.31), '#5A5468', { shade: 0 }) +
      piece(disc(1.35, 1.3, 0.42, 2.31), '#5A5468', { shade: 0 }) +
      drum(0.55, 0.6, 0.36, 2.34, 2.95, second, { lid: light(second, 0.25), thread }) +
      stand(0.55, 0.6, 2.97, piece(ellipse(0, -4, 5), thread, { shade: 1, outline: 1.6 }) + steam(0, -14)) +
      rod(`M${x - 18} ${y + 2}L${x - 50} ${y + 9}`, WOOD, 5) +
      vessel(
        [
          [0.99, 0.94, 0.72, 0.72, 2.35, 30],
          [0.93, 0.88, 0.84, 0.84, 2.47, 34],
        ],
        '#4A4E66',
      ) +
      piece(disc(1.35, 1.3, 0.38, 2.47), '#6A6F8C', { shade: 0, outline: 1.4 }) +
      at(0, -5, 1, egg(-8, 0) + egg(9, 2))
    );
  },
};
