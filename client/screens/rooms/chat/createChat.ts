import type { RoomChatPrivacyType } from '../../../../contract/codes/items.ts';
import type { Refusal } from '../../../../contract/messages.ts';
import type { ChatPlace } from './RoomChatSession.ts';

/** Starts a chat in the own room, or changes who may join it. The realm tells everybody, this player too. */
export function createChat(
  { page, editor }: Pick<ChatPlace, 'page' | 'editor'>,
  type: RoomChatPrivacyType,
  pin: number | undefined,
  onRefused: (refusal: Refusal<'room.chat.create'>) => void,
): void {
  const wanted = { rid: editor.getRoom().getRoomId(), type, ...(pin !== undefined && { pin }) };
  page.pipeRequest('room.chat.create', editor.applyLastXYAngleToJso(wanted), undefined, (_handle, refusal) =>
    onRefused(refusal),
  );
}
