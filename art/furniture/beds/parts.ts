import type { Cloth } from '../../base/cloths.ts';
import type { Palette } from '../furnishing.ts';
import { block, type BlockLook } from '../joinery/boxes.ts';

/** Mattress, pillow, quilt and its turned-down edge. */
export const bedding = (
  x: number,
  y: number,
  width: number,
  depth: number,
  z: number,
  { main, second, thread }: Palette,
  quilt: Pick<Cloth, 'weave' | 'second' | 'thread'> = {},
  look: BlockLook = {},
) =>
  block(x, y, width, depth, z, z + 0.4, '#FFF8EA', { radius: 9, thread: false }) +
  block(x + 0.1, y + depth * 0.12, 0.95, depth * 0.76, z + 0.36, z + 0.7, '#FFFBF2', { radius: 14, thread: second }) +
  block(
    x + 1.5,
    y - 0.04,
    width - 1.46,
    depth + 0.08,
    z - 0.04,
    z + 0.5,
    { main, ...quilt },
    { radius: 11, thread, ...look },
  ) +
  block(x + 1.2, y - 0.04, 0.55, depth + 0.08, z + 0.02, z + 0.57, second, { radius: 9, thread });
