/*
 * Turns one record of the moderators' history into markup: a title, the time, the writer and the
 * note. The type decides the title and whether the writer gets a line of their own.
 */
import { ModeratorPunishType } from '../../../../contract/codes/accounts.ts';
import { BY_NAME, type NoteRecord } from '../../../../contract/moderation.ts';
import { filterHTML } from '../../../framework/dom/safeText.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import { makeErrorMsgWithStackTrace } from '../../../framework/util/ErrorUtils.ts';
import { formatUnixtimestampDateTime } from '../../../framework/util/timeTexts.ts';

/**
 * Types without an entry here are titled with text 2809.
 */
const TITLES: Record<number, TextId> = {
  [ModeratorPunishType.WARNING]: 1370,
  [ModeratorPunishType.TIMEOUT]: 1377,
};

/**
 * The filter must come first, or the breaks put in here would be turned into text too.
 */
const lines = (words: string): string => filterHTML(words).replaceAll(/\r?\n/g, '<br>');

/** Something that moderators have done about a player, or written down. */
export class ModerationNote {
  readonly #record: NoteRecord;

  constructor(record: NoteRecord | undefined) {
    if (!record) throw new Error(makeErrorMsgWithStackTrace('jso must be defined when creating a new ModerationNote'));
    this.#record = record;
  }

  /** As markup, in which all that people have written is text. */
  toHtmlString(): string {
    const { type, submittedby: writer, note } = this.#record;
    // Here the writer's name is the title, so the line that names the writer is left out.
    if (type === BY_NAME) return this.#write(filterHTML(writer), '', note);
    const by = `<b>${Lumt.get(1376)}</b> ${filterHTML(writer)}<br>`;
    return this.#write(Lumt.get(TITLES[type] ?? 2809), by, note);
  }

  /**
   * Takes `title` and `by` as finished markup, so callers filter names beforehand; only the note
   * is filtered here.
   */
  #write(title: string, by: string, note: string): string {
    const time = formatUnixtimestampDateTime(this.#record.timestamp, '.');
    return `<h4>${title}</h4><b>${Lumt.get(1375)}</b> ${time}<br>${by}<p>${lines(note)}</p>`;
  }
}
