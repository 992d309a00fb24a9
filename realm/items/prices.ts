import { AvatarItemCategory as Category } from '../../contract/codes/items.ts';
import { RNG } from '../../contract/RNG.ts';
import type { Price } from '../accounts/purse.ts';
import { categoryOf, runs } from './catalogue.ts';

/** Diamonds for the plainest and the finest of each category. */
const FROM_TO: Partial<Record<Category, [least: number, most: number]>> = {
  [Category.DRESSES]: [110, 240],
  [Category.JACKETS]: [85, 220],
  [Category.STUFF]: [60, 240],
  [Category.HAIR]: [70, 180],
  [Category.SHOES]: [50, 160],
  [Category.LIPSTICK]: [25, 60],
  [Category.TATOOS]: [25, 70],
  [Category.PIERCING]: [25, 60],
};
const USUAL: [number, number] = [40, 150];

/** Of so many designs one is paid in sapphires. */
const SAPPHIRES_EVERY = 9;
const MOST_SAPPHIRES = 4;

const designs = new Map(runs.flatMap(([first, colours]) => colours.map((_colour, place) => [first + place, first])));

/** The id by which all colours of something go: they cost the same. */
export const designOf = (aiid: number): number => designs.get(aiid) ?? aiid;

/** What something costs, whenever the shop has it. */
export function priceOf(aiid: number): Required<Price> {
  const design = designOf(aiid);
  const draws = new RNG(design);
  draws.nextInt(); // neighbouring seeds begin with neighbouring numbers
  draws.nextInt();
  if (draws.nextRange(0, SAPPHIRES_EVERY) === 0) {
    return { diamonds: 0, sapphires: draws.nextRange(1, MOST_SAPPHIRES + 1) };
  }
  const [least, most] = FROM_TO[categoryOf(aiid)] ?? USUAL;
  return { diamonds: 5 * draws.nextRange(least / 5, most / 5 + 1), sapphires: 0 };
}
