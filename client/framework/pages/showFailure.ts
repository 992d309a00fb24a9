import { $, $new } from '../dom/ElementSet.ts';

/** Tells in the place of a page that it can't be shown, and offers another try. */
export function showFailure(words: string, label: string, retry: () => void): void {
  const button = $new('button', 'zbtn', label).on('click', retry);
  $('#contentarea')
    .empty()
    .append($new('p', 'load-failure patch', words).append(button));
}
