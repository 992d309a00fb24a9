import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { late } from '../../framework/start/late.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { InterestsController } from '../interests/InterestsController.ts';
import { type FinderOptions, friendFinder } from './slot.ts';

const openFinder = late(
  () => import('./finder/FriendFinderControllerV2.ts'),
  ({ FriendFinderControllerV2 }, { promptForSchoolUpdate, startInEditMode, forceNoReminder }: FinderOptions) =>
    FriendFinderControllerV2.openFriendFinder(promptForSchoolUpdate, startInEditMode, forceNoReminder),
);

/** The way to the friend finder, by what players like or, in realms without interests, by their school. */
export class FriendFinderController {
  static #openings = 0;

  static init(this: void, onSuccess: () => void): void {
    friendFinder.current = { open: (options = {}) => FriendFinderController.openFriendFinder(options) };
    onSuccess();
  }

  static openFriendFinder(options: FinderOptions): void {
    // On phones the keyboard leads from field to field, also into those of a dialog below.
    if (LayoutTarget.w320.isActive()) OverlayController.get().closeAll();
    if (options.forceNoReminder || !RealmUtil.get().getInterestsActive()) {
      openFinder(options);
      return;
    }
    const opening = ++FriendFinderController.#openings;
    pavrin.getPage().pipeRequest('interests.get.account', { accountId: 0 }, (_handle, { accountinterests }) => {
      if (opening !== FriendFinderController.#openings) return; // of two quick presses the later one counts
      if (accountinterests) openFinder({});
      else InterestsController.get().openInterestsOverlay({ isFirstChoice: true });
    });
  }
}
