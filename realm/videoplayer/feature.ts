/*
 * Serves the realm's own clips under /vi/, counts their views and failures, and draws clips ahead
 * of demand. A requested id goes through clipFilm, then drawFile, then sendFromFolder. Both
 * counting messages end in tally, which keeps sums without a player. Apart from requests, the life
 * hook shares the first clips on the wall and starts at most one drawing per turn.
 */
import { VideoViewLocation } from '../../contract/codes/walls.ts';
import type { VideoPlayerMessages } from '../../contract/videoplayer.ts';
import { flag, oneOf, optional, stringUpTo, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import type { Realm } from '../framework/Realm.ts';
import type { Turn } from '../framework/Turn.ts';
import { type Exchange, HttpError } from '../framework/web/Exchange.ts';
import { drawFile, isShot, mayDrawAhead } from '../media/drawnFilms.ts';
import { sendFromFolder } from '../media/sendVideo.ts';
import { tally } from '../tracking/tally.ts';
import { CLIP_IDS, clipFilm } from './clips.ts';
import { shareFirstClips } from './firstClips.ts';

const clip = { youtubeId: stringUpTo(11), videoId: whole };

const handlers: Handlers<VideoPlayerMessages> = {
  'youtube.views.incr': {
    takes: {
      ...clip,
      lv: flag,
      location: optional(oneOf(Object.values(VideoViewLocation))),
      trackRecommended: flag,
    },
    // The id comes from the client, so only one that clipFilm knows is counted; otherwise each
    // made-up id would add a row to the sums. The number stays 0 because the kind already holds
    // the id: a long view of clip--bears adds 1 to "long view of clip--bears".
    answer({ youtubeId, lv }, { store }) {
      if (clipFilm(youtubeId)) tally(store, `${lv ? 'long view' : 'view'} of ${youtubeId}`, 0);
    },
  },
  'videos.track.error': {
    takes: clip,
    answer({ youtubeId }, { store }) {
      if (clipFilm(youtubeId)) tally(store, `failure of ${youtubeId}`, 0);
    },
  },
};

/** "/vi/<id>/film.mp4" is a clip; every other name is its still, whose size the page decides. */
async function sendClip(exchange: Exchange, realm: Realm): Promise<void> {
  // A path that doesn't match leaves name undefined and ends in the same 404 as an unknown id.
  const [, id = '', name] = /^\/vi\/([\w-]{11})\/(\w+\.(?:mp4|jpg))$/.exec(exchange.path) ?? [];
  const film = clipFilm(id);
  if (!film || !name) throw new HttpError(404, 'There is no such clip');
  const isFilm = name === 'film.mp4';
  // Drawing is awaited because the file is sent from the folder next: /vi/clip--bears/film.mp4
  // sends clip--bears.mp4, /vi/clip--bears/0.jpg sends clip--bears_01.jpg.
  await drawFile(realm, film, isFilm ? undefined : 1);
  await sendFromFolder(exchange, realm, isFilm ? `${id}.mp4` : `${id}_01.jpg`, 'public, max-age=3600');
}

function lookAfterClips(turn: Turn): void {
  shareFirstClips(turn);
  const { realm } = turn;
  // Takes the first clip in the order of FILMS that isn't shot yet. It is false or undefined when
  // drawing ahead isn't allowed or nothing is left, and then no film is drawn.
  const next = mayDrawAhead(realm) && CLIP_IDS.find((id) => !isShot(realm, id));
  const film = next && clipFilm(next);
  if (film) drawFile(realm, film).catch((error: unknown) => realm.journal.fault('A clip could not be drawn', error));
}

/** Stands in for the service that embedded clips come from; `screen/clipPlayer.ts` is its player. */
export const videoplayer = {
  name: 'videoplayer',
  handlers,
  addresses: { '/vi/': { get: sendClip } },
  life: lookAfterClips,
} satisfies Feature;
