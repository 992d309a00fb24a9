import { type Colour, dark, mix } from '../base/colours.ts';
import { fill, rule, type Svg } from '../base/svg.ts';

/** What the fur shows on the head, from its colour. */
export const MARKINGS = {
  none: (): Svg => '',
  /** A dark patch around one eye. */
  eyePatch: (fur: Colour): Svg =>
    fill('M40 -250C90 -250 120 -200 100 -150C60 -150 40 -200 40 -250Z', mix(fur, '#4A2416', 0.5)),
  /** Three stripes between the ears. */
  stripes: (fur: Colour): Svg => rule('M4 -246V-214M18 -248V-208M32 -246V-214', dark(fur, 0.5), 8),
};
