/*
 * Finds the two players of the secret by name and stores the message in which one tells the other
 * the code. Message and chat take the code from the same constant, so they agree.
 */
import { ChatMessageType } from '../../../../contract/codes/chat.ts';
import { keepMessage } from '../../../one2one/messages.ts';
import type { Store } from '../../../store.ts';

/** A chat behind a code, and who has been told it. */
export const SECRET = { host: 'Acorn Pilot', guest: 'Fern Whistle', pin: 7310 };

const HOURS_AGO = 2;

/**
 * Only the realm's own players count, so a person with the same name is not found.
 */
const ownPlayer = (store: Store, name: string): number | undefined =>
  store.numbers('select id from accounts where name = ? and is_own = 1', name)[0];

export const secretHost = (store: Store): number | undefined => ownPlayer(store, SECRET.host);

export function tellSecret(store: Store, now: number): void {
  const [from, to] = [secretHost(store), ownPlayer(store, SECRET.guest)];
  if (from === undefined || to === undefined) return;
  const text = `There is a chat in my forest, with a PIN code: ${SECRET.pin}. Come in when you like! The pumpkins are on the left.`;
  keepMessage(store, now - HOURS_AGO * 3600, { from, to, type: ChatMessageType.TEXT, text });
}
