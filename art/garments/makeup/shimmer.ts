/*
 * Draws shadow, glints and lid lines in that order, once for open and once for closed eyes. Only
 * the shadow is inside the translucent group, so glints and lashes keep their full strength.
 */
import { OAT } from '../../base/colours.ts';
import { fill, rule } from '../../base/svg.ts';
import { CLOSED_LIDS, LASH, OPEN_LIDS } from '../../figure/lashes.ts';
import type { Design } from '../garment.ts';
import { lids } from './lids.ts';

/**
 * Each shape runs out along an arch and back along a lower one, which leaves the open eye itself
 * free.
 */
const OPEN =
  'M-68 -64C-68 -92 -48 -104 -28 -104C-8 -104 6 -90 6 -66C0 -82 -12 -90 -29 -90C-46 -90 -60 -82 -62 -62ZM33 -66C34 -90 48 -104 66 -104C86 -104 100 -90 99 -64C92 -82 82 -90 65 -90C50 -90 40 -84 36 -66Z';
/**
 * Here the shapes are filled right down to the lid line.
 */
const CLOSED = 'M-64 -60C-60 -92 0 -92 4 -62Q-30 -42 -64 -60ZM34 -60C38 -92 92 -92 94 -62Q64 -44 34 -60Z';

/** Eye shadow with a few glints. */
export const shimmer: Design = (cut, { main }) =>
  lids(
    cut,
    `<g opacity=".8">${fill(OPEN, main)}</g>` +
      rule('M-50 -97v1M-34 -99v1M-16 -97v1M50 -97v1M68 -99v1M84 -95v1', OAT, 3.4) +
      rule(OPEN_LIDS, LASH, 6),
    `<g opacity=".7">${fill(CLOSED, main)}</g>` +
      rule('M-44 -72v1M-28 -68v1M-12 -73v1M50 -72v1M66 -68v1M80 -73v1', OAT, 3.4) +
      rule(CLOSED_LIDS, LASH, 5),
  );
