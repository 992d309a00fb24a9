/*
 * Stores what players report and hands it to moderators as notes. `things` gives each kind that
 * can be reported a query for whom it is about and what it says; where that finds nothing, there
 * is no report. `keepReport` copies the evidence into the row at once, and `reportsOn` later reads
 * only the rows. Callers ask `hasReported` first, since the table holds one row for the same
 * reporter, type, content and context.
 */
import { UserReportContentType, type UserReportType } from '../../contract/codes/accounts.ts';
import { BY_NAME, type NoteRecord } from '../../contract/moderation.ts';
import { REPORT_REASONS, type ReportedContent } from '../../contract/reports.ts';
import { accountOf } from '../accounts/accounts.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import { saidIn } from '../rooms/chat/lastLines.ts';
import type { Store } from '../store.ts';

/** For the moderators. Each player reports a thing once. */
export const reportTable = `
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

/** Whom a report is about, and what stood there at the time: it may be gone when a moderator looks. */
export const evidenceColumns = `
  alter table reports add column about integer references accounts on delete cascade;
  alter table reports add column evidence text not null default '';
  create index reports_about on reports (about)`;

/**
 * Counted in UTF-16 units and without the name put before it. The lines of a room chat are not cut
 * by this.
 */
const LONGEST_EVIDENCE = 3000;

/**
 * The row of a query in `things`, used just as it comes, so each query has to name its columns
 * `about` and `evidence`.
 */
interface Reported {
  /**
   * The account that wrote or owns the thing.
   */
  about: number;
  /**
   * Empty for kinds whose query gives no words, such as profiles, looks and videos.
   */
  evidence: string;
}
/**
 * Only the query for messages uses `reporter`; the others find the same for everybody.
 */
type Find = (store: Store, id: number, reporter: number) => Reported | undefined;

/**
 * Makes a query of a fixed text that holds the columns and the table: 'owner as about, name as
 * evidence from pets' becomes 'select owner as about, name as evidence from pets where id = ?'.
 * Only the id is bound, so `columns` has to be a constant.
 */
const row =
  (columns: string): Find =>
  (store, id) =>
    store.row(`select ${columns} where id = ?`, id);

/** Nobody reports what others write to each other. */
const message: Find = (store, id, reporter) =>
  store.row(
    `select sender as about, words as evidence from messages
      where id = ? and (receiver = ? or chat_group in (select chat_group from group_members where player = ?))`,
    id,
    reporter,
    reporter,
  );
/**
 * Serves profiles and room chats, as the content is a player in both. It still makes sure that the
 * account exists.
 */
const account = row("id as about, '' as evidence from accounts");

const { WALL_POST, WALL_COMMENT, ONE_2_ONE_CHAT, ONE_2_MANY_CHAT, PET_NAME, PROFILE, LOOK, ROOM_CHAT, VIDEO } =
  UserReportContentType;
/** What players can report, by kind. */
const things: Partial<Record<UserReportContentType, Find>> = {
  [WALL_POST]: row('owner as about, text as evidence from posts'),
  [WALL_COMMENT]: row('owner as about, text as evidence from comments'),
  [ONE_2_ONE_CHAT]: message,
  [ONE_2_MANY_CHAT]: message,
  [PET_NAME]: row('owner as about, name as evidence from pets'),
  [PROFILE]: account,
  [LOOK]: row("player as about, '' as evidence from looks"),
  [ROOM_CHAT]: account,
  [VIDEO]: row("player as about, '' as evidence from videos"),
};

/**
 * Compares the four columns that are unique together in the table. No context counts as 0, just as
 * `keepReport` stores it; in SQL a comparison with null is never true, so a repeat would go
 * unnoticed.
 */
export function hasReported(
  store: Store,
  player: number,
  { contentId, contentTypeId, contentContextId }: ReportedContent,
): boolean {
  const sql = 'select 1 from reports where reporter = ? and type = ? and content = ? and context = ?';
  return store.row(sql, player, contentTypeId, contentId, contentContextId ?? 0) !== undefined;
}

/**
 * Empty evidence stays empty, with no name before it, so that the note can leave it out. Otherwise
 * the writer comes first, as in 'Zigzag: Go away'.
 */
function evidenceOf(store: Store, { about, evidence }: Reported): string {
  return evidence && `${accountOf(store, about).name}: ${evidence.slice(0, LONGEST_EVIDENCE)}`;
}

/** Keeps a report; returns false where there is nothing like that. `partOf` is the room, for a guest of a room chat. */
export function keepReport(
  { store, realm, now }: Turn,
  reporter: number,
  { contentId, contentTypeId, contentContextId }: ReportedContent,
  { reason, words, partOf }: { reason: UserReportType; words: string; partOf: number | undefined },
): boolean {
  // Undefined both for a kind that `things` does not have and for an id without a row that this
  // reporter may report.
  const found = things[contentTypeId]?.(store, contentId, reporter);
  if (!found) return false;
  // The row of an account has no words, so for a room chat the evidence is what was said in the
  // room, taken at this moment.
  const evidence = contentTypeId === ROOM_CHAT ? saidIn(realm, partOf ?? 0) : evidenceOf(store, found);
  store.insert('reports', {
    reporter,
    type: contentTypeId,
    content: contentId,
    context: contentContextId ?? 0,
    part_of: partOf ?? null,
    reason,
    words,
    made: now,
    about: found.about,
    evidence,
  });
  return true;
}

/** Reports from before moderators could read them: whom they are about, and what still stands there. */
export function lookIntoOldReports(store: Store): void {
  // Rows without `about` are those not looked into yet. Where the thing is gone by now the column
  // stays null, and the report is in no moderator's list, because `reportsOn` asks by that column.
  const sql = 'select id, type, content, reporter from reports where about is null';
  const old = store.rows<{ id: number; type: UserReportContentType; content: number; reporter: number }>(sql);
  for (const { id, type, content, reporter } of old) {
    // Old reports from room chats find the account and so get somebody they are about, but their
    // evidence stays empty.
    const found = things[type]?.(store, content, reporter);
    if (found)
      store.run('update reports set about = ?, evidence = ? where id = ?', found.about, evidenceOf(store, found), id);
  }
}

/**
 * `name` is that of the reporter, by the join with accounts; the rest comes from the report
 * itself.
 */
interface ReportRow {
  id: number;
  name: string;
  reason: UserReportType;
  words: string;
  evidence: string;
  made: number;
}

/** What others have reported of a player, for moderators to read. */
export function reportsOn(store: Store, player: number): NoteRecord[] {
  // The newest 100, by id. The id needs its table's name, as accounts have one too.
  const sql = `select reports.id, name, reason, words, evidence, made from reports join accounts on accounts.id = reporter
    where about = ? order by reports.id desc limit 100`;
  return store.rows<ReportRow>(sql, player).map(({ id, name, reason, words, evidence, made }) => {
    // Takes the number of the text from the pair for this reason; a reason without a pair gets
    // text 1089.
    const [, lumt = 1089] = REPORT_REASONS.find(([one]) => one === reason) ?? [];
    // Empty parts are left out of the note before joining, so a report without evidence does not
    // end in blank lines.
    return {
      noteid: -id, // apart from those of the notes that moderators write
      accountid: player,
      timestamp: made,
      submittedby: name,
      note: [text(lumt), words, evidence].filter(Boolean).join('\n\n'),
      type: BY_NAME,
    };
  });
}
