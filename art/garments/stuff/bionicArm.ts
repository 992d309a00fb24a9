/*
 * Draws a forearm on pair 150 and a hand on 160, each through `piece`. The forearm is scaled from
 * the arm's measures, while the hand has a fixed outline. The cloth's motif goes on the forearm,
 * with a bolt where the cloth names none.
 */
import { line } from '../../base/colours.ts';
import { at, fill, rule } from '../../base/svg.ts';
import { piece } from '../../figure/limb.ts';
import { type Design, knob } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';

const HAND =
  'M-9 -5C-12 4 -13 11 -12 18C-12 25 -10 29 -5.5 28.5Q-3 32 .5 31Q5 31 6.5 27C11 26 11 20 10.5 15.5C15 18 18.5 13.5 16.5 9C14 4 10 2 9 -5Z';

/** An artificial forearm and hand, built like a toy robot and painted by its owner. */
export const bionicArm: Design = (cut, { main, second, thread, motif = 'bolt' }) => {
  // `width` is half the arm plus 0.5. The outline swells by 2 at y 14 and narrows to 2 less near
  // the wrist, so an arm 20 wide gives 10.5, 12.5 and 8.5.
  const [width, length] = [cut.armWidth / 2 + 0.5, cut.forearm];
  // The cuff and its line count back from `length`, so they stay at the wrist however long the
  // forearm is.
  const forearm = `M${-width} 2Q0 -4 ${width} 2L${width + 2} 14L${width - 2} ${length - 4}Q0 ${length + 2} ${2 - width} ${length - 4}L${-width - 2} 14Z`;
  return [
    ...piece(150, forearm, main, {
      inside:
        rule('M-30 9H30M-30 15H30', line(main), 2.2) +
        fill(`M-30 ${length - 14}H30V${length + 9}H-30Z`, second) +
        rule(`M-30 ${length - 14}H30`, line(second), 2) +
        at(0, length * 0.5, 0.58, MOTIFS[motif](thread)),
    }),
    ...piece(160, HAND, second, {
      shadeFrom: 20,
      inside: rule('M-20 8H20', line(second), 2) + knob(0, 2, 2.6, thread),
      over: rule('M-5 17V27M.6 18V29M10 15C8 13 7 11 6.6 9M-12 19H6', line(second), 2),
    }),
  ];
};
