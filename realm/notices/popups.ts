import type { Pushes } from '../../contract/messages.ts';
import { text, type TextId } from '../framework/text.ts';

/** Pop-ups that a button asks for by number. */
export const Popup = { WORD_OF_THE_DAY: 1 } as const;

/** Trigger of a pop-up that the player has asked for: it can be closed at once, and closing it asks for nothing more. */
export const ASKED_FOR = 2;

const WORDS: readonly TextId[] = [
  5801, 5802, 5803, 5804, 5805, 5806, 5807, 5808, 5809, 5810, 5811, 5812, 5813, 5814, 5815, 5816, 5817, 5818, 5819,
  5820, 5821, 5822, 5823, 5824, 5825, 5826, 5827, 5828,
];

/** The client counts down in the innermost element until the pop-up can be closed. */
export const COUNTER = '<div class="closeBtn-spinner"><div class="closeBtn-counter"></div></div>';

/** A pop-up as it looks on a day, given in Unix seconds. */
export function popup(id: number, now: number): Pushes['show.popup'] | undefined {
  if (id !== Popup.WORD_OF_THE_DAY) return undefined;
  const word = WORDS[Math.floor(now / 86_400) % WORDS.length] ?? 5801;
  return { p: 'fixedsize', t: ASKED_FOR, h: `${COUNTER}<p class="largeText">${text(word)}</p>` };
}
