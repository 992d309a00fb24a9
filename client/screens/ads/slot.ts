import type { AdAvailability } from '../../../contract/codes/ads.ts';
import { slot } from '../../framework/slot.ts';

export interface AdListener {
  onAdKivoVideoAvailabilityChange(availability: AdAvailability): void;
}

export interface Ads {
  onConsentChange(): void;
  /** Whether a film can be watched for a reward now, and whoever wants to know when that changes. */
  canPlayVideoOnDemand(): AdAvailability;
  addOnVideoAvailabilityChangeListener(listener: AdListener): void;
  playVideoOnDemand(): void;
  /** The bird flies, or its film or reward is shown. */
  isAdKivoActive(): boolean;
  getCanEarnSapphires(): boolean;
  /** An ad film plays: birds, buttons and other films wait for its end. */
  setVideoActive(isActive: boolean): void;
}

export const ads = slot<Ads>();
