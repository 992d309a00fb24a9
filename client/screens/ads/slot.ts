import type { AdAvailability } from '../../../contract/codes/ads.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { slot } from '../../framework/slot.ts';

export interface AdListener {
  onAdKivoVideoAvailabilityChange(availability: AdAvailability): void;
}

/** Films that are rewarded. They come once the first page stands. */
export interface Ads {
  onConsentChange(): void;
  /** Whether a film can be watched for a reward now. */
  canPlayVideoOnDemand(): AdAvailability;
  playVideoOnDemand(): void;
  /** The bird flies, or its film or reward is shown. */
  isAdKivoActive(): boolean;
  getCanEarnSapphires(): boolean;
  /** An ad film plays: birds, buttons and other films wait for its end. */
  setVideoActive(isActive: boolean): void;
  isVideoActive(): boolean;
  /** The bird with the banner was caught; its flight is over, whether or not it was. */
  claimAdKivo(): void;
  adKivoMissed(): void;
}

export const ads = slot<Ads>();

/**
 * Shows an ad in the place of a clip that is about to play, and calls `onEnd` when the clip's turn has come. Returns how to
 * end it where nobody sees it any more, or nothing where there is no ad.
 */
export const adBeforeClip = slot<($clip: ElementSet, onEnd: () => void) => (() => void) | undefined>();

/** Who wants to know when `canPlayVideoOnDemand` changes. They may be here before `ads` is. */
export const adListeners = new Set<AdListener>();
