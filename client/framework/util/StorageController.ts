import { StorageKeyType } from '../../../contract/codes/startUp.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { user } from '../start/user.ts';
import { keep } from './keep.ts';
import { initLoginKey, LOGIN_KEY, readLoginKey, removeLoginKey, writeLoginKey } from './loginKey.ts';
import { RealmUtil } from './RealmUtil.ts';

/** What somebody was writing; the composer adds what it needs. */
export interface Draft {
  /** There is no draft. */
  empty?: boolean;
  /** The post that a comment belongs to; 0 for a new post. */
  postId?: number;
  /** The video that a video post is about. */
  youtubeId?: number | string;
  [field: string]: unknown;
}

/** Kinds of drafts: their names in storage, and the field that says what a draft belongs to. */
const DRAFTS = new Map<StorageKeyType, { name: string; belongsTo?: 'postId' | 'youtubeId' }>([
  [StorageKeyType.COMMENT, { name: 'comment_autosave', belongsTo: 'postId' }],
  [StorageKeyType.POST, { name: 'post_autosave' }],
  [StorageKeyType.YOUTUBE_POST, { name: 'youtube_post_autosave', belongsTo: 'youtubeId' }],
]);

const noDraft = (): Draft => ({ empty: true, postId: 0 });

function isStorageThere(): boolean {
  const there = BrowserSupport.get().supportsLocalStorage();
  if (!there) console.log('HTML5 Local storage not supported');
  return there;
}

function parse(text: string | null): unknown {
  try {
    return text === null ? null : (JSON.parse(text) as unknown);
  } catch (error) {
    console.log('What is stored cannot be read', error);
    return null;
  }
}

/**
 * Keeps on this device what must survive a closed composer, a crash or a restart: drafts, one of each kind for each
 * account, and the key that logs the device in.
 */
export class StoredRecords {
  /** A run serves one account, so a key that was worked out once holds. */
  readonly #keys = new Map<StorageKeyType, string>();
  /** Drafts as last saved or read, by storage key. */
  readonly #drafts = new Map<string, Draft>();

  /** In the phone app the login key has to be fetched before anybody asks for it. */
  init(onReady: () => void): void {
    initLoginKey(onReady);
  }

  getStorageKey(kind: StorageKeyType): string | null {
    if (kind === StorageKeyType.AUTOLOGIN) return LOGIN_KEY;
    const name = DRAFTS.get(kind)?.name;
    if (name === undefined) return null;
    const key = this.#keys.get(kind) ?? RealmUtil.get().getLocalStorageKey(name, user.current?.id);
    this.#keys.set(kind, key);
    return key;
  }

  /** The draft that belongs to a post or a video, else an empty one; or the login key as the server sent it. */
  fetchAutosavedData(kind: typeof StorageKeyType.AUTOLOGIN): string | null;
  fetchAutosavedData(kind: StorageKeyType, id?: number | string): Draft | null;
  fetchAutosavedData(kind: StorageKeyType, id?: number | string): Draft | string | null {
    const there = isStorageThere();
    if (kind === StorageKeyType.AUTOLOGIN) return there ? (parse(readLoginKey()) as string | null) : null;
    const key = this.getStorageKey(kind);
    if (key === null) {
      console.log(`Not a valid storageKeyType; ${kind}`);
      return null;
    }
    const stored = () => (there ? (parse(localStorage.getItem(key)) as Draft | null) : null);
    const draft = this.#drafts.get(key) ?? stored() ?? noDraft();
    this.#drafts.set(key, draft);
    const belongsTo = DRAFTS.get(kind)?.belongsTo;
    return !belongsTo || (id && String(id) === String(draft[belongsTo])) ? draft : noDraft();
  }

  saveJSONToStorage(key: string | null, record: unknown): void {
    if (key === null || !isStorageThere()) return;
    const text = JSON.stringify(record);
    if (key === LOGIN_KEY) {
      writeLoginKey(text);
      return;
    }
    this.#drafts.set(key, record as Draft);
    keep(localStorage, key, text);
  }

  clearSaveData(key: string | null): void {
    if (key === null || !isStorageThere()) return;
    if (key === LOGIN_KEY) {
      removeLoginKey();
      return;
    }
    this.#drafts.set(key, noDraft());
    localStorage.removeItem(key);
  }
}

export const StorageController = new StoredRecords();
