import { ChatMessageType } from '../../contract/codes/chat.ts';
import type { Call } from '../framework/Call.ts';
import { refusal } from '../framework/Refusal.ts';
import { findMessage } from './messages.ts';

const { TEXT, VIDEO, USERVIDEO, IMAGE, LOOK } = ChatMessageType;
const BY_PLAYERS: ChatMessageType[] = [TEXT, VIDEO, USERVIDEO, IMAGE, LOOK];

/** Players take back what they wrote themselves. The message keeps its place, and nothing is left of its content. */
export function deleteMessage({ store, player, now }: Call, id: number): void {
  const message = findMessage(store, id);
  if (!message || message.sender !== player || !BY_PLAYERS.includes(message.type)) throw refusal();
  if (message.deleted) return;
  store.run(
    "update messages set type = ?, deleted = ?, words = '', content = '{}', awaits_answer = 0 where id = ?",
    TEXT,
    now,
    id,
  );
}
