import type { Refusal } from '../../../../contract/messages.ts';
import { showAlert } from '../../../framework/dialogs/showAlert.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { giveBack, purchase } from '../../../players/accounts/purchase.ts';
import { showPictureNotAllowedPopup } from '../../../players/image/showPictureNotAllowedPopup.ts';
import { dressUpPage } from '../../shop/slot.ts';
import type { Outfit } from '../slot.ts';
import { flyIntoBook } from './flyIntoBook.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';

/** The new look may still be closing. */
const CLOSED_AFTER = 500;

export interface NewLookFields {
  outfit: Outfit;
  bgId: number;
  /** With `ROOM_BACKGROUND`: the room as a JPEG. */
  imageDataUrl?: string | undefined;
}

/** Keeps a look in the book. Where that is full the player is asked whether they buy a page for it. */
export function saveLook(look: NewLookFields, needsPage: boolean, onSent?: () => void): void {
  const { outfit, bgId, imageDataUrl } = look;
  const price = RealmUtil.get().getLookbookPrice();
  const text = Lumt.get(2039).replace('$PRICE$', String(price));
  purchase({
    price: needsPage ? { diamonds: price } : {},
    ...(needsPage && { question: { text, title: 1759, yes: 1748, no: 1035 } }),
    name: 'lookbook.save.look',
    fields: {
      uiids: [...outfit.uiids],
      poseId: outfit.poseId,
      bgId,
      forcebuy: needsPage,
      ...(imageDataUrl !== undefined && { imageDataUrl }),
    },
    ...(onSent && { onSent }),
    onDone({ isFree }) {
      flyIntoBook(outfit, JSON.stringify({ ...JSON.parse(outfit.avatar.getAvatarJson()), bgId }));
      // A page that was bought is full already, and so is one that had become free on another device.
      if (isFree) giveBack({ diamonds: price });
      else if (needsPage) dressUpPage.current?.incrementTotalNumberOfLookBookSlots();
      else dressUpPage.current?.decrementAvailableLookSlots();
    },
    onRefused: (refusal) => tellWhy(refusal, look),
  });
}

function tellWhy(refusal: Refusal<'lookbook.save.look'>, look: NewLookFields): void {
  const { aiblocked, errorText = '', errorHeader } = refusal;
  if (aiblocked) startTimeout(() => showPictureNotAllowedPopup(errorText, errorHeader), CLOSED_AFTER);
  else if (refusal.save_invalid_items) showAlert(Lumt.get(1138));
  else if (refusal.save_lookbook_full) saveLook(look, true);
  else if (refusal.not_enough_diamonds) showAlert(Lumt.get(1113));
  else tellRefusal(refusal);
}
