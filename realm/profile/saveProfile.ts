import { Achievements } from '../../contract/codes/accounts.ts';
import type { ProfileRecord } from '../../contract/profile.ts';
import { accountOf, isGuide, isStaff } from '../accounts/accounts.ts';
import { countOnce } from '../badges/badges.ts';
import type { Call } from '../framework/Call.ts';
import { perRealm } from '../framework/perRealm.ts';
import { refusal } from '../framework/Refusal.ts';
import { checkAttached } from '../media/mayAttach.ts';
import { judgeWords } from '../words/words.ts';
import { isComplete, isFilled, keepProfile, type Place, PLACES, profileOf, withoutFilm } from './profiles.ts';

/** The profiles of others as each moderator has seen them last: a save tells only by that what the moderator has changed. */
const seenBy = perRealm(() => new Map<string, ProfileRecord>());

export function rememberSeen({ realm, player }: Call, profile: ProfileRecord): void {
  seenBy(realm).set(`${player} ${profile.accountId}`, profile);
}

/** Keeps what a player has made of their own profile, or a moderator of somebody else's. */
export function saveProfile(call: Call, wanted: ProfileRecord): void {
  if (wanted.accountId === call.player) saveOwn(call, wanted);
  else moderate(call, wanted);
}

function saveOwn(call: Call, wanted: ProfileRecord): void {
  const { store, player } = call;
  const before = profileOf(store, player);
  for (const place of PLACES) checkPicture(call, before, wanted, place);
  const { videoId, videoKey } = wanted;
  if (videoKey !== before.videoKey) checkAttached(store, player, { film: videoId, filmKey: videoKey });
  checkWords(call, before, wanted);
  keepProfile(store, wanted);
  if (isComplete(wanted)) countOnce(call, player, Achievements.COMPLETED_PROFILE);
}

/** What was there before stays, whatever was allowed then. */
function checkPicture({ store, player }: Call, before: ProfileRecord, wanted: ProfileRecord, place: Place): void {
  const picture = wanted[`img${place}`];
  if (picture !== before[`img${place}`]) checkAttached(store, player, { picture });
  const look = wanted[`content${place}`];
  if (look !== before[`content${place}`]) checkAttached(store, player, { look });
}

/** Words are judged as those of whoever has written them now, and only when they are new. */
function checkWords({ store, player }: Call, before: ProfileRecord, wanted: ProfileRecord): void {
  const words = wanted.text ?? '';
  const judged = words === (before.text ?? '') ? undefined : judgeWords(words, accountOf(store, player));
  if (judged) throw refusal<'profile.save'>({ errorText: judged.errorText });
}

/** Moderators take things away and mend words; what the player has added meanwhile stays. */
function moderate(call: Call, wanted: ProfileRecord): void {
  const { store, player, realm } = call;
  const owner = accountOf(store, wanted.accountId);
  if (!isStaff(accountOf(store, player)) || isGuide(owner)) throw refusal();
  const before = profileOf(store, owner.id);
  const seen = seenBy(realm).get(`${player} ${owner.id}`) ?? before;
  const isFilmTaken = !wanted.videoKey && seen.videoKey === before.videoKey;
  const after = isFilmTaken ? withoutFilm(before) : { ...before };
  for (const place of PLACES) {
    if (isFilled(wanted, place) || !isFilled(seen, place) || !holdsTheSame(before, seen, place)) continue;
    after[`img${place}`] = 0;
    delete after[`rid${place}`];
    delete after[`content${place}`];
  }
  if ((wanted.text ?? '') !== (seen.text ?? '')) {
    checkWords(call, seen, wanted);
    after.text = wanted.text ?? '';
  }
  keepProfile(store, after);
  rememberSeen(call, after);
}

const holdsTheSame = (one: ProfileRecord, other: ProfileRecord, place: Place): boolean =>
  (one[`img${place}`] ?? 0) === (other[`img${place}`] ?? 0) && one[`content${place}`] === other[`content${place}`];
