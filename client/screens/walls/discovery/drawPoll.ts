/*
 * Draws the answers of a poll onto its tile, from JSON that holds them under the keys p0 to p3.
 * The content is parsed first, then the tile gets its classes, then one element is added for each
 * answer. Where parsing fails, the tile stays as it was and the content is logged.
 */
import type { TileRecord } from '../../../../contract/walls.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { getThumbnailUrl } from '../../../players/image/imageUrls.ts';
import { LookBookController } from '../../lookbook/LookBookController.ts';
import { fillWithTags, showPicture } from './drawings.ts';

/** An answer: words, or with `i` the picture of that number, or a look where `s` holds one. */
interface Answer {
  i?: number;
  s?: string;
}

const PLACES = ['p0', 'p1', 'p2', 'p3'];
const LONGEST_ANSWER = 30;

/** Up to four answers of a poll. */
export function drawPoll($tile: ElementSet, { cs }: TileRecord): void {
  const options = optionsIn(cs);
  if (!options) return;
  // Missing places drop out, so the numbers follow the answers that are there and not their keys.
  const answers = PLACES.flatMap((place) => options[place] ?? []);
  // The first answer decides for the whole tile; a poll without answers counts as one of words.
  const isOfWords = answers[0]?.i === undefined;
  $tile.addClass('poll').toggleClass('textpoll', isOfWords).toggleClass('twooptions', !options['p2']);
  for (const [place, answer] of answers.entries()) $tile.append(showAnswer(answer, place + 1));
}

function optionsIn(content: string): Record<string, Answer | undefined> | undefined {
  try {
    // The check keeps out JSON that parses but is no object, such as "null" or a list.
    if (content.startsWith('{')) return JSON.parse(content) as Record<string, Answer>;
  } catch {
    // told below
  }
  console.log(`Invalid poll options Json = ${content}`);
  return undefined;
}

function showAnswer({ i: imageId, s: words = '' }: Answer, number: number): ElementSet {
  const $answer = $new('div', `disco-option option${number}`);
  if (imageId === undefined) {
    const $words = fillWithTags($new('span'), words.slice(0, LONGEST_ANSWER));
    return $answer.append($new('b', '', `${number}. `)).append($words);
  }
  $answer.addClass('image').append($new('b', '', String(number)));
  // A look wins over the picture: `i` alone shows the picture, `i` with a filled `s` shows the
  // look.
  if (words) LookBookController.get().getLookContent($answer, words);
  else showPicture($answer, getThumbnailUrl(imageId));
  return $answer;
}
