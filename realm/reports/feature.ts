/*
 * Takes reports from players: one message asks whether something can still be reported, the other
 * hands the report in. Both take the same fields for the content, so both look for an earlier
 * report by the same key. The limits on length and number are kept here, while finding the thing
 * and storing its evidence is left to `keepReport`.
 */
import { UserReportContentType, UserReportType } from '../../contract/codes/accounts.ts';
import type { ReportMessages } from '../../contract/reports.ts';
import { Allowance } from '../framework/Allowance.ts';
import { oneOf, optional, orNull, stringUpTo, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import { evidenceColumns, hasReported, keepReport, lookIntoOldReports, reportTable } from './reports.ts';

const LONGEST_TEXT = 10_000;

/** More than one child meets: moderators have to find the reports of all others, too. */
const allowance = new Allowance('reports', 30, 3600);

const content = {
  contentId: whole,
  contentTypeId: oneOf(Object.values(UserReportContentType)),
  contentContextId: optional(orNull(whole)),
};

const handlers: Handlers<ReportMessages> = {
  'userreport.allow': {
    takes: content,
    // Tells only whether this player has reported the thing before. That it does not exist, or
    // that the allowance is used up, comes out at the submit.
    answer: (asked, { store, player }) => ({ allowReport: !hasReported(store, player, asked) }),
  },
  'userreport.submit': {
    takes: {
      ...content,
      reportTypeId: oneOf(Object.values(UserReportType)),
      reportText: stringUpTo(LONGEST_TEXT),
      contentSubId: optional(whole),
    },
    // `reported` is left with the three fields of `content`. A repeated report ends without an
    // error and without a second row. The allowance is charged last, so neither repeats nor things
    // that were not found use it up.
    answer({ reportTypeId: reason, reportText: words, contentSubId: partOf, ...reported }, call) {
      const { store, player } = call;
      if (hasReported(store, player, reported)) return;
      if (allowance.isUsedUp(call, player)) throw refusal({ errorText: text(5949) });
      if (!keepReport(call, player, reported, { reason, words, partOf })) throw refusal({ errorText: text(6052) });
      allowance.use(call, player);
    },
  },
};

/**
 * The order of the steps counts: the columns are added to the table of the first step, and the
 * last step fills them for rows that have none.
 */
export const reports = {
  name: 'reports',
  steps: [(store) => store.exec(reportTable), (store) => store.exec(evidenceColumns), lookIntoOldReports],
  handlers,
} satisfies Feature;
