import { $, type Elements } from './ElementSet.ts';
import { plainText } from './plainText.ts';

/** A tag that is more than a bare line break, paragraph, list, heading or emphasis. */
const RICH = /<(?!\/?(?:b|br|em|h[1-6]|i|li|ol|p|strong|ul)\s*\/?>)/i;

let purify: ((markup: string) => Node) | undefined;

/** Brings what cleans rich markup. Nobody waits for it at the first screen, and everybody has it after the log-in. */
export async function loadPurifier(): Promise<void> {
  ({ purify } = await import('./purify.ts'));
}

/**
 * Fills an element with markup in which nothing can run: markup of the server, and whatever may hold words of players
 * that somebody has forgotten to put through `filterHTML`. Before the log-in, rich markup shows its words at once and
 * its looks a moment later.
 */
export function insertInertMarkup(target: Elements, markup: string): void {
  const element = $(target).get();
  if (!element) return;
  if (!RICH.test(markup)) {
    element.innerHTML = markup;
  } else if (purify) {
    element.replaceChildren(purify(markup));
  } else {
    const words = new Text(plainText(markup));
    element.replaceChildren(words);
    loadPurifier().then(
      () => purify && words.replaceWith(purify(markup)),
      (error: unknown) => console.warn('Markup is shown without its looks:', error),
    );
  }
}
