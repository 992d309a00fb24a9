/*
 * Holds a season's colours and props, with paper stars that are drawn for each frame.
 */
import { GOLD } from '../../base/colours.ts';
import { at } from '../../base/svg.ts';
import { RED, THREAD } from '../materials.ts';
import { moon } from '../props/moon.ts';
import { paperStar } from '../props/paper-star.ts';
import { tree } from '../props/tree.ts';
import type { Season } from './season.ts';

const PAPERS = [GOLD, THREAD, RED, '#F7D08A'];

export const xmas: Season = {
  sky: ['#2C5580', '#6796B4', '#D3E6E4'],
  far: ['#3F8478', '#4E8F6E', '#357468', '#5B9C6A'],
  near: ['#2E6E6A', '#3A7C70', '#286060', '#478874'],
  light: moon(THREAD),
  trees: [tree('#2E7A62'), tree('#377F6D')],
  snow: true,
  // The star is scaled by size, so its thread is divided by it: at y = 90 and size 1.5 it is 60
  // long, drawn as 90, and reaches up to y = 0.
  air: ({ hung }) =>
    hung
      .map(([x, y, size], i) => at(x, y, size, paperStar(PAPERS[i % PAPERS.length]!, i % 3 === 1 ? 8 : 5, y / size)))
      .join(''),
  keepsake: at(0, -34, 1, paperStar(GOLD, 5, 32)),
  friends: '#A83A3A',
  cafe: '#2E6E6A',
};
