import type { ConsentType } from './codes/accounts.ts';
import type { Language } from './codes/startUp.ts';
import type { SchoolDetails } from './friendfinder.ts';
import type { Ignored, Nothing } from './message.ts';

/** What the server keeps about an account itself. */
export interface AccountSettings {
  c: ConsentType;
  /** When the consent was given, Unix seconds. */
  d?: number;
  /** 0: unknown; 1 to 99: the age; else the date of birth as Unix seconds. */
  b: number;
  /** Address of a parent. */
  p?: string;
  /** Own addresses. */
  m?: string[];
  /** By what friends from school find the player. */
  f?: SchoolDetails;
}

export interface SettingsMessages {
  'account.settings.get.data': { request: Nothing; answer: AccountSettings };
  /** The address counts once the link in its letter was opened. */
  'account.validate.email': {
    /** `optOut`: wants no news. */
    request: { email: string; optOut: boolean };
    answer: Ignored;
  };
  /** The answer holds the addresses that are left. */
  'account.settings.remove.email': { request: { m: string }; answer: { m?: string[] } };
  'account.save.langpref': { request: { langId: Language }; answer: Ignored };
  'account.save.birthdate': {
    /** "YYYY-MM-DD" */
    request: { b: string };
    /** `lite`: too young for the consent that there was. */
    answer: { lite?: boolean };
  };
  'account.change.consent.cookies': { request: { c: boolean }; answer: Ignored };
  'account.name.change': {
    request: { name: string };
    answer: Ignored;
    refusal: { nameValidationReasonLumt?: number };
  };
}
