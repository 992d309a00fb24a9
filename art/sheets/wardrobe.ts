/*
 * Draws contact sheets of clothes worn by whole figures. For each design there are twelve cells,
 * six poses on a girl and then six on a boy. `sheet` lays out the cells, `cell` chooses pose,
 * colours and the visible part of the figure, and `outfit` adds the other clothes. Everything that
 * varies follows from the row and column, so the same request gives the same choices again.
 */
import { WEAVE_NAMES } from '../base/cloths.ts';
import { INK } from '../base/colours.ts';
import type { Svg } from '../base/svg.ts';
import { SKINS } from '../figure/body.ts';
import { figure, wear, type Worn } from '../figure/figure.ts';
import { MOUTH_NAMES } from '../figure/mouths.ts';
import type { PoseId } from '../figure/poses.ts';
import { ALTERABLE, type Category } from '../garments/category.ts';
import type { GarmentCloth } from '../garments/garment.ts';
import { MOTIFS, type Motif } from '../garments/motifs.ts';
import { PALETTES } from '../garments/palettes.ts';
import { COVERED, HAIR_COLOURS } from '../garments/hair/colours.ts';
import { hair } from '../garments/hair/index.ts';
import { pants } from '../garments/pants/index.ts';
import { shoes } from '../garments/shoes/index.ts';
import { tops } from '../garments/tops/index.ts';
import { WARDROBE } from '../garments/wardrobe.ts';
import { type ContactSheet, type ContactSheets, label } from './sheets.ts';

const motifs = Object.keys(MOTIFS) as Motif[];

/** The part of the figure that is shown, from top to bottom and to both sides, in avatar units. */
const SHOWN: Record<string, [top: number, bottom: number, side: number]> = {
  tops: [-345, -90, 98],
  jackets: [-345, -80, 98],
  pants: [-262, 8, 98],
  skirts: [-262, 8, 98],
  dresses: [-345, 8, 98],
  shoes: [-100, 8, 98],
  hair: [-620, -200, 185],
  hats: [-700, -290, 200],
  bags: [-350, -70, 110],
  scarves: [-350, -100, 98],
  jewellery: [-460, -130, 130],
  stuff: [-560, 8, 190],
  paint: [-560, 8, 130],
};
/**
 * Stands in for shelves that have no entry in `SHOWN`; `cell` and `sheet` must fall back on the
 * same window, or the cells would not fit their grid.
 */
const FACE: [number, number, number] = [-570, -290, 130];

/**
 * Any `n` from 0 up will do, as it wraps around the palettes. Weave and motif stay undefined for
 * plain cloth.
 */
const cloth = (n: number, weave?: GarmentCloth['weave'], motif?: Motif): GarmentCloth => ({
  ...PALETTES[n % PALETTES.length]!,
  weave,
  motif,
});

/** Every third figure wears patterned cloth, the others a motif. */
const clothOf = (row: number, column: number): GarmentCloth => {
  // Each row starts five further on, so designs below one another differ. Row 1, column 4 gives
  // palette and motif 9; column 5 gives palette 10 and weave 6, each wrapped to the length of its
  // list.
  const n = row * 5 + column;
  return column % 3 === 2
    ? cloth(n, WEAVE_NAMES[(row + column) % WEAVE_NAMES.length])
    : cloth(n, undefined, motifs[n % motifs.length]);
};

/**
 * Styles listed in `COVERED` are coloured like a garment, all others in a hair colour.
 */
const hairCloth = (style: string, n: number): GarmentCloth =>
  COVERED.includes(style) ? cloth(n) : HAIR_COLOURS[n % HAIR_COLOURS.length]!;

/** What the figure wears so that one design can be judged, in wearing order. */
function outfit(shelf: string, garment: Worn, row: number, column: number): Worn[] {
  // The companions get fixed palettes or ones that depend on the row alone, so along a row only
  // the judged design and the hair change cloth.
  const trainers = wear(shoes, 'trainers', cloth(row + 3));
  const jeans = wear(pants, 'jeans', cloth(3));
  const tee = wear(tops, 'tee', cloth(row % 2 ? 10 : 12));
  if (shelf === 'shoes') return [garment, wear(pants, 'shorts', cloth(row)), tee];
  if (shelf === 'pants') return [trainers, garment, tee];
  if (shelf === 'tops') return [trainers, jeans, garment];
  // Unlike pants, a skirt comes after the tee in wearing order.
  if (shelf === 'skirts') return [trainers, tee, garment];
  if (shelf === 'dresses') return [trainers, garment];
  if (shelf === 'hair') return [trainers, jeans, tee, garment];
  // Hats meet all kinds of hair; for the rest it is short and leaves the ears free.
  const styles = Object.keys(hair.designs) as (keyof typeof hair.designs)[];
  // A hat meets twelve styles in a row, and the next hat starts five styles later: row 0 begins at
  // style 0, row 1 at style 5, wrapping at the end.
  const style = shelf === 'hats' ? styles[(row * 5 + column) % styles.length]! : 'coilTop';
  const hairdo = wear(hair, style, hairCloth(style, row + column));
  // Paint comes first in wearing order, before all clothes, and shorts take the place of jeans.
  if (shelf === 'paint') return [garment, trainers, wear(pants, 'shorts', cloth(3)), tee, hairdo];
  // All remaining shelves, hats and bags among them, come last, after a full set of clothes and
  // hair.
  return [trainers, jeans, tee, hairdo, garment];
}

function cell(shelf: string, category: Category, name: string, row: number, column: number, scale: number): Svg {
  const [top, bottom, side] = SHOWN[shelf] ?? FACE;
  const [width, height] = [2 * side * scale, (bottom - top) * scale];
  // Columns 0 to 4 give poses 1 to 5 and column 5 gives pose 0; column 6 starts again at 1, so
  // both halves of the row show all six.
  const pose = ((column + 1) % 6) as PoseId;
  const sewn = shelf === 'hair' ? hairCloth(name, row + column) : clothOf(row, column);
  // Columns 1, 4, 7 and 10, which `clothOf` gives a motif, so the altered form is never seen in a
  // weave.
  const altered = ALTERABLE.includes(category.name) && column % 3 === 1;
  const garment = { ...wear(category, name, sewn), altered };
  const art = figure({
    gender: column < 6 ? 'girl' : 'boy',
    skin: SKINS[(row + column) % SKINS.length]!,
    eyes: '#5B3A29',
    worn: outfit(shelf, garment, row, column),
    pose,
    mouth: MOUTH_NAMES[(row + column) % MOUTH_NAMES.length]!,
  });
  // The inner `svg` has its own window in avatar units and cuts off what lies outside. The shadow
  // near y 0 therefore shows only on shelves whose window reaches down to the feet.
  return (
    `<svg width="${width}" height="${height}" viewBox="${-side} ${top} ${2 * side} ${bottom - top}">` +
    `<ellipse cy="-2" rx="84" ry="12" fill="${INK}" opacity=".14"/>${art}</svg>`
  );
}

function sheet(shelf: string, category: Category, names: string[], large: boolean): ContactSheet {
  // A large sheet breaks the twelve cells of a design into two lines of six; a small one keeps
  // them on one line.
  const [scale, columns] = large ? [1.25, 6] : [0.6, 12];
  const [top, bottom, side] = SHOWN[shelf] ?? FACE;
  // Must match the size in `cell`, with 10 added below. Shoes on a large sheet get cells of 245 by
  // 145, so the sheet is 1470 wide.
  const [width, height] = [2 * side * scale, (bottom - top) * scale + 10];
  const lines = (12 / columns) * names.length;
  let art = `<rect width="${width * columns}" height="${height * lines}" fill="#CFE5DC"/>`;
  names.forEach((name, i) => {
    // The place in the whole category, not among the chosen names, so that a design wears the same
    // colours on its large sheet as on the small one.
    const row = Object.keys(category.designs).indexOf(name);
    for (let column = 0; column < 12; column++) {
      const [x, y] = [(column % columns) * width, (i * (12 / columns) + Math.floor(column / columns)) * height];
      art += `<g transform="translate(${x} ${y})">${cell(shelf, category, name, row, column, scale)}</g>`;
    }
    art += label(4, i * (12 / columns) * height + 14, name, INK);
  });
  return { name: large ? names.join('-') : shelf, width: width * columns, height: height * lines, art };
}

/** Every design on both figures in all six poses, each time in other colours and, where there are two, in another length. */
export const wardrobeSheets: ContactSheets = {
  names: Object.entries(WARDROBE).flatMap(([shelf, { designs }]) => [shelf, ...Object.keys(designs)]),
  *draw(asked) {
    for (const [shelf, category] of Object.entries(WARDROBE)) {
      const names = Object.keys(category.designs);
      const chosen = names.filter((name) => asked.includes(name));
      // A shelf that is asked for hides requests for its single designs; otherwise all chosen
      // designs of a shelf share one large sheet.
      if (!asked.length || asked.includes(shelf)) yield sheet(shelf, category, names, false);
      else if (chosen.length) yield sheet(shelf, category, chosen, true);
    }
  },
};
