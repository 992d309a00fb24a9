/*
 * Gives the ad networks of the phone app one common shape, so that callers can pick a partner by
 * its id and treat it as a `VideoPartner`. Vungle and Unity are thin wrappers around the device
 * bridge; AdMob and Kidoz bring controllers of their own, which are fetched as soon as this module
 * loads.
 */
import { RewardVideoAffiliateType } from '../../../../../contract/codes/ads.ts';
import { BrowserSupport } from '../../../../framework/environment/BrowserSupport.ts';
import type { VideoPartner } from '../VideoPartner.ts';
import { AdMobController } from './AdMobController.ts';
import { KidozController } from './KidozController.ts';

type PartnerId = RewardVideoAffiliateType;

const { SPONSORED_VIDEO, VUNGLE, UNITYADS, ADMOB, KIDOZ, FLURRY } = RewardVideoAffiliateType;

/**
 * A function, because the map below is built at import: each call looks for the bridge anew and
 * does nothing where it is absent.
 */
const installed = () => window.deviceBridge?.adNetworks;

const vungle: VideoPartner = {
  isPresent: () => installed()?.vungle !== undefined,
  start: (tell) => installed()?.vungle?.init(tell as (event: number) => void),
  play: () => installed()?.vungle?.playVungleVideo(),
  setUserConsent: (isAllowed) => installed()?.vungle?.setUserConsent(isAllowed),
};

const unityAds: VideoPartner = {
  // On Android Unity counts as absent, even where its plugin is installed.
  isPresent: () => installed()?.unityAds !== undefined && !BrowserSupport.get().isAndroid(),
  start: (tell) => installed()?.unityAds?.init(tell as (event: number) => void),
  play: () => installed()?.unityAds?.showRewardedVideoAd(),
};

/** The networks of the phone app. */
export const NETWORKS: ReadonlyMap<PartnerId, VideoPartner> = new Map<PartnerId, VideoPartner>([
  [VUNGLE, vungle],
  [UNITYADS, unityAds],
  [ADMOB, AdMobController.get()],
  [KIDOZ, KidozController.get()],
]);

/**
 * Has names also for partners without an entry in `NETWORKS`; an id without a name is shown with
 * its number.
 */
const NAMES: Partial<Record<PartnerId, string>> = {
  [SPONSORED_VIDEO]: 'Sponsored/AffiliateVast',
  [VUNGLE]: 'Vungle',
  [UNITYADS]: 'UnityAds',
  [FLURRY]: 'Flurry',
  [ADMOB]: 'AdMob',
  [KIDOZ]: 'Kidoz',
};

/** For those who look after films. */
export const partnerName = (partner: PartnerId): string => NAMES[partner] ?? `UNKNOWN (${partner})`;
