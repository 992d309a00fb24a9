/*
 * Draws a sheep whose face is made here instead of by `sitting`. The body comes from `sitting`
 * with muzzle, eyes and cheeks turned off, and `face` supplies them as one layer on top. Inside
 * `face` the order matters: bonnet, ears, dark skin, fringe, then eyes, nose and mouth, each over
 * the last.
 */
import { dark, POPPY } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { at, rule } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { EARS } from '../parts/ears.ts';
import { eye } from '../parts/faces.ts';
import { byAge } from '../parts/growth.ts';
import { bell } from '../parts/neckwear.ts';
import { faint, wool } from '../parts/pieces.ts';
import { sitting } from '../parts/sitting.ts';

/**
 * Shared by body, fleece and bonnet, so that head and coat match.
 */
const WOOL = '#FFF7E6';
const SKIN = '#8A6A5C';

/** The dark face looks out of a woollen bonnet. */
const face = (eyes: number) =>
  wool(
    WOOL,
    [-52, -176, 30],
    [-46, -212, 28],
    [-16, -236, 30],
    [22, -242, 30],
    [60, -232, 29],
    [86, -206, 28],
    [88, -168, 28],
    [62, -138, 28],
    [18, -130, 32],
    [-28, -140, 30],
    [18, -184, 56],
  ) +
  EARS.leaf.sew(SKIN, '#D9A08E').behind +
  felt(
    'M-30 -184C-30 -212 0 -222 30 -222C62 -222 90 -212 90 -184C90 -142 66 -116 31 -116C-4 -116 -30 -142 -30 -184Z',
    SKIN,
  ) +
  wool(WOOL, [4, -222, 17], [28, -228, 20], [54, -222, 17]) +
  eye(2, -176, eyes, '#B89ACB') +
  eye(60, -176, eyes * 0.95, '#B89ACB') +
  at(
    0,
    6,
    1,
    felt('M22 -164C28 -170 42 -170 48 -164C50 -156 40 -150 35 -149C30 -150 20 -156 22 -164Z', '#F0A8A0', {
      shade: 2,
      outline: 0,
    }) + rule('M35 -149v7C30 -132 18 -132 14 -140M35 -142C40 -132 52 -132 56 -140', '#F7D6C0', 3.8),
  ) +
  faint('M-18 -146l5 -9M76 -146l5 -9', '#F0807A', 4.4, 0.8);

/** Barley. */
export const sheep: Kind = {
  id: 36,
  voice: 'rodent',
  // The eyes shrink with age, from 16 to 13, and `face` draws the right one at 95%, so 16 becomes
  // 15.2 there. In the fleece, a large last puff of 46 fills the middle of the ring.
  draw: (age) =>
    sitting(age, {
      colour: WOOL,
      leg: SKIN,
      paw: dark(SKIN, 0.25),
      muzzle: 'none',
      eyes: false,
      cheeks: false,
      top: 272,
      fleece: wool(
        WOOL,
        [-50, -34, 32],
        [-60, -68, 28],
        [-40, -100, 30],
        [4, -112, 32],
        [42, -92, 30],
        [52, -58, 27],
        [40, -28, 28],
        [0, -44, 46],
      ),
      over: face(byAge(age, 16, 14.5, 13)),
      wear: bell(POPPY),
    }),
};
