import { GOLD } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { at, rule } from '../../base/svg.ts';
import { type Design, knob, sprite } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';

const CROWN =
  'M-106 -128L-118 -216L-74 -184L-48 -246L-14 -196L10 -262L38 -196L72 -244L92 -182L128 -212L112 -128C60 -158 -50 -158 -106 -128Z';

/** A paper crown, coloured in with felt pens. */
export const paperCrown: Design = (_cut, { main, second, motif = 'star' }) => {
  const drawn = rule('M-120 -148Q6 -182 124 -148', main, 8) + stitch('M-120 -162Q6 -196 124 -162', second, 3);
  return [
    sprite(
      100,
      felt(CROWN, GOLD, { inside: drawn }) +
        knob(-48, -246, 7, main) +
        knob(10, -262, 8, second) +
        knob(72, -244, 7, main) +
        at(6, -190, 1, MOTIFS[motif](main)),
    ),
  ];
};
