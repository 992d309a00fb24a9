/*
 * Registers listeners on the global page for what the server pushes unasked, and passes each push
 * to the code that shows or stores it. Currency, e-mail verification and consent changes take
 * effect as they arrive. The reminder and the pop-up wait twice, first for the start page and then
 * until nobody is writing, while badges wait out a delay.
 */
import type { Pushes } from '../../../contract/messages.ts';
import type { ClientData } from '../accounts/ClientData.ts';
import { Dimensions } from '../../framework/Dimensions.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { addCallbackOnOpeningStartpage } from '../../framework/start/startPage.ts';
import { whenNobodyWrites } from '../../framework/util/writing.ts';
import { profile } from '../../screens/profile/slot.ts';
import { changeConsent } from './changeConsent.ts';
import { showFriendFinderReminder } from './showFriendFinderReminder.ts';
import { showServerPopup } from './showServerPopup.ts';

const BADGES_AFTER = 3000;
const FLIGHT_SECONDS = 2;

function receiveCurrency(
  clientData: ClientData,
  { amount, diamonds, sapphires, noamination }: Pushes['receive.currency'],
) {
  const content = Dimensions.get();
  // `noamination` sets start point and duration to 0; otherwise the flight begins in the middle of
  // the content area, so 800 by 600 gives [400, 300, 2].
  const flight: [x: number, y: number, duration: number] = noamination
    ? [0, 0, 0]
    : [content.getContentAreaWidth() / 2, content.getContentAreaHeight() / 2, FLIGHT_SECONDS];
  // Diamonds win if both marks are set; with neither, nothing is added.
  if (diamonds) clientData.addDiamonds(amount, ...flight);
  else if (sapphires) clientData.addSapphires(amount, ...flight);
}

/** From log-in on, the server may give something, change something or say something at any time. */
export function listenToServerNotices(clientData: ClientData): void {
  const page = pavrin.getGlobalPage();
  page.addPipeListener('receive.currency', (_handle, gift) => receiveCurrency(clientData, gift));
  // What has waited for the log-in comes before there is a page.
  page.addPipeListener('show.ff.reminder', (_handle, reminder) =>
    addCallbackOnOpeningStartpage(() => whenNobodyWrites(() => showFriendFinderReminder(reminder))),
  );
  page.addPipeListener('verification.hasEmailVerified', () => clientData.setEmailVerified());
  page.addPipeListener('consent.change', (_handle, change) => changeConsent(clientData.getAccount(), change));
  page.addPipeListener('show.popup', (_handle, popup) =>
    addCallbackOnOpeningStartpage(() => whenNobodyWrites(() => showServerPopup(popup))),
  );
  page.addPipeListener('badges.unlocked', (_handle, unlocked) => {
    profile.current?.expectBadges(unlocked);
    // The slot is read again after the delay, because the profile may have come or gone in those
    // three seconds.
    startTimeout(() => whenNobodyWrites(() => profile.current?.unlockBadges(unlocked)), BADGES_AFTER, page);
  });
}
