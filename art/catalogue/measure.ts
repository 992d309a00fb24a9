import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { cpus } from 'node:os';
import { Resvg } from '@resvg/resvg-js';
import { picture, type Svg } from '../base/svg.ts';
import { keptFile, writeWhole } from '../kept.ts';
import { draw } from '../raster.ts';

/** Pixels of a sheet for each unit of the figure. */
export const DENSITY = 2;

/** The pixels that a piece covers, counted from the joint on which it hangs. */
export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

const nameOf = (art: Svg): string => createHash('sha256').update(art).digest('base64url').slice(0, 20);

/**
 * Measures pieces by drawing them. What has been measured once is kept in a file of this name, so only new and changed
 * pieces take time.
 */
export async function measure(pieces: Iterable<Svg>, name = 'pieces', density = DENSITY): Promise<(piece: Svg) => Box> {
  const kept = keptFile(`${name}.json`);
  const known = new Map(Object.entries(await readKept(kept)));
  const waiting = new Map([...pieces].map((art) => [nameOf(art), art]));
  for (const name of known.keys()) waiting.delete(name);
  if (waiting.size) {
    const queue = [...waiting];
    const work = async () => {
      for (let next = queue.pop(); next; next = queue.pop()) known.set(next[0], await boxOf(next[1], density));
    };
    await Promise.all(cpus().map(work));
    await writeWhole(kept, JSON.stringify(Object.fromEntries(known)));
  }
  return (piece) => {
    const box = known.get(nameOf(piece));
    if (!box) throw new Error('This piece has not been measured');
    return box;
  };
}

async function readKept(kept: string): Promise<Record<string, Box>> {
  const text = await readFile(kept, 'utf8').catch(() => '{}');
  return JSON.parse(text) as Record<string, Box>;
}

/** Parts that are clipped away count for the outline's box, so the pixels are looked at as well. */
async function boxOf(art: Svg, density: number): Promise<Box> {
  const around = new Resvg(picture(1, 1, art), { font: { loadSystemFonts: false } }).getBBox();
  if (!around) throw new Error(`An empty piece: ${art.slice(0, 200)}`);
  const [left, top] = [Math.floor(around.x) - 1, Math.floor(around.y) - 1];
  const [width, height] = [Math.ceil(around.width) + 3, Math.ceil(around.height) + 3];
  const drawn = await draw(picture(width, height, art, `${left} ${top} ${width} ${height}`), width * density);
  const { pixels: bytes, width: wide, height: high } = drawn; // each look at them asks the renderer
  const pixels = new Uint32Array(bytes.buffer, bytes.byteOffset, wide * high);
  let [first, last, upper, lower] = [wide, -1, high, -1];
  for (let at = 0; at < pixels.length; at++) {
    if (pixels[at] === 0) continue;
    const [x, y] = [at % wide, Math.floor(at / wide)];
    if (x < first) first = x;
    if (x > last) last = x;
    if (y < upper) upper = y;
    lower = y;
  }
  return {
    x: first + left * density,
    y: upper + top * density,
    width: last - first + 1,
    height: lower - upper + 1,
  };
}
