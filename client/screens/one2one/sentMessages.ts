import { pavrin } from '../../framework/pavrin.ts';
import { SentWords } from '../../framework/util/SentWords.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { BegunWords } from './BegunWords.ts';
import type { ChatOverlayConfig } from './ChatOverlayConfig.ts';
import type { Recepient } from './slot.ts';

/** Among so many messages those that were just sent can be found. */
const NEWEST = 50;

const sent = new SentWords<{ to: Recepient; text: string }>('sent_messages');

/** Keeps what goes into a chat until the function that this returns is called: there is an answer. */
export const keepWords = (to: Recepient, text: string | null): (() => void) =>
  text ? sent.send({ to, text }).settle : () => undefined;

/**
 * What an earlier run has sent into a chat without an answer, and what the chat doesn't have, stands in its field again. To
 * be called before the chat is read: the server counts from the last time that it began.
 */
export function returnLostWords(
  { id, isGroup }: Recepient,
  { chatSystemHandle }: Pick<ChatOverlayConfig, 'chatSystemHandle'>,
): void {
  const left = sent.getLeft().filter(({ words: { to } }) => to.id === id && to.isGroup === isGroup);
  if (left.length === 0) return;
  pavrin.getGlobalPage().pipeRequest(
    `${chatSystemHandle}.chatmsg.get`,
    { recepientId: id, index: 0, amount: NEWEST, reinit: true },
    (_handle, { messages }) => {
      const arrived = messages.filter(({ fromAccountId }) => ClientContext.get().isOwnAccount(fromAccountId));
      const lost = left.filter(({ words: { text }, canBeFrom }) => {
        const place = arrived.findIndex((message) => message.text === text && canBeFrom(message.created));
        if (place >= 0) arrived.splice(place, 1); // the same words may have been sent twice
        return place < 0;
      });
      const isBack = BegunWords.of({ id, isGroup }).giveBack(lost.map(({ words }) => words.text).join(' '));
      if (isBack) for (const { settle } of left) settle(); // else another time
    },
    () => true, // asked again when the chat is next opened
  );
}
