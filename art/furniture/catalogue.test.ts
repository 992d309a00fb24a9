/*
 * Checks the furniture catalogue as a whole: its names and ids, the records that starter rooms
 * count on, and the painted pictures. The texts are loaded once, before the tests, and `recordOf`
 * reads a record from them by id. The tests of pictures go through `samples`, one thing for each
 * design and turn, and share them out by the PATTERN flag: `faultsOf` measures furniture, while
 * wallpapers and floors are looked at for holes.
 */
import { createHash } from 'node:crypto';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { RoomItemCategory } from '../../contract/codes/items.ts';
import { FILE_PREFIX_LENGTH, readRoomItemRecord, RoomItemFlag } from '../../contract/roomItemRecord.ts';
import { at } from '../base/svg.ts';
import { raster } from '../raster.ts';
import { loadFurniture } from './catalogue/load.ts';
import { ORDER } from './catalogue/order.ts';
import { paint } from './catalogue/paint.ts';
import { drawingOf, THINGS } from './catalogue/things.ts';
import { FURNITURE } from './furniture.ts';

const { CARPET, PATTERN, WALL } = RoomItemFlag;

const texts = await loadFurniture();
const recordOf = (id: number) => readRoomItemRecord(texts[id]!.slice(FILE_PREFIX_LENGTH));

/** One of each design, in the last of its palettes: sizes are taken from the first. */
const samples = new Map([...THINGS].map(([id, { name, isTurned }]) => [`${name}${isTurned ? ', turned' : ''}`, id]));

test('every design has its place in the catalogue, and is good in five palettes', () => {
  const designs = Object.values(FURNITURE).flatMap((category) => Object.keys(category.designs));
  // Both sides are sorted, so order does not count, but a design missing on one side or named
  // twice does.
  expect(designs.toSorted()).toEqual(ORDER.toSorted());
  for (const name of ORDER)
    expect([...THINGS.values()].filter((thing) => thing.name === name).length).toBeGreaterThan(4);
  // Object keys that are whole numbers come in rising order, while a Map keeps the order of
  // insertion. The comparison therefore also asks that THINGS be filled by rising id.
  expect(Object.keys(texts)).toEqual([...THINGS.keys()].map(String));
});

/**
 * What lies below each thousand of ids. Children own furniture: where a line fails, the catalogue is to be mended. New
 * designs change the last line only.
 */
const GIVEN_OUT = ['4d47e38c', '04bfcc14', 'af0b1ec8', 'ff5a52d7', '8495d2d8'];

test('no piece of furniture ever turns into another', () => {
  const fingerprints = GIVEN_OUT.map((_, thousand) => {
    // The place in GIVEN_OUT is the thousand: its third entry covers ids 2000 to 2999. Ids from
    // 5000 on need a sixth entry.
    const things = [...THINGS].filter(([id]) => Math.floor(id / 1000) === thousand);
    // Id, name, palette and turn all go into the hash, so a change to any of them in a thousand
    // gives another fingerprint.
    const names = things.map(([id, { name, palette, isTurned }]) => [id, name, palette, isTurned].join());
    return createHash('sha256').update(names.join()).digest('hex').slice(0, 8);
  });
  expect(fingerprints).toEqual(GIVEN_OUT);
});

test.each([
  [46, 'WALLPAPERS', PATTERN | WALL, [0, 0]],
  [28, 'FLOORS', PATTERN, [0, 0]],
  [58, 'WINDOWS_AND_DOORS', WALL, [3, 4]],
  [53, 'WALL_DECORATION', WALL, [2, 2]],
  [352, 'COUCHES', 0, [2, 4]],
  [353, 'STORAGE', 0, [1, 3]],
  [351, 'ACCESSORIES', 0, [1, 1]],
  [65, 'CHAIRS', 0, [1, 1]],
] as const)('starter rooms find what they need under %i: %s', (id, category, group, cells) => {
  const { lenX, lenY, ...record } = recordOf(id);
  expect(record.category).toBe(RoomItemCategory[category]);
  // The group is what DISPGROUP_MASK leaves of the flags, so other flags may change without
  // failing here.
  expect([record.flags & RoomItemFlag.DISPGROUP_MASK, lenX, lenY]).toEqual([group, ...cells]);
});

/**
 * Blank border around the picture, so that art reaching beyond its recorded size can be measured.
 */
const MARGIN = 20;
/** How far an outline may stand over. */
const OUTLINE = 4;

/** What is wrong with the picture of a thing. */
async function faultsOf(id: number): Promise<string[]> {
  const { width, height, lenX, lenY, flags, sprites } = recordOf(id);
  const { dx, dy } = sprites[0]!;
  const [wide, high] = [width + 2 * MARGIN, height + 2 * MARGIN];
  // Moves the drawing so that its recorded box starts at (MARGIN, MARGIN) on the larger canvas.
  const art = await raster(at(dx + MARGIN, dy + MARGIN, 1, drawingOf(THINGS.get(id)!)), wide, high);
  const { info } = await sharp(art).trim({ threshold: 0 }).toBuffer({ resolveWithObject: true });
  // `sharp` gives the trimmed offsets as negative numbers.
  const [left, top] = [-(info.trimOffsetLeft ?? 0), -(info.trimOffsetTop ?? 0)];
  // Blank space left, above, right and below, each 20 if the record is right. Art 5 px too wide on
  // the right leaves 15 there and is reported.
  const drawn = [left, top, wide - left - info.width, high - top - info.height];
  const isWhole = drawn.every((margin) => Math.abs(margin - MARGIN) < 2); // a breath of colour may be lost

  // Crowns and lampshades may reach over their cells, feet never.
  const isUpright = !(flags & (WALL | CARPET));
  // Limits are measured from the thing's origin, which lies at (dx, dy) in its picture. A carpet
  // of 4 by 3 cells may reach from -120 to 160, and its foot is at 140. With a dx of 126 it passes
  // the left limit by 6, more than OUTLINE allows.
  const [start, end] = flags & WALL ? [0, 40 * lenX] : [-40 * lenY, 40 * lenX];
  const foot = flags & WALL ? 45 * lenY + 20 * lenX : 20 * (lenX + lenY);
  return [
    isWhole ? '' : `is not as large as its record says: margins of ${drawn.join()}`,
    height - dy > foot + OUTLINE ? `stands ${height - dy - foot} px before its cells` : '',
    !isUpright && -dx < start - OUTLINE ? `leaves its cells by ${start + dx} px on the left` : '',
    !isUpright && width - dx > end + OUTLINE ? `leaves its cells by ${width - dx - end} px on the right` : '',
  ].filter(Boolean);
}

test('all furniture is painted whole, and stands on its cells', async () => {
  // Patterns have a test of their own below, since they fill a tile and do not stand on cells.
  const things = [...samples].filter(([, id]) => !(recordOf(id).flags & PATTERN));
  const faults = await Promise.all(
    things.map(async ([name, id]) => (await faultsOf(id)).map((fault) => `${name} ${fault}`)),
  );
  // Faults are gathered from all things before the check, so one run names every piece that fails.
  expect(faults.flat()).toEqual([]);
});

test('wallpapers and floors cover all of their tile', async () => {
  for (const [name, id] of samples) {
    const { width, height, flags } = recordOf(id);
    if (!(flags & PATTERN)) continue;
    const { data, info } = await sharp(await paint({ id, text: texts[id]! }))
      .ensureAlpha()
      .extractChannel('alpha')
      .raw()
      .toBuffer({ resolveWithObject: true });
    // The lowest alpha of the tile must be 255, so a single pixel that is not opaque fails. The
    // name is compared only to show up in the message.
    expect([name, info.width, info.height, Math.min(...data)]).toEqual([name, width, height, 255]);
  }
});
