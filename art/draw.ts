import { createHash, randomUUID } from 'node:crypto';
import { copyFile, mkdir, rename, stat, utimes, writeFile } from 'node:fs/promises';
import { cpus } from 'node:os';
import path from 'node:path';
import sharp from 'sharp';
import { PICTURES } from './addresses.ts';
import { fluidPicture, picture as sizedPicture } from './base/svg.ts';
import type { Picture } from './picture.ts';
import { raster } from './raster.ts';

const kept = path.resolve('node_modules/.cache/pictures');

async function encode(picture: Picture, art: string, ending: string): Promise<Buffer> {
  const drawn = await raster(art, picture.width, picture.height, picture.density ?? 2);
  if (ending === '.jpg')
    return sharp(drawn).flatten({ background: '#FFF7E8' }).jpeg({ quality: 78, mozjpeg: true }).toBuffer();
  return sharp(drawn).png({ compressionLevel: 9, palette: true, quality: 95, effort: 7 }).toBuffer();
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
  const finished = path.join(kept, name + ending);
  if (!(await stat(finished).catch(() => undefined))) {
    const half = `${finished}.${randomUUID()}`;
    await writeFile(half, await encode(picture, art, ending));
    await rename(half, finished); // whole or not at all, also when two addresses or two builds draw the same picture at once
  }
  await copyFile(finished, target);
  return utimes(target, new Date(), new Date());
}

const folder = process.argv[2];
if (!folder) throw new Error('usage: draw.ts <folder>');
await mkdir(kept, { recursive: true });
const waiting = Object.entries(PICTURES);
await Promise.all(
  cpus().map(async () => {
    for (let next = waiting.pop(); next; next = waiting.pop()) await write(folder, ...next);
  }),
);
