import { DatabaseSync, type DatabaseSyncInstance } from '@photostructure/sqlite';

/** Opens the store; a change is on disk once its statement or transaction has returned. */
export function openStore(file: string): DatabaseSyncInstance {
  const store = new DatabaseSync(file);
  store.exec('pragma journal_mode = wal; pragma synchronous = full; pragma foreign_keys = on');
  return store;
}
