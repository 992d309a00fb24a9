import { createHash } from 'node:crypto';
import { copyFile, mkdir, utimes, writeFile } from 'node:fs/promises';
import { cpus } from 'node:os';
import path from 'node:path';
import sharp from 'sharp';
import { readAvatarString } from '../contract/avatarString.ts';
import { PackedItems } from '../contract/packedItems.ts';
import { PICTURES } from './addresses.ts';
import { drawSheet } from './catalogue/drawSheet.ts';
import { FIXED } from './catalogue/fixed.ts';
import { loadItems, sheetName } from './catalogue/items.ts';
import { fluidPicture, picture as sizedPicture } from './base/svg.ts';
import { keep } from './kept.ts';
import type { Picture } from './picture.ts';
import { raster, smallPng } from './raster.ts';

async function encode(picture: Picture, art: string, ending: string): Promise<Buffer> {
  const drawn = await raster(art, picture.width, picture.height, picture.density ?? 2);
  if (ending === '.jpg')
    return sharp(drawn).flatten({ background: '#FFF7E8' }).jpeg({ quality: 78, mozjpeg: true }).toBuffer();
  return smallPng(drawn);
}

/** Writes one picture below `folder`. Finished pictures are kept by what is drawn, so only changed ones are drawn again. */
async function write(folder: string, address: string, picture: Picture): Promise<void> {
  const art = picture.draw();
  const ending = path.extname(address);
  const target = path.join(folder, address);
  await mkdir(path.dirname(target), { recursive: true });
  if (ending === '.svg')
    return writeFile(target, picture.width ? sizedPicture(picture.width, picture.height, art) : fluidPicture(art));

  const name = createHash('sha256')
    .update(JSON.stringify([art, picture.width, picture.height, picture.density, ending]))
    .digest('hex');
  const finished = await keep(`pictures/${name}${ending}`, () => encode(picture, art, ending));
  await copyFile(finished, target);
  return utimes(target, new Date(), new Date());
}

/** So many girls and boys live in a new realm, and whoever comes first sees them at once. */
const NEIGHBOURS = 23;

/** Sheets that every client needs at once ship with it, under the names that it asks the realm for. */
async function writeSheet(folder: string, id: number, record: string): Promise<void> {
  await copyFile(await drawSheet(id, record), path.join(folder, 'ai', sheetName(id, record)));
}

const folder = process.argv[2];
if (!folder) throw new Error('usage: draw.ts <folder>');
await mkdir(path.join(folder, 'ai'), { recursive: true });
const { all, outfits } = await loadItems();
const items = new PackedItems(all);
const dressed = [outfits.girls, outfits.boys].flatMap((people) => people.slice(0, NEIGHBOURS));
const worn = new Set(dressed.flatMap((outfit) => readAvatarString(outfit).itemIds));
const waiting = [
  ...Object.entries(PICTURES).map(
    ([address, picture]) =>
      () =>
        write(folder, address, picture),
  ),
  ...[...worn].map((id) => () => drawSheet(id, items.get(id)!)), // the realm hands them out
  ...[...FIXED.keys()].map((id) => () => writeSheet(folder, id, items.get(id)!)),
];
await Promise.all(
  cpus().map(async () => {
    for (let next = waiting.pop(); next; next = waiting.pop()) await next();
  }),
);
