/*
 * Stacks three scalloped layers of net into one sprite, then adds a belted bodice with a bow and
 * short puff sleeves. The bow is passed as `over`, so it lies on the belt.
 */
import { type Colour, dark, light } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { at } from '../../base/svg.ts';
import { type Design, knob, sprite } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { woven } from '../tailor/cloth.ts';
import { hemEdge } from '../tailor/hems.ts';
import { folds } from '../tailor/skirt.ts';
import { sleeves } from '../tailor/sleeves.ts';
import { belted } from './belted.ts';

/** Net skirt, puff sleeves, big bow. */
export const party: Design = (cut, cloth) => {
  const { main, second, thread } = cloth;
  const [waist, wide] = [cut.waist + 3, cut.hip + 36];
  // Layers have to be drawn from the longest to the shortest. With lengths 68, 54 and 36, each
  // shorter one leaves the lower edge of the one beneath in sight; the other way round, the
  // longest would hide them.
  const net = (length: number, width: number, colour: Colour) =>
    felt(
      `M${-waist} -38H${waist}Q${width - 5} -14 ${width} ${length}${hemEdge(width, length, 'scallop', 8, 7)}Q${5 - width} -14 ${-waist} -38Z`,
      colour,
      { outline: 2.6, shade: 6, inside: folds(cut, length, width - cut.hip, 4, colour) },
    );
  // Both loops start and end at the origin, so the knob drawn there covers the point where they
  // meet.
  const loops = 'M0 0C-8 -14 -26 -16 -25 -2C-26 12 -8 12 0 0C8 12 26 12 25 -2C26 -16 8 -14 0 0Z';
  const bow = at(-10, -36, 0.9, felt(loops, second, { outline: 2.6, shade: 3 }) + knob(0, -1, 5.5, second));
  const satin = woven(cloth);
  return [
    sprite(80, net(68, wide, dark(main, 0.14)) + net(54, wide - 3, main) + net(36, wide - 10, light(main, 0.3))),
    bodice(cut, satin, { ...belted(cut, second, bow), neck: [17, 11], band: thread }),
    ...sleeves(cut, satin, { length: 0.55, ease: 7, puff: true, turnUp: second }),
  ];
};
