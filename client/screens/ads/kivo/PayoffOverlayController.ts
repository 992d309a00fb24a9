/*
 * Builds and opens the page that a sponsor gets after its film. `openOverlay` is the way in, as
 * the constructor is private: the constructor fills the template from the film's campaign, and
 * only then does `#open` hand the finished page to the overlay controller. Clicks on the two
 * buttons are passed on together with the film's id.
 */
import type { AdTrackingType } from '../../../../contract/codes/ads.ts';
import { DimmingMode } from '../../../../contract/codes/interface.ts';
import type { LinkCommand } from '../../../../contract/linkCommands.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { insertInertMarkup } from '../../../framework/dom/insertInertMarkup.ts';
import { cssAddress } from '../../../framework/dom/safeText.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { getAdminAssetUrl } from '../../../players/image/imageUrls.ts';
import { LinkButtonUtil } from '../../../players/links/LinkButtonUtil.ts';
import type { SponsoredVideo } from './SponsoredVideo.ts';

export const getPayoffOverlayTemplate$ = template('.adkivo-payoff-overlay');

/** The sponsor's own page, after the film: a picture, two lines, and up to two buttons that lead somewhere. */
export class PayoffOverlayController {
  readonly #video: SponsoredVideo;
  readonly #$page = getPayoffOverlayTemplate$();

  /** Opens it at once. `onClose` runs once, however it closes. */
  static openOverlay(video: SponsoredVideo, onClose?: () => void): void {
    new PayoffOverlayController(video).#open(onClose);
  }

  private constructor(video: SponsoredVideo) {
    this.#video = video;
    // A missing title or message becomes an empty string, so its element stays on the page with no
    // text. Whatever isn't named here, the button fields among it, ends up in `buttons`.
    const { imageLarge, imageSmall, productTitle = '', productMsg = '', ...buttons } = video.campaign;
    // Both conditions are needed: on a narrow screen a campaign without `imageSmall` still shows
    // `imageLarge`.
    const isSmall = LayoutTarget.w320.isActive() && imageSmall !== undefined;
    const picture = getAdminAssetUrl(isSmall ? imageSmall : imageLarge);
    part(this.#$page, '.payoff-picture').css('background-image', cssAddress(picture));
    insertInertMarkup(part(this.#$page, '.payoff-title'), productTitle);
    insertInertMarkup(part(this.#$page, '.payoff-message'), productMsg);
    const [one, two] = ['.payoff-one', '.payoff-two'].map((name) => part(this.#$page, name));
    this.#setButton(one, 'ADKIVO_INTERNAL_BUTTON_ONE_CLICKED', buttons.buttonOneText, buttons.buttonOneAction);
    this.#setButton(two, 'ADKIVO_INTERNAL_BUTTON_TWO_CLICKED', buttons.buttonTwoText, buttons.buttonTwoAction);
  }

  #setButton($button: ElementSet | undefined, type: AdTrackingType, label?: string, action?: LinkCommand): void {
    if (!$button) return;
    // Only a missing label removes the button. An empty one keeps it, and a label without an
    // action still gets a click handler, which passes `undefined` on.
    if (label === undefined) {
      $button.remove();
      return;
    }
    insertInertMarkup($button, label);
    $button.on('click', () => LinkButtonUtil.click(action, type, this.#video.getSponsoredVideoId()));
  }

  #open(onClose?: () => void): void {
    // `onClose` goes to the overlay and not to the button below, so closing by the back key
    // doesn't depend on that button.
    const hdl = OverlayController.get().openOverlay(this.#$page, DimmingMode.ALL_AND_TOPBAR, {
      closesOnBack: true,
      onClose,
    });
    part(this.#$page, '.payoff-close').on('click', () => hdl.close());
  }
}
