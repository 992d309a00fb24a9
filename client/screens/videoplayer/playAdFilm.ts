import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import type { AdFilm, AdFilmListener } from './AdFilm.ts';
import { VideoPlayer } from './film/VideoPlayer.ts';

/** Shows an ad film, over everything or in a box. Returns how to end it where nobody sees it any more. */
export function playAdFilm(film: AdFilm, listener: AdFilmListener, $box?: ElementSet): () => void {
  const player = new VideoPlayer(film, listener, $box);
  return () => player.stop();
}
