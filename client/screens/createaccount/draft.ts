import { keep } from '../../framework/util/keep.ts';
import type { Figure } from './Outfit.ts';

/** A newcomer who isn't there yet. The password is written anew: it stays nowhere. */
interface Draft {
  gender: Figure;
  aiids: number[];
  name: string;
}

const KEY = 'signUpDraft';

/** Phones end pages that lie in the background, and a server may start again: what was made so far waits in the browser's tab. */
export const keepDraft = (draft: Draft): void => keep(sessionStorage, KEY, JSON.stringify(draft));

export const readDraft = (): Draft | null => JSON.parse(sessionStorage.getItem(KEY) ?? 'null') as Draft | null;

export const dropDraft = (): void => sessionStorage.removeItem(KEY);
