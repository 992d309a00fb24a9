/*
 * Hangs a furnished room in a starry sky. The furniture is looked up by name and number once, on
 * loading; the room itself is drawn over the clouds at each call.
 */
import { at, fill, rule, type Svg } from '../base/svg.ts';
import { furnitureId } from '../furniture/catalogue/order.ts';
import { type Placed, room } from '../furniture/room.ts';
import { NIGHT_WOOL } from '../scenes/night.ts';
import { PAINTING, wool } from './painting.ts';

const { width, height } = PAINTING;

/**
 * These x and y are places in the room, which is 14 by 14, not points of the painting.
 */
const FURNITURE: Placed[] = [
  { id: furnitureId('spaceHatch', 3), x: 7, y: 4, angle: 0 },
  { id: furnitureId('moonBed', 3), x: 1, y: 0, angle: 0 },
  { id: furnitureId('moonBed', 4), x: 0, y: 7, angle: 1 },
  { id: furnitureId('cloudCouch', 8), x: 8, y: 9, angle: 0 },
  { id: furnitureId('moonLamp', 4), x: 5, y: 11, angle: 0 },
  { id: furnitureId('moonLamp', 1), x: 11, y: 1, angle: 0 },
];
const WALL = furnitureId('constellations', 9);

/**
 * Multiplying and wrapping scatters the stars the same way every time: i = 5 lands at 217, 35.
 */
const twinkling = Array.from({ length: 40 }, (_, i) => {
  const [x, y] = [(i * 197) % width, (i * 131) % 620];
  return `M${x} ${y - 7}V${y + 7}M${x - 7} ${y}H${x + 7}`;
}).join('');

/** A room that floats through the night, with beds for everybody who likes it there. */
export const night = (): Svg =>
  fill(`M0 0H${width}V${height}H0Z`, '#43467C') +
  rule(twinkling, '#F2D79A', 3) +
  wool(-40, 960, 1.6, NIGHT_WOOL) +
  wool(540, 1010, 1.5, NIGHT_WOOL) +
  at(
    384,
    704,
    0.645,
    room({ size: [14, 14, 8], coverings: [WALL, WALL, furnitureId('planks', 7)], things: FURNITURE }),
  );
