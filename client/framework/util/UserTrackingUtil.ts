import type { UserTrackingType } from '../../../contract/codes/startUp.ts';
import { pavrin } from '../pavrin.ts';

const ignore = (): true => true;
const sent = new Set<UserTrackingType>();

/** Tells the server how far people come in sign-up and other flows. */
export const UserTrackingUtil = {
  doTrack(type: UserTrackingType, subId?: number): void {
    const step = subId === undefined ? { t: type } : { t: type, s: subId };
    pavrin.getGlobalPage().pipeRequest('usertracking.track', step, ignore, ignore);
  },

  /** At most once in a run. */
  doTrackOnce(type: UserTrackingType, subId?: number): void {
    if (sent.has(type)) return;
    sent.add(type);
    UserTrackingUtil.doTrack(type, subId);
  },
};
