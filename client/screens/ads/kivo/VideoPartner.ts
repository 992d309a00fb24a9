import type { RewardVideoEventType } from '../../../../contract/codes/ads.ts';

/** What a network tells of its films. After a film it says VIDEO_CLOSED, and before that VIDEO_COMPLETED where it was seen to its end. */
export type TellOfFilms = (event: RewardVideoEventType) => void;

/** An ad network that the phone app brings. */
export interface VideoPartner {
  /** This phone has it. */
  isPresent(): boolean;
  start(tell: TellOfFilms): void;
  play(): void;
  /** Looks for a film; called now and then while there is none. */
  refresh?(): void;
  /** Whether it may tell its viewers apart. */
  setUserConsent?(isAllowed: boolean): void;
}
