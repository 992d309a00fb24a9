/*
 * Draws the cloth's corners and hem first and the round knot over their inner ends, then the
 * creases and the face on top.
 */
import { GOLD, line } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { ellipse, rule, type Svg } from '../base/svg.ts';
import { eyes, smile } from './parts.ts';

/**
 * `as const` keeps the weave as the literal 'dots' rather than any string. The knot itself takes
 * only the main colour, so it is plain.
 */
const COTTON = { main: '#7FC9A4', second: '#FFF7E8', weave: 'dots' } as const;
const CORNERS = 'M-2 -14C-22 -16 -40 -26 -44 -44C-26 -48 -8 -42 0 -24ZM2 -14C20 -16 40 -24 46 -42C30 -48 8 -42 0 -24Z';
const HEM = 'M-14 14C-20 24 -30 33 -43 39C-32 46 -22 41 -14 45C-6 49 6 49 14 45C22 41 32 46 43 39C30 33 20 24 14 14Z';
/**
 * The folds start at y 28 and 29, just below the knot, whose lowest point is 1 + 27 = 28.
 */
const FOLDS = 'M-12 28C-14 33 -17 36 -21 39M0 29V42M12 28C14 33 17 36 21 39';
/** Where the cloth is pulled tight. */
const CREASES = 'M-25 -6C-22 -13 -16 -17 -9 -19M25 9C22 14 17 18 10 20';

/** A handkerchief with a knot in it, so that nobody forgets. */
export const knot: Svg =
  felt(CORNERS, COTTON, { shade: 5 }) +
  felt(HEM, COTTON, { shade: 5 }) +
  `<g opacity=".5">${rule(FOLDS, line(COTTON.main), 2.2)}</g>` +
  stitch('M-32 39C-24 40 -18 37 -12 40C-5 43 5 43 12 40C18 37 24 40 32 39', GOLD, 2.2, '5 4') +
  felt(ellipse(0, 1, 33, 27), COTTON.main) +
  `<g opacity=".5">${rule(CREASES, line(COTTON.main), 2.2)}</g>` +
  eyes(0, -1, 25) +
  smile(0, 13, COTTON.main, 6);
