/*
 * Draws the ears a pet can have, keyed by shape. Each entry takes the fur's colour, three of the
 * four also the colour inside, and returns pieces for behind the head or in front of it. Positions
 * are fixed for one head, so the shapes can be swapped without moving anything.
 */
import { type Colour, dark } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import { ellipse, fill, type Svg } from '../base/svg.ts';

/** Ears are sewn on in front of the head or behind it. */
interface Ears {
  /**
   * Either side may be left out: pointed ears have no piece behind, long and round ones none in
   * front.
   */
  behind?: Svg;
  front?: Svg;
}

/** The ears of a pet, from the colour of its fur and the colour inside the ear. */
export const EARS = {
  // One ear lies behind the head and the other in front. Both are darker than the fur, or the
  // front one would be lost against the head.
  flop: (fur: Colour): Ears => ({
    behind: felt(
      'M-40 -224C-74 -240 -100 -206 -98 -160C-96 -132 -74 -124 -62 -142C-54 -160 -50 -190 -40 -224Z',
      dark(fur, 0.25),
      { shade: 8 },
    ),
    front: felt(
      'M74 -226C104 -240 126 -206 122 -164C118 -136 100 -132 92 -150C88 -176 88 -200 74 -226Z',
      dark(fur, 0.25),
      { shade: 8 },
    ),
  }),
  // Each inner fill has to follow its own ear, since the felt would otherwise cover it.
  point: (fur: Colour, inner: Colour): Ears => ({
    front:
      felt('M-60 -200C-66 -236 -62 -264 -52 -270C-34 -262 -14 -246 -4 -234Z', fur, { shade: 6 }) +
      fill('M-50 -212C-52 -234 -50 -246 -46 -252C-36 -246 -26 -238 -20 -232Z', inner) +
      felt('M90 -200C98 -236 96 -264 86 -270C68 -262 46 -246 38 -234Z', fur, { shade: 6 }) +
      fill('M80 -212C84 -234 84 -246 80 -252C70 -246 60 -238 54 -232Z', inner),
  }),
  // The two ears lean differently and are separate outlines, so a change to one does not carry
  // over to the other.
  long: (fur: Colour, inner: Colour): Ears => ({
    behind:
      felt('M-34 -220C-62 -268 -62 -330 -40 -342C-14 -342 0 -280 2 -228Z', fur, { shade: 8 }) +
      fill('M-26 -230C-44 -268 -46 -310 -36 -322C-20 -316 -10 -272 -10 -234Z', inner) +
      felt('M40 -226C44 -276 66 -320 96 -312C112 -292 96 -244 70 -214Z', fur, { shade: 8 }) +
      fill('M52 -230C58 -268 74 -298 90 -296C98 -282 84 -248 66 -224Z', inner),
  }),
  // The right ear is slightly smaller, with radius 26 against 27 and an inner circle of 13 against
  // 14.
  round: (fur: Colour, inner: Colour): Ears => ({
    behind:
      felt(ellipse(-48, -226, 27), fur, { shade: 7 }) +
      fill(ellipse(-48, -224, 14), inner) +
      felt(ellipse(82, -226, 26), fur, { shade: 7 }) +
      fill(ellipse(80, -224, 13), inner),
  }),
};
