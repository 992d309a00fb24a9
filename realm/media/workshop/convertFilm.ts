import sharp from 'sharp';
import type { Encoder } from './Encoder.ts';

/** A film that every browser plays, and the pictures that may stand for it. */
export interface ReadyFilm {
  film: Uint8Array;
  covers: Buffer[];
  seconds: number;
}

/** Pixels on the longer side. */
const LONGEST_SIDE = 960;
const COVER_SIDE = 640;
const MOST_COVERS = 6;

/** Options as one types them; none holds a blank. */
export const options = (line: string): string[] => line.split(' ');

/** H.264 and AAC, upright, without the phone's notes on place and time. */
export const PLAYABLE =
  '-map_metadata -1 -map_chapters -1 -movflags +faststart -pix_fmt yuv420p -c:v libx264 -fpsmax 30 -c:a aac -b:a 96k -ac 2';
/** A phone's film is long: it has to be ready soon, not small. */
const SOON = '-preset ultrafast -crf 25';

const share = `min(1,${LONGEST_SIDE}/max(iw*sar,ih))`;
const scale = `scale='max(2,trunc(iw*sar*${share}/2)*2)':'max(2,trunc(ih*${share}/2)*2)',setsar=1`;

function lengthOf(log: string): number {
  const [, hours, minutes, seconds] = /Duration: (\d+):(\d+):([\d.]+)/.exec(log) ?? [];
  return Number(hours ?? 0) * 3600 + Number(minutes ?? 0) * 60 + Number(seconds ?? 0);
}

/** Makes a film of whatever a phone or a camera has written; nothing where the file is none. */
export async function convertFilm(encoder: Encoder, file: Uint8Array): Promise<ReadyFilm | undefined> {
  encoder.write('sent', file);
  const { log } = encoder.run(['-i', 'sent']); // it complains that there is nothing to do, and tells what the file holds
  const seconds = lengthOf(log);
  if (seconds === 0 || !log.includes('Video:')) return undefined;
  const covers = Math.min(MOST_COVERS, Math.max(1, Math.floor(seconds * 2)));
  const split = `[0:v:0]${scale},split[film][all];[all]fps=${covers}/${seconds}:start_time=0,scale='min(${COVER_SIDE},iw)':-2[covers]`;
  const { isGood } = encoder.run([
    ...options(`-i sent -filter_complex ${split} -map [film] -map 0:a:0? ${PLAYABLE} ${SOON} film.mp4`),
    // Pictures in the other format damage its memory.
    ...options(`-map [covers] -frames:v ${covers} cover%d.png`),
  ]);
  const film = encoder.take('film.mp4');
  const pictures: Buffer[] = [];
  for (let number = 1; number <= covers; number++) {
    const picture = encoder.take(`cover${number}.png`);
    if (picture) pictures.push(await cover(picture));
  }
  return isGood && film && pictures.length > 0 ? { film, covers: pictures, seconds } : undefined;
}

export const cover = (picture: Uint8Array): Promise<Buffer> =>
  sharp(picture)
    .resize(COVER_SIDE, COVER_SIDE, { fit: 'inside', withoutEnlargement: true })
    .jpeg({ quality: 80 })
    .toBuffer();
