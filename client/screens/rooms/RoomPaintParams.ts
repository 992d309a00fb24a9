import type { Placed } from './Placed.ts';
import type { RoomChat } from './RoomChat.ts';
import type { RoomItemGrabber } from './RoomItemGrabber.ts';
import type { RoomPlacedAvatar } from './RoomPlacedAvatar.ts';

/** How a room is painted. Its owner keeps this record, and changes it between two paintings. */
export interface RoomPaintParams {
  /** Shows neither players nor what they say. */
  isInEditmode?: boolean;
  /** A picture to keep: a sky behind the room, no names, no signs. */
  snapshot?: boolean;
  /** A background: walls and floor, and what hangs or lies flat on them. */
  stripAndCenter?: boolean;
  /** What the player holds while furnishing. */
  itemGrabber?: RoomItemGrabber | undefined;
  /** Who and what shows a sign that can be pressed. */
  actionIndicatorItems?: readonly Placed[] | undefined;
  roomChatSession?: RoomChat | undefined;
  /** The player, as long as they have not joined a chat. */
  localAvatar?: RoomPlacedAvatar | undefined;
}
