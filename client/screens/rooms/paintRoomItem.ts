/*
 * Paints one item of a room onto a canvas, on a wall or on the floor. The entry point moves the
 * origin to the item's cell and hands over to one painter for each kind of place. Both go through
 * the same order: a frame if the item is held or has no picture, then either a label or the glow
 * and the picture. They change transform, opacity and shadow freely, because the entry point saves
 * the context before and restores it after them.
 */
import type { AvatarSprite } from '../../../contract/AvatarSprite.ts';
import { RoomItemFlag } from '../../../contract/roomItemRecord.ts';
import { CELL_X, CELL_Y, type Point, WALL_CELL_Y } from './grid.ts';
import type { RoomItem, RoomItemPicture } from './RoomItem.ts';

/** How much of what is held can be seen: the cells below it shine through. */
const HELD_ON_WALL = 0.6;
const HELD_ON_FLOOR = 0.8;

/**
 * Fixed, to hold one line of the 20px font used in `label`; only the width is measured.
 */
const LABEL_HEIGHT = 25;
const GLOW_ON_WALL = 25;
const GLOW_ON_FLOOR = 15;

export interface ItemLook {
  /** A frame around it: the player holds it. */
  outline?: boolean;
  /** Of the glow around what can be pressed. */
  shadowColor?: string | undefined;
}

/**
 * Paints a thing on its cell, in a context that begins at the back corner of the floor. Where its picture is missing a
 * red frame stands, with its id.
 */
export function paintRoomItem(
  context: CanvasRenderingContext2D,
  item: RoomItem,
  [x, y, angle]: readonly [x: number, y: number, angle: number],
  look: ItemLook = {},
): void {
  const image = item.getImage();
  const sprite = item.getSprite(angle);
  // Without a sprite for this angle nothing is painted, not even the red frame, as its place and
  // size are unknown.
  if (!sprite) return;
  context.save();
  if (item.isWallItem()) {
    // Odd angles belong to the left wall, where x runs to the left. Cell x = 2, y = 1 there begins
    // at (−2 · CELL_X, 2 · CELL_Y − WALL_CELL_Y): down along the wall's slope, then up by the
    // height.
    const isLeft = (angle & 1) === 1;
    context.translate(isLeft ? -CELL_X * x : CELL_X * x, CELL_Y * x - WALL_CELL_Y * y);
    paintOnWall(context, item, sprite, { image, isLeft, ...look });
  } else {
    context.translate(CELL_X * (x - y), CELL_Y * (x + y));
    paintOnFloor(context, item, sprite, { image, angle, ...look });
  }
  context.restore();
}

/**
 * Null and false are treated alike: there is no picture to draw.
 */
type State = ItemLook & { image: RoomItemPicture | null | false };

function paintOnWall(
  context: CanvasRenderingContext2D,
  item: RoomItem,
  sprite: AvatarSprite,
  { image, isLeft, outline, shadowColor }: State & { isLeft: boolean },
): void {
  const [lenX, lenY] = [item.getLenX(0), item.getLenY(0)];
  // The lower edge runs from the origin to (end, fall), and the item rises from it by `height`. On
  // the left wall `end` is negative.
  const [end, fall, height] = [(isLeft ? -CELL_X : CELL_X) * lenX, CELL_Y * lenX, WALL_CELL_Y * lenY];
  if (outline || !image) {
    frame(context, Boolean(image), () =>
      trace(context, [
        [0, 0],
        [end, fall],
        [end, fall - height],
        [0, -height],
      ]),
    );
    // Has to follow `frame`, which leaves its own opacity behind.
    context.globalAlpha = HELD_ON_WALL;
  }
  if (!image) {
    // Written before any mirroring, so the id stays readable on the left wall too.
    label(context, item, isLeft ? [2 + end, fall - height] : [2, CELL_Y / 2 - height]);
    return;
  }
  // A sprite made for the left wall is drawn as it is, another one is mirrored. With dx = 0 and sw
  // = 60 both cover −60 to 0.
  const hasOwnSide = isLeft && sprite.angle === 1;
  if (isLeft && !hasOwnSide) context.scale(-1, 1);
  glow(context, shadowColor, GLOW_ON_WALL);
  const { sx, sy, sw, sh, dx, dy } = sprite;
  context.drawImage(image, sx, sy, sw, sh, hasOwnSide ? -dx - sw : -dx, -dy - height, sw, sh);
}

function paintOnFloor(
  context: CanvasRenderingContext2D,
  item: RoomItem,
  sprite: AvatarSprite,
  { image, angle, outline, shadowColor }: State & { angle: number },
): void {
  const { sx, sy, sw, sh, dx, dy } = sprite;
  const isMirrored = (angle & 1) === 1 && sprite.angle !== angle;
  // The left edge as seen on the canvas, for frame and label, which are drawn unmirrored. With dx
  // = 30 and sw = 100 the picture spans −30 to 70, and mirrored −70 to 30, so `left` is −70.
  const left = isMirrored ? dx - sw : -dx;
  const isCarpet = item.hasFlag(RoomItemFlag.CARPET);
  if (outline || !image) {
    frame(context, Boolean(image), () => {
      // A carpet lies flat, so its frame follows the cells it covers and not the rectangle of its
      // picture.
      if (isCarpet) trace(context, footprint(item, angle));
      else context.rect(left, -dy, sw, sh);
    });
    context.globalAlpha = HELD_ON_FLOOR;
  }
  if (!image) {
    label(context, item, isCarpet ? [0, 0] : [left + 2, -dy]);
    return;
  }
  if (isMirrored) context.scale(-1, 1);
  // Before the glow is set, or the ellipse would glow as well.
  if (item.hasFlag(RoomItemFlag.OBJECT_SHADOW)) shade(context);
  glow(context, shadowColor, GLOW_ON_FLOOR);
  if (item.hasFlag(RoomItemFlag.FENBY)) {
    // Takes the picture's full width and height as the source and scales it to sw by sh, where
    // other items cut out a part of that size.
    context.drawImage(image, sx, sy, image.width, image.height, -dx, -dy, sw, sh);
  } else {
    context.drawImage(image, sx, sy, sw, sh, -dx, -dy, sw, sh);
  }
}

/**
 * Corners in order around the shape. An item of 2 by 1 cells gives (0, 0), (2 · CELL_X, 2 ·
 * CELL_Y), (CELL_X, 3 · CELL_Y) and (−CELL_X, CELL_Y).
 */
function footprint(item: RoomItem, angle: number): Point[] {
  const [lenX, lenY] = [item.getLenX(angle), item.getLenY(angle)];
  return [
    [0, 0],
    [CELL_X * lenX, CELL_Y * lenX],
    [CELL_X * (lenX - lenY), CELL_Y * (lenX + lenY)],
    [-CELL_X * lenY, CELL_Y * lenY],
  ];
}

/** On the ground of a single cell. */
function shade(context: CanvasRenderingContext2D): void {
  context.beginPath();
  context.ellipse(0, CELL_Y + 0.5, 29, 14.5, 0, 0, 2 * Math.PI);
  context.fillStyle = 'rgba(0,0,0,.1)';
  context.fill();
}

/**
 * Stays in force for whatever is drawn afterwards, until the context is restored.
 */
function glow(context: CanvasRenderingContext2D, colour: string | undefined, blur: number): void {
  if (!colour) return;
  context.shadowColor = colour;
  context.shadowBlur = blur;
}

/** White on a dark edge, so that it is seen on every ground. */
function frame(context: CanvasRenderingContext2D, hasPicture: boolean, path: () => void): void {
  // The same path is stroked twice: 5 px over 8 px leaves 1.5 px of the dark line on either side.
  context.beginPath();
  path();
  context.lineJoin = 'miter';
  context.globalAlpha = 0.3;
  context.lineWidth = 8;
  context.strokeStyle = 'black';
  context.stroke();
  context.globalAlpha = 0.8;
  context.lineWidth = 5;
  context.strokeStyle = hasPicture ? 'white' : 'red';
  context.stroke();
}

/** Adds a closed shape to the current path. */
export function trace(context: CanvasRenderingContext2D, points: readonly Point[]): void {
  // Neither begins a path nor paints it, so the caller must do both.
  for (const [i, [x, y]] of points.entries()) {
    if (i === 0) context.moveTo(x, y);
    else context.lineTo(x, y);
  }
  context.closePath();
}

function label(context: CanvasRenderingContext2D, item: RoomItem, [x, y]: Point): void {
  const text = String(item.getSaveTypePart());
  // Moves the origin for good; the restore in `paintRoomItem` takes it back.
  context.translate(x, y);
  context.textBaseline = 'top';
  context.font = '20px sans-serif';
  context.fillStyle = 'rgba(0,0,0,0.5)';
  context.fillRect(0, 0, context.measureText(text).width, LABEL_HEIGHT);
  context.fillStyle = 'white';
  context.fillText(text, 0, 0);
}
