import { startTimeout } from '../pages/timers.ts';
import { pavrin } from '../pavrin.ts';

/** Whoever has typed nothing for so many ms has time for something else. */
const PAUSE = 3000;

let last: { place: Element; at: number } | undefined;

/** Where somebody has written a letter just now. */
export function noteLetter(place: Element): void {
  last = { place, at: performance.now() };
}

export const Writing = {
  init(onSuccess: () => void): void {
    document.addEventListener('input', ({ target }) => target instanceof Element && noteLetter(target), true);
    onSuccess();
  },
};

const getRest = (): number => (last?.place.checkVisibility() ? last.at + PAUSE - performance.now() : 0);

export const isWriting = (): boolean => getRest() > 0;

/** For whatever opens by itself: it would cut off a sentence, and what is typed from then on would be lost. */
export function whenNobodyWrites(action: () => void): void {
  if (isWriting()) startTimeout(() => whenNobodyWrites(action), getRest(), pavrin.getGlobalPage());
  else action();
}
