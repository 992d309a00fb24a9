/*
 * Builds the skirt from a dark underskirt and three pointed cloths in one sprite, then adds a
 * belted bodice and wide sleeves. The middle corner comes last and so overlaps the two at the
 * sides.
 */
import type { Cloth } from '../../base/cloths.ts';
import { dark } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { type Design, sprite } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { woven } from '../tailor/cloth.ts';
import { sleeves } from '../tailor/sleeves.ts';
import { belted } from './belted.ts';

/** Corner hem: kerchiefs sewn together, each of another cloth. */
export const kerchief: Design = (cut, cloth) => {
  const { main, second, thread } = cloth;
  const [waist, hip] = [cut.waist + 4, cut.hip];
  // A cloth is narrowed to 42% at the waist, and its tip hangs midway between its sides. From -30
  // to 32 with y 88, the top runs from -12.6 to 13.44 and the tip lies at x 1.
  const corner = (from: number, to: number, y: number, kerchiefCloth: Cloth) =>
    felt(`M${from * 0.42} -40H${to * 0.42}L${to} 44L${(from + to) / 2} ${y}L${from} 44Z`, kerchiefCloth, {
      outline: 2.8,
      shade: 6,
    });
  return [
    sprite(
      80,
      felt(`M${-waist} -42H${waist}L${hip + 24} 52Q0 62 ${-hip - 24} 52Z`, dark(main, 0.2), { shade: 6 }) +
        corner(-hip - 32, -12, 92, { main: second, second: main, weave: 'gingham' }) +
        corner(12, hip + 32, 92, { main: thread, second: main, weave: 'dots' }) +
        corner(-30, 32, 88, { main, second, thread, weave: 'sprig' }),
    ),
    bodice(cut, woven(cloth), { ...belted(cut, thread), neck: [17, 10], band: second }),
    ...sleeves(cut, woven(cloth), { length: 1.5, wrist: cut.armWidth / 2 + 13, turnUp: second }),
  ];
};
