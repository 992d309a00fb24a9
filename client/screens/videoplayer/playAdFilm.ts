import { showAlertUsingSimpleTextOverlay } from '../../framework/dialogs/showConfirm.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { ads } from '../ads/slot.ts';
import type { AdFilm, AdFilmListener } from './AdFilm.ts';

/** Shows an ad film, over everything or in a box. Its player comes with the first one. */
export function playAdFilm(film: AdFilm, listener: AdFilmListener, $box?: ElementSet): void {
  import('./film/VideoPlayer.ts')
    .then(({ VideoPlayer }) => new VideoPlayer(film, listener, $box))
    .catch((error: unknown) => {
      console.warn('The film player has not arrived', error);
      ads.current?.setVideoActive(false);
      listener.onError?.();
      showAlertUsingSimpleTextOverlay(2621, 2056);
    });
}
