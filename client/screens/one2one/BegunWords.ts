import type { Recepient } from './slot.ts';

/** What is being written in a chat. It is still there when the chat is opened again. */
export class BegunWords {
  static readonly #chats = new Map<string, BegunWords>();

  text = '';
  /** Tells the field of the open chat. */
  onReturned: (() => void) | undefined;

  static of({ id, isGroup }: Recepient): BegunWords {
    const key = `${isGroup ? 'g' : ''}${id}`;
    const words = BegunWords.#chats.get(key) ?? new BegunWords();
    BegunWords.#chats.set(key, words);
    return words;
  }

  /** A message that was refused can be changed and sent again, unless something new stands in the field. */
  giveBack(text: string): void {
    if (!text || this.text.trim()) return;
    this.text = text;
    this.onReturned?.();
  }
}
