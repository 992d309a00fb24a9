import type { ContentRecord } from './ContentRecord.ts';

/** What whoever publishes tells the composer afterwards. */
export interface Composer {
  /** `false`: it did not work. Everything is still there, and can be posted again. */
  togglePosting(isPosting: boolean): void;
  /** It is published, or else the filter has stopped it: what was written goes. */
  reset(isPublished: boolean): void;
}

/** Publishes what somebody has written. The record is a copy, and may be added to. */
export type OnPost = (content: ContentRecord, composer: Composer) => void;
