/*
 * Draws the birdhouse in two sizes from one set of functions. A size record carries the places of
 * the holes and a `scale` for line widths, tiles and the room around the house, and it is passed
 * on to the roof and the holes. The origin is the top left corner of the wall, so the roof has
 * negative y and the post goes below `height`.
 */
import { type Colour, dark, INK, line, TEAL } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { patch } from '../base/patch.ts';
import { at, ellipse, fill, rule, type Svg } from '../base/svg.ts';

/** Where the holes are and how large the house is; client/screens/birdhouse/grid.ts has the same places for its cells. */
export const LARGE = { width: 600, height: 690, x: [43, 222, 399], y: [147, 314, 486], cell: 158, scale: 1 };
/**
 * Not an exact half of LARGE: 304 by 350 instead of 300 by 345. Places, cell and size must
 * therefore be changed by hand in both.
 */
export const SMALL = { width: 304, height: 350, x: [20, 114, 207], y: [69, 157, 247], cell: 78, scale: 0.5 };

/** Room around the house: for the roof above it, its eaves, and the post below. */
export const around = ({ scale }: typeof LARGE) => ({ side: 44 * scale, top: 176 * scale, below: 330 * scale });

const WOOD = '#DDAE76';
const POST = '#B9784A';
const TILES: Colour[] = [TEAL, '#2E8C8A', '#3F9B8F', '#26716F'];

function roof({ width, scale }: typeof LARGE): Svg {
  // The small roof sticks out by 40 * 0.19 = 7.6 at its eaves, where plain halving would give 20.
  const [top, eaves] = [-150 * scale, scale < 1 ? 0.19 : 1];
  const middle = width / 2;
  const outline =
    `M${-34 * eaves} ${12 * scale}L${middle - 24 * scale} ${top}Q${middle} ${top - 18 * scale} ${middle + 24 * scale} ${top}` +
    `L${width + 34 * eaves} ${12 * scale}Q${width + 40 * eaves} ${34 * scale} ${width + 14 * eaves} ${34 * scale}` +
    `H${-14 * eaves}Q${-40 * eaves} ${34 * scale} ${-34 * eaves} ${12 * scale}Z`;
  // Eight rows of twelve, with odd rows moved by half a tile. A tile is about 31 deep but rows are
  // 28 apart, so a row covers the lower edge of the one above and must be drawn after it.
  const tiles = Array.from({ length: 8 * 12 }, (_tile, n) => {
    const [row, column] = [Math.floor(n / 12), n % 12];
    const [x, y] = [(column * 64 - 50 + (row % 2) * 32) * scale, (-170 + row * 28) * scale];
    const path = `M${x} ${y}h${64 * scale}v${18 * scale}q${-32 * scale} ${26 * scale} ${-64 * scale} 0Z`;
    // Steps of 3 modulo 4 keep neighbours in a row different: row 0 runs 0, 3, 2, 1.
    return fill(path, TILES[(column * 3 + row) % 4]!) + rule(path, line(TEAL), 2 * scale + 0.5);
  });
  return felt(outline, TEAL, { shade: 9 * scale, outline: 3 * scale + 1, inside: tiles.join('') });
}

function hole(x: number, y: number, { cell, scale }: typeof LARGE): Svg {
  const radius = cell * 0.43;
  // A crescent under the upper rim: over the top along the full circle, then back along an arc
  // 0.82 as high.
  const shade = `M${-radius} 0A${radius} ${radius} 0 0 1 ${radius} 0A${radius} ${radius * 0.82} 0 0 0 ${-radius} 0Z`;
  return at(
    x + cell / 2,
    y + cell / 2,
    1,
    felt(ellipse(0, 0, radius + 7 * scale), dark(WOOD, 0.14), { shade: 3, outline: 2 * scale + 1 }) +
      fill(ellipse(0, 0, radius), '#4A2E33') +
      `<g opacity=".4">${fill(shade, INK)}</g>`,
  );
}

/** A birdhouse with nine holes on its post. */
export function birdhouse(size: typeof LARGE): Svg {
  const { width, height, x, y, scale } = size;
  const { below } = around(size);
  const [wall, middle] = [patch(width, height, 26 * scale), width / 2];
  // Dividing by 7.5 puts seven seams 92 apart in the large house and leaves half a plank at the
  // bottom.
  const planks = Array.from({ length: 7 }, (_plank, i) => `M0 ${(height * (i + 1)) / 7.5}H${width}`).join('');
  // The post comes first and starts 8 above the lower edge, so the wall hides its end; the holes
  // come last, over the planks.
  return (
    felt(`M${middle - 26 * scale} ${height - 8}h${52 * scale}V${height + below}h${-52 * scale}Z`, POST, {
      outline: 3 * scale + 1,
    }) +
    `<g opacity=".2">${at(4 * scale, 12 * scale, 1, fill(wall, INK))}</g>` +
    felt(wall, WOOD, {
      shade: 12 * scale,
      outline: 3 * scale + 1,
      inside: rule(planks, dark(WOOD, 0.2), 3 * scale + 0.6),
    }) +
    stitch(patch(width, height, 22 * scale, 13 * scale), '#FFF3DC', 1 + 1.4 * scale, scale < 1 ? '6 5' : '9 7') +
    roof(size) +
    x.flatMap((left) => y.map((top) => hole(left, top, size))).join('')
  );
}
