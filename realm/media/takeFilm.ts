import { randomBytes } from 'node:crypto';
import { mkdir, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import type { Realm } from '../framework/Realm.ts';
import { type Exchange, HttpError } from '../framework/web/Exchange.ts';
import { keepLastUpload } from '../image/quiz.ts';
import { receiveUpload } from '../image/receiveUpload.ts';
import { ownedRewards } from '../levels/levelUp.ts';
import { arriving, clearAwaySoon } from './clearAway.ts';
import { FilmState, isPreparing } from './films.ts';
import { folderOf } from './folderOf.ts';
import { lookAfterFilms } from './prepareFilms.ts';

/** Bytes that a film may have. */
export const LARGEST_FILM = 50 * 1024 * 1024;
/** Room for the other fields of the form. */
const LARGEST_FORM = LARGEST_FILM + 1_000_000;

/** A key is never a number: clients take those for something else. */
const newKey = (): string => `f${randomBytes(9).toString('hex')}`;

/** Keeps a film that a player sends. It can be watched once it is prepared, which takes a while. */
export function takeFilm(exchange: Exchange, realm: Realm): Promise<void> {
  return receiveUpload(exchange, realm, LARGEST_FORM, async ({ form, player }) => {
    const owned = ownedRewards(realm.store, player.id);
    if (player.lite || !owned.includes(LevelRewardId.REWARD_UPLOAD_VIDEO)) throw new HttpError(403, 'Not yet');
    const file = form.file('data');
    if (!file) throw new HttpError(415, 'There is no film');
    if (file.length > LARGEST_FILM) throw new HttpError(413, 'This film is too big');
    const checkTurn = () => {
      if (isPreparing(realm.store, player.id)) throw new HttpError(409, 'The last film is still being prepared');
    };
    checkTurn();
    const key = newKey();
    const folder = folderOf(realm);
    await mkdir(folder, { recursive: true });
    arriving(realm).add(key);
    try {
      await writeFile(path.join(folder, `${key}.sent`), file);
      return realm.act((turn) => {
        const { store, now } = turn;
        checkTurn(); // another one may have come at the same time
        keepLastUpload(store, now, player.id, true);
        turn.afterwards(() => realm.act(lookAfterFilms)); // at once, where no other film is in its way
        return store.insert('videos', { key, player: player.id, made: now, state: FilmState.WAITS, is_ready: 0 });
      });
    } catch (error) {
      clearAwaySoon(realm);
      throw error;
    } finally {
      arriving(realm).delete(key);
    }
  });
}
