import { at, type Svg } from '../base/svg.ts';
import { FENBYS } from '../icons/fenbys/categories.ts';
import { FURNITURE } from '../icons/furniture/categories.ts';
import { paw } from '../icons/paw.ts';
import { room } from '../icons/room.ts';
import { shop } from '../icons/shop.ts';
import type { Picture, Pictures } from '../picture.ts';
import { floorCell, wallCell } from './cells.ts';
import { CHAT_SIGNS } from './chatSigns.ts';
import { floorGrid, inRoom, onPlainCloth, WALL_GRID, wallGrid } from './grids.ts';
import { HELD_BUTTON, heldButtons } from './heldButtons.ts';
import { shackle } from './shackle.ts';
import { SIGN, signs } from './signs.ts';

/** Rooms are painted pixel by pixel, whatever the screen. */
const drawn = (width: number, height: number, art: Svg): Picture => ({ width, height, density: 1, draw: () => art });
const onFloor = (art: Svg): Picture => drawn(80, 40, art);
const onWall = (art: Svg): Picture => drawn(40, 65, art);
/** Asked for with the others, and never shown. */
const nothing = drawn(1, 1, '');

const pieces: Pictures = {
  wgrid: drawn(WALL_GRID.width, WALL_GRID.height, wallGrid(inRoom)),
  whl: onWall(wallCell('origin')),
  whl_red: onWall(wallCell('taken')),
  whl_green: onWall(wallCell('free')),
  fgrid: onFloor(floorGrid(inRoom)),
  fhl: onFloor(floorCell('origin')),
  fhl_red: onFloor(floorCell('taken')),
  fhl_green: onFloor(floorCell('free')),
  fhl_sub: nothing,
  sub_test: nothing,
  'item-grabber-buttons': drawn(2 * HELD_BUTTON.width, HELD_BUTTON.height, heldButtons),
  'level-icons2': nothing,
  room_action_indicators: drawn(5 * SIGN.width, SIGN.height, signs),
};

/** A red bag says: here you buy. */
const inShop = (art: Svg): Svg => at(0, 0, 0.87, art) + at(40, 34, 0.46, shop);

/** On the tabs of the menu, for each category of what they hold, and for chats. */
const signsOfRooms: Record<string, Svg> = {
  ...Object.fromEntries(Object.entries(FURNITURE).map(([name, art]) => [`furniture-${name}`, art])),
  ...Object.fromEntries(Object.entries(FENBYS).map(([name, art]) => [`fenbys-${name}`, art])),
  itemshop: inShop(room),
  petshop: inShop(paw),
  ...CHAT_SIGNS,
};
const sign = (art: Svg): Picture => ({ width: 64, height: 64, draw: () => art });

/** What rooms are painted with, besides furniture, and what their menu and their chats need. */
export const roomPictures: Pictures = {
  ...Object.fromEntries(Object.entries(pieces).map(([name, picture]) => [`rooms/img/${name}.png`, picture])),
  ...Object.fromEntries(Object.entries(signsOfRooms).map(([name, art]) => [`rooms/img/icons/${name}.png`, sign(art)])),
  'rooms/img/shackle-open.svg': shackle(true),
  'rooms/img/shackle-closed.svg': shackle(false),
  'rooms/img/floor-cells.svg': onFloor(floorGrid(onPlainCloth)),
  'rooms/img/wall-cells.svg': drawn(WALL_GRID.width, WALL_GRID.height, wallGrid(onPlainCloth)),
};
