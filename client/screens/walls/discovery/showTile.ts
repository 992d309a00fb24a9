import type { TileRecord } from '../../../../contract/walls.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { KINDS } from './kinds.ts';

/** One square of the discovery page. A place without a tile stays free. */
export function showTile(tile: TileRecord | null, isLarge: boolean): ElementSet {
  const $tile = $new('div', 'discoverypage-item').toggleClass('large', isLarge);
  const kind = tile && KINDS[tile.t];
  if (!kind) return $tile.addClass('empty');
  kind.draw($tile, tile, isLarge);
  const sign = kind.sign?.(tile);
  if (sign) $tile.append($new('i', `discoverypage-sign icon icon-${sign}`));
  if (!kind.press) return $tile;
  // It lies over all but the hashtags, which lead somewhere else.
  const $button = $new('button', 'discoverypage-open').on('click', () => kind.press?.(tile));
  return $tile.append($button.attr('aria-label', kind.name(tile)));
}
