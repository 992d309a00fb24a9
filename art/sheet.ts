// Contact sheets: everything that is drawn in many colours.
//   npm run sheet                  all categories, one picture each
//   npm run sheet hoodie wellies   these designs, large (names of categories work too)
import { mkdir, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { raster } from './raster.ts';
import { furnitureSheets } from './sheets/furniture.ts';
import { wardrobeSheets } from './sheets/wardrobe.ts';

const KINDS = [wardrobeSheets, furnitureSheets];
const LONGEST_NAME = 80;

const folder = path.resolve('dist/sheets');
const asked = process.argv.slice(2);
const unknown = asked.filter((name) => !KINDS.some(({ names }) => names.includes(name)));
if (unknown.length) throw new Error(`no such design or category: ${unknown.join(', ')}`);

await mkdir(folder, { recursive: true });
for (const kind of KINDS) {
  for (const { name, art, width, height } of kind.draw(asked)) {
    const file = path.join(folder, `${name.slice(0, LONGEST_NAME)}.png`);
    await writeFile(file, await raster(art, width, height));
    console.log(path.relative('.', file));
  }
}
