import { showAlertUsingSimpleTextOverlay } from '../../framework/dialogs/showConfirm.ts';
import type { AdFilmListener } from './AdFilm.ts';

/** Shows an ad film that is an embedded clip, over everything. */
export function playClipFilm(youtubeId: string, listener: AdFilmListener): void {
  import('./clip/openClip.ts')
    .then(({ openClip }) => openClip(youtubeId, listener))
    .catch((error: unknown) => {
      console.warn('The clip player has not arrived', error);
      listener.onError?.();
      showAlertUsingSimpleTextOverlay(2621, 2056);
    });
}
