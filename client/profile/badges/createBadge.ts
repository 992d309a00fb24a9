import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import { cdnWrapUrl } from '../../framework/start/cdnWrapUrl.ts';

/** Badges above this number have grades. */
const LAST_WITHOUT_GRADE = 60;

/** The pin of a badge, with its grade on a ribbon. Without a grade it is grey: nobody has earned it yet. */
export function createBadge$(id: number, grade?: number): ElementSet {
  const $pin = $new('span', 'badge').css('--pin', cssAddress(cdnWrapUrl(`badges/img/badge_${id}.png`)));
  if (grade === undefined) return $pin.addClass('badge-locked');
  if (id > LAST_WITHOUT_GRADE && grade > 0) {
    const $ribbon = $new('b', 'badge-grade', String(grade));
    $pin.append($ribbon.css('background-image', cssAddress(cdnWrapUrl(`badges/img/grade_${grade}.png`))));
  }
  return $pin;
}
