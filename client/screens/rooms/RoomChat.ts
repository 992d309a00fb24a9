import type { RoomPlacedAvatar } from './RoomPlacedAvatar.ts';

/** Left, top, right and bottom of what can be painted on, counted from the back corner of the floor. */
export type PaintBounds = readonly [left: number, top: number, right: number, bottom: number];

/** The chat that is going on in a room: who stands where, and what they say. */
export interface RoomChat {
  /** Whether the player is one of the guests. */
  isJoined(): boolean;
  getRoomPlacedAvatars(): readonly RoomPlacedAvatar[];
  getAvatarOnFloorGridPos(gridX: number, gridY: number): RoomPlacedAvatar | undefined;
  /** The player has walked there. */
  sendAvatarMoveTo(gridX: number, gridY: number, angle: number): void;
  paintSpeechBubbles(context: CanvasRenderingContext2D, bounds: PaintBounds): void;
}
