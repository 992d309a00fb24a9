import type { FilmName } from '../../art/films/films.ts';
import type { DrawnFilm } from '../media/drawnFilms.ts';

/**
 * Films that the realm shows itself, by ids such as those of the clips that players elsewhere know. The first ones are
 * made first: whoever meets an ad in a new world needn't wait for it.
 */
const FILMS = {
  'museum-roll': ['missingButton', 12],
  'museum-rain': ['buttonRain', 12],
  'museum-hall': ['parade', 18],
  'museum-sewn': ['sewing', 12],
  'museum-moon': ['nightShift', 18],
  'museum-dusk': ['eveningRain', 12],
  'clip--kites': ['goldKites', 20],
  'clip--dance': ['eveningDance', 24],
  'clip--socks': ['puppets', 40],
  'clip--snow-': ['firstSnow', 16],
  'clip--bears': ['bear', 12],
} satisfies Record<string, [drawn: FilmName, seconds: number]>;

export type ClipId = keyof typeof FILMS;

export const CLIP_IDS = Object.keys(FILMS) as ClipId[];

/** The film that a clip shows; nothing where there is no such clip. */
export function clipFilm(id: string): DrawnFilm | undefined {
  if (!Object.hasOwn(FILMS, id)) return undefined;
  const [drawn, seconds] = FILMS[id as ClipId];
  return { key: id, drawn, seconds, covers: 1 };
}
