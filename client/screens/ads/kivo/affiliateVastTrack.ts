import type { AffiliateVastTrackType } from '../../../../contract/codes/ads.ts';
import { pavrin } from '../../../framework/pavrin.ts';

/** Tells the server what has become of a partner's film. */
export function affiliateVastTrack(vastId: number, trackType: AffiliateVastTrackType, message?: string): void {
  const report = { vastId, trackType, ...(message !== undefined && { message }) };
  pavrin.getGlobalPage().pipeRequest('affiliate.vast.track', report);
}
