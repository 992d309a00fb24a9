import type { AdTrackingType } from '../../../contract/codes/ads.ts';
import { pavrin } from '../pavrin.ts';

/** Tells the server what is seen and tapped of sponsored and scheduled content. */
export const AdTrackingUtil = {
  /** What players wrote themselves has the content id 0, and is not reported. */
  doTrack(type: AdTrackingType, contentId = 0): void {
    if (contentId > 0) {
      pavrin.getGlobalPage().pipeRequest('adtracking.track', { type, id: contentId });
    }
  },
};
