import { RNG } from '../../contract/RNG.ts';
import { WARDROBE } from '../garments/wardrobe.ts';
import type { Item } from './item.ts';
import { drawPattern, type Pattern } from './pattern.ts';

/** Neighbouring ids that are one garment in several colours. */
export interface Run extends Pattern {
  gender: Item['gender'];
  ids: number[];
}

/** How many of ten thousand items lie on a shelf: for girls, for boys, and for both. */
const SHARES: [shelf: string, girls: number, boys: number, both?: number][] = [
  ['tops', 780, 700],
  ['hair', 500, 360, 100],
  ['hats', 420, 340, 100],
  ['shoes', 450, 420],
  ['pants', 430, 450],
  ['stuff', 360, 340],
  ['jackets', 390, 340],
  ['dresses', 650, 0],
  ['jewellery', 380, 200],
  ['bags', 320, 220],
  ['glasses', 210, 170, 60],
  ['scarves', 190, 165],
  ['skirts', 310, 0],
  ['paint', 70, 50, 80],
  ['makeup', 158, 0],
  ['studs', 45, 30, 30],
  ['lipstick', 103, 0],
  ['contacts', 35, 25],
];

const CHOICES = SHARES.flatMap(([name, girls, boys, both = 0]) => {
  const shelf = WARDROBE[name]!;
  return [
    { shelf, gender: 'girl', share: girls } as const,
    { shelf, gender: 'boy', share: boys } as const,
    { shelf, gender: 'both', share: both } as const,
  ];
});
const ALL_SHARES = CHOICES.reduce((sum, { share }) => sum + share, 0);

const FEWEST_COLOURS = 3;
const MOST_COLOURS = 9;

/**
 * Fills a range of ids with runs; an id that is taken ends the run before it. Players own items by their ids: other
 * shares, or one more id that is taken, put other clothes into their wardrobes.
 */
export function planRuns(first: number, last: number, isTaken: (id: number) => boolean): Run[] {
  const draws = new RNG(first);
  const runs: Run[] = [];
  for (let id = first; id <= last; id++) {
    if (isTaken(id)) continue;
    let ticket = draws.nextRange(0, ALL_SHARES);
    const { shelf, gender } = CHOICES.find(({ share }) => (ticket -= share) < 0)!;
    const pattern = drawPattern(id, shelf, gender);
    const wanted = Math.min(pattern.colours, draws.nextRange(FEWEST_COLOURS, MOST_COLOURS + 1));
    const ids = [id];
    while (ids.length < wanted && id < last && !isTaken(id + 1)) ids.push(++id);
    runs.push({ ...pattern, gender, ids });
  }
  return runs;
}
