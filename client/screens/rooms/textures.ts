import type { RoomItemPicture } from './RoomItem.ts';
import { Wall } from './grid.ts';

/** As `transform` of a context takes it. */
type Matrix = readonly [a: number, b: number, c: number, d: number, e: number, f: number];

const patterns = new WeakMap<RoomItemPicture, CanvasPattern>();

/** A picture that goes on and on. */
export function textureOf(context: CanvasRenderingContext2D, image: RoomItemPicture): CanvasPattern | string {
  let pattern = patterns.get(image) ?? null;
  if (!pattern) {
    pattern = context.createPattern(image, 'repeat');
    if (!pattern) return 'transparent'; // an empty picture
    patterns.set(image, pattern);
  }
  return pattern;
}

/** Rows run along the wall, and a whole tile stands on the floor. */
export function wallTexture(wall: number, height: number, isMirrored: boolean, scale = 1): Matrix {
  const along = isMirrored ? -scale : scale;
  const fall = wall === Wall.LEFT && !isMirrored ? -scale / 2 : scale / 2;
  return [along, fall, 0, scale, 0, -scale * height];
}

/** Turned by an eighth and flattened to half its height, as floors are seen. */
export const floorTexture = (scale = 1): Matrix => [scale, scale / 2, -scale, scale / 2, 0, -scale];

/** Fills the current path; the texture lies as the matrix says, the path stays where it is. */
export function fillTexture(
  context: CanvasRenderingContext2D,
  texture: CanvasPattern | string,
  matrix: Matrix,
  opacity = 1,
): void {
  context.save();
  context.transform(...matrix);
  context.globalAlpha = opacity;
  context.fillStyle = texture;
  context.fill();
  context.restore();
}
