/*
 * Draws one wing with spots and a stitched line, then adds its mirror image, both on sprite -70.
 * Heights mostly count from the trunk's top, so the wings stretch with the figure.
 */
import { felt, stitch } from '../../base/felt.ts';
import { at, ellipse, fill, mirrored } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';

/** Butterfly wings of felt. */
export const wings: Design = (cut, { main, second, thread }) => {
  const top = -cut.trunk;
  // The small spot shares its centre with the larger one and is painted after it, which leaves a
  // ring of the second colour.
  const spots =
    fill(ellipse(-130, top + 18, 22, 17) + ellipse(-98, top + 92, 13, 11), second) +
    fill(ellipse(-130, top + 18, 10, 8), thread);
  const wing =
    felt(
      `M-10 ${top + 50}C-60 ${top - 30} -170 ${top - 50} -176 ${top + 20}C-178 ${top + 66} -110 ${top + 70} -84 ${top + 66}` +
        `C-130 ${top + 84} -140 -2 -104 4C-70 10 -30 -20 -8 ${top + 64}Z`,
      main,
      { shade: 11, inside: spots },
    ) +
    stitch(
      `M-30 ${top + 36}C-70 ${top - 14} -160 ${top - 34} -164 ${top + 20}C-166 ${top + 50} -120 ${top + 58} -76 ${top + 54}`,
      thread,
      2.8,
      '8 6',
    );
  // The mirrored copy is moved 4 to the right, so the pair is centred on x 2 rather than 0.
  return [sprite(-70, wing + at(4, 0, 1, mirrored(wing)))];
};
