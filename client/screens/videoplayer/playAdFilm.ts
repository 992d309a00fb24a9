import { showAlertUsingSimpleTextOverlay } from '../../framework/dialogs/showConfirm.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { quietly } from '../../framework/start/quietly.ts';
import { ads } from '../ads/slot.ts';
import type { AdFilm, AdFilmListener } from './AdFilm.ts';

const bringPlayer = () => import('./film/VideoPlayer.ts');
quietly(bringPlayer);

/** Shows an ad film, over everything or in a box. Returns how to end it where nobody sees it any more. */
export function playAdFilm(film: AdFilm, listener: AdFilmListener, $box?: ElementSet): () => void {
  let isWanted = true;
  let stop = () => {
    isWanted = false;
    listener.onClose?.();
  };
  bringPlayer()
    .then(({ VideoPlayer }) => {
      if (!isWanted) return;
      const player = new VideoPlayer(film, listener, $box);
      stop = () => player.stop();
    })
    .catch((error: unknown) => {
      console.warn('The film player has not arrived', error);
      if (!isWanted) return;
      ads.current?.setVideoActive(false);
      listener.onError?.();
      showAlertUsingSimpleTextOverlay(2621, 2056);
    });
  return () => stop();
}
