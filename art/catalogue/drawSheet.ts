import { AvatarSprite } from '../../contract/AvatarSprite.ts';
import { readItemRecord } from '../../contract/itemRecord.ts';
import { itemOf } from '../catalogue.ts';
import { keep } from '../kept.ts';
import { raster, smallPng } from '../raster.ts';
import { piecesOf } from './item.ts';
import { sheetFile, sheetName } from './items.ts';
import { sheet } from './sheet.ts';

/** Paints the sheet of an item as its record describes it. */
export async function paint({ id, record }: { id: number; record: string }): Promise<Buffer> {
  const item = itemOf(id);
  if (!item) throw new Error(`There is no item ${id}`);
  const { sprites, width, height } = readItemRecord(record);
  return smallPng(await raster(sheet(piecesOf(item), AvatarSprite.readAllEncodedSprites(sprites)), width, height));
}

/** Draws the sheet of an item unless it is there already; returns the finished file. */
export const drawSheet = (id: number, record: string): Promise<string> =>
  keep(sheetFile(sheetName(id, record)), () => paint({ id, record }));
