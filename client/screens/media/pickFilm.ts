import type { UserVideo } from '../../../contract/media.ts';
import { late } from '../../framework/start/late.ts';

/** Lets the player choose a film, of their own or of somebody else. */
export const pickFilm = late(
  () => import('./page/FilmPicker.ts'),
  ({ FilmPicker }, onChosen: (video: UserVideo) => void) => FilmPicker.open(onChosen),
);
