/*
 * Paints a wall eight cells wide as one landscape, from the sky at the back to the nearest hill.
 * The small helpers return pieces drawn around their own origin, and the closing expression places
 * them with `at`. Heights are counted up from FOOT, and later pieces cover earlier ones.
 */
import { type Weave, weave } from '../../base/cloths.ts';
import { type Colour, dark, light, mix } from '../../base/colours.ts';
import { at, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, seam, stroke, WOOD } from '../joinery/felt.ts';
import { rectangle } from '../joinery/flat.ts';
import { calm, FOOT, hills, WALL_HEIGHT } from '../joinery/tiles.ts';

/** The land of kites. */
export const kiteHills: Furnishing = {
  cells: [8, WALL_HEIGHT],
  draw: ({ main, second, thread }) => {
    const sky = calm(main, 0.68);
    // The weave's defs go out together with the fill that uses them. The cream seam follows the
    // same edge, moved 6 down so that it runs inside the cloth.
    const hill = (y: number, rise: number, waves: number, shift: number, colour: Colour, weaveName: Weave) => {
      const [area, edge] = hills(320, y, FOOT, rise, waves, shift);
      const woven = weave({ main: colour, weave: weaveName, second: light(colour, 0.3), thread: CREAM });
      return woven.defs + fill(area, woven.fill) + at(0, 6, 1, seam(edge, CREAM));
    };
    const cloud =
      fill('M-26 10C-38 10 -38 -6 -24 -7C-22 -22 0 -24 5 -12C16 -20 30 -10 25 0C36 2 34 10 26 10Z', light(sky, 0.75)) +
      stroke('M-12 2a6 6 0 1 1 8 2M8 2a5 5 0 1 1 7 2', dark(sky, 0.06), 1.8);
    // The tail comes first and starts at y 20, the lowest tip of the cloth. The patch covers the
    // upper right and lower left quarters, and the cross of seams hides where they meet.
    const kite = (cloth: Colour, patch: Colour) =>
      stroke('M0 20Q-12 30 0 40T-4 62', dark(sky, 0.3), 1.4) +
      fill('M-6 34l12 -5v9ZM-7 50l10 -5v9Z', patch) +
      fill('M0 -24L16 -4L0 20L-16 -4Z', cloth) +
      fill('M0 -24L16 -4H0ZM0 -4V20L-16 -4Z', patch, 0.75) +
      seam('M0 -24V20M-16 -4H16', CREAM);
    // The foot lies near y 0, so the same drawing can stand on a hill at two sizes.
    const spool =
      rectangle(-13, -34, 26, 34, mix(sky, second, 0.7), 2) +
      stroke('M-13 -28L13 -25M-13 -20L13 -17M-13 -12L13 -9', mix(sky, second, 0.4), 1.5) +
      rectangle(-17, -4, 34, 6, mix(sky, WOOD, 0.8), 2) +
      fill('M-17 -34H17L11 -50Q0 -56 -11 -50Z', mix(sky, WOOD, 0.8)) +
      rectangle(-4, -18, 8, 14, CREAM, 4);
    return (
      rectangle(0, 0, 320, FOOT, sky) +
      at(52, FOOT - 216, 0.9, cloud) +
      at(204, FOOT - 176, 0.75, cloud) +
      at(284, FOOT - 236, 0.55, cloud) +
      at(126, FOOT - 196, 0.95, kite(mix(sky, second, 0.75), mix(sky, thread, 0.8)), 14) +
      at(262, FOOT - 196, 0.8, kite(mix(sky, thread, 0.8), mix(sky, main, 0.7)), -12) +
      hill(FOOT - 84, 16, 2, 0.6, mix(sky, '#8DB56E', 0.55), 'dots') +
      at(76, FOOT - 74, 0.9, spool) +
      at(108, FOOT - 70, 0.62, spool) +
      hill(FOOT - 44, 14, 1, 2.2, mix(sky, '#5B9C6A', 0.55), 'gingham') +
      hill(FOOT - 20, 8, 2, 4, mix(sky, '#4E8F6E', 0.62), 'dots')
    );
  },
};
