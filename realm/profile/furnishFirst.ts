import { AccountType, Achievements } from '../../contract/codes/accounts.ts';
import type { ProfileRecord } from '../../contract/profile.ts';
import { type PhotoName, PHOTOS } from '../../art/photos/photos.ts';
import type { AccountRow } from '../accounts/accounts.ts';
import { GUIDES } from '../accounts/guides.ts';
import { keepCount } from '../badges/badges.ts';
import { fact, keepFact } from '../framework/facts.ts';
import type { Turn } from '../framework/Turn.ts';
import { addPicture } from '../image/pictures.ts';
import { looksOf } from '../lookbook/looks.ts';
import { Audience, FilmState, type FilmRow } from '../media/films.ts';
import type { Store } from '../store.ts';
import type { ClipId } from '../videoplayer/clips.ts';
import { FIRST_WORDS, GUIDES_WORDS } from './firstWords.ts';
import { isComplete, keepProfile, PLACES } from './profiles.ts';

const DAY = 86_400;
const BANNER: PhotoName = 'buttons';
const CLIPS: ClipId[] = ['clip--kites', 'clip--bears', 'clip--dance', 'clip--snow-'];
/** Every second player shows a look there. */
const LOOK_PLACE = 1;
const NAMES = (Object.keys(PHOTOS) as PhotoName[]).filter((name) => name !== BANNER);

/** The banner of the Button Museum once hung on the profiles of some players, too. */
export function takeBannersDown(store: Store): void {
  store.run(
    `update pictures set photo = 'kites', large = null, middle = null, small = null
      where photo = ? and player in (select id from accounts where type = ?)`,
    BANNER,
    AccountType.NORMAL,
  );
}

/** Who lives here from the beginning has filled their profile, the longer they are here the more of it. */
export function furnishFirst({ store, now }: Turn): void {
  if (fact(store, 'first profiles')) return;
  keepFact(store, 'first profiles', 'furnished');
  for (const [guide, text] of Object.entries(GUIDES_WORDS)) {
    keepProfile(store, { accountId: GUIDES[guide as keyof typeof GUIDES], text });
  }
  const players = store.rows<AccountRow>('select * from accounts where is_own = 1 order by id');
  for (const [i, player] of players.entries()) {
    const { id, email } = player;
    if (store.row('select 1 from profiles where player = ?', id)) continue; // somebody has been faster
    const profile = { ...furnish(store, now, player, i), ...filmOf(store, id, i) };
    keepProfile(store, profile);
    if (isComplete(profile)) keepCount(store, now - DAY, id, Achievements.COMPLETED_PROFILE, 1);
    if (email) keepCount(store, now - 2 * DAY, id, Achievements.REGISTERED_EMAIL, 1);
  }
}

function furnish(store: Store, now: number, { id, lite, level }: AccountRow, at: number): ProfileRecord {
  const profile: ProfileRecord = { accountId: id, text: FIRST_WORDS[at] ?? '' };
  const filled = lite ? 0 : at === 0 || level >= 20 ? 4 : 1 + (at % 3);
  for (const place of PLACES) {
    const photo = NAMES[(at * 7 + place * 3) % NAMES.length];
    // The first player, whom visitors are invited to be, has a place left to fill.
    const isEmpty = place >= filled || (at === 0 && place === 2) || !photo;
    const look = place === LOOK_PLACE && at % 2 === 0 ? looksOf(store, id)[0]?.look : undefined;
    if (look && !isEmpty) profile[`content${place}`] = look;
    profile[`img${place}`] = isEmpty || look ? 0 : addPicture(store, { player: id, made: now }, photo);
  }
  return profile;
}

/** The newest film that everybody may watch. Some of those who haven't made any show a clip instead. */
function filmOf(store: Store, player: number, at: number): Partial<ProfileRecord> {
  const film = store.row<FilmRow>(
    'select * from videos where player = ? and is_ready = 1 and state = ? and audience = ? order by made desc limit 1',
    player,
    FilmState.ACCEPTED,
    Audience.EVERYONE,
  );
  if (film) return { videoId: film.id, videoKey: film.key, videoThumb: film.cover };
  const videoKey = at % 2 ? CLIPS[((at - 1) / 2) % CLIPS.length] : undefined;
  return videoKey ? { videoKey } : {};
}
