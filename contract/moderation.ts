import { ModeratorPunishType } from './codes/accounts.ts';
import type { Ignored } from './message.ts';

/** Kind of a note under the name of its writer, such as a report. */
export const BY_NAME = 12;

/** Something that moderators have done about a player, or noted. */
export interface NoteRecord {
  noteid: number;
  accountid: number;
  /** Unix seconds. */
  timestamp: number;
  /** Name of the writer. */
  submittedby: string;
  note: string;
  /** A `ModeratorPunishType`, or `BY_NAME`. */
  type: number;
}

/** The steps that there are, with the seconds of a time-out. */
export const STEPS = [
  { type: ModeratorPunishType.WARNING, timeoutLength: 0 },
  { type: ModeratorPunishType.TIMEOUT, timeoutLength: 86_400 },
  { type: ModeratorPunishType.TIMEOUT, timeoutLength: 259_200 },
] as const;

export interface ModerationMessages {
  'moderation.get.history': { request: { accountId: number }; answer: { notes: NoteRecord[] } };
  /** The player reads header and text as they are. */
  'moderation.punish.submit': {
    request: {
      accountId: number;
      type: ModeratorPunishType;
      timeoutLength: number;
      reasonText: string;
      reasonHeader: string;
    };
    answer: Ignored;
  };
}
