import { at, type Svg } from '../../base/svg.ts';
import { faint } from '../parts/pieces.ts';

/** Light on glass. */
export const shine = (x: number, y: number, size = 1): Svg =>
  at(x, y, size, faint('M-70 20C-74 -20 -54 -56 -24 -70M-66 44l1 5', '#FFFFFF', 10, 0.85));
