import { keep } from '../../framework/util/keep.ts';

const KEY = 'newName';

/** The name of an account that is being made. After a reload it may be there, and its player logs in. */
export const keepNewName = (name: string): void => keep(sessionStorage, KEY, name);

export const readNewName = (): string | null => sessionStorage.getItem(KEY);

export const dropNewName = (): void => sessionStorage.removeItem(KEY);
