// Draws the furnished rooms, to look at them: node --import tsx realm/rooms/furnished/look.ts [name]
import { mkdir, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { at, type Svg } from '../../../art/base/svg.ts';
import { room } from '../../../art/furniture/room.ts';
import { raster } from '../../../art/raster.ts';
import { furnish } from './furnished.ts';
import { FURNISHED } from './index.ts';

const [WIDTH, HEIGHT] = [1160, 970];
const SMALL = 0.5;

const folder = path.resolve('dist/sheets/rooms');
await mkdir(folder, { recursive: true });
for (const [name, furnished] of Object.entries(FURNISHED)) {
  const isAsked = process.argv.includes(name);
  // Node puts two entries of its own before the names, so more than two means that somebody asked
  // for certain rooms. Without names all are drawn, at half size.
  if (process.argv.length > 2 && !isAsked) continue;
  const scale = isAsked ? 1 : SMALL;
  // The schemes stand side by side, each in a column of its own: at full scale the second has its
  // origin at 1160 + 580 = 1740, at half scale at 870.
  const art: Svg = furnished.schemes
    .map((_, i) => at((i * WIDTH + 580) * scale, 390 * scale, scale, room(furnish(furnished, i))))
    .join('');
  const [width, height] = [WIDTH * furnished.schemes.length * scale, HEIGHT * scale];
  const file = path.join(folder, `${name}.png`);
  await writeFile(
    file,
    await raster(`<rect width="${width}" height="${height}" fill="#CFE5DC"/>${art}`, width, height),
  );
  console.log(path.relative('.', file));
}
