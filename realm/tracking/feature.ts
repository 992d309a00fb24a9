import { AD_TRACKING_TYPES } from '../../contract/codes/ads.ts';
import { TrackableFeature, UserTrackingType } from '../../contract/codes/startUp.ts';
import type { TrackingMessages } from '../../contract/tracking.ts';
import { either, oneOf, optional, recordOf, string, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handler, Handlers } from '../framework/handlers.ts';
import { tally } from './tally.ts';

const intoJournal = (name: 'log.debug' | 'log.error'): Handler<typeof name> => ({
  takes: { source: string, referenceId: whole, msg: string },
  withoutLogin: true,
  answer: (request, { realm, session }) => realm.journal.note(name, { player: session.player, ...request }),
});

/** Sums without names: nobody can read from them what one player did. */
const tallyTable = `
  create table tallies (
    kind text not null,
    number integer not null,
    amount integer not null,
    primary key (kind, number)
  ) strict, without rowid`;

const TIMED = new Set<number>(Object.values(TrackableFeature));
/** A client sends its times every three minutes; after a day without a line it has at most so many to tell. */
const LONGEST_TIME = 86_400_000;

const handlers: Handlers<TrackingMessages> = {
  // The client drops what it can't send, so these are taken from everybody.
  'log.debug': intoJournal('log.debug'),
  'log.error': intoJournal('log.error'),
  'usertracking.track': {
    takes: { t: oneOf(Object.values(UserTrackingType)), s: optional(either(whole, string)) },
    withoutLogin: true,
    answer: ({ t }, { store }) => tally(store, 'step', t, 1),
  },
  'adtracking.track': {
    takes: { type: oneOf(AD_TRACKING_TYPES), id: whole },
    answer: ({ type, id }, { store }) => tally(store, type, id, 1),
  },
  'fut.save': {
    takes: recordOf(whole),
    answer(times, { store }) {
      for (const [feature, time] of Object.entries(times)) {
        if (TIMED.has(Number(feature)) && time > 0 && time <= LONGEST_TIME)
          tally(store, 'time in use', Number(feature), time);
      }
    },
  },
};

export const tracking = {
  name: 'tracking',
  steps: [(store) => store.exec(tallyTable)],
  handlers,
} satisfies Feature;
