/*
 * Declares what clients can ask about films, together with the tables, web addresses and
 * background work that belong to them. Handlers that touch a single film look it up and check the
 * caller's right before they write anything. Lists go through `filmRows`, which remembers an order
 * for each session, while `findFilms` and `ownFilms` choose the films. A deletion only marks the
 * row; the files go later through `clearAwaySoon`.
 */
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import { UploadQuiz } from '../../contract/image.ts';
import type { MediaMessages } from '../../contract/media.ts';
import { accountOf, isStaff } from '../accounts/accounts.ts';
import type { Call } from '../framework/Call.ts';
import { flag, listOf, oneOf, optional, stringUpTo, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { pageFields } from '../framework/page.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import { quizFor } from '../image/quiz.ts';
import { ownedRewards } from '../levels/levelUp.ts';
import { judgeWords } from '../words/words.ts';
import { clearAwaySoon } from './clearAway.ts';
import { filmRows } from './filmRows.ts';
import {
  Audience,
  DELETED,
  type FilmRow,
  filmSteps,
  FilmState,
  findFilm,
  findFilms,
  isPreparing,
  mayWatch,
  ownFilms,
} from './films.ts';
import { lookAfterFilms } from './prepareFilms.ts';
import { sendVideo } from './sendVideo.ts';
import { takeFilm } from './takeFilm.ts';
import { videoTables } from './videos.ts';
import { watchFilms } from './watchFilms.ts';
import { workshopOf } from './workshop/Workshop.ts';

const LONGEST_TAG = 20;
const MOST_TAGS = 5;
const MOST_COVERS = 6;
/**
 * Seconds between a moderator's verdict and `checked_at`: a film judged at 1000 gets 1120.
 */
const LONGEST_CHECK = 120;

/**
 * `filmRows` fills only `v1` to `v3`, so films in a wider row would be lost.
 */
const rows = {
  rowSize: oneOf([2, 3]),
  ...pageFields,
};
/**
 * A filter is either true or left out, which is what `Wanted` in films.ts expects.
 */
const on = optional(oneOf<true>([true]));

/**
 * A film that is missing, still being prepared or deleted gets the same refusal as one the player
 * may not watch, so the answer does not tell which it was.
 */
function filmFor({ store, player }: Call, id: number): FilmRow {
  const film = findFilm(store, id);
  if (!film || !mayWatch(store, player, film)) throw refusal({ errorText: text(2621) });
  return film;
}

/**
 * Somebody else's film is refused in either case: with the text of `filmFor` if the player may not
 * watch it, without one if they may.
 */
function ownFilm(call: Call, id: number): FilmRow {
  const film = filmFor(call, id);
  if (film.player !== call.player) throw refusal();
  return film;
}

/** What a moderator makes of a film. */
function judge(call: Call, id: number, state: number): void {
  const { store, player, now } = call;
  // Uses `findFilm` rather than `filmFor`, because staff must also reach films that are not
  // accepted or not meant for them.
  if (!isStaff(accountOf(store, player)) || !findFilm(store, id)) throw refusal();
  store.run('update videos set state = ?, checked_at = ? where id = ?', state, now + LONGEST_CHECK, id);
}

const handlers: Handlers<MediaMessages> = {
  'media.video.view': {
    takes: { id: whole },
    answer({ id }, call) {
      filmFor(call, id);
      // Counting and reading back are one statement, so the number returned includes this view.
      // Views by the owner and repeated ones count as well.
      const sql = 'update videos set views = views + 1 where id = ? returning views';
      return { c: call.store.row<{ views: number }>(sql, id)?.views ?? 0 };
    },
  },
  'media.video.like': {
    takes: { id: whole, like: flag },
    answer({ id, like }, call) {
      const { store, player } = call;
      filmFor(call, id);
      // Keyed by film, so likes of different films do not displace each other. If it says no, the
      // answer ends without writing.
      if (!call.isLatest(`like of film ${id}`)) return;
      if (like) store.run('insert or ignore into video_likes values (?, ?)', player, id);
      else store.run('delete from video_likes where player = ? and video = ?', player, id);
    },
  },
  'media.browse.videos': {
    takes: {
      ...rows,
      search: optional(stringUpTo(100)),
      stype: optional(oneOf(['tag', 'tags', 'user'] as const)),
      friends: on,
      onlyshort: on,
      newest: on,
    },
    // The search is passed as a function because `filmRows` runs it only for a first page or a
    // changed filter; later pages reuse the list.
    answer: (asked, call) => filmRows(call, asked, () => findFilms(call.store, call.player, asked)),
  },
  'media.get.own.videos': {
    takes: { ...rows, pending: optional(flag), blocked: optional(flag) },
    answer: (asked, call) => {
      const { pending = false, blocked = false } = asked;
      return filmRows(call, asked, () => ownFilms(call.store, call.player, pending, blocked));
    },
  },
  'media.before.upload': {
    takes: {},
    answer(_asked, { store, player, now, realm }) {
      // Both conditions must hold: a full account and the reward for uploading. Otherwise the
      // workshop below is not opened.
      if (accountOf(store, player).lite || !ownedRewards(store, player).includes(LevelRewardId.REWARD_UPLOAD_VIDEO)) {
        throw refusal();
      }
      // A film still in preparation is no refusal but a message, and it ends here before the
      // workshop or the quiz is touched.
      if (isPreparing(store, player)) return { msg: text(6190) };
      workshopOf(realm).open();
      const overlay = quizFor(store, now, player, true);
      return overlay === UploadQuiz.NONE ? { ok: true } : { overlay };
    },
  },
  'media.video.settings.update': {
    takes: {
      videoid: whole,
      tags: listOf(stringUpTo(LONGEST_TAG)),
      thumb: whole,
      priv: oneOf(Object.values(Audience)),
    },
    answer({ videoid, tags, thumb, priv }, call) {
      const { store, player } = call;
      const { covers } = ownFilm(call, videoid);
      // Covers count from 1. A film with 4 covers takes `thumb` 1 to 4; one with 9 would still
      // stop at 6. Tags are counted before duplicates drop out.
      if (tags.length > MOST_TAGS || thumb < 1 || thumb > Math.min(covers, MOST_COVERS)) throw refusal();
      // The tags are judged as one text, so words spread over several tags are seen together.
      const stopped = judgeWords(tags.join(' '), accountOf(store, player));
      if (stopped) throw refusal<'media.video.settings.update'>({ errorText: stopped.errorText });
      if (!call.isLatest(`settings of film ${videoid}`)) return;
      store.run('update videos set cover = ?, audience = ? where id = ?', thumb, priv, videoid);
      // The new list replaces the old one entirely; an empty list leaves the film without tags.
      store.run('delete from video_tags where video = ?', videoid);
      // Tags compare without regard to case, so of "Kites" and "kites" the first stays and the
      // second is ignored instead of failing on the primary key.
      for (const tag of tags) store.run('insert or ignore into video_tags values (?, ?)', videoid, tag);
    },
  },
  'media.delete.video': {
    takes: { videoid: whole },
    answer({ videoid }, call) {
      const { id } = ownFilm(call, videoid);
      // Its row stays, so that posts can say that there was a film.
      call.store.run(`update videos set is_ready = ${DELETED}, drawn = null where id = ?`, id);
      // Must follow the update: `clearAway` keeps the files of each film whose row is not yet
      // marked as deleted.
      call.afterwards(() => clearAwaySoon(call.realm));
    },
  },
  'video.moderate.review': {
    takes: { id: whole },
    answer: ({ id }, call) => judge(call, id, FilmState.WAITS_AGAIN),
  },
  'video.moderate.quarantine': {
    takes: { id: whole },
    answer: ({ id }, call) => judge(call, id, FilmState.REFUSED),
  },
};

/** Films of players. */
export const media = {
  name: 'videos',
  steps: [(store) => store.exec(videoTables), (store) => store.exec(filmSteps)],
  handlers,
  addresses: { '/m/': { get: sendVideo }, '/videoupload': { post: takeFilm } },
  beat: lookAfterFilms,
  life: watchFilms,
} satisfies Feature;
