/*
 * Shows the chat rules in an overlay and reduces every button press to one answer. Both the cross
 * and the no button merely close the overlay; `onClose` then takes a closing without consent as a
 * refusal.
 */
import { DimmingMode } from '../../../../contract/codes/interface.ts';
import { insertInertMarkup } from '../../../framework/dom/insertInertMarkup.ts';
import { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { formatHeaderText } from '../../../framework/texts/headerText.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';

export const getRoomChatRulesTemplate$ = template('.room-chat-rules');

const HEADER_LUMT = 2799;

/** The three rules of room chats, and whether somebody will keep to them. One of the two answers counts, once. */
export function askForChatRules(onAccept: () => void, onDecline: () => void): void {
  const $rules = getRoomChatRulesTemplate$();
  insertInertMarkup(part($rules, 'h2'), formatHeaderText(Lumt.get(HEADER_LUMT)) ?? '');
  let isAccepted = false;
  const overlay = new CenteredOverlay($rules, DimmingMode.ALL, {
    closesOnBack: true,
    onClose: () => {
      if (!isAccepted) onDecline();
    },
  });
  const close = () => overlay.closeAllAboveIncludingThis();
  part($rules, '.close').on('click', close);
  part($rules, '.room-chat-rules-no').on('click', close);
  part($rules, '.room-chat-rules-yes').on('click', () => {
    if (isAccepted) return;
    // Set before closing, because `onClose` reads it and would otherwise call `onDecline` for a
    // player who has just agreed. It also makes a second press on yes do nothing.
    isAccepted = true;
    close();
    onAccept();
  });
  overlay.open();
}
