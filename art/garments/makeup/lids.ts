import type { Svg } from '../../base/svg.ts';
import { fitted } from '../../figure/eyes.ts';
import type { Measures } from '../../figure/measures.ts';
import { type Sprite, sprite } from '../garment.ts';

/** Make-up for open and for closed eyes. It takes the place of the figure's own lashes, so it brings its own. */
export const lids = ({ gender }: Measures, open: Svg, closed: Svg): Sprite[] => [
  sprite(100, fitted(gender, open)),
  sprite(101, fitted(gender, closed)),
];
