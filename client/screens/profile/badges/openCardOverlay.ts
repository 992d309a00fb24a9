import type { Badge } from '../../../../contract/badges.ts';
import { AchievementCategory } from '../../../../contract/codes/accounts.ts';
import { DimmingMode } from '../../../../contract/codes/interface.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { Utils } from '../../../framework/util/Utils.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import { getCategoryFromId, getTextForBadge, isKnown } from './badgeTexts.ts';
import { createBadge$ } from './createBadge.ts';

/** The cards spread into a fan, and fold again before they go, in ms. */
const FAN_TIME = 200;
/** Cards that have come by themselves go by themselves. */
const SHOWN_FOR = 2000;

/** Shows badges as large cards, with `isUnlock` those that the player has just earned. */
export function openCardOverlay(badges: readonly Badge[], isUnlock: boolean): void {
  const known = badges.filter(([id]) => isKnown(id));
  if (known.length === 0) return;
  const page = pavrin.getGlobalPage(); // the page may change meanwhile
  const $cards = $new('div', `badgeCards badgeCards-${known.length}`);
  if (isUnlock) $cards.append($new('h2', 'badgeCards-title', Lumt.get(3314)));
  const $fan = $new('div', 'badgeCards-fan').appendTo($cards);
  for (const badge of known) $fan.append(makeCard$(badge));

  const before = document.activeElement;
  const hdl = OverlayController.get().openOverlay($cards, DimmingMode.ALL, { closesOnBack: !isUnlock });
  // Cards that come by themselves interrupt nobody who is writing.
  if (isUnlock && before instanceof HTMLElement && before.matches('input, textarea')) {
    before.focus({ preventScroll: true });
  }
  const fold = () => {
    $cards.removeClass('isFan');
    startTimeout(() => hdl.closeOnlyThis(), FAN_TIME, page);
  };
  if (known.length > 1) startTimeout(() => $cards.addClass('isFan'), FAN_TIME, page);
  $cards.on('click', () => {
    if (!EventUtil.clickSpam()) fold();
  });
  if (isUnlock) startTimeout(fold, SHOWN_FOR, page);
}

function makeCard$([id, grade]: Badge): ElementSet {
  const category = Utils.getObjectKeyFromValue(AchievementCategory, getCategoryFromId(id)) ?? '';
  return $new('div', `badgeCard badgeCard-${category.toLowerCase()}`)
    .append($new('span', 'badgeCard-ground').append(createBadge$(id, grade)))
    .append($new('b', 'badgeCard-title', getTextForBadge(id, grade)[0]));
}
