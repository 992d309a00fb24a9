/*
 * Opens the shop page. Collection and category are read from the page's address and passed on to
 * the `ShopView`, which is made when the `DressUpController` calls the function it was given.
 * Background, menu and usage tracking come before the controller, and the newbie guide is told of
 * the page only after the controller has been constructed.
 */
import { NewbieWelcomePage } from '../../../../contract/codes/accounts.ts';
import { MainMenuPage } from '../../../../contract/codes/chat.ts';
import type { AvatarItemCategory } from '../../../../contract/codes/items.ts';
import { TrackableFeature } from '../../../../contract/codes/startUp.ts';
import { $ } from '../../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../../framework/dom/safeText.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { FeatureUsageTracker } from '../../../framework/util/FeatureUsageTracker.ts';
import { Utils } from '../../../framework/util/Utils.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { getAdminAssetUrl } from '../../../players/image/imageUrls.ts';
import { mainMenu } from '../../mainmenu/slot.ts';
import { newbieGuide } from '../../newbie/slot.ts';
import { DressUpController } from './DressUpController.ts';
import { ShopView } from './ShopView.ts';

/** The leading digits of a value in the page's address. */
function numberIn(text: string | undefined): number | undefined {
  // A missing value becomes '' and parses to NaN, while '12abc' gives 12.
  const number = Number.parseInt(text ?? '', 10);
  return Number.isNaN(number) ? undefined : number;
}

/** Some players see the shop before a picture of its own, such as that of a campaign. */
function hangUpBackground(): void {
  const picture = ClientContext.get().getShopBG();
  pavrin.setBackgroundCssClass(picture ? 'pavrin_bg_sky' : 'pavrin_bg_shop');
  // Without a picture of its own the class set above is all, and `#dressUp` gets no inline
  // background.
  if (!picture) return;
  $('#dressUp')
    .addClass('custombg')
    .css('background-image', cssAddress(getAdminAssetUrl(picture)))
    .css('background-color', ClientContext.get().getShopBGColor());
}

export function start(): void {
  const { col, cat } = Utils.getQueryObject() ?? {};
  // Either field is undefined when the address lacks it or it has no leading digits; a 0 stays 0.
  // The cast does nothing at run time.
  const wanted = { collectionId: numberIn(col), category: numberIn(cat) as AvatarItemCategory | undefined };
  hangUpBackground();
  mainMenu.current?.setPage(MainMenuPage.SHOP);
  FeatureUsageTracker.get().startTracking(TrackableFeature.SHOP);
  new DressUpController(true, ($view, worn) => new ShopView($view, worn, wanted));
  newbieGuide.current?.checkPage(NewbieWelcomePage.SHOP);
}
