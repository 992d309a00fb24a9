/*
 * Adds a button to a card that removes its content after a question. On a yes, the caller's remove
 * changes the profile first and view.save follows, so that the change is part of what is saved.
 */
import { showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { ProfileView } from '../ProfileView.ts';

/** Lets the owner, or a moderator, take something off the profile. */
export function addRemoveButton(view: ProfileView, $card: ElementSet, remove: () => void): void {
  const { isOwn, isModerated } = view;
  if (!isOwn && !isModerated) return;
  // Somebody who is both owner and moderator gets the owner's wording.
  const [question, title] = isOwn ? ([2493, 2494] as const) : ([2495, 1022] as const);
  $new('button', 'profile-remove button button-main frame-button frame-remove')
    .attr('aria-label', Lumt.get(title))
    .append($new('i', 'glyph glyph-close'))
    .on('click', () => {
      showConfirm(Lumt.get(question), Lumt.get(title), Lumt.get(1073), Lumt.get(1074), () => {
        remove();
        view.save();
      });
    })
    .appendTo($card);
}
