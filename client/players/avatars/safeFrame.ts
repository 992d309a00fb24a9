/*
 * Draws translucent boxes with solid edges, and nothing unless `avatar_safeframe` is switched on.
 * Styles are set between save and restore, so the painting around them keeps its own.
 */
import type { AvatarSprite } from '../../../contract/AvatarSprite.ts';
import { isSwitchedOn } from './switches.ts';

// For developers: where the edges of pictures are, and where a pet's feet belong.

function fillInside(context: CanvasRenderingContext2D, x: number, y: number, width: number, height: number): void {
  context.fillRect(x + 1, y + 1, width - 2, height - 2);
  context.strokeRect(x, y, width, height);
}

export function outlinePicture(context: CanvasRenderingContext2D): void {
  if (!isSwitchedOn('avatar_safeframe')) return;
  const { width, height } = context.canvas;
  context.save();
  Object.assign(context, { fillStyle: 'rgba(255,128,128,.4)', strokeStyle: 'rgba(255,0,0,1)' });
  // Measured in canvas pixels, so it fits the picture's edges only while the context has no
  // transform.
  fillInside(context, 0, 0, width, height);
  context.restore();
}

export function outlinePet(context: CanvasRenderingContext2D, { sx, sy, sw, sh }: AvatarSprite): void {
  if (!isSwitchedOn('avatar_safeframe')) return;
  context.save();
  Object.assign(context, { fillStyle: 'rgba(128,128,255,.4)', strokeStyle: 'blue' });
  fillInside(context, sx, sy, sw, sh);
  context.fillStyle = 'rgb(0,255,0)';
  // Centred on the origin of the pet's frame: x from -20 to 20, y from -2 to 2, before the
  // caller's scale.
  context.fillRect(-20, -2, 40, 4);
  context.restore();
}
