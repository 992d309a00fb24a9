/*
 * Keeps one row for each player who has reported seeing the full rules, with the time, and counts
 * it towards a badge. The table is created as the feature's only step.
 */
import { Achievements } from '../../contract/codes/accounts.ts';
import type { RulesMessages } from '../../contract/rules.ts';
import { countOnce } from '../badges/badges.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';

const table = `
  create table rule_readers (
    player integer primary key references accounts on delete cascade,
    read integer not null
  ) strict`;

const handlers: Handlers<RulesMessages> = {
  'rules.full.seen': {
    takes: {},
    answer(_request, call) {
      // The player is the primary key, so reading again replaces the row and its time.
      call.store.run('insert or replace into rule_readers values (?, ?)', call.player, call.now);
      countOnce(call, call.player, Achievements.READ_THE_RULES);
    },
  },
};

/** Who has read the full rules, and when. */
export const rules = { name: 'rules', steps: [(store) => store.exec(table)], handlers } satisfies Feature;
