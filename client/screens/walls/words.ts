import { $, type Elements } from '../../framework/dom/ElementSet.ts';
import { insertInertMarkup } from '../../framework/dom/insertInertMarkup.ts';
import { markHashtags } from '../hashtags/markHashtags.ts';

/** By this the guides say that their words are markup. */
const MARKUP = /nofilter=(["']?)true\1/i;

/** Shows what a player has written, as it was typed, with hashtags to press. */
export function fillWithWords(element: Elements, words: string): void {
  $(element).text(words);
  if (words.includes('#')) markHashtags(element);
}

/** Shows what a guide has written. */
export function fillWithGuidesWords(element: Elements, words: string): void {
  if (!MARKUP.test(words)) {
    fillWithWords(element, words);
    return;
  }
  insertInertMarkup(element, words);
  markHashtags(element);
}

/** Roughly the words that are read of what a guide has written: its markup takes no room. */
export const readableWords = (words: string): string =>
  MARKUP.test(words) ? words.replaceAll(/<br\b[^>]*>|<\/(?:p|div|li)>/gi, '\n').replaceAll(/<[^>]*>/g, '') : words;
