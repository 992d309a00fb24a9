import { readdir, rm } from 'node:fs/promises';
import path from 'node:path';
import { perRealm } from '../framework/perRealm.ts';
import type { Realm } from '../framework/Realm.ts';
import { DELETED } from './films.ts';
import { folderOf } from './folderOf.ts';

/** Keys of films whose files are on their way to the disk, before the store knows them. */
export const arriving = perRealm(() => new Set<string>());

/**
 * Removes the files that belong to no film: it was deleted, maybe with its player, or the realm was stopped over it.
 * What was sent goes as soon as the film is ready.
 */
export async function clearAway(realm: Realm): Promise<void> {
  const folder = folderOf(realm);
  const files = await readdir(folder).catch(() => []); // there may be no films yet
  if (realm.isOver.signal.aborted) return;
  const films = realm.store.rows<{ key: string; is_ready: number }>(
    `select key, is_ready from videos where is_ready <> ${DELETED}`,
  );
  const isReady = new Map(films.map(({ key, is_ready }) => [key, is_ready === 1]));
  for (const file of files) {
    const [key = ''] = /^[A-Za-z0-9-]+/.exec(file) ?? [];
    const isNeeded = isReady.has(key) && !(file.endsWith('.sent') && isReady.get(key));
    if (!isNeeded && !arriving(realm).has(key)) await rm(path.join(folder, file), { force: true });
  }
}

/** The same where nobody waits for it. */
export function clearAwaySoon(realm: Realm): void {
  clearAway(realm).catch((error: unknown) => realm.journal.fault('Old films stay on the disk', error));
}
