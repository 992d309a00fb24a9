import { GOLD, line } from '../../base/colours.ts';
import { at, rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';

/** A felt charm on a golden chain. */
export const pendant: Design = (cut, { thread, motif = 'moon' }) => {
  const top = -cut.trunk;
  const chain = `M-15 ${top + 3}Q-8 ${top + 36} 3 ${top + 46}Q13 ${top + 36} 18 ${top + 3}`;
  return [
    sprite(70, rule(chain, line(GOLD), 4.6) + rule(chain, GOLD, 2.2) + at(3, top + 56, 0.95, MOTIFS[motif](thread))),
  ];
};
