import { slot } from '../../framework/slot.ts';

export interface Rules {
  /** The short rules, with a way to the full ones. */
  openShort(): void;
  openSupport(): void;
  /** Asks for the five rules of uploads one by one, or all at once; whoever closes the quiz uploads nothing. */
  openUploadQuiz(
    kind: 'one by one' | 'all at once',
    isVideo: boolean,
    onAccept: () => void,
    onDecline?: () => void,
  ): void;
}

export const rules = slot<Rules>();
