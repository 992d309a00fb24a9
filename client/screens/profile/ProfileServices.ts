import { loadBadge } from './badges/createBadge.ts';
import { openCardOverlay } from './badges/openCardOverlay.ts';
import { ChangeNameController } from './settings/ChangeNameController.ts';
import { AccountSettingsController } from './settings/AccountSettingsController.ts';
import { profile } from './slot.ts';

/** What other features open of the profile's: settings, a new name, the cards of new badges. */
export class ProfileServices {
  static init(onSuccess: () => void): void {
    profile.current = {
      openNameChange: () => ChangeNameController.get().openOverlay(),
      openSettings: (onlyConsent) => AccountSettingsController.get().openSettingsOverlay(onlyConsent),
      expectBadges: ({ badges }) => badges.forEach(loadBadge),
      unlockBadges: ({ badges }) => openCardOverlay(badges, true),
    };
    onSuccess();
  }
}
