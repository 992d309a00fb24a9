import { AvatarSprite } from '../../../contract/AvatarSprite.ts';
import type { Mat3 } from '../../../contract/Mat3.ts';
import type { Figure } from '../../../contract/skeleton.ts';
import { AvatarItemFactory } from './AvatarItemFactory.ts';
import type { AvatarPaintTarget } from './AvatarPaintTarget.ts';
import { AVATAR_BASE_X, AVATAR_BASE_Y } from './frame.ts';

const LARGEST_ZOOM = 3;

/** Shown where an item has no pieces of its own. */
const WHOLE_FIGURE = new AvatarSprite(-AVATAR_BASE_X, -AVATAR_BASE_Y, 600, 700, 0, 0);

/** What makes an item fill the picture, in one pose. */
export interface Zoom {
  pose: string;
  matrix: Mat3;
  box: AvatarSprite;
  scale: number;
}

export function zoomOnItem(aiid: number | undefined, target: AvatarPaintTarget, pose: string, figure: Figure): Zoom {
  if (aiid === undefined) throw new Error('Warning: No item to zoom on. zoomAiid=undefined');
  const item = AvatarItemFactory.get().getItem(aiid);
  if (!item) throw new Error(`Warning: Unable to find item to zoom on. zoomAiid=${aiid}`);

  const bounds = item.getBounds(target.sceneMatrix, pose, figure);
  const box = bounds.sw > 0 && bounds.sh > 0 ? bounds : WHOLE_FIGURE;
  const [width, height] = [target.getWidth(), target.getHeight()];
  const scale = Math.min(LARGEST_ZOOM, width / box.sw, height / box.sh);
  const matrix = target.sceneMatrix
    .clone() // which is mirrored, so that x runs to the left
    .translate((box.sw * scale - width) / 2, (height - box.sh * scale) / 2)
    .scale(scale, scale)
    .translate(box.sx, -box.sy);
  return { pose, matrix, box, scale };
}

/** For developers: what the picture is zoomed on, and how far. */
export function outlineZoom(context: CanvasRenderingContext2D, { matrix, box, scale }: Zoom): void {
  matrix.setTransformContext(context);
  context.strokeStyle = 'red';
  context.strokeRect(-box.sx, box.sy, -box.sw, box.sh);
  context.resetTransform();
  Object.assign(context, { fillStyle: 'white', shadowColor: 'black', shadowBlur: 2 });
  Object.assign(context, { font: '20px sans-serif', textBaseline: 'top' });
  context.fillText(`${Math.floor(scale * 100)}%`, 0, 0, context.canvas.width);
}
