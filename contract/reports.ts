import type { UserReportContentType, UserReportType } from './codes/accounts.ts';
import type { Ignored } from './message.ts';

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
