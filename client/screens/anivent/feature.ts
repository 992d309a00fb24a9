import type { Feature, Initialised } from '../../framework/start/Feature.ts';
import { quietly } from '../../framework/start/quietly.ts';

/** Nothing flies before the first page stands. */
const Flock: Initialised = {
  init(onSuccess) {
    quietly(async () => (await import('./birds/AniventController.ts')).AniventController.start());
    onSuccess();
  },
};

export const anivent: Feature = { afterLogin: { Flock } };
