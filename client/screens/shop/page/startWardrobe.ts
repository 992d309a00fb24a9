/*
 * Opens the wardrobe page: menu and usage tracking first, then the controller with its view, and
 * the newbie guide last.
 */
import { NewbieWelcomePage } from '../../../../contract/codes/accounts.ts';
import { MainMenuPage } from '../../../../contract/codes/chat.ts';
import { TrackableFeature } from '../../../../contract/codes/startUp.ts';
import { FeatureUsageTracker } from '../../../framework/util/FeatureUsageTracker.ts';
import { mainMenu } from '../../mainmenu/slot.ts';
import { newbieGuide } from '../../newbie/slot.ts';
import { DressUpController } from './DressUpController.ts';
import { WardrobeView } from './WardrobeView.ts';

export function start(): void {
  mainMenu.current?.setPage(MainMenuPage.WARDROBE);
  FeatureUsageTracker.get().startTracking(TrackableFeature.WARDROBE);
  // The view is also handed the controller itself, and is made only when the controller calls this
  // function.
  new DressUpController(false, ($view, worn, controller) => new WardrobeView($view, worn, controller));
  newbieGuide.current?.checkPage(NewbieWelcomePage.WARDROBE);
}
