import { $, type Elements } from '../dom/ElementSet.ts';

const fits = (area: HTMLElement): boolean => area.scrollHeight <= area.clientHeight;

/** The text that each area was last measured with, and how wide it was. */
const measured = new WeakMap<HTMLTextAreaElement, { text: string; width: number }>();

/** Text that was only added to needs no fewer rows: whoever types is spared the search for them. */
function mayHaveShrunk(area: HTMLTextAreaElement): boolean {
  const before = measured.get(area);
  const [text, width] = [area.value, area.clientWidth];
  measured.set(area, { text, width });
  return !before || width !== before.width || !text.startsWith(before.text);
}

/** Gives a text area as many rows as its text needs, at most `maxRows` where that is above 0; then it scrolls. */
export function expandTextArea(textArea: Elements, maxRows: number): void {
  const area = $(textArea).get();
  if (!(area instanceof HTMLTextAreaElement) || area.clientHeight === 0) return; // hidden: there is nothing to measure
  const before = area.rows;
  const limit = maxRows > 0 ? maxRows : Infinity;
  if (mayHaveShrunk(area)) while (area.rows > 1 && fits(area)) area.rows--;
  while (!fits(area) && area.rows < limit) {
    const height = area.clientHeight;
    area.rows++;
    if (area.clientHeight === height) break; // its height is set by a style, more rows change nothing
  }
  if (area.rows >= limit && !fits(area)) area.style.overflow = 'auto';
  if (area.rows !== before) $(area).trigger('textAreaChange');
}
