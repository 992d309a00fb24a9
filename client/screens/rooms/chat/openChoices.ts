/*
 * Builds the entries of a bubble menu and shows them. `privacyChoices` turns the offered privacy
 * types into entries, and `openChoices` makes a button of each entry it is given, whatever it
 * stands for.
 */
import { RoomChatPrivacyType } from '../../../../contract/codes/items.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import {
  type BubblePlace,
  SpeechbubbleOverlayController,
} from '../../../framework/overlays/SpeechbubbleOverlayController.ts';
import { PRIVACY } from '../../seewho/privacy.ts';
import { PinLockOverlay } from './PinLockOverlay.ts';

export interface Choice {
  lumt: TextId;
  icon: string;
  onChosen: () => void;
}

/** Who may come in, as choices. The code is asked for first. */
export const privacyChoices = (
  offered: readonly RoomChatPrivacyType[],
  onChosen: (privacy: RoomChatPrivacyType, pin?: number) => void,
): Choice[] =>
  offered.map((privacy) => ({
    ...PRIVACY[privacy],
    // The other types answer at once and without a pin. With PINCODE the caller hears nothing
    // until the lock hands over a code, so it gets type and pin together.
    onChosen: () => {
      if (privacy === RoomChatPrivacyType.PINCODE) PinLockOverlay.choose((pin) => onChosen(privacy, pin));
      else onChosen(privacy);
    },
  }));

/** A menu that hangs from its button. The first press closes it. */
export function openChoices(
  $button: ElementSet,
  place: BubblePlace,
  choices: readonly Choice[],
  onClose: () => void,
): void {
  const menu = new SpeechbubbleOverlayController();
  const $choices = $new('div', 'room-chat-create-options');
  for (const { lumt, icon, onChosen } of choices) {
    $new('button', 'speech-entry')
      .attr('type', 'button')
      .append($new('i', `icon icon-${icon}`))
      .append($new('span', '', Lumt.get(lumt)))
      .on('click', () => {
        // The menu goes first, so that what the choice opens, such as the lock for a code, does
        // not have to share the screen with it.
        menu.close();
        onChosen();
      })
      .appendTo($choices);
  }
  menu.open($button, onClose, $choices, place);
}
