import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { FullScreenMobileOverlay } from '../../../framework/overlays/FullScreenMobileOverlay.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { PlaceEvents } from '../openOverPage.ts';

/** Fills the screen of a phone below the top bar with the fields of a composer. Returns how to close them. */
export function openOnScreen(
  $fields: ElementSet,
  { onOpened, onClosing, onClosed }: PlaceEvents & { onClosing?: () => void },
): () => void {
  const close = () => overlay.getHdl()?.closeOnlyThis();
  $fields.append($new('button', 'close-disc').attr('aria-label', Lumt.get(2315)).on('click', close));
  const overlay = new FullScreenMobileOverlay($new('div', 'phone-composer').append($fields), {
    onOpenTransitionCompleted: onOpened,
    onClosing,
    onClose: onClosed,
  });
  overlay.open();
  return close;
}
