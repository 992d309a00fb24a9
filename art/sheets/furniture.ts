/*
 * Draws contact sheets of furniture, one for an asked category and one for an asked single design.
 * Each design becomes a swatch if its category is a pattern, otherwise a drawing on its footprint
 * together with its mirror image. The drawings then go to `rows`, which measures them, breaks them
 * into rows and yields a finished sheet. Sheets come out one at a time, as the caller asks for
 * them.
 */
import { Resvg } from '@resvg/resvg-js';
import { INK, line, OAT } from '../base/colours.ts';
import { at, fill, mirrored, picture, rule, type Svg } from '../base/svg.ts';
import { type Category, PATTERN, WALL } from '../furniture/category.ts';
import type { Furnishing, Palette } from '../furniture/furnishing.ts';
import { FURNITURE } from '../furniture/furniture.ts';
import { WOOD } from '../furniture/joinery/felt.ts';
import { closed, type Point, spot, track } from '../furniture/joinery/space.ts';
import { WALL_HEIGHT } from '../furniture/joinery/tiles.ts';
import { floor, wall } from '../furniture/surfaces.ts';
import { PALETTES } from '../garments/palettes.ts';
import { type ContactSheet, type ContactSheets, label } from './sheets.ts';

const WIDTH = 1760;
const GAP = 26;
const GROUND = '#EFE0C0';

/** The cells on which something stands, or before which it hangs. */
function footprint({ cells: [x, y] }: Furnishing, isOnWall: boolean): Svg {
  // On a wall the second count of cells runs along the height, not the depth, so it goes in
  // negated as the third coordinate.
  const corner = (along: number, down: number): Point => (isOnWall ? spot(along, 0, -down) : spot(along, down));
  // Inner grid lines only, as the outline is drawn by `edge`: 3 cells give lines at 1 and 2, a
  // single cell gives none.
  const between = (count: number) => Array.from({ length: count - 1 }, (_, i) => i + 1);
  const grid =
    between(x)
      .map((i) => track([corner(i, 0), corner(i, y)]))
      .join('') +
    between(y)
      .map((i) => track([corner(0, i), corner(x, i)]))
      .join('');
  const edge = closed([corner(0, 0), corner(x, 0), corner(x, y), corner(0, y)]);
  return (
    fill(edge, OAT, 0.75) +
    `<path d="${edge}${grid}" fill="none" stroke="#B98F66" stroke-width="1.2" stroke-dasharray="4 4"/>`
  );
}

/** A wallpaper in the corner of a room, or a piece of floor. */
function swatch(design: Furnishing, flags: number, palette: Palette): Svg {
  const size = flags & WALL ? 4 : 6;
  return flags & WALL
    ? wall(design, palette, size, WALL_HEIGHT, true) + wall(design, palette, size, WALL_HEIGHT)
    : floor(design, palette, size, size) +
        rule(closed([spot(0, 0), spot(size, 0), spot(size, size), spot(0, size)]), line(WOOD), 2);
}

/** All sides of a design. */
function views(design: Furnishing, { flags }: Category, palette: Palette): Svg[] {
  if (flags & PATTERN) return [swatch(design, flags, palette)];
  // A design's own `isOnWall` wins even when it is false; the flag of the category counts only
  // where the design says nothing.
  const art = footprint(design, design.isOnWall ?? !!(flags & WALL)) + design.draw(palette);
  return [art, mirrored(art)];
}

/** Rows of drawings that stand on one line. */
function rows(name: string, drawings: { name: string; art: Svg }[]): ContactSheet {
  // The drawings have no size of their own, so the renderer measures their bounds. Art without
  // bounds counts as 0 by 0 at the origin.
  const boxed = drawings.map((drawing) => {
    const { x = 0, y = 0, width = 0, height = 0 } = new Resvg(picture(1, 1, drawing.art)).getBBox() ?? {};
    return { ...drawing, x, y, width, height };
  });
  let [art, top] = ['', 0];
  let row: typeof boxed = [];
  // Needs a filled row, since the largest of no heights is -Infinity; hence the check of
  // `row.length` in the loop below.
  const close = () => {
    const tallest = Math.max(...row.map(({ height }) => height));
    let left = GAP;
    for (const one of row) {
      // Moves the lower edge of the bounds to the line of the row. With `top` 0, `tallest` 100 and
      // bounds from y -50 to 10, the shift is 26 + 100 + 50 - 60 = 116, and the lower edge lands
      // on 126.
      art += at(left - one.x, top + GAP + tallest - one.y - one.height, 1, one.art);
      art += label(left, top + GAP + tallest + 14, one.name, INK);
      left += one.width + GAP;
    }
    top += GAP + tallest + 18;
    row = [];
  };
  for (const one of boxed) {
    // The width in use, with a gap before the first drawing and after each. Two drawings 800 wide
    // take 1678 of 1760; a third of 100 would need 1804 and starts a new row.
    const taken = row.reduce((sum, { width }) => sum + width + GAP, GAP);
    if (row.length && taken + one.width + GAP > WIDTH) close();
    row.push(one);
  }
  close();
  // Known only after the last row is closed, so the ground is put in front of the finished art
  // here.
  const height = top + GAP;
  return { name, width: WIDTH, height, art: `<rect width="${WIDTH}" height="${height}" fill="${GROUND}"/>${art}` };
}

/** Every piece on its footprint, from all sides: categories in a palette each, single designs in all of them. */
export const furnitureSheets: ContactSheets = {
  names: Object.entries(FURNITURE).flatMap(([name, { designs }]) => [name, ...Object.keys(designs)]),
  *draw(asked) {
    for (const [folder, category] of Object.entries<Category>(FURNITURE)) {
      const designs = Object.entries(category.designs);
      if (!asked.length || asked.includes(folder)) {
        // Both views of a design share its name and palette, and the next design moves on by five
        // palettes, wrapping at the end of the list.
        const drawings = designs.flatMap(([name, design], i) =>
          views(design, category, PALETTES[(i * 5) % PALETTES.length]!).map((art) => ({ name, art })),
        );
        yield rows(folder, drawings);
      }
      // Runs besides the category's own sheet, so asking for both gives both. Here the labels are
      // palette numbers, as the sheet already bears the design's name.
      for (const [name, design] of designs.filter(([one]) => asked.includes(one))) {
        const drawings = PALETTES.flatMap((palette, i) =>
          views(design, category, palette).map((art) => ({ name: String(i), art })),
        );
        yield rows(name, drawings);
      }
    }
  },
};
