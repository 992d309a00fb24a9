import { UploadQuiz } from '../../../contract/image.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { rules } from '../rules/slot.ts';
import type { Attempt } from './Attempt.ts';

/** Opens the quiz that the server wants. Whoever closes it uploads nothing. */
export function openQuiz(quiz: UploadQuiz | undefined, isVideo: boolean, onAccept: () => void): void {
  if (quiz === UploadQuiz.ONE_BY_ONE) rules.current?.openUploadQuiz('one by one', isVideo, onAccept);
  if (quiz === UploadQuiz.ALL_AT_ONCE) rules.current?.openUploadQuiz('all at once', isVideo, onAccept);
}

/** Goes on once the player has shown that they know the rules of pictures, which the server doesn't ask each time. */
export function askForRules(attempt: Attempt, onAccept: () => void): void {
  const goOn = () => {
    if (!attempt.isGivenUp()) onAccept();
  };
  pavrin.getPage().pipeRequest(
    'image.get.overlay',
    {},
    (_handle, { overlay }) => {
      if (overlay === UploadQuiz.NONE) goOn();
      else openQuiz(overlay, false, goOn);
    },
    () => attempt.fail({ errorText: Lumt.get(1138), isInline: true }),
  );
}
