import type { RoomItemInteractionType } from '../../../contract/codes/items.ts';
import type { Footprint, Point } from './grid.ts';
import type { RoomPaintParams } from './RoomPaintParams.ts';

/** Around what can be pressed. */
export const GLOW = '#fff0b8';

/** Something or somebody who stands in a room. */
export interface Placed extends Footprint {
  readonly angle: number;
  /** Whole for things and Fenbys, and a half more for players. */
  getUniqueId(): number;
  getInteractionType(): RoomItemInteractionType;
  /** What a press on its sign does. */
  doAction(): void;
  /** It is pressed where both of these are true. */
  isSpriteDrawnHere(x: number, y: number): boolean;
  insideItemBox(x: number, y: number): boolean;
  /** Where its sign hangs. */
  getBubbleOrigin(): Point;
  paint(context: CanvasRenderingContext2D, params: RoomPaintParams): void;
}
