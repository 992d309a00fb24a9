import { RoomItemFlag } from '../../contract/roomItemRecord.ts';
import type { RoomItemCategory } from '../../contract/codes/items.ts';
import type { Furnishing } from './furnishing.ts';

export const { CARPET, PATTERN, WALL, WALL_MIRROR } = RoomItemFlag;

/** Things of one kind: its designs by name, and what the room must know of them. */
export interface Category {
  /** As in RoomItemCategory. */
  name: keyof typeof RoomItemCategory;
  /** Flags of every design, as in its catalogue record. */
  flags: number;
  designs: Record<string, Furnishing>;
}
