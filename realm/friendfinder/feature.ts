/*
 * Answers the messages of the friend finder and prepares its tables when the realm is set up. The
 * handlers check sizes and types, then pass the request on to the functions for schools, pupils
 * and friendship, or write a single row themselves. The order of the steps counts: the tables of
 * the schools come before the schools, and those of pupils and reminders before `goToSchool`,
 * which fills in both for the realm's own players.
 */
import {
  type FriendFinderMessages,
  LONGEST_FIRST_NAME,
  LONGEST_HINT,
  LONGEST_SCHOOL_NAME,
} from '../../contract/friendfinder.ts';
import { Allowance } from '../framework/Allowance.ts';
import { listOf, stringUpTo, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { pageFields } from '../framework/page.ts';
import { refusal } from '../framework/Refusal.ts';
import { askFound } from './askFound.ts';
import { goToSchool } from './goToSchool.ts';
import { detailsOf, forgetDetails, pupilTable } from './pupils.ts';
import { reminderTable, wantsReminder } from './reminders.ts';
import { saveDetails } from './saveDetails.ts';
import { buildSchools, findSchools, isKnownSchool, schoolTables } from './schools.ts';
import { searchSchool } from './searchSchool.ts';

/** More than anybody ticks. */
const MOST_ASKED = 100;
/** Nobody misses more schools in a day. */
const missingSchools = new Allowance('missing schools', 10, 86_400);

/**
 * Checks only that these are whole numbers. A school or grade that does not exist gets through
 * here and is refused on saving.
 */
const schoolClass = { schoolId: whole, schoolGrade: whole, schoolClass: whole };

const handlers: Handlers<FriendFinderMessages> = {
  'friendfinder.load': {
    takes: {},
    answer(_request, { store, player }) {
      // Who has saved nothing gets an answer without `data`, not one with an empty value.
      const data = detailsOf(store, player);
      return { ...(data && { data }), showIncentivize: wantsReminder(store, player) };
    },
  },
  'friendfinder.find.schools': {
    takes: { searchString: stringUpTo(LONGEST_SCHOOL_NAME) },
    answer: ({ searchString }, { store }) => ({ searchString, schools: findSchools(store, searchString) }),
  },
  'friendfinder.save': {
    takes: { ...schoolClass, firstName: stringUpTo(LONGEST_FIRST_NAME) },
    answer: (details, call) => saveDetails(call, details),
  },
  'friendfinder.set.validated': {
    takes: {},
    // Sets the time of the confirmation and leaves the details alone; `void` keeps the result of
    // the store out of the answer. For a player without details no row matches and nothing
    // happens.
    answer: (_request, { store, player, now }) =>
      void store.run('update pupils set confirmed = ? where player = ?', now, player),
  },
  'friendfinder.delete': { takes: {}, answer: (_request, { store, player }) => forgetDetails(store, player) },
  'friendfinder.feedback': {
    takes: { schoolname: stringUpTo(LONGEST_SCHOOL_NAME), otherinfo: stringUpTo(LONGEST_HINT) },
    answer({ schoolname: name, otherinfo: hint }, call) {
      const { store, player, now } = call;
      // Comes before the allowance, so that naming a school that is there already costs the player
      // none of the 10 reports.
      if (isKnownSchool(store, name)) throw refusal<'friendfinder.feedback'>({ exists: true });
      if (missingSchools.isUsedUp(call, player)) throw refusal();
      missingSchools.use(call, player);
      store.insert('missing_schools', { player, name, hint, reported: now });
    },
  },
  'friendfinder.search2': {
    takes: { ...schoolClass, ...pageFields },
    answer: (request, call) => searchSchool(call, request),
  },
  'friendfinder.send.friend_requests2': {
    takes: { accountIds: listOf(whole, MOST_ASKED) },
    // Ids may come with a minus sign. They lose it before the set is made, so that 7 and -7 are
    // one player, who is asked once. `MOST_ASKED` limits the list as it was sent, duplicates
    // included.
    answer: ({ accountIds }, call) => askFound(call, new Set(accountIds.map(Math.abs))),
  },
};

/** By their school players find those whom they know already. */
export const friendfinder = {
  name: 'friend finder',
  steps: [
    (store) => store.exec(schoolTables),
    buildSchools,
    (store) => store.exec(pupilTable),
    (store) => store.exec(reminderTable),
    goToSchool,
  ],
  handlers,
} satisfies Feature;
