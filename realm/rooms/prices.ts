import { RoomItemCategory as Category } from '../../contract/codes/items.ts';
import type { Price } from '../accounts/purse.ts';
import { drawPrice } from '../market/drawPrice.ts';
import { furnitureRecord } from './catalogue.ts';

/** Diamonds for the plainest and the finest of each category. */
const FROM_TO: Record<Category, [least: number, most: number]> = {
  [Category.TABLES]: [45, 140],
  [Category.CHAIRS]: [30, 90],
  [Category.COUCHES]: [90, 220],
  [Category.BEDS]: [110, 260],
  [Category.STORAGE]: [60, 180],
  [Category.KITCHEN]: [60, 200],
  [Category.BATHROOM]: [50, 180],
  [Category.MEDIA]: [70, 240],
  [Category.ACCESSORIES]: [20, 80],
  [Category.OUTDOORS]: [30, 140],
  [Category.WALLPAPERS]: [30, 80],
  [Category.FLOORS]: [40, 90],
  [Category.CARPETS]: [35, 110],
  [Category.WINDOWS_AND_DOORS]: [40, 120],
  [Category.WALL_DECORATION]: [20, 80],
};

/** Ids of one design follow each other. */
const IDS_EACH = 20;

/** The id by which all colours of a thing go. */
export const designOf = (riid: number): number => riid - (riid % IDS_EACH);

/** What a piece of furniture costs, whenever the shop has it: the same in every colour. */
export function priceOf(riid: number): Required<Price> {
  const category = furnitureRecord(riid)?.category;
  return category ? drawPrice(designOf(riid), FROM_TO[category]) : { diamonds: 0, sapphires: 0 };
}
