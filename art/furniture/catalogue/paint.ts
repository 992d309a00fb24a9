/*
 * Turns one catalogue record into PNG bytes, skipping the prefix that stands before the record.
 * The drawing is shifted by the offset of the record's first sprite and rastered at the record's
 * size.
 */
import { FILE_PREFIX_LENGTH, readRoomItemRecord } from '../../../contract/roomItemRecord.ts';
import { at } from '../../base/svg.ts';
import { raster, smallPng } from '../../raster.ts';
import { drawingOf, THINGS } from './things.ts';

/** Paints the picture of a thing as its catalogue text describes it. */
export async function paint({ id, text }: { id: number; text: string }): Promise<Buffer> {
  const thing = THINGS.get(id);
  if (!thing) throw new Error(`There is no furniture ${id}`);
  const { width, height, sprites } = readRoomItemRecord(text.slice(FILE_PREFIX_LENGTH));
  // A pattern's record has no sprites, so its tile is painted unmoved.
  const { dx = 0, dy = 0 } = sprites[0] ?? {};
  return smallPng(await raster(at(dx, dy, 1, drawingOf(thing)), width, height));
}
