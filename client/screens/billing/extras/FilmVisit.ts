/*
 * Leads from a press on the button to a counted film. After consent, a search runs while the
 * button is marked as busy; a film that is found is played, and only one watched to its end is
 * reported to the server. The answer goes into Extras, which tells its views. A search without a
 * result is repeated once before the player is told.
 */
import { VideoDisplayLocation } from '../../../../contract/codes/ads.ts';
import { showAlertUsingSimpleTextOverlay } from '../../../framework/dialogs/showConfirm.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { bringFilms } from '../../ads/AdStart.ts';
import { showCookieConsentOverlay } from '../../ads/kivo/showCookieConsentOverlay.ts';
import type { SponsoredVideo } from '../../ads/kivo/SponsoredVideo.ts';
import { SponsoredVideoController } from '../../ads/kivo/SponsoredVideoController.ts';
import { ads } from '../../ads/slot.ts';
import type { Extras } from '../Extras.ts';
import type { ExtrasDialog } from './ExtrasDialog.ts';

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
      // Agreeing takes up the press again from the start, with both sweeps still to come.
      showCookieConsentOverlay(() => this._attemptVideoView(false));
      return;
    }
    // The class serves as a lock: presses during a search do nothing.
    if (this.#$button.hasClass('clicked')) return;
    this.#$button.addClass('clicked').attr('aria-busy', 'true');
    // A failure becomes an empty result, so it too leads to the second sweep and then to the
    // alert.
    const find = this.#find().catch((error: unknown) => console.warn('The films have not arrived', error));
    void find.then((video) => {
      // Has to come before the second sweep, which would otherwise stop at the lock above.
      this.#$button.removeClass('clicked').attr('aria-busy', null);
      if (!this.#dialog.isOpen()) return; // nobody waits for it any more
      if (video) this.#play(video);
      else if (isSecondSweep) showAlertUsingSimpleTextOverlay(3276, 1605);
      else this._attemptVideoView(true);
    });
  }

  async #find(): Promise<SponsoredVideo | undefined> {
    await bringFilms();
    const films = SponsoredVideoController.get();
    // An affiliate film is looked for only where there is no sponsored one.
    return films.getRandomFilm(VideoDisplayLocation.AD_KIVO) ?? films.findAffiliateVastVideo();
  }

  #play(video: SponsoredVideo): void {
    SponsoredVideoController.get().show(video, {
      onVideoComplete: () => this.#count(video),
      onError: () => showAlertUsingSimpleTextOverlay(1138, 1605),
      onClose: () => ads.current?.setVideoActive(false),
    });
  }

  #count(video: SponsoredVideo): void {
    const afv = video.isAffiliateVast();
    // The two kinds have ids of their own, so afv goes along to say which kind this one is; a
    // missing id is sent as 0.
    const vid = (afv ? video.getAffiliateVastSourceId() : video.getSponsoredVideoId()) ?? 0;
    pavrin.getGlobalPage().pipeRequest(
      'billing.video.view',
      { vid, afv },
      (_handle, { bvs }) => this.#extras.setFilms(bvs),
      (_handle, refusal) => {
        console.log('The film was not counted', refusal);
        return true;
      },
    );
  }
}
