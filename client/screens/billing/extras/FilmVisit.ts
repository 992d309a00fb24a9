import { AffiliateVastTrackType, VideoDisplayLocation } from '../../../../contract/codes/ads.ts';
import { showAlertUsingSimpleTextOverlay } from '../../../framework/dialogs/showConfirm.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { triggerExternalTrackingImgUrl } from '../../../framework/util/trackingPixel.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { onVideoPlayed } from '../../ads/kivo/lastVideos.ts';
import { PayoffOverlayController } from '../../ads/kivo/PayoffOverlayController.ts';
import { showCookieConsentOverlay } from '../../ads/kivo/showCookieConsentOverlay.ts';
import type { SponsoredVideo } from '../../ads/kivo/SponsoredVideo.ts';
import { SponsoredVideoController } from '../../ads/kivo/SponsoredVideoController.ts';
import { ads } from '../../ads/slot.ts';
import { playAdFilm } from '../../videoplayer/playAdFilm.ts';
import type { Extras } from '../Extras.ts';
import type { ExtrasDialog } from './ExtrasDialog.ts';

const { VIDEO_STARTED, VIDEO_COMPLETED, VIDEO_CLICKED } = AffiliateVastTrackType;

/** Finds an ad film for the player, shows it, and counts it towards the free item. */
export class FilmVisit {
  readonly #extras: Extras;
  readonly #dialog: ExtrasDialog;
  readonly #$button: ElementSet;

  constructor(extras: Extras, dialog: ExtrasDialog, $button: ElementSet) {
    this.#extras = extras;
    this.#dialog = dialog;
    this.#$button = $button;
  }

  /** Where nobody has a film, all are asked once more. */
  _attemptVideoView(isSecondSweep: boolean): void {
    if (!ClientContext.get().getClientData()?.hasCookieConsent()) {
      showCookieConsentOverlay(() => this._attemptVideoView(false));
      return;
    }
    if (this.#$button.hasClass('clicked')) return;
    this.#$button.addClass('clicked').attr('aria-busy', 'true');
    void this.#find().then((video) => {
      this.#$button.removeClass('clicked').attr('aria-busy', null);
      if (!this.#dialog.isOpen()) return; // nobody waits for it any more
      if (video) this.#play(video);
      else if (isSecondSweep) showAlertUsingSimpleTextOverlay(3276, 1605);
      else this._attemptVideoView(true);
    });
  }

  async #find(): Promise<SponsoredVideo | undefined> {
    if (!ads.current) return undefined; // they have not begun yet
    const films = SponsoredVideoController.get();
    return films.getRandomFilm(VideoDisplayLocation.AD_KIVO) ?? films.findAffiliateVastVideo();
  }

  #play(video: SponsoredVideo): void {
    const { externalTrackStart } = video.campaign;
    video.report(VIDEO_STARTED, 'ADKIVO_INTERNAL_VIDEO_VIEW');
    onVideoPlayed(video.getSponsoredVideoId() ?? 0);
    if (externalTrackStart) triggerExternalTrackingImgUrl(externalTrackStart);
    playAdFilm(video, {
      onVideoComplete: () => this.#count(video),
      onError() {
        video.setFailed();
        showAlertUsingSimpleTextOverlay(1138, 1605);
      },
      onClose() {
        ads.current?.setVideoActive(false);
        if (video.isPayoffEnabled()) PayoffOverlayController.openOverlay(video);
      },
      onClicked: () => video.report(VIDEO_CLICKED, 'ADKIVO_INTERNAL_VIDEO_CLICKED_PLAYING'),
    });
  }

  #count(video: SponsoredVideo): void {
    const { externalTrackComplete } = video.campaign;
    const source = video.getAffiliateVastSourceId();
    const isOfPartner = video.isAffiliateVast();
    video.report(VIDEO_COMPLETED, 'ADKIVO_INTERNAL_VIDEO_VIEW_COMPLETE');
    if (isOfPartner) SponsoredVideoController.get().onAffiliateVastCompleted(source);
    if (externalTrackComplete) triggerExternalTrackingImgUrl(externalTrackComplete);
    pavrin.getGlobalPage().pipeRequest(
      'billing.video.view',
      { vid: (isOfPartner ? source : video.getSponsoredVideoId()) ?? 0, afv: isOfPartner },
      (_handle, { bvs }) => this.#extras.setFilms(bvs),
      (_handle, refusal) => {
        console.log('The film was not counted', refusal);
        return true;
      },
    );
  }
}
