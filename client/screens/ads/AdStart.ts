import type { Answer } from '../../../contract/messages.ts';
import type { Initialised } from '../../framework/start/Feature.ts';
import { bringQuietly } from '../../framework/start/quietly.ts';
import { attempt } from '../../framework/util/attempt.ts';
import { pavrin } from '../../framework/pavrin.ts';

/** What the server tells of films while the player logs in. */
const QUESTIONS = ['videos.get.sponsored', 'adkivo.v4d.get', 'adkivo.get.affiliatePriority'] as const;
export type AdAnswers = { [Name in (typeof QUESTIONS)[number]]: Answer<Name> };

const answers: Partial<AdAnswers> = {};
let films: Promise<void> | undefined;

/** Brings the films, and all that goes with them: once the first page stands, or for whoever presses for one before. */
export function bringFilms(): Promise<void> {
  films ??= import('./kivo/startFilms.ts').then(
    ({ startFilms }) => attempt(() => startFilms(answers as AdAnswers)),
    (error: unknown) => {
      films = undefined; // the next one tries again
      throw error;
    },
  );
  return films;
}

/** Asks while logging in. */
export const AdStart: Initialised = {
  init(onSuccess, onError) {
    for (const name of QUESTIONS) {
      pavrin.getGlobalPage().pipeRequest(
        name,
        {},
        (_handle, answer) => {
          Object.assign(answers, { [name]: answer });
          if (Object.keys(answers).length < QUESTIONS.length) return;
          bringQuietly(bringFilms, () => undefined);
          onSuccess();
        },
        () => onError(),
      );
    }
  },
};
