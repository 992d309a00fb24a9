/*
 * Draws the answers of a poll in small, as text or as pictures by the type of the poll. What an
 * earlier call has drawn is removed first, so calls do not pile up, and a record without a poll or
 * with no options just clears the place.
 */
import { PollType } from '../../../contract/codes/walls.ts';
import { paintAnswer } from '../creationflows/paintAnswer.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import type { Poll } from '../creationflows/PollFieldController.ts';
import type { ContentRecord } from './ContentRecord.ts';

function answersOf({ pollType, pollOptions }: Poll): ElementSet {
  const $answers = $new('div', 'create-content-answers');
  for (const option of pollOptions) {
    const $answer = $new('span', 'create-content-answer').appendTo($answers);
    if (pollType === PollType.TEXT) $answer.text(option);
    else paintAnswer($answer.addClass('create-content-answer-picture'), option);
  }
  return $answers;
}

/** Shows the answers of a poll that was begun, in small behind all else in the field. */
export function showAnswers($tags: ElementSet, { poll }: ContentRecord): void {
  $tags.parent().children('.create-content-answers').remove();
  if (poll?.pollOptions.length) $tags.before(answersOf(poll));
}
