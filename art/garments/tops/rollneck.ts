/*
 * Lays three cables inside the bodice and a rolled collar over it, in shades worked out from the
 * main colour.
 */
import { dark, light } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { woven } from '../tailor/cloth.ts';
import { sleeves } from '../tailor/sleeves.ts';

/** Cable knit with a rolled collar that hides the neck. */
export const rollneck: Design = (cut, cloth) => {
  const top = -cut.trunk;
  const wool = woven(cloth);
  const rib = dark(cloth.main, 0.1);
  // Two strands start 8 apart and swing in opposite ways. t mirrors the curve before it, so they
  // meet in the middle and then spread. Each repeat is 28 high, so five make 140 whatever the
  // trunk.
  const cable = (x: number) =>
    rule(
      `M${x - 4} ${top}${'q9 7 0 14t0 14'.repeat(5)}M${x + 4} ${top}${'q-9 7 0 14t0 14'.repeat(5)}`,
      dark(cloth.main, 0.3),
      2.2,
    );
  // The five folds start at different heights to follow the curved lower edge.
  const roll = felt(
    `M-19 ${top - 12}H21C26 ${top - 4} 27 ${top + 6} 24 ${top + 10}Q2 ${top + 20} -22 ${top + 10}C-25 ${top + 4} -24 ${top - 6} -19 ${top - 12}Z`,
    light(cloth.main, 0.16),
    {
      shade: 4,
      inside: rule(
        `M-14 ${top + 12}v-18M-6 ${top + 14}v-18M2 ${top + 15}v-18M10 ${top + 14}v-18M18 ${top + 12}v-18`,
        dark(cloth.main, 0.2),
        1.8,
      ),
    },
  );
  return [
    bodice(cut, wool, { ease: 7, hem: 18, rib, band: false, inside: cable(-18) + cable(2) + cable(22), over: roll }),
    ...sleeves(cut, wool, { length: 1.88, ease: 6, rib }),
  ];
};
