import { readFile, rename, writeFile } from 'node:fs/promises';
import type { FilmName } from '../../../art/films/films.ts';
import { Encoder } from './Encoder.ts';

/** One film to make. `target` is the address of its files, without an ending. */
export type FilmOrder = { target: string } & ({ sent: string } | { drawn: FilmName; seconds: number });

/** What has come of it; without `covers` the file was no film. */
export interface FilmResult {
  seconds: number;
  covers: number;
}

/** Whoever finds a file finds the whole of it. */
async function keep(file: string, content: Uint8Array): Promise<void> {
  await writeFile(`${file}.new`, content);
  await rename(`${file}.new`, file);
}

async function make(order: FilmOrder): Promise<FilmResult> {
  const encoder = await Encoder.load();
  const { target } = order;
  if ('drawn' in order) {
    const { shootFilm } = await import('./shootFilm.ts'); // all the drawings, which others can do without
    const film = await shootFilm(encoder, order.drawn, order.seconds);
    if (film) await keep(`${target}.mp4`, film);
    return { seconds: order.seconds, covers: Number(film !== undefined) };
  }
  const { convertFilm } = await import('./convertFilm.ts');
  const ready = await convertFilm(encoder, await readFile(order.sent));
  if (!ready) return { seconds: 0, covers: 0 };
  for (const [i, cover] of ready.covers.entries()) await keep(`${target}_0${i + 1}.jpg`, cover);
  await keep(`${target}.mp4`, ready.film);
  return { seconds: ready.seconds, covers: ready.covers.length };
}

/** A process that makes one film: the encoder blocks whatever runs it. */
process.once('message', (order) => {
  void make(order as FilmOrder).then((result) => process.send?.(result, () => process.exit()));
});
process.once('disconnect', () => process.exit()); // the realm has gone, and will order the film anew
