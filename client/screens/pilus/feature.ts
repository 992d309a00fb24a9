/*
 * Registers what is loaded after the log-in: the creatures and the suggestions. For the creatures,
 * success is passed on only once the timer job for the ready ones has been started.
 */
import type { Feature, Initialised } from '../../framework/start/Feature.ts';
import { PiluController } from './PiluController.ts';
import { PiluDataStore } from './PiluDataStore.ts';
import { PokeSuggestionController } from './PokeSuggestionController.ts';

/** The ready creatures are counted from when all are there. */
const store: Initialised = {
  init(onSuccess, onError) {
    const onLoaded = () => {
      PiluController.get().initReadyPilusTimerJob();
      onSuccess();
    };
    PiluDataStore.init(onLoaded, onError);
  },
};

export const pilus: Feature = { afterLogin: { PiluDataStore: store, PokeSuggestionController } };
