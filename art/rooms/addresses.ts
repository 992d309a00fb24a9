import type { Svg } from '../base/svg.ts';
import type { Picture, Pictures } from '../picture.ts';
import { floorCell, wallCell } from './cells.ts';
import { floorGrid, WALL_GRID, wallGrid } from './grids.ts';
import { HELD_BUTTON, heldButtons } from './heldButtons.ts';
import { SIGN, signs } from './signs.ts';

/** Rooms are painted pixel by pixel, whatever the screen. */
const drawn = (width: number, height: number, art: Svg): Picture => ({ width, height, density: 1, draw: () => art });
const onFloor = (art: Svg): Picture => drawn(80, 40, art);
const onWall = (art: Svg): Picture => drawn(40, 65, art);
/** Asked for with the others, and never shown. */
const nothing = drawn(1, 1, '');

const pieces: Pictures = {
  wgrid: drawn(WALL_GRID.width, WALL_GRID.height, wallGrid),
  whl: onWall(wallCell('origin')),
  whl_red: onWall(wallCell('taken')),
  whl_green: onWall(wallCell('free')),
  fgrid: onFloor(floorGrid),
  fhl: onFloor(floorCell('origin')),
  fhl_red: onFloor(floorCell('taken')),
  fhl_green: onFloor(floorCell('free')),
  fhl_sub: nothing,
  sub_test: nothing,
  'item-grabber-buttons': drawn(2 * HELD_BUTTON.width, HELD_BUTTON.height, heldButtons),
  'level-icons2': nothing,
  room_action_indicators: drawn(5 * SIGN.width, SIGN.height, signs),
};

/** What rooms are painted with, besides furniture. */
export const roomPictures: Pictures = Object.fromEntries(
  Object.entries(pieces).map(([name, picture]) => [`rooms/img/${name}.png`, picture]),
);
