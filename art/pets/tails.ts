import type { Colour } from '../base/colours.ts';
import { cord, felt } from '../base/felt.ts';
import { ellipse, type Svg } from '../base/svg.ts';

const CURL = 'M-44 -20C-100 -10 -118 -60 -88 -82C-70 -90 -60 -70 -76 -64';

/** The tail of a pet, from the colour of its fur and of its belly. */
export const TAILS = {
  none: (): Svg => '',
  curl: (fur: Colour): Svg => cord(CURL, fur, 16, 22),
  brush: (fur: Colour, tip: Colour): Svg =>
    felt('M-40 -16C-96 0 -140 -40 -128 -100C-122 -128 -96 -140 -90 -118C-92 -80 -66 -62 -40 -60Z', fur) +
    felt('M-129 -96C-124 -128 -96 -140 -90 -118C-92 -108 -92 -102 -90 -94C-100 -104 -112 -86 -129 -96Z', tip, {
      shade: 4,
    }),
  puff: (_fur: Colour, tip: Colour): Svg => felt(ellipse(-72, -34, 26, 24), tip, { shade: 7 }),
};
