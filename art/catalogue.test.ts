/*
 * Guards the catalogue of items against change. Packed records are loaded once and compared with
 * freshly made ones, while fingerprints of the item definitions are compared with a fixed list.
 * For one item of each category in RUNS and two more, the sheet is rendered to pixels and held
 * against the sprites in its record.
 */
import { createHash } from 'node:crypto';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { AvatarSprite } from '../contract/AvatarSprite.ts';
import { AvatarItemCategory } from '../contract/codes/items.ts';
import { readItemRecord } from '../contract/itemRecord.ts';
import { PackedItems } from '../contract/packedItems.ts';
import { ITEM_IDS, itemOf, RUNS } from './catalogue.ts';
import { piecesOf } from './catalogue/item.ts';
import { loadItems } from './catalogue/items.ts';
import { makeRecords } from './catalogue/records.ts';
import { sheet } from './catalogue/sheet.ts';
import { HAIR_COLOURS } from './garments/hair/colours.ts';
import { PALETTES } from './garments/palettes.ts';
import { WARDROBE } from './garments/wardrobe.ts';
import { raster } from './raster.ts';

const items = new PackedItems((await loadItems()).all);
const recordOf = (id: number): string => items.get(id) ?? '';

const GIRL = 1;
const BOY = 2;

test.each([
  [1, 'BODIES', GIRL],
  [2, 'BODIES', BOY],
  [3, 'EYES', GIRL],
  [815, 'EYES', BOY],
  [4, 'EYE_MAKEUP', GIRL],
  [5, 'EYE_MAKEUP', BOY],
  [9, 'PANTS', GIRL],
  [10, 'TOPS', GIRL],
  [11, 'PANTS', BOY],
  [15, 'HAIR', GIRL],
  [2864, 'HAIR', GIRL],
  [455, 'HAIR', BOY],
] as const)('item %i belongs to every figure: %s', (id, category, gender) => {
  const record = readItemRecord(recordOf(id));
  // The low two bits of the flags hold the gender, 1 for a girl and 2 for a boy; the mask drops
  // the other bits.
  expect([record.category, record.flags & 3]).toEqual([AvatarItemCategory[category], gender]);
});

test('every id but those that were never given out is an item, and the same one each time', async () => {
  // Written out again instead of imported, so a changed list in the catalogue makes this test
  // fail.
  const gaps = [1105, 2160, 3691, 3692, 3697, 3699, 16200, 16201, 16202];
  const ids = Array.from({ length: 20_999 }, (_, i) => i + 1).filter((id) => !gaps.includes(id));
  expect(ITEM_IDS).toEqual(ids);
  // The records that are kept have been made by another process.
  expect(await makeRecords()).toEqual(ids.map((id) => [id, recordOf(id)]));

  const keys = new Set<string>();
  for (const id of ids) {
    const { imageKey, sprites, width, height } = readItemRecord(recordOf(id));
    keys.add(imageKey);
    expect(imageKey).toMatch(/^[A-Za-z0-9]{8}[0-9a-z]{6}$/);
    expect(Math.max(width, height)).toBeLessThanOrEqual(1040);
    expect(sprites.length % 14).toBe(0);
  }
  // A set drops duplicates, so two items with the same image key would leave it smaller than the
  // list of ids.
  expect(keys.size).toBe(ids.length);
});

/** What the items of each thousand are. Children own them: where a line fails, the catalogue is to be mended. */
const GIVEN_OUT = `
  8bc7bf04 e4643fad 2b50d6ff 0c60e47e 28d5c12e 0e6da3fe 6533ffcc
  dea18350 490451e5 15881302 dd8fe88d 3efc87e9 2306b83c a81578ed
  47e51f99 ead049e4 22332388 25d0b8c6 ef71861d dfa57849 e5a3330f
`
  .trim()
  .split(/\s+/);

test('no item ever turns into another', () => {
  // Looks up a design's name by its drawing function, because an item holds just the function.
  // Renaming a design therefore changes fingerprints too.
  const names = new Map(
    Object.values(WARDROBE).flatMap(({ designs }) => Object.entries(designs).map(([name, draw]) => [draw, name])),
  );
  // These counts go into the text of each item, so adding or removing a palette or hair colour
  // changes all fingerprints at once.
  const colours = [PALETTES.length, HAIR_COLOURS.length];
  // The position in the list is the thousand: entry 0 covers ids 1 to 999, entry 20 those from
  // 20,000.
  const fingerprints = GIVEN_OUT.map((_, chunk) => {
    const chunkItems = ITEM_IDS.filter((id) => Math.floor(id / 1000) === chunk).map((id) => {
      const { category, gender, draw, altered = false, cloth } = itemOf(id)!;
      return [id, category, gender, names.get(draw), altered, cloth.weave, cloth.motif, colours].join();
    });
    return createHash('sha256').update(chunkItems.join()).digest('hex').slice(0, 8);
  });
  expect(fingerprints).toEqual(GIVEN_OUT);
});

const categories = new Set(RUNS.map(({ category }) => category));
/**
 * The last id of the last run in each category.
 */
const samples = [...categories].map((wanted) => RUNS.findLast(({ category }) => category === wanted)!.ids.at(-1)!);

test.each([1, 3, ...samples])(
  'all that is drawn on the sheet of item %i lies in its sprites, as large as the record says',
  async (id) => {
    const { sprites: text, width, height } = readItemRecord(recordOf(id));
    const sprites = AvatarSprite.readAllEncodedSprites(text);
    const png = await raster(sheet(piecesOf(itemOf(id)!), sprites), width, height);
    // One byte per pixel remains, so the pixel at x, y has the index y * width + x.
    const { data, info } = await sharp(png).extractChannel('alpha').raw().toBuffer({ resolveWithObject: true });
    expect([info.width, info.height]).toEqual([width, height]);

    // `subarray` gives views, not copies. Clearing a row below thus clears it in `data`, on which
    // the final check depends.
    const rowsOf = ({ sx, sy, sw, sh }: AvatarSprite) =>
      Array.from({ length: sh }, (_, row) => data.subarray((sy + row) * width + sx, (sy + row) * width + sx + sw));
    // Has to come before the rows are cleared: a sprite without a single visible pixel fails here.
    for (const sprite of sprites) expect(rowsOf(sprite).some((row) => row.some(Boolean))).toBe(true);
    for (const row of sprites.flatMap(rowsOf)) row.fill(0);
    // Whatever is still visible now was drawn outside all sprites.
    expect(data.some(Boolean)).toBe(false);

    // Reduced pictures of a piece would otherwise show specks of its neighbours.
    for (const { sx, sy, sw, sh } of sprites) {
      // Widens the sprite by 16 pixels on all sides. Sprites that start at the same point are let
      // through, which also leaves out the sprite itself.
      const around = new AvatarSprite(sx - 16, sy - 16, sw + 32, sh + 32, 0, 0);
      expect(sprites.filter((other) => other.intersects(around) && (other.sx !== sx || other.sy !== sy))).toEqual([]);
    }
  },
);
