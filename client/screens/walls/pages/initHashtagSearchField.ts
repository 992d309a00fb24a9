import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { topbar } from '../../topbar/slot.ts';

export const getHashtagSearchFieldTemplate$ = template('.hashtag-search-wrapper');

const GLOBAL_WALL = '/walls/wallg.fjor';
const DISCOVERY = '/walls/walld.fjor';

/** The first word of what was typed, without its "#". */
const tagIn = (typed: string): string => typed.trim().replace(/^#/, '').split(' ')[0] ?? '';

/**
 * The field that searches for a hashtag. Its button always leads to the global wall; the enter key stays on the page where
 * the field stands.
 */
export function initHashtagSearchField$(isDiscovery: boolean, searchHashTag?: string | null): ElementSet {
  const $search = getHashtagSearchFieldTemplate$();
  const $field = part($search, 'input').val(searchHashTag ?? '');
  const page = isDiscovery ? DISCOVERY : GLOBAL_WALL;
  const search = (where: string) => {
    const tag = tagIn($field.val());
    if (tag) pavrin.navigateTo(`${where}&hashtag=${encodeURIComponent(tag)}`);
  };
  part($search, '.hashtag-search-btn').on('click', () => search(GLOBAL_WALL));
  $search.on('submit', (event) => {
    event.preventDefault();
    search(page);
  });
  part($search, '.hashtag-search-clear').on('click', () => {
    if (searchHashTag) pavrin.navigateTo(page);
    else $field.val('').get()?.focus();
  });
  $field.on('focus', () => topbar.current?.setFloatingTopBarAlwaysOpen(true));
  $field.on('blur', () => topbar.current?.setFloatingTopBarAlwaysOpen(false));
  return $search;
}
