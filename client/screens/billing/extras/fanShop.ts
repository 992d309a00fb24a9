/*
 * Builds the section of Extras whose button opens the fan shop for the player's realm.
 */
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { settings } from '../../../framework/start/settings.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { LinkButtonUtil } from '../../../players/links/LinkButtonUtil.ts';

const getFanShopTemplate$ = template('.section.merc');

/** The way to the fan shop, which lies outside and costs real money. */
export function makeFanShop$(): ElementSet {
  const $section = getFanShopTemplate$();
  const shops: Partial<Record<string, string>> = settings.fanShops;
  // A realm without a shop of its own gets the `dk` one. The address is settled when the section
  // is made, not at the press.
  const address = shops[RealmUtil.get().getRealmNameLowerCase()] ?? settings.fanShops.dk;
  part($section, '.skyButton').on('click', () => LinkButtonUtil.openUrl(address));
  return $section;
}
