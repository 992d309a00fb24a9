import { loadBadge } from './badges/createBadge.ts';
import { openCardOverlay } from './badges/openCardOverlay.ts';
import { openNameChange, openSettings } from './openSettings.ts';
import { profile } from './slot.ts';

/** What other features open of the profile's: settings, a new name, the cards of new badges. */
export class ProfileServices {
  static init(onSuccess: () => void): void {
    profile.current = {
      openNameChange,
      openSettings,
      expectBadges: ({ badges }) => badges.forEach(loadBadge),
      unlockBadges: ({ badges }) => openCardOverlay(badges, true),
    };
    onSuccess();
  }
}
