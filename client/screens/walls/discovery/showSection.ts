import { DiscoveryPageItemType as Tile } from '../../../../contract/codes/walls.ts';
import type { SectionRecord, TileRecord } from '../../../../contract/walls.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { showTile } from './showTile.ts';

/** So many tiles fill a section when the first one is large. */
const WITH_LARGE = 3;
/** Every so many sections the large tile stands left. */
const LEFT_EVERY = 4;
const FIRST_LEFT = 2;

/** Three cells wide and two high: one large tile with two small ones, or up to six small ones. */
export function showSection({ id, i: tiles }: SectionRecord, hashtag: string | null): ElementSet {
  const $section = $new('div', `discoverypage-section id${id}`).toggleClass('hashtag-search', hashtag !== null);
  if (tiles.length === 0 || isEnd(tiles[0])) return $section.append(showEnd(id, hashtag));
  const hasLarge = tiles.length === WITH_LARGE && hashtag === null;
  $section.toggleClass('left', hasLarge && id % LEFT_EVERY === FIRST_LEFT);
  for (const [place, tile] of tiles.entries()) $section.append(showTile(tile, hasLarge && place === 0));
  return $section;
}

const isEnd = (tile: TileRecord | null | undefined): boolean => !tile || tile.t === Tile.END_OF_FEED;

/** Says that nothing follows, or that nothing was found. */
function showEnd(id: number, hashtag: string | null): ElementSet {
  const words = hashtag === null ? Lumt.get(3035) : id === 0 ? `${Lumt.get(2009)} #${hashtag}` : '';
  const $end = $new('p', 'discoverypage-item end-of-feed');
  return words ? $end.append($new('span', 'mediumText', words)) : $end;
}
