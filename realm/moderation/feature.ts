/*
 * Lets those who keep order warn players or shut them out for a time, and look up what was done
 * before. Both handlers check the caller's right first. A punishment is checked as a whole before
 * anything is written. Then a note is kept for other moderators, and the player either gets a
 * time-out and loses the running visit, or gets a letter that comes back until it is closed.
 */
import { ModeratorPunishType } from '../../contract/codes/accounts.ts';
import type { Request } from '../../contract/messages.ts';
import { type ModerationMessages, STEPS } from '../../contract/moderation.ts';
import { accountOf, findAccount, isGuide, keepsOrder } from '../accounts/accounts.ts';
import type { Call } from '../framework/Call.ts';
import { oneOf, stringUpTo, whole } from '../framework/checks.ts';
import { escapeMarkup } from '../framework/escapeMarkup.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import { throwOut } from '../landingpage/logins.ts';
import { showUntilRead } from '../notices/unread.ts';
import { reportsOn } from '../reports/reports.ts';
import { keepNote, notesOf, noteTable } from './notes.ts';
import { giveTimeOut, timeOutTable } from './timeOuts.ts';

const LONGEST_LETTER = 5000;

/** Only moderators act, whatever a client believes. */
function requireRight({ store, player }: Call): void {
  if (!keepsOrder(store, player)) throw refusal();
}

/** Every letter ends alike: others who keep order read what it was about. */
const ENDINGS: Partial<Record<ModeratorPunishType, string>> = {
  [ModeratorPunishType.WARNING]: `\n\n${text(1244)}\n\n${text(1246)}`,
  [ModeratorPunishType.TIMEOUT]: `\n\n${text(1321)}\n\n${text(1246)}`,
};

/**
 * Cuts the ending only where the letter really closes with it: words sent without it are kept in
 * full.
 */
function withoutEnding(words: string, type: ModeratorPunishType): string {
  const ending = ENDINGS[type] ?? '';
  return words.endsWith(ending) ? words.slice(0, words.length - ending.length) : words;
}

/**
 * Escaping has to come first: the other way round, the inserted line breaks would be escaped too
 * and show up as text.
 */
const escapedLines = (words: string): string => escapeMarkup(words).replaceAll('\n', '<br>');

function act(call: Call, request: Request<'moderation.punish.submit'>): void {
  const { realm, store, now } = call;
  const { accountId: player, type, timeoutLength, reasonHeader: header, reasonText: words } = request;
  const account = findAccount(store, player);
  // Type and length have to belong to the same step: a known type with a length from elsewhere is
  // refused.
  const isStep = STEPS.some((step) => step.type === type && step.timeoutLength === timeoutLength);
  if (!isStep || !account || isGuide(account) || player === call.player) throw refusal();
  const writer = accountOf(store, call.player).name;
  keepNote(store, now, { player, type, writer, words: withoutEnding(words, type) });
  if (type === ModeratorPunishType.TIMEOUT) {
    // Both numbers are seconds: a length of 86,400 ends one day from now. It is stored before the
    // visit ends, so a log-in right afterwards already finds it.
    giveTimeOut(store, player, now + timeoutLength);
    throwOut(call, player, words, header);
    realm.awake.delete(player);
  } else {
    showUntilRead(
      call,
      player,
      `<div class="server-letter"><h2>${escapedLines(header)}</h2><p>${escapedLines(words)}</p></div>`,
    );
  }
}

const handlers: Handlers<ModerationMessages> = {
  'moderation.get.history': {
    takes: { accountId: whole },
    answer({ accountId }, call) {
      requireRight(call);
      const notes = [...notesOf(call.store, accountId), ...reportsOn(call.store, accountId)];
      // Notes and reports are sorted together, as joining two lists keeps no common order.
      return { notes: notes.toSorted((one, other) => other.timestamp - one.timestamp) };
    },
  },
  'moderation.punish.submit': {
    takes: {
      accountId: whole,
      type: oneOf(Object.values(ModeratorPunishType)),
      timeoutLength: whole,
      reasonText: stringUpTo(LONGEST_LETTER),
      reasonHeader: stringUpTo(LONGEST_LETTER),
    },
    answer(request, call) {
      requireRight(call);
      act(call, request);
    },
  },
};

/** Help where somebody is unkind. */
export const moderation = {
  name: 'moderation',
  steps: [(store) => store.exec(noteTable), (store) => store.exec(timeOutTable)],
  handlers,
} satisfies Feature;
