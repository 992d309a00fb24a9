/*
 * Connects the birds and presents to the realm: their tables, the regular sending and the one
 * message that claims either.
 */
import { type AniventMessages, TODAYS_GIFT } from '../../contract/anivent.ts';
import { whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { addPicturePlaces } from '../image/shownPictures.ts';
import { birdTable, catchBird, sendBirds } from './birds.ts';
import { fetchPresent, presentTable } from './presents.ts';

const handlers: Handlers<AniventMessages> = {
  'anivent.claim.prize': {
    takes: { aniventLogId: whole },
    answer({ aniventLogId }, call) {
      // This one id stands for the present of the day; any other is looked up among the birds,
      // whose diamonds aren't part of the answer.
      if (aniventLogId === TODAYS_GIFT) return fetchPresent(call, call.player);
      catchBird(call, call.player, aniventLogId);
      return {};
    },
  },
};

addPicturePlaces('select signature as picture from presents');

/** Birds that fly over the pages of whoever is there. */
export const anivent = {
  name: 'anivent',
  steps: [(store) => store.exec(birdTable), (store) => store.exec(presentTable)],
  handlers,
  life: sendBirds,
} satisfies Feature;
