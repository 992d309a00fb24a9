import {
  AffiliateVastTrackType,
  RewardVideoAffiliateType,
  VideoDisplayLocation,
} from '../../../../contract/codes/ads.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { placeInContent } from '../../../framework/util/places.ts';
import { triggerExternalTrackingImgUrl } from '../../../framework/util/trackingPixel.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { AdKivoController } from '../../ads/kivo/AdKivoController.ts';
import { onVideoPlayed } from '../../ads/kivo/lastVideos.ts';
import { addPrize } from '../../ads/kivo/PrizeLadder.ts';
import type { SponsoredVideo } from '../../ads/kivo/SponsoredVideo.ts';
import { SponsoredVideoController } from '../../ads/kivo/SponsoredVideoController.ts';
import type { ClipPlace } from '../ClipPlace.ts';
import { playAdFilm } from '../playAdFilm.ts';

const { PREROLL } = VideoDisplayLocation;
const { SPONSORED_VIDEO } = RewardVideoAffiliateType;
const { VIDEO_STARTED, VIDEO_COMPLETED, VIDEO_CLICKED } = AffiliateVastTrackType;

/** Where the prize sets out, from the clip's upper left corner in px. */
const PRIZE = { left: 65, top: 40 };

/** A plain file leaves nothing on the device; anything else needs a yes to cookies. */
function chooseAd(): SponsoredVideo | undefined {
  const sponsored = SponsoredVideoController.get();
  const video = sponsored.getRandomFilm(PREROLL) ?? sponsored.getAffiliateVastVideo(PREROLL);
  const isAllowed = ClientContext.get().getClientData()?.hasCookieConsent() || video?.noCookies();
  return isAllowed ? video : undefined;
}

/**
 * Shows an ad in the place of a clip that is about to play, where there is one. `onEnd` follows in any case. Returns how
 * to end the ad where nobody sees it any more.
 */
export function playPreroll(place: ClipPlace, onEnd: () => void): () => void {
  const video = chooseAd();
  if (!video) {
    onEnd();
    return () => undefined;
  }
  const kivo = AdKivoController.get();
  let isOver = false;
  const end = () => {
    if (isOver) return;
    isOver = true;
    place.$element.removeClass('preroll');
    kivo.setVideoActive(false);
    onEnd();
  };
  kivo.setVideoActive(true);
  kivo.videoViewStarted(PREROLL, SPONSORED_VIDEO);
  video.report(VIDEO_STARTED, 'PREROLL_VIDEO_VIEW');
  if (!video.isAffiliateVast()) onVideoPlayed(video.getSponsoredVideoId() ?? 0);
  const listener = {
    onVideoComplete() {
      video.report(VIDEO_COMPLETED, 'PREROLL_VIDEO_VIEW_COMPLETE');
      claim(video, place);
    },
    onError: end,
    onClose: end,
    onClicked: () => video.report(VIDEO_CLICKED, 'PREROLL_VIDEO_CLICKED_PLAYING'),
  };
  const stop = playAdFilm(video, listener, place.$element.addClass('preroll'));
  const { externalTrackStart } = video.campaign;
  if (externalTrackStart) triggerExternalTrackingImgUrl(externalTrackStart);
  return stop;
}

/** Nothing is added before the server has agreed; the clip plays meanwhile. */
function claim(video: SponsoredVideo, place: ClipPlace): void {
  const kivo = AdKivoController.get();
  const prize = kivo.getCurrentPrize();
  const svi = video.getSponsoredVideoId() ?? 0;
  pavrin.getGlobalPage().pipeRequest(
    'videos.preroll.v4d.claim',
    { payout: prize.amount, t: prize.type, svi, loc: PREROLL, apid: SPONSORED_VIDEO },
    () => {
      const { left, top } = placeInContent(place.$element);
      addPrize(prize, place.$element.isInDom() ? { left: left + PRIZE.left, top: top + PRIZE.top } : undefined);
      kivo.rewardClaimed();
    },
    () => console.warn(`Server did not allow payout of ${prize.amount}`),
  );
}
