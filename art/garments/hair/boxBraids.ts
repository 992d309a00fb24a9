/*
 * Layers a dark mass of hair, a row of hanging braids behind the head, and a parted cap with three
 * braids in front. The shades get lighter from back to front, which keeps the layers apart.
 */
import { dark } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, knob, sprite } from '../garment.ts';
import { ARC } from './combed.ts';
import { back, strandOf } from './locks.ts';
import { rope } from './rope.ts';

const BEHIND = 'M-104 -96C-116 -190 -60 -216 6 -216C84 -216 120 -176 112 -92L108 30Q60 66 0 66Q-70 66 -104 34Z';
const PARTINGS =
  'M-50 -142C-38 -170 -18 -190 2 -214M-16 -152C-8 -176 0 -196 6 -216M26 -152C24 -176 18 -196 10 -216M66 -148C58 -174 36 -200 14 -214';
const ENDS = [-116, -102, -84, -62, -38, -12, 14, 40, 64, 86, 104, 116];

/** Braids with wooden beads, parted into neat squares. */
export const boxBraids: Design = (_cut, { main, second, thread }) => {
  // `path` has to stop before its last point: `x` and `y` complete the curve and also place the
  // beads, so these stay at the braid's end.
  const braid = (path: string, x: number, y: number, colour = main) =>
    rope(`${path} ${x} ${y}`, colour, 12) + knob(x, y, 7, second) + knob(x, y + 13, 6.4, thread);
  // Braids get shorter towards the sides: x 14 ends near y 87, x -116 near y 41.
  const behind = ENDS.map((x) =>
    braid(`M${x * 0.72} -150C${x * 1.02} -120 ${x * 1.06} -40`, x, 88 - (x / 17) ** 2, dark(main, 0.1)),
  );
  return [
    back(BEHIND, dark(main, 0.2)),
    sprite(-100, behind.join('')),
    sprite(
      100,
      felt(ARC, main, { outline: 3.4, rim: 0, inside: rule(PARTINGS, strandOf(main), 3) }) +
        braid('M-6 -206C-60 -190 -88 -150 -92 -100S-92 -10', -92, 32) +
        braid('M-2 -210C-80 -204 -110 -150 -109 -90S-110 -20', -109, 14) +
        braid('M16 -210C90 -204 116 -150 114 -90S116 -20', 113, 12),
    ),
  ];
};
