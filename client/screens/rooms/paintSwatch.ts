/*
 * Draws one covering as a sample that fits the canvas it is given, whatever its size.
 * `paintSwatch` chooses between two walls that meet in a corner and a slab of floor, and both
 * derive their measures from the width of the canvas. Each moves the origin and leaves it there,
 * also on an early return, so the save and restore around them must stay.
 */
import { RoomItemFlag } from '../../../contract/roomItemRecord.ts';
import { getImageCornerColor } from './cornerColour.ts';
import { type Point, Wall } from './grid.ts';
import { trace } from './paintRoomItem.ts';
import type { RoomItem, RoomItemPicture } from './RoomItem.ts';
import { fillTexture, floorTexture, textureOf, wallTexture } from './textures.ts';

/** The edge of a covering is a 35th of the picture's width. */
const GROOVE = 35;
/** A picture of this width shows a floor at the size that it has in a room. */
const FLOOR_WIDTH = 500;
/** A larger one can show nothing but floor. */
const CLOSE_UP = 400;

/** Shows a wallpaper on the two walls of a corner, a floor as a slab. */
export function paintSwatch(
  context: CanvasRenderingContext2D,
  item: RoomItem,
  image: RoomItemPicture,
  angle: number,
): void {
  context.save();
  if (item.isWallItem()) paintCorner(context, item, image);
  else paintSlab(context, image, angle);
  context.restore();
}

function paintCorner(context: CanvasRenderingContext2D, item: RoomItem, image: RoomItemPicture): void {
  const { width, height } = context.canvas;
  // For a canvas 120 wide: the groove is 3, a wall is 60 - 3 = 57 wide and falls by 28 towards its
  // outer end. Wall and groove together fill the half of 60. The scale makes one tile exactly as
  // high as the wall.
  const groove = Math.floor(width / GROOVE);
  const halfGroove = groove >> 1;
  const side = (width >> 1) - groove;
  const fall = side >> 1;
  const scale = side / image.height;
  const texture = textureOf(context, image);
  context.translate(width >> 1, Math.floor(0.6 * height));

  for (const wall of [Wall.RIGHT, Wall.LEFT]) {
    const isLeft = wall === Wall.LEFT;
    const x = (distance: number) => (isLeft ? -distance : distance);
    const shape = (...points: Point[]) => {
      context.beginPath();
      trace(context, points);
    };
    shape([0, 0], [0, -side - 1], [x(side), -side - 1 + fall], [x(side), fall]);
    const isMirrored = isLeft && item.hasFlag(RoomItemFlag.WALL_MIRROR);
    fillTexture(context, texture, wallTexture(wall, image.height, isMirrored, scale));
    if (isLeft && !item.hasFlag(RoomItemFlag.WALL_NO_TINT)) {
      context.fillStyle = 'rgba(0,0,0,.1)';
      // Fills the wall's path again: `fillTexture` restores the state of the context, but the path
      // is no part of that state and remains.
      context.fill();
    }
    const [outerLow, outerHigh] = [fall - halfGroove, fall - halfGroove - side];
    shape([x(side), fall - side - 1], [x(side), fall], [x(side + groove), outerLow], [x(side + groove), outerHigh]);
    context.fillStyle = getImageCornerColor(image, isLeft ? 'rgba(0,0,0,.2)' : 'rgba(0,0,0,.3)');
    context.fill();
    shape([0, -side - groove], [0, -side], [x(side), fall - side], [x(side + groove), outerHigh]);
    context.fillStyle = getImageCornerColor(image, isLeft ? 'rgba(0,0,0,.14)' : 'rgba(0,0,0,.2)');
    context.fill();
  }
}

function paintSlab(context: CanvasRenderingContext2D, image: RoomItemPicture, angle: number): void {
  const { width, height } = context.canvas;
  const groove = Math.floor(width / GROOVE);
  const half = width >> 1;
  const quarter = half >> 1;
  const texture = textureOf(context, image);
  const matrix = floorTexture(width / FLOOR_WIDTH);
  // Centres slab and edge together. At 120 by 120 they are 60 + 3 high, so 28 px stay free above
  // and 29 below.
  const top = (height - half - groove) >> 1;
  context.translate(half, top);
  context.beginPath();
  if (angle & 1 && (width > CLOSE_UP || height > CLOSE_UP)) {
    // Starts at minus the translation, which is the upper left corner of the canvas, so the floor
    // covers all of it and no edges are needed.
    context.rect(-half, -top, width, height);
    fillTexture(context, texture, matrix);
    return;
  }
  trace(context, [
    [0, 0],
    [half, quarter],
    [0, half],
    [-half, quarter],
  ]);
  fillTexture(context, texture, matrix);
  // Both edges share the front corner at x = 0; the sign of x alone decides the side.
  for (const [x, veil] of [[-half, 'rgba(0,0,0,.2)'] as const, [half, 'rgba(0,0,0,.3)'] as const]) {
    context.beginPath();
    trace(context, [
      [0, half],
      [0, half + groove],
      [x, quarter + groove],
      [x, quarter],
    ]);
    context.fillStyle = getImageCornerColor(image, veil);
    context.fill();
  }
}
