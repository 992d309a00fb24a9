/*
 * Stores what moderators did about players and reads it back for one player. The query itself
 * renames the columns to the fields of the contract, so its rows need no mapping.
 */
import type { NoteRecord } from '../../contract/moderation.ts';
import type { Store } from '../store.ts';

/**
 * Notes go when their player's account goes. The writer is a plain name, untouched by later
 * changes to that account.
 */
export const noteTable = `
  create table moderation_notes (
    id integer primary key autoincrement,
    player integer not null references accounts on delete cascade,
    type integer not null, -- a ModeratorPunishType
    writer text not null,
    words text not null,
    written integer not null
  ) strict`;

/** Keeps for other moderators what one has done about a player. */
export function keepNote(
  store: Store,
  written: number,
  note: { player: number; type: NoteRecord['type']; writer: string; words: string },
): void {
  store.insert('moderation_notes', { ...note, written });
}

/** Newest first. */
export const notesOf = (store: Store, player: number): NoteRecord[] =>
  store.rows<NoteRecord>(
    `select id as noteid, player as accountid, written as timestamp, writer as submittedby, words as note, type
      from moderation_notes where player = ? order by id desc`,
    player,
  );
