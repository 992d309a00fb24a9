import { AvatarItemCategory as Category } from '../../contract/codes/items.ts';
import type { Price } from '../accounts/purse.ts';
import { drawPrice } from '../market/drawPrice.ts';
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

const designs = new Map(runs.flatMap(([first, colours]) => colours.map((_colour, place) => [first + place, first])));

/** The id by which all colours of something go: they cost the same. */
export const designOf = (aiid: number): number => designs.get(aiid) ?? aiid;

/** What something costs, whenever the shop has it. */
export const priceOf = (aiid: number): Required<Price> => drawPrice(designOf(aiid), FROM_TO[categoryOf(aiid)] ?? USUAL);
