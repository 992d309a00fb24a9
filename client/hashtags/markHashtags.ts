import { $, $new, type Elements } from '../framework/dom/ElementSet.ts';
import { hashtagPage } from './hashtagPage.ts';

/** Letters from here on were added to Unicode after version 6.0. Servers, which search by hashtags, don't count them. */
const LATER_LETTERS =
  '\\u037F\\u0528-\\u052F\\u0560\\u0588\\u05EF\\u0860-\\u086A\\u0870-\\u0887\\u0889-\\u088F\\u08A0-\\u08C9\\u0978\\u0980' +
  '\\u09FC\\u0AF9\\u0C34\\u0C5A\\u0C5C\\u0C5D\\u0C80\\u0CDC\\u0CDD\\u0D04\\u0D54-\\u0D56\\u0D5F\\u0E86\\u0E89\\u0E8C' +
  '\\u0E8E-\\u0E93\\u0E98\\u0EA0\\u0EA8\\u0EA9\\u0EAC\\u0EDE\\u0EDF';

/** Digits, the underscore, Korean, and the letters of all alphabets up to the Tibetan one. */
const CHARACTER = `(?:[0-9_\\u3131-\\u3163\\uAC00-\\uD7A3]|(?![${LATER_LETTERS}])(?=[A-\\u0F8C])\\p{L})`;

/** A word after a "#" that stands at the start or behind white space. */
const HASHTAG = new RegExp(`(?<=^|\\s)#${CHARACTER}+`, 'gu');

/** What begins a new line: the words before it don't touch those behind it. */
const LINES = 'br, p, div, li, h1, h2, h3, h4, h5, h6, td, th';

/**
 * Turns the hashtags in an element's words into links, whatever markup stands around them. Fill the element first:
 *
 *     markHashtags($words.text(post.text));
 */
export function markHashtags<Marked extends Elements>(elements: Marked): Marked {
  for (const element of $(elements)) {
    const all = document.createTreeWalker(element, NodeFilter.SHOW_ELEMENT | NodeFilter.SHOW_TEXT);
    const texts: [text: Text, before: string][] = [];
    let before = '';
    while (all.nextNode()) {
      const node = all.currentNode;
      if (node instanceof Text) {
        texts.push([node, before]);
        before = node.data.slice(-1) || before;
      } else if ((node as Element).matches(LINES)) before = '';
    }
    for (const [text, last] of texts) markText(text, last);
  }
  return elements;
}

/** `before` is the character that the reader sees before the text. */
function markText(text: Text, before: string): void {
  const words = before + text.data;
  const pieces: (string | Node)[] = [];
  let from = before.length;
  for (const { 0: hashtag, index } of words.matchAll(HASHTAG)) {
    if (index < before.length) continue;
    const $link = $new('a', 'hashtag', hashtag).attr('href', `?${hashtagPage(hashtag.slice(1))}`);
    pieces.push(words.slice(from, index), ...$link);
    from = index + hashtag.length;
  }
  if (pieces.length > 0) text.replaceWith(...pieces, words.slice(from));
}
