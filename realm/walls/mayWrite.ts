import { accountOf } from '../accounts/accounts.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import type { Store } from '../store.ts';
import { judgeWords } from '../words/words.ts';

/** Put behind the question of every poll by the client, and no words of the player's own. */
const POLL_HASHTAG = text(2584);

/** Refuses words that the filter stops, and any words of players in Tesku Lite. Posts and comments name the filter differently. */
export function checkWords(store: Store, player: number, words: string[], stopped: 'aiblocked' | 'textblocked'): void {
  for (const line of words) {
    const judged = judgeWords(line.replace(POLL_HASHTAG, ''), accountOf(store, player));
    if (!judged) continue;
    const { errorHeader, errorText } = judged;
    if (judged.by === 'lite') throw refusal<'walls.post.publish'>({ missingPerm: true, errorText });
    throw refusal<'walls.post.publish'>({ [stopped]: true, errorHeader, errorText });
  }
}
