/*
 * Types the messages that report log notes, use and ads; every answer is `Ignored`, so no data is
 * promised back.
 */
import type { AdTrackingType } from './codes/ads.ts';
import type { UserTrackingType } from './codes/startUp.ts';
import type { Ignored } from './message.ts';

/**
 * Shared by `log.debug` and `log.error`: a field changed here changes both requests.
 */
export interface Note {
  source: string;
  referenceId: number;
  msg: string;
}

export interface TrackingMessages {
  'log.debug': { request: Note; answer: Ignored };
  'log.error': { request: Note; answer: Ignored };
  'usertracking.track': { request: { t: UserTrackingType; s?: number | string }; answer: Ignored };
  'adtracking.track': { request: { type: AdTrackingType; id: number }; answer: Ignored };
  /** Milliseconds in use, by number of the feature. */
  'fut.save': { request: Record<string, number>; answer: Ignored };
}
