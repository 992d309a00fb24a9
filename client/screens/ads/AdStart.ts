import type { Answer } from '../../../contract/messages.ts';
import type { Initialised } from '../../framework/start/Feature.ts';
import { bringQuietly } from '../../framework/start/quietly.ts';
import { pavrin } from '../../framework/pavrin.ts';

/** What the server tells of films while the player logs in. */
const QUESTIONS = ['videos.get.sponsored', 'adkivo.v4d.get', 'adkivo.get.affiliatePriority'] as const;
export type AdAnswers = { [Name in (typeof QUESTIONS)[number]]: Answer<Name> };

/** Asks while logging in; the films themselves, and all that goes with them, come once the first page stands. */
export const AdStart: Initialised = {
  init(onSuccess, onError) {
    const answers: Partial<AdAnswers> = {};
    for (const name of QUESTIONS) {
      pavrin.getGlobalPage().pipeRequest(
        name,
        {},
        (_handle, answer) => {
          Object.assign(answers, { [name]: answer });
          if (Object.keys(answers).length < QUESTIONS.length) return;
          bringQuietly(
            () => import('./kivo/startFilms.ts'),
            ({ startFilms }) => startFilms(answers as AdAnswers),
          );
          onSuccess();
        },
        () => onError(),
      );
    }
  },
};
