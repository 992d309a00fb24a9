import type { AffiliateTrackType, RewardVideoAffiliateType } from '../../../../contract/codes/ads.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';

/** Tells the server what becomes of the films of a partner, or with 0 of the bird, where it wants to know. */
export function affiliateTrack(partnerId: RewardVideoAffiliateType | 0, trackType: AffiliateTrackType): void {
  if (!RealmUtil.get().isEnableAffiliateTracking()) return;
  pavrin.getPage().pipeRequest('affiliate.track', { partnerId, trackType });
}
