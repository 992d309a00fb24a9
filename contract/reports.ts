import { type UserReportContentType, UserReportType } from './codes/accounts.ts';
import type { Ignored } from './message.ts';

/** What a report can be about, with its text, in the order in which it is offered. */
export const REPORT_REASONS = [
  [UserReportType.PERSONAL, 1090],
  [UserReportType.BAD_BEHAVIOR, 1088],
  [UserReportType.BULLYING, 1087],
  [UserReportType.CHEATING, 1086],
  [UserReportType.COPYRIGHT, 3549],
  [UserReportType.OTHER, 1089],
] as const;

/** What is reported. Where it lies, such as the chat group of a message, is the context. */
export interface ReportedContent {
  contentId: number;
  contentTypeId: UserReportContentType;
  contentContextId?: number | null;
}

export interface ReportMessages {
  'userreport.allow': { request: ReportedContent; answer: { allowReport: boolean } };
  'userreport.submit': {
    request: ReportedContent & {
      reportTypeId: UserReportType;
      /** In the player's own words, perhaps none. */
      reportText: string;
      /** What it is part of, or whose it is. */
      contentSubId?: number;
    };
    answer: Ignored;
  };
}
