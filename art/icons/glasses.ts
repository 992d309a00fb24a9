import { line } from '../base/colours.ts';
import { ellipse, fill } from '../base/svg.ts';
import { RED, strap } from './felts.ts';

const LENSES = ellipse(18, 34, 11) + ellipse(46, 34, 11);

export const glasses =
  `<g opacity=".6">${fill(LENSES, '#FFF')}</g>` + strap(LENSES + 'M29 32q3 -4 6 0', RED, line(RED), 5, 2.5);
