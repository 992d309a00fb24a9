import type { Badge } from '../../../../contract/badges.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../../framework/dom/safeText.ts';
import { cdnWrapUrl } from '../../../framework/start/cdnWrapUrl.ts';

/** Badges above this number have grades. */
const LAST_WITHOUT_GRADE = 60;

const pinOf = (id: number): string => cdnWrapUrl(`badges/img/badge_${id}.png`);
const ribbonOf = (grade: number): string => cdnWrapUrl(`badges/img/grade_${grade}.png`);
const hasRibbon = (id: number, grade: number): boolean => id > LAST_WITHOUT_GRADE && grade > 0;

/** Fetches the pictures of a badge that is about to be shown. */
export function loadBadge([id, grade]: Badge): void {
  new Image().src = pinOf(id);
  if (hasRibbon(id, grade)) new Image().src = ribbonOf(grade);
}

/** The pin of a badge, with its grade on a ribbon. Without a grade it is grey: nobody has earned it yet. */
export function createBadge$(id: number, grade?: number): ElementSet {
  const $pin = $new('span', 'badge').css('--pin', cssAddress(pinOf(id)));
  if (grade === undefined) return $pin.addClass('badge-locked');
  if (hasRibbon(id, grade)) {
    const $ribbon = $new('b', 'badge-grade', String(grade));
    $pin.append($ribbon.css('background-image', cssAddress(ribbonOf(grade))));
  }
  return $pin;
}
