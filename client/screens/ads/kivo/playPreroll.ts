import { RewardVideoAffiliateType, VideoDisplayLocation } from '../../../../contract/codes/ads.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { placeInContent } from '../../../framework/util/places.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { AdKivoController } from './AdKivoController.ts';
import { addPrize } from './PrizeLadder.ts';
import type { SponsoredVideo } from './SponsoredVideo.ts';
import { SponsoredVideoController } from './SponsoredVideoController.ts';

const { PREROLL } = VideoDisplayLocation;
const { SPONSORED_VIDEO } = RewardVideoAffiliateType;

/** Where the prize sets out, from the clip's upper left corner in px. */
const PRIZE = { left: 65, top: 40 };

/** A plain file leaves nothing on the device; anything else needs a yes to cookies. */
function chooseAd(): SponsoredVideo | undefined {
  const sponsored = SponsoredVideoController.get();
  const video = sponsored.getRandomFilm(PREROLL) ?? sponsored.getAffiliateVastVideo(PREROLL);
  const isAllowed = ClientContext.get().getClientData()?.hasCookieConsent() || video?.noCookies();
  return isAllowed ? video : undefined;
}

/** Shows an ad in the place of a clip that is about to play: see `adBeforeClip`. */
export function playPreroll($clip: ElementSet, onEnd: () => void): (() => void) | undefined {
  const video = chooseAd();
  if (!video) return undefined;
  const kivo = AdKivoController.get();
  let isOver = false;
  const end = () => {
    if (isOver) return;
    isOver = true;
    $clip.removeClass('preroll');
    kivo.setVideoActive(false);
    onEnd();
  };
  kivo.setVideoActive(true);
  kivo.videoViewStarted(PREROLL, SPONSORED_VIDEO);
  const listener = { onVideoComplete: () => claim(video, $clip), onError: end, onClose: end };
  return SponsoredVideoController.get().show(video, listener, $clip.addClass('preroll'));
}

/** Nothing is added before the server has agreed; the clip plays meanwhile. */
function claim(video: SponsoredVideo, $clip: ElementSet): void {
  const kivo = AdKivoController.get();
  const prize = kivo.getCurrentPrize();
  const svi = video.getSponsoredVideoId() ?? 0;
  pavrin.getGlobalPage().pipeRequest(
    'videos.preroll.v4d.claim',
    { payout: prize.amount, t: prize.type, svi, loc: PREROLL, apid: SPONSORED_VIDEO },
    () => {
      const { left, top } = placeInContent($clip);
      addPrize(prize, $clip.isInDom() ? { left: left + PRIZE.left, top: top + PRIZE.top } : undefined);
      kivo.rewardClaimed();
    },
    () => console.warn(`Server did not allow payout of ${prize.amount}`),
  );
}
