/*
 * Fills the strip of badges and opens the badge book from the button at its end. Badges without a
 * known text or picture are left out of the strip, and places that stay free get a blank. A press
 * on a badge opens the card for that one alone.
 */
import { AchievementCategory } from '../../../../contract/codes/accounts.ts';
import type { ProfileAnswer } from '../../../../contract/profile.ts';
import { $new } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { part } from '../../../framework/pages/template.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import { BadgeBookController } from '../badges/BadgeBookController.ts';
import { openCardOverlay } from '../badges/openCardOverlay.ts';
import { createBadge$ } from '../badges/createBadge.ts';
import { getTextForBadge, isKnown } from '../badges/badgeTexts.ts';
import type { ProfileView } from '../ProfileView.ts';

const PLACES = { phone: 3, other: 6 };

/** The newest badges, and the way to all of them. */
export function initBadges({ $header }: ProfileView, { badges, achievements }: ProfileAnswer): void {
  const $strip = part($header, '.profile-badges');
  const $book = part($strip, '.profile-book').on('click', () => {
    // The book gets the whole list, including badges the strip leaves out.
    if (!EventUtil.clickSpam()) new BadgeBookController(badges, AchievementCategory.TUTORIAL, achievements);
  });
  const known = badges.filter(([id]) => isKnown(id));
  const places = PLACES[LayoutTarget.w320.isActive() ? 'phone' : 'other'];
  // Counts places and not badges: with 4 known badges and 6 places two blanks follow, and of 9
  // known ones the first 6 are shown, in the order of the answer.
  for (let i = 0; i < places; i++) {
    const badge = known[i];
    if (!badge) {
      $book.before($new('span', 'profile-badge profile-noBadge'));
      continue;
    }
    const [id, grade] = badge;
    const $badge = $new('button', 'profile-badge').attr('aria-label', getTextForBadge(id, grade)[0]);
    $badge.append(createBadge$(id, grade)).on('click', () => {
      if (!EventUtil.clickSpam()) openCardOverlay([badge], false);
    });
    // Inserting just ahead of the book button keeps the order, as each new badge lands behind the
    // previous one.
    $book.before($badge);
  }
}
