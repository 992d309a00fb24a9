/*
 * Makes an MP4 of a drawn film: one round is rastered and encoded, then repeated without encoding
 * it again. Files pass between the steps in the encoder's own memory. The name is a hash of
 * drawing and settings, by which a finished film can be found again.
 */
import { createHash } from 'node:crypto';
import { type FilmName, FILMS, reelOf } from '../../../art/films/films.ts';
import { raster } from '../../../art/raster.ts';
import type { Encoder } from './Encoder.ts';
import { options, PLAYABLE } from './convertFilm.ts';

const FRAMES_A_SECOND = 12;
const DENSITY = 0.8;

export function frameOf(name: FilmName, time: number): Promise<Buffer> {
  const { width, height } = reelOf(name);
  return raster(FILMS[name](time), width, height, DENSITY);
}

/** Changes with the drawing and with how it is shot. */
export function nameOfFilm(name: FilmName, seconds: number): string {
  const hash = createHash('sha256').update(
    JSON.stringify([seconds, reelOf(name).round, FRAMES_A_SECOND, DENSITY, PLAYABLE]),
  );
  // A changed drawing gets a new name if it differs at one of these moments.
  for (const time of [0, 0.3, 0.7]) hash.update(FILMS[name](time));
  return `films/${hash.digest('hex').slice(0, 32)}.mp4`;
}

/** Draws a film. */
export async function shootFilm(encoder: Encoder, name: FilmName, seconds: number): Promise<Buffer> {
  const { round } = reelOf(name);
  const count = FRAMES_A_SECOND * round;
  // Times stop just short of 1, so the first frame isn't doubled where rounds meet.
  const frames = await Promise.all(Array.from({ length: count }, (_frame, i) => frameOf(name, i / count)));
  for (const [i, frame] of frames.entries()) encoder.write(`frame${i}.png`, frame);
  // Counts the repeats after the first showing: 20 seconds with a round of 8 give 3 - 1 = 2, so 24
  // seconds in all.
  const rounds = Math.ceil(seconds / round) - 1;
  const { isGood } = encoder.run(
    options(`-framerate ${FRAMES_A_SECOND} -i frame%d.png ${PLAYABLE} -preset fast -crf 27 round.mp4`),
  );
  const filmed = encoder.take('round.mp4');
  if (!isGood || !filmed) throw new Error(`The film ${name} could not be shot`);
  // `take` has removed it from memory, and the next run reads it there.
  encoder.write('round.mp4', filmed);
  encoder.run(options(`-stream_loop ${rounds} -i round.mp4 -c copy -movflags +faststart film.mp4`));
  const film = encoder.take('film.mp4');
  if (!film) throw new Error(`The film ${name} could not be joined`);
  return Buffer.from(film);
}
