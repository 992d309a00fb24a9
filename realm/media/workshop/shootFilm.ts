import { createHash } from 'node:crypto';
import { FILM, type FilmName, FILMS } from '../../../art/films/films.ts';
import { raster } from '../../../art/raster.ts';
import type { Encoder } from './Encoder.ts';
import { options, PLAYABLE } from './convertFilm.ts';

const FRAMES_A_SECOND = 12;
/** One round; a film shows it again and again. */
const ROUND = 2;
const DENSITY = 0.8;

export const frameOf = (name: FilmName, time: number): Promise<Buffer> =>
  raster(FILMS[name](time), FILM.width, FILM.height, DENSITY);

/** Changes with the drawing and with how it is shot. */
export function nameOfFilm(name: FilmName, seconds: number): string {
  const hash = createHash('sha256').update(JSON.stringify([seconds, ROUND, FRAMES_A_SECOND, DENSITY, PLAYABLE]));
  for (const time of [0, 0.3, 0.7]) hash.update(FILMS[name](time));
  return `films/${hash.digest('hex').slice(0, 32)}.mp4`;
}

/** Draws a film of the realm's own players. */
export async function shootFilm(encoder: Encoder, name: FilmName, seconds: number): Promise<Buffer> {
  const count = FRAMES_A_SECOND * ROUND;
  const frames = await Promise.all(Array.from({ length: count }, (_frame, i) => frameOf(name, i / count)));
  for (const [i, frame] of frames.entries()) encoder.write(`frame${i}.png`, frame);
  const rounds = Math.ceil(seconds / ROUND) - 1;
  const { isGood } = encoder.run(
    options(`-framerate ${FRAMES_A_SECOND} -i frame%d.png ${PLAYABLE} -preset fast -crf 27 round.mp4`),
  );
  const round = encoder.take('round.mp4');
  if (!isGood || !round) throw new Error(`The film ${name} could not be shot`);
  encoder.write('round.mp4', round);
  encoder.run(options(`-stream_loop ${rounds} -i round.mp4 -c copy -movflags +faststart film.mp4`));
  const film = encoder.take('film.mp4');
  if (!film) throw new Error(`The film ${name} could not be joined`);
  return Buffer.from(film);
}
