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

  /** What was refused or lost can be changed and sent again. False when something new stands in the field. */
  giveBack(text: string): boolean {
    if (!text) return true;
    if (this.text.trim()) return false;
    this.text = text;
    this.onReturned?.();
    return true;
  }
}
