/*
 * Composes the cover for whatever width and height it is given. Places are shares of the width and
 * height, but sizes follow the width alone, so the patches stay round on a tall cover. Crosses,
 * spine and corners lie inside the cloth, then comes its edge, and the clothes go on top.
 */
import { type Colour, GOLD, light, line, PLUM } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { patch } from '../base/patch.ts';
import { at, ellipse, fill, rule, type Svg } from '../base/svg.ts';
import { bags, dresses, hats, shoes, star, stuff } from '../icons/objects.ts';

/** Clothes on round patches: their middle and size as a share of the cover, and how they are turned. */
const SEWN_ON: [thing: Svg, colour: Colour, x: number, y: number, size: number, turn: number][] = [
  [hats, '#A9D9D2', 0.27, 0.17, 0.2, -8],
  [dresses, '#F7D08A', 0.535, 0.15, 0.23, 5],
  [shoes, '#F3C0A8', 0.79, 0.2, 0.2, 10],
  [bags, '#BFD7A6', 0.27, 0.82, 0.2, -5],
  [star, '#D8C3E6', 0.535, 0.82, 0.21, 6],
  [stuff, '#CDE9DF', 0.79, 0.79, 0.2, -6],
];

/** Around 0, 0 and 100 wide. */
const sewnOn = (thing: Svg, colour: Colour): Svg =>
  fill(ellipse(2, 6, 48), '#2B2440', 0.22) +
  felt(ellipse(0, 0, 48), colour, { shade: 7 }) +
  stitch(ellipse(0, 0, 41), '#FFF7DD', 2.6, '7 6') +
  at(-32, -32, 1, thing);

/** The cover of the look book: plum cloth with a golden spine and corners. Its middle is free for the title. */
export function cover(width: number, height: number): Svg {
  // Lengths are thought out for a cover 624 wide; at 289 they shrink to 0.46.
  const unit = width / 624;
  // Relative strokes, so one text serves for each cross; it begins at the upper left.
  const cross = `l${12 * unit} ${12 * unit}m0 ${-12 * unit}l${-12 * unit} ${12 * unit}`;
  const crosses = Array.from({ length: 70 }, (_, i) => {
    // Ten rows of seven, odd rows moved by half a step: number 9 is column 2 of row 1 and starts
    // at 0.497 of the width and 0.14 of the height.
    const [column, row] = [i % 7, Math.floor(i / 7)];
    return `M${width * (0.16 + column * 0.135 + (row % 2) * 0.067)} ${height * (0.04 + row * 0.1)}${cross}`;
  });
  const corner = 70 * unit;
  // Only on the right, as the spine is at the left. They reach 4 beyond the cover, which keeps
  // their outer outlines out of sight.
  const corners = [
    `M${width + 4} -4H${width - corner}L${width + 4} ${corner}Z`,
    `M${width + 4} ${height + 4}H${width - corner}L${width + 4} ${height - corner}Z`,
  ];
  const spine = `M${width * 0.045} -9H${width * 0.115}V${height + 9}H${width * 0.045}Z`;
  // Used twice: the line drawn after the felt runs over the ends of the spine and the corners.
  const outline = patch(width, height, 18, 2);
  return (
    felt(outline, PLUM, {
      shade: 0,
      inside:
        rule(crosses.join(''), light(PLUM, 0.14), 5 * unit + 1) +
        felt(spine, { main: GOLD, second: '#E59A1C', weave: 'cross' }, { shade: 4 }) +
        corners.map((one) => felt(one, GOLD, { shade: 2, outline: 2.4 })).join(''),
    }) +
    rule(outline, line(PLUM), 3) +
    SEWN_ON.map(([thing, colour, x, y, size, turn]) =>
      at(width * x, height * y, (width * size) / 100, sewnOn(thing, colour), turn),
    ).join('')
  );
}
