/*
 * Builds the style in three layers: a dark backing, ten computed ropes in front of it and, around
 * the face, the crown with six hand-placed ropes and two bands.
 */
import { dark } from '../../base/colours.ts';
import { fill } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { ARC } from './combed.ts';
import { back, band } from './locks.ts';
import { rope } from './rope.ts';

const BEHIND = 'M-104 -96C-116 -190 -60 -214 6 -214C84 -214 120 -176 112 -92L104 14Q50 36 0 36Q-60 36 -100 16Z';
const ENDS = [-112, -93, -72, -48, -23, 4, 31, 58, 83, 106];
/**
 * Later paths lie over earlier ones. The last two run down the outer sides, where the bands cross
 * them at y -34 and -30, so the bands have to move with them.
 */
const OVER = [
  'M26 -196C34 -172 62 -152 86 -140L104 -110',
  'M22 -198C54 -188 92 -168 103 -116L108 -60',
  'M16 -198C0 -168 -50 -150 -78 -124L-96 -84',
  'M14 -202C-36 -190 -86 -160 -96 -100L-96 20',
  'M14 -205C80 -202 118 -160 118 -80L114 2',
  'M12 -205C-66 -204 -114 -156 -114 -76L-111 8',
];

/** Locs down to the shoulders, two of them wrapped with thread. */
export const locs: Design = (_cut, { main, second }) => {
  const behind = ENDS.map((x) => {
    // The hem is an arc: x 4 ends at about y 52, x -112 at about 13.
    const end = 52 - (x / 18) ** 2;
    return rope(`M${x * 0.6} -180C${x * 1.06} -150 ${x * 1.08} -60 ${x} ${end}`, dark(main, 0.12), 17);
  });
  // The backing is darkened here and again in back, so the ropes stand out against it.
  return [
    back(BEHIND, dark(main, 0.2)),
    sprite(-100, behind.join('')),
    sprite(
      100,
      fill(ARC, main) + OVER.map((path) => rope(path, main, 17)).join('') + band('M-116 -30h12M108 -34h12', second),
    ),
  ];
};
