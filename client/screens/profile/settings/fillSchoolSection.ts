/*
 * Fills the settings section with the school, grade, class and first name by which friends can
 * find the player. It only displays them; the pencil closes the overlays and opens the friend
 * finder in edit mode.
 */
import type { SchoolDetails } from '../../../../contract/friendfinder.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import { part } from '../../../framework/pages/template.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { friendFinder } from '../../friendfinder/slot.ts';

/** By what friends from school find the player. The friend finder changes it. */
export function fillSchoolSection($section: ElementSet, details?: SchoolDetails): void {
  part($section, '.accountSettings-edit').on('click', () => {
    // Comes first, because `closeAll` would also close an overlay opened before it. With an empty
    // slot nothing opens afterwards.
    OverlayController.get().closeAll();
    friendFinder.current?.open({ startInEditMode: true });
  });
  // Without details the labels stand alone, with no colon; with details a missing value leaves an
  // empty place after the colon.
  const line = (label: TextId, value?: string) =>
    $new('p', '', details ? `${Lumt.get(label)}: ${value ?? ''}` : Lumt.get(label));
  const realm = RealmUtil.get();
  $section
    .append(line(1441, details?.schoolName))
    .append(
      $new('div', 'accountSettings-class')
        .append(line(1443, details && realm.getSchoolGrades()[details.schoolGrade]))
        .append(line(1442, details && realm.getSchoolClasses()[details.schoolClass])),
    )
    .append(line(1403, details?.firstName));
}
