import { UserReportContentType, UserReportType } from '../../contract/codes/accounts.ts';
import type { ReportedContent, ReportMessages } from '../../contract/reports.ts';
import { oneOf, optional, orNull, stringUpTo, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import type { Store } from '../store.ts';

const LONGEST_TEXT = 10_000;

/** For the moderators. Each player reports a thing once. */
const table = `
  create table reports (
    id integer primary key,
    reporter integer not null references accounts on delete cascade,
    type integer not null,
    content integer not null,
    context integer not null, -- 0: none
    part_of integer, -- as clients name it: the post of a comment, the writer of a message
    reason integer not null,
    words text not null,
    made integer not null,
    unique (reporter, type, content, context)
  ) strict`;

const content = {
  contentId: whole,
  contentTypeId: oneOf(Object.values(UserReportContentType)),
  contentContextId: optional(orNull(whole)),
};

function hasReported(store: Store, player: number, { contentId, contentTypeId, contentContextId }: ReportedContent) {
  const sql = 'select 1 from reports where reporter = ? and type = ? and content = ? and context = ?';
  return store.row(sql, player, contentTypeId, contentId, contentContextId ?? 0) !== undefined;
}

const handlers: Handlers<ReportMessages> = {
  'userreport.allow': {
    takes: content,
    answer: (asked, { store, player }) => ({ allowReport: !hasReported(store, player, asked) }),
  },
  'userreport.submit': {
    takes: {
      ...content,
      reportTypeId: oneOf(Object.values(UserReportType)),
      reportText: stringUpTo(LONGEST_TEXT),
      contentSubId: optional(whole),
    },
    answer(report, { store, player, now }) {
      if (hasReported(store, player, report)) return;
      store.insert('reports', {
        reporter: player,
        type: report.contentTypeId,
        content: report.contentId,
        context: report.contentContextId ?? 0,
        part_of: report.contentSubId ?? null,
        reason: report.reportTypeId,
        words: report.reportText,
        made: now,
      });
    },
  },
};

export const reports = { name: 'reports', steps: [(store) => store.exec(table)], handlers } satisfies Feature;
