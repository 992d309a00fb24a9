/*
 * Starts the birds once somebody has logged in: init sets off the import of their controller and
 * reports success without waiting for it.
 */
import type { Feature, Initialised } from '../../framework/start/Feature.ts';
import { bringQuietly } from '../../framework/start/quietly.ts';

/** Nothing flies before the first page stands. */
const Flock: Initialised = {
  init(onSuccess) {
    bringQuietly(
      () => import('./birds/AniventController.ts'),
      ({ AniventController }) => AniventController.start(),
    );
    onSuccess();
  },
};

export const anivent: Feature = { afterLogin: { Flock } };
