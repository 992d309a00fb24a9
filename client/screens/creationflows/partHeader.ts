import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { TextId } from '../../framework/texts/TextId.ts';

/** The heading of a part of the composer, with the button that closes it. */
export function partHeader(title: TextId, onClose: () => void): ElementSet {
  const $close = $new('button', 'close-disc').attr('aria-label', Lumt.get(2315)).on('click', onClose);
  return $new('header', 'create-part-header')
    .append($new('h3', '', Lumt.get(title)))
    .append($close);
}
