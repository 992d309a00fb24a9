import path from 'node:path';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import { perRealm } from '../framework/perRealm.ts';
import type { Realm } from '../framework/Realm.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import { ownedRewards } from '../levels/levelUp.ts';
import { clearAway, clearAwaySoon } from './clearAway.ts';
import { type FilmRow, FilmState } from './films.ts';
import { folderOf } from './folderOf.ts';
import { workshopOf } from './workshop/Workshop.ts';

/** Nobody checks films here; it takes so many seconds all the same. */
const CHECK = 120;
const FAST_CHECK = 30;

async function prepare(realm: Realm, { id, key, player }: FilmRow): Promise<void> {
  const target = path.join(folderOf(realm), key);
  const made = await workshopOf(realm).make({ sent: `${target}.sent`, target });
  realm.act((turn) => {
    const { store, now } = turn;
    if (made) {
      const isFast = ownedRewards(store, player).includes(LevelRewardId.REWARD_FASTER_VIDEO_APPROVAL);
      store.run(
        'update videos set is_ready = 1, seconds = ?, covers = ?, checked_at = ? where id = ?',
        made.seconds,
        made.covers,
        now + (isFast ? FAST_CHECK : CHECK),
        id,
      );
    } else {
      store.run('delete from videos where id = ?', id);
    }
    turn.tell(player, 'video.processing.complete', made ? {} : { error: text(3510) });
  });
  await clearAway(realm);
}

/** Whether what an earlier run has left half done was looked for. */
const start = perRealm(() => ({ isTidy: false }));

/** Every second: the next film is prepared, also one that a stopped realm has left, and those that were checked are accepted. */
export function lookAfterFilms({ realm, store, now }: Turn): void {
  if (!start(realm).isTidy) clearAwaySoon(realm);
  start(realm).isTidy = true;
  store.run(
    `update videos set state = ${FilmState.ACCEPTED}, checked_at = null where checked_at <= ? and state in (?, ?)`,
    now,
    FilmState.WAITS,
    FilmState.WAITS_AGAIN,
  );
  if (!workshopOf(realm).isIdle()) return;
  const next = store.row<FilmRow>('select * from videos where is_ready = 0 order by id limit 1');
  if (next) prepare(realm, next).catch((error: unknown) => realm.journal.fault('A film could not be prepared', error));
}
