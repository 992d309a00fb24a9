import { HASHTAG } from '../../../contract/hashtags.ts';
import { $, $new, type Elements } from '../../framework/dom/ElementSet.ts';
import { hashtagPage } from './hashtagPage.ts';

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
  for (const { 1: space = '', 2: hashtag = '', index } of words.matchAll(HASHTAG)) {
    const start = index + space.length;
    if (start < before.length) continue;
    const $link = $new('a', 'hashtag', hashtag).attr('href', `?${hashtagPage(hashtag.slice(1))}`);
    pieces.push(words.slice(from, start), ...$link);
    from = start + hashtag.length;
  }
  if (pieces.length > 0) text.replaceWith(...pieces, words.slice(from));
}
