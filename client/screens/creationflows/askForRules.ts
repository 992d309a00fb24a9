import { UploadQuiz } from '../../../contract/image.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { rules } from '../rules/slot.ts';
import type { Attempt } from './Attempt.ts';

const KINDS = { [UploadQuiz.ONE_BY_ONE]: 'one by one', [UploadQuiz.ALL_AT_ONCE]: 'all at once' } as const;

/** Opens the quiz that the server wants. Whoever closes it uploads nothing. */
export function openQuiz(
  quiz: UploadQuiz | undefined,
  isVideo: boolean,
  onAccept: () => void,
  onDecline: () => void,
): void {
  if (quiz && rules.current) rules.current.openUploadQuiz(KINDS[quiz], isVideo, onAccept, onDecline);
  else onDecline();
}

/** Goes on once the player has shown that they know the rules of pictures, which the server doesn't ask each time. */
export function askForRules(attempt: Attempt, onAccept: () => void): void {
  const goOn = () => {
    if (!attempt.isOver()) onAccept();
  };
  // Whoever goes to another page meanwhile still waits for the picture.
  pavrin.getGlobalPage().pipeRequest(
    'image.get.overlay',
    {},
    (_handle, { overlay }) => {
      if (overlay === UploadQuiz.NONE) goOn();
      else if (!attempt.isOver()) openQuiz(overlay, false, goOn, () => attempt.cancel());
    },
    () => attempt.fail({ text: 1138 }),
  );
}
