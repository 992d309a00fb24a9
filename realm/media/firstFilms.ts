import type { FilmName } from '../../art/films/films.ts';
import { fact, keepFact } from '../framework/facts.ts';
import type { Turn } from '../framework/Turn.ts';
import { friendsOf } from '../friends/friends.ts';
import { addPost } from '../walls/addPost.ts';

type FirstFilm = [name: FilmName, seconds: number, tags: string[], post?: string];

/** What the realm's own players have filmed, the newest last. */
const FIRST_FILMS: FirstFilm[] = [
  ['tealHouse', 8, ['house', 'thread']],
  ['rehearsal', 12, ['theatre', 'puppets']],
  ['goldKites', 10, ['kites', 'wind']],
  ['pumpkins', 6, ['autumn', 'pumpkin']],
  ['bear', 8, ['bear', 'jump']],
  ['firstSnow', 14, ['snow', 'fox']],
  ['hatTrick', 6, ['magic', 'dog', 'handmade']],
  ['eveningDance', 16, ['dance', 'party']],
  ['catOnHill', 6, ['cat', 'jump']],
  ['greenKites', 12, ['kites', 'handmade']],
  ['puppets', 18, ['theatre', 'puppets', 'handmade']],
  ['eveningHouse', 10, ['house', 'evening']],
  ['snowyCat', 8, ['snow', 'cat']],
  ['lanterns', 6, ['autumn', 'lanterns']],
  ['hareInHat', 6, ['magic', 'hare']],
  ['dog', 8, ['dog', 'jump']],
  ['party', 20, ['dance', 'party', 'friends']],
  ['house', 10, ['house', 'handmade']],
  ['snow', 12, ['snow', 'hare'], 'Snow! My hare wanted to catch every single flake.'],
  ['hare', 6, ['hare', 'jump']],
  ['magicHat', 6, ['magic', 'cat', 'handmade']],
  ['theatre', 16, ['theatre', 'puppets', 'handmade'], 'Our sock theatre. The mitten was very nervous. #handmade'],
  ['dance', 14, ['dance', 'friends'], 'We practised this for a whole week!'],
  ['fox', 8, ['fox', 'jump']],
  ['kites', 12, ['kites', 'wind', 'handmade'], 'First flight! I sewed both of them. #kites'],
];
/** Seconds between two of them. */
const PACE = 7 * 3600;
/** So many players further on begins the crowd that likes the next film. */
const STRIDE = 11;

/** Friends of the first player have made every other film, so that whoever visits finds some among friends. */
function filmMakers({ store }: Turn): number[] {
  const [first = 0, ...others] = store.numbers('select id from accounts where is_own = 1 and lite = 0 order by id');
  const friends = friendsOf(store, first);
  const strangers = others.filter((id) => !friends.includes(id));
  return FIRST_FILMS.flatMap((_film, i) => (i % 2 ? friends.at(i % friends.length) : strangers.at(i)) ?? first);
}

/**
 * Who likes the film at this place: each has its own crowd, a little larger than the one before. The first player still
 * has all of them to like.
 */
function fansOf({ store }: Turn, place: number, maker: number): number[] {
  const [, ...players] = store.numbers('select id from accounts where is_own = 1 order by id');
  const start = (place * STRIDE) % players.length;
  const crowd = [...players.slice(start), ...players.slice(0, start)];
  return crowd.filter((player) => player !== maker).slice(0, place + 3);
}

/** Puts the first films on the media page and a few of them on walls, once. They are drawn when somebody watches them. */
export function showFirstFilms(turn: Turn): void {
  const { store, now } = turn;
  if (fact(store, 'first films')) return;
  keepFact(store, 'first films', 'shown');
  const makers = filmMakers(turn);
  for (const [i, [name, seconds, tags, post]] of FIRST_FILMS.entries()) {
    const player = makers[i] ?? 0;
    const made = now - (FIRST_FILMS.length - i) * PACE;
    const views = 40 + ((i * 67) % 290);
    const key = `drawn-film-${name}`; // short keys are those of embedded clips
    const video = store.insert('videos', { key, player, made, views, seconds, covers: 6, drawn: name });
    for (const tag of tags) store.insert('video_tags', { video, tag });
    for (const fan of fansOf(turn, i, player)) store.insert('video_likes', { player: fan, video });
    if (post) addPost(store, made, { owner: player, isGlobal: true, text: post, video });
  }
}
