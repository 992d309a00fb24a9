import path from 'node:path';
import type { Realm } from '../framework/Realm.ts';

/** Where films and their pictures lie. */
export const folderOf = (realm: Realm): string => path.join(realm.folder, 'videos');
