import { readFile, rename, writeFile } from 'node:fs/promises';
import type { FilmName } from '../../../art/films/films.ts';
import { keep } from '../../../art/kept.ts';
import { Encoder } from './Encoder.ts';

/** One film to make. `target` is the address of its files, without an ending. */
export type FilmOrder = { target: string } & ({ sent: string } | { drawn: FilmName; seconds: number });

/** What has come of it; without `covers` the file was no film. */
export interface FilmResult {
  seconds: number;
  covers: number;
}

/** Loading takes a second, so the encoder of the next film is there already. None makes two: something could be left in it. */
let loaded: Promise<Encoder> | undefined = Encoder.load();

function takeEncoder(): Promise<Encoder> {
  const taken = loaded ?? Encoder.load();
  loaded = undefined;
  return taken;
}

/** Whoever finds a file finds the whole of it. */
async function put(file: string, content: Uint8Array): Promise<void> {
  await writeFile(`${file}.new`, content);
  await rename(`${file}.new`, file);
}

async function make(order: FilmOrder): Promise<FilmResult> {
  const { target } = order;
  if ('drawn' in order) {
    const { nameOfFilm, shootFilm } = await import('./shootFilm.ts'); // all the drawings, which others can do without
    const { drawn, seconds } = order;
    // Shooting takes seconds, so the next world gets the film of this one.
    const file = await keep(nameOfFilm(drawn, seconds), async () => shootFilm(await takeEncoder(), drawn, seconds));
    await put(`${target}.mp4`, await readFile(file));
    return { seconds, covers: 1 };
  }
  const encoder = await takeEncoder();
  const { convertFilm } = await import('./convertFilm.ts');
  const ready = await convertFilm(encoder, await readFile(order.sent));
  if (!ready) return { seconds: 0, covers: 0 };
  for (const [i, cover] of ready.covers.entries()) await put(`${target}_0${i + 1}.jpg`, cover);
  await put(`${target}.mp4`, ready.film);
  return { seconds: ready.seconds, covers: ready.covers.length };
}

/** A process that makes one film after the other: the encoder blocks whatever runs it. */
process.on('message', (order) => {
  void make(order as FilmOrder).then((result) => {
    process.send?.(result);
    loaded ??= Encoder.load();
  });
});
process.on('disconnect', () => process.exit()); // the realm has gone, and will order the film anew
