import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';

export const paragraph = (words: TextId | string, classes = ''): ElementSet =>
  $new('p', classes, typeof words === 'string' ? words : Lumt.get(words));

export const band = (title: TextId): ElementSet => $new('div', 'band').append($new('h3', '', Lumt.get(title)));

/** A page of one section, with the way back to all of them. */
export function makeView$(name: string, title: TextId, onBack: () => void): ElementSet {
  const $back = $new('button', 'close-disc back-disc').attr('aria-label', Lumt.get(6108)).on('click', onBack);
  const $head = $new('header', 'framed-head').append($new('h2', '', Lumt.get(title)));
  return $new('div', `accountSettings-view accountSettings-view-${name}`).append($back).append($head);
}

/** Day, month and year, as a calendar at Greenwich has them. */
export function formatDay(seconds: number): string {
  const day = new Date(seconds * 1000);
  return [day.getUTCDate(), day.getUTCMonth() + 1, day.getUTCFullYear()].join('/');
}
