import type { NewbieWelcomePage } from '../../../../contract/codes/accounts.ts';
import type { MainMenuPage } from '../../../../contract/codes/chat.ts';
import type { TrackableFeature } from '../../../../contract/codes/startUp.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import { FeatureUsageTracker } from '../../../framework/util/FeatureUsageTracker.ts';
import { mainMenu } from '../../mainmenu/slot.ts';
import { newbieGuide } from '../../newbie/slot.ts';
import { topbar } from '../../topbar/slot.ts';

/** Tells the menu, the guide and the usage figures which wall is open. */
export function openWallPage(page: MainMenuPage, feature: TrackableFeature | null, welcome: NewbieWelcomePage): void {
  mainMenu.current?.setPage(page);
  // Whoever goes back in the browser changes the page beneath a chat, whose own buttons lie where the counters would come.
  const isCovered = OverlayController.get().getLength() > 0;
  if (LayoutTarget.w320.isActive() && !isCovered) topbar.current?.openFloatingTopbar();
  if (feature) FeatureUsageTracker.get().startTracking(feature);
  newbieGuide.current?.checkPage(welcome);
}
