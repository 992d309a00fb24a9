/**
 * Where words of players may go, and how. Nothing else is needed, and nothing else is safe:
 * - into an element: `$(element).text(words)`
 * - into an attribute: `$(element).attr(name, words)`, never by joining markup
 * - into markup, such as the text of a dialog: `filterHTML(words)`
 * - markup that a server has written: `insertInertMarkup(element, markup)`
 * - an address into a style: `cssAddress(address)`
 * - an address to open: `LinkButtonUtil.openUrl`, which refuses what would run as script
 */

/** The words as markup that shows them. Quotes stay, so it is of no use inside an attribute. */
export function filterHTML<Words extends string | null | undefined>(words: Words): Words | string {
  return words ? words.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;') : words;
}

/** `url(...)` for a style, whatever the address holds. */
export function cssAddress(address: string): string {
  return `url("${address.replace(/["\\\n\r\f]/g, (character) => `\\${character.charCodeAt(0).toString(16)} `)}")`;
}

/** Whether opening the address would run it as script in our page. Browsers skip white space and control characters. */
export function runsAsScript(address: string): boolean {
  // oxlint-disable-next-line no-control-regex -- these are the very characters that hide a scheme
  return /^(javascript|vbscript|data):/i.test(address.replace(/[\u0000-\u0020]/g, ''));
}
