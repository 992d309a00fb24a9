/*
 * Draws a calendar page as a house in a landscape, with up to two doors in each of three rows. The
 * grid fixes where doors stand; wall, roof and ground are worked out from it, so they follow when
 * it changes. Other lengths grow with the width, measured against a page 320 wide. Rows with fewer
 * than two days get round windows in the free places.
 */
import { light, line, OAT, PLUM } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { pinked } from '../base/patch.ts';
import { at, ellipse, rule, type Svg } from '../base/svg.ts';
import { hill } from '../scenes/hill.ts';
import { tree } from '../scenes/props/tree.ts';
import { ridge } from '../scenes/ridge.ts';
import { sky } from '../scenes/sky.ts';
import { drifting } from '../scenes/wool.ts';
import { closedDoor } from './door.ts';

/** The grid of what can be pressed on a page, as the style sheet lays it over the picture. */
export interface Grid {
  width: number;
  height: number;
  /** Where the first row begins, with its margin. */
  top: number;
  cell: number;
  /** Margins of a cell, on either side. */
  across: number;
  down: number;
}

const ROWS = 3;
const WALL = '#F3C9A0';
const SILL = '#C98F56';

/** A round window with three flowers before it. */
const porthole: Svg =
  `<path d="M-19 13H19L15 29H-15Z" fill="${SILL}" stroke="${line(SILL)}" stroke-width="2.6" stroke-linejoin="round"/>` +
  felt(ellipse(0, -3, 17), '#FFE2A0', { shade: 3, outlineColour: line(SILL) }) +
  rule('M0 -20V14M-17 -3H17', line(SILL), 2.6) +
  [-12, 0, 12].map((x) => felt(ellipse(x, 13, 6.5), x ? '#E4573D' : '#F2B138', { shade: 1, outline: 2 })).join('');

/** The frame and the sill of a door. */
function niche(x: number, y: number, size: number, scale: number): Svg {
  const [left, right, bottom] = [x, x + size, y + size];
  const arch =
    `M${left} ${bottom - 6 * scale}V${y + size * 0.42}C${left} ${y - size * 0.06} ${right} ${y - size * 0.06} ` +
    `${right} ${y + size * 0.42}V${bottom - 6 * scale}Z`;
  const sill = `M${left - 4 * scale} ${bottom - 8 * scale}H${right + 4 * scale}V${bottom}H${left - 4 * scale}Z`;
  return (
    felt(arch, OAT, { shade: 0, outline: 2 * scale, outlineColour: line(WALL) }) +
    felt(sill, SILL, { shade: 2, outline: 2 * scale })
  );
}

/** A page of the prize calendar: a house with a closed door for each day. Where there is no day, nobody lives. */
export function calendarPage(grid: Grid, first: number, last: number): Svg {
  const { width, height, top, cell, across, down } = grid;
  const [columnWidth, rowHeight] = [cell + 2 * across, cell + 2 * down];
  // 1 for the small page, 768 / 320 = 2.4 for the big one.
  const scale = width / 320;
  const middle = width / 2;
  // The wall begins 22 units left of the first door: 160 - 127 + 31 - 22 = 42 on the small page.
  const side = middle - columnWidth + across - 22 * scale;
  const ground = top + ROWS * rowHeight + down * 0.2;
  // The roof may rise 58 units but must stay 10 below the top edge: the small page gets 30, the
  // big one 101.
  const rise = Math.min(58 * scale, top - 10 * scale);

  // An element left open on purpose: it is closed at once inside the clip path, and gets its
  // stroke first when the edge is drawn.
  const edge = `<path d="${pinked(width - 12 * scale, height, 6 * scale)}" transform="translate(${6 * scale} 0)"`;
  // Pages of one width share this id, which works while they also share a height and so the same
  // outline.
  const clip = `calendar${width}`;
  const land =
    sky(width, height, ['#6FA9C8', '#D3E6D6', '#FBE3B8']) +
    hill(
      ridge([-9, height * 0.8], [width * 0.3, height * 0.76], [width * 0.7, height * 0.81], [width + 9, height * 0.78]),
      ['#8DB56E', '#A3C27A', '#7AA66A', '#C9C97A'],
      { left: -9, right: width + 9, bottom: height + 9, patch: [70 * scale, 40 * scale], seed: 5 },
    ) +
    at(width * 0.04, height * 0.03, 0.5 * scale, drifting()) +
    at(width * 0.74, height * 0.01, 0.46 * scale, drifting());

  const house = `M${side} ${ground}V${top - 2 * scale}H${width - side}V${ground}Z`;
  const roof =
    `M${side - 14 * scale} ${top + 2 * scale}C${side + 20 * scale} ${top - rise * 0.75} ${middle - 30 * scale} ${top - rise} ` +
    `${middle} ${top - rise}C${middle + 30 * scale} ${top - rise} ${width - side - 20 * scale} ${top - rise * 0.75} ` +
    `${width - side + 14 * scale} ${top + 2 * scale}Z`;

  let doors = '';
  for (let row = 0; row < ROWS; row++) {
    const y = top + row * rowHeight + down;
    // The last page may run out of days: from 7 to 11 the rows are 7 and 8, 9 and 10, then 11
    // alone.
    const days = [first + 2 * row, first + 2 * row + 1].filter((day) => day <= last);
    for (const [place, day] of days.entries()) {
      // Centres the row whatever its length. On the small page two doors start at 64 and 191, a
      // single one at 127.5.
      const x = middle - (days.length * columnWidth) / 2 + place * columnWidth + across;
      // The frame reaches 8 units past the door on all sides and goes beneath it. Doors are drawn
      // 120 wide, hence the division.
      doors += niche(x - 8 * scale, y - 8 * scale, cell + 16 * scale, scale) + at(x, y, cell / 120, closedDoor(day));
    }
    const beside = [middle - columnWidth / 2, middle + columnWidth / 2];
    // Picked by the number of days: three windows for an empty row, one on either side of a single
    // door, one between two doors.
    const windows = [[middle, ...beside], beside, [middle]][days.length] ?? [];
    for (const x of windows) doors += at(x, y + cell / 2, 0.92 * scale, porthole);
  }

  // The order makes the depth: trees stand behind the house, and the roof comes after the wall and
  // doors to cover the wall's upper edge.
  return (
    `<clipPath id="${clip}">${edge}/></clipPath><g clip-path="url(#${clip})">${land}</g>` +
    `${edge} fill="none" stroke="${line(OAT)}" stroke-width="2.4" stroke-linejoin="round"/>` +
    at(side / 2 + 4 * scale, ground + 8 * scale, 0.5 * scale, tree('#3F8478')) +
    at(width - side / 2 - 4 * scale, ground + 8 * scale, 0.42 * scale, tree()) +
    felt(house, { main: WALL, second: '#F7DCC0', weave: 'gingham' }, { shade: 9 * scale, outline: 2.6 * scale }) +
    doors +
    felt(roof, { main: PLUM, second: light(PLUM, 0.25), weave: 'dots' }, { shade: 8 * scale, outline: 2.6 * scale }) +
    stitch(`M${side} ${top - 7 * scale}H${width - side}`, '#F3D3E0', 2 * scale, `${7 * scale} ${6 * scale}`)
  );
}
