import type { ConsentType } from './codes/accounts.ts';
import type { Ignored } from './message.ts';

/** What somebody has answered about their age and consent. What was not asked is missing. */
export interface ConsentRecord {
  /** As the age service names it. */
  countryCode?: string;
  /** In years. */
  age?: number;
  isParent?: true;
  consentType?: ConsentType;
  underage?: true;
  parentEmail?: string;
  interests?: string[];
}

/** Answer of the age service. Without a country it doesn't know who is a minor there. */
export interface ChildAgeReply {
  country?: string;
  isMinor?: boolean;
}

export interface ConsentMessages {
  'account.email.isItBlocked': {
    request: { email: string };
    /** 2 where letters to this address came back, another number above 0 where none may be sent. */
    answer: { blocked?: number };
  };
  'account.change.consent': {
    /** Type, age, parent's address, country, and whether the player is a parent. */
    request: { nct?: ConsentType; a?: number; p?: string; c?: string; pp?: boolean };
    answer: Ignored;
  };
}
