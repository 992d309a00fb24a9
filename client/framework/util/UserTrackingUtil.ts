import type { UserTrackingType } from '../../../contract/codes/startUp.ts';
import { pavrin } from '../pavrin.ts';

const told = new Set<UserTrackingType>();
const ignore = (): true => true;

/** Tells the server which steps of sign-up, consent and password are taken. */
export const UserTrackingUtil = {
  doTrack(type: UserTrackingType, subId?: number | string): void {
    const step = subId === undefined ? { t: type } : { t: type, s: subId };
    pavrin.getGlobalPage().pipeRequest('usertracking.track', step, ignore, ignore);
  },

  /** Each step once in a run. */
  doTrackOnce(type: UserTrackingType, subId?: number | string): void {
    if (told.has(type)) return;
    told.add(type);
    UserTrackingUtil.doTrack(type, subId);
  },
};
