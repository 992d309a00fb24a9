import type { AccountRecord } from './accounts.ts';
import type { Ignored, Nothing } from './message.ts';

/** A class of a school; grade and class by their numbers in the realm's settings. */
export interface SchoolClass {
  schoolId: number;
  schoolGrade: number;
  schoolClass: number;
}

/** By what others find a player. */
export interface SchoolDetails extends SchoolClass {
  schoolName: string;
  firstName: string;
}

export interface School {
  /** Only those above 0 can be chosen. */
  id: number;
  name: string;
}

/** Somebody who goes to the school that was searched for. Only those who go there, too, learn more than the account. */
export interface PupilRecord {
  account: AccountRecord;
  firstName: string;
  /** Grade and class, in words. */
  details: string;
  /** Goes to the very class. */
  classHit: boolean;
  isFriend: boolean;
}

export const LONGEST_FIRST_NAME = 30;
export const LONGEST_SCHOOL_NAME = 200;
export const LONGEST_HINT = 1000;

export interface FriendFinderMessages {
  'friendfinder.load': {
    request: Nothing;
    /** Without details `showIncentivize` asks for the reminder in place of the form. */
    answer: { data?: SchoolDetails; showIncentivize: boolean };
  };
  /** The answer names what it answers: others may have been asked for meanwhile. */
  'friendfinder.find.schools': {
    request: { searchString: string };
    answer: { searchString: string; schools: School[] };
  };
  'friendfinder.save': { request: SchoolClass & { firstName: string }; answer: Ignored };
  /** The details are right in the new school year, too. */
  'friendfinder.set.validated': { request: Nothing; answer: Ignored };
  'friendfinder.delete': { request: Nothing; answer: Ignored };
  /** A school is missing. `exists`: it is not. */
  'friendfinder.feedback': {
    request: { schoolname: string; otherinfo: string };
    answer: Ignored;
    refusal: { exists?: boolean };
  };
  'friendfinder.search2': {
    request: SchoolClass & { index: number; amount: number };
    /** The class first, then the rest of the school. */
    answer: { results: PupilRecord[]; total: number };
  };
  /** Negative ids: they only go to the same school. */
  'friendfinder.send.friend_requests2': { request: { accountIds: number[] }; answer: Ignored };
}
