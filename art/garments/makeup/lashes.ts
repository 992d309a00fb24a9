/*
 * Draws long coloured lashes for open and closed eyes. The LASH lid lines are added after them and
 * cover their roots.
 */
import { dark } from '../../base/colours.ts';
import { rule } from '../../base/svg.ts';
import { CLOSED_LIDS, LASH, OPEN_LIDS } from '../../figure/lashes.ts';
import type { Design } from '../garment.ts';
import { lids } from './lids.ts';

/**
 * Six strokes, three for each eye, leading up and outwards from the lid; those in CLOSED lead
 * down.
 */
const OPEN = 'M-64 -64L-76 -74M-60 -76L-72 -88M-52 -86L-60 -98M95 -66L106 -76M91 -78L102 -90M84 -87L92 -99';
const CLOSED = 'M-58 -57L-68 -50M-46 -52L-54 -42M-32 -49L-36 -38M88 -58L99 -51M78 -53L86 -43M64 -50L68 -39';

/** Three long lashes at each eye, in coloured mascara. */
export const lashes: Design = (cut, { main }) => {
  const mascara = dark(main, 0.4);
  return lids(
    cut,
    rule(OPEN, mascara, 6) + rule(OPEN_LIDS, LASH, 6),
    rule(CLOSED, mascara, 5) + rule(CLOSED_LIDS, LASH, 5),
  );
};
