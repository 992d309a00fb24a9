import { stitch } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { CLOSED_LIDS, LASH, OPEN_LIDS } from '../../figure/lashes.ts';
import type { Design } from '../garment.ts';
import { lids } from './lids.ts';

/** A coloured thread along the lid, drawn out to a wing. */
export const threadWing: Design = (cut, { main }) =>
  lids(
    cut,
    rule(`${OPEN_LIDS}M-64 -62L-82 -76M95 -64L103 -74`, LASH, 7) +
      stitch(
        'M-84 -82C-66 -78 -64 -98 -29 -99C-8 -99 4 -90 8 -74M32 -74C36 -92 50 -99 65 -99C90 -98 94 -82 102 -82',
        main,
        4.4,
        '7 5',
      ),
    rule(`${CLOSED_LIDS}M-60 -58L-78 -68M90 -60L101 -68`, LASH, 5.5) +
      stitch('M-76 -76Q-40 -54 0 -68M38 -66Q70 -54 100 -76', main, 4, '7 5'),
  );
