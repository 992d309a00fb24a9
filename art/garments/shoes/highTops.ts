import { at, fill, rule } from '../../base/svg.ts';
import { type Design, knob } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';
import { CREAM, pale } from '../tailor/cloth.ts';
import { pair, sole, soleEdge, upper } from './pair.ts';

/** Canvas up to the ankle, with a star on the side. */
export const highTops: Design = ({ ankle }, cloth) =>
  pair(upper(ankle, -22), cloth, {
    sole: soleEdge(ankle),
    inside: fill(`M20 0C23 12 19 24 19 ${ankle}H50V0Z`, CREAM),
    over:
      sole(ankle, CREAM) +
      rule('M-1 -16l11 -1M0 -8l11 -2M2 0l11 -2M6 8l11 -2M11 15l10 -1', pale(cloth), 3.2) +
      knob(-4, 4, 6.4, CREAM) +
      at(-4, 4, 0.3, MOTIFS.star(cloth.main)),
  });
