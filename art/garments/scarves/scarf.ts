/*
 * Paints fringe, hanging end and neck loop in that order, so that the end covers the roots of the
 * fringe and the loop covers the top of the end.
 */
import { felt } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';

/** A striped scarf with one hanging end. */
export const scarf: Design = (cut, { main, second, thread }) => {
  const top = -cut.trunk;
  const striped = { main, second, weave: 'upright' } as const;
  const loop =
    `M-38 ${top - 10}C-46 ${top + 12} -34 ${top + 32} -18 ${top + 36}C2 ${top + 41} 28 ${top + 39} 38 ${top + 25}` +
    `C44 ${top + 12} 40 ${top - 2} 32 ${top - 8}C10 ${top + 8} -16 ${top + 6} -38 ${top - 10}Z`;
  // The threads start at `top + 92`, just under the edge of the hanging end, and reach 10 further
  // down.
  const fringe = [8, 14, 20, 26].map((x) => `M${x} ${top + 92}v10`).join('');
  return [
    sprite(
      70,
      rule(fringe, second, 3.4) +
        felt(`M2 ${top + 28}L3 ${top + 94}L31 ${top + 92}L26 ${top + 24}Z`, striped, {
          shade: 5,
          inside: rule(`M-10 ${top + 83}H50`, thread, 5),
        }) +
        felt(loop, striped, { shade: 7 }),
    ),
  ];
};
