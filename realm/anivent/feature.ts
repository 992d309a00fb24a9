import { type AniventMessages, TODAYS_GIFT } from '../../contract/anivent.ts';
import { whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { refusal } from '../framework/Refusal.ts';
import { birdTable, catchBird, sendBirds } from './birds.ts';

const handlers: Handlers<AniventMessages> = {
  'anivent.claim.prize': {
    takes: { aniventLogId: whole },
    answer({ aniventLogId }, call) {
      if (aniventLogId === TODAYS_GIFT) throw refusal();
      catchBird(call, call.player, aniventLogId);
      return {};
    },
  },
};

/** Birds that fly over the pages of whoever is there. */
export const anivent = {
  name: 'anivent',
  steps: [(store) => store.exec(birdTable)],
  handlers,
  life: sendBirds,
} satisfies Feature;
