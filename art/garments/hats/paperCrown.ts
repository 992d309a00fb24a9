/*
 * Draws a gold crown with a pen band across it, knobs on its three middle tips and a motif at the
 * front. The cloth colours only the drawing; the paper is GOLD for each cloth.
 */
import { GOLD } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { at, rule } from '../../base/svg.ts';
import { type Design, knob, sprite } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';

const CROWN =
  'M-106 -128L-118 -199L-74 -175L-48 -221L-14 -184L10 -233L38 -184L72 -220L92 -174L128 -196L112 -128C60 -156 -50 -156 -106 -128Z';

/** A paper crown, coloured in with felt pens. */
export const paperCrown: Design = (_cut, { main, second, motif = 'star' }) => {
  // Both lines start and end past the paper's sides: -120 and 124, where the crown at that height
  // reaches about -109 and 117. The band therefore leaves no bare strip at the edges.
  const drawn = rule('M-120 -148Q6 -182 124 -148', main, 8) + stitch('M-120 -162Q6 -196 124 -162', second, 3);
  return [
    sprite(
      100,
      felt(CROWN, GOLD, { inside: drawn }) +
        knob(-48, -222, 7, main) +
        knob(10, -230, 8, second) +
        knob(72, -220, 7, main) +
        at(6, -184, 0.9, MOTIFS[motif](main)),
    ),
  ];
};
