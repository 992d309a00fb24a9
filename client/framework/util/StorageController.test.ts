/*
 * Checks what outlives a restart, which a second StoredRecords over the same storage stands for.
 * Drafts go through the object's own map and local storage; the login key takes a separate path,
 * to the phone's secure store or to local storage. The realm is mocked, so draft keys are fixed,
 * such as dk_42_post_autosave.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { StorageKeyType } from '../../../contract/codes/startUp.ts';
import type { SecureStore } from '../device/bridge.ts';
import { RealmUtil } from './RealmUtil.ts';
import { StoredRecords } from './StorageController.ts';

const { AUTOLOGIN, COMMENT, POST, ROOM_POST } = StorageKeyType;

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => undefined);
  vi.spyOn(RealmUtil, 'get').mockReturnValue({
    getLocalStorageKey: (name: string) => `dk_42_${name}`,
  } as unknown as RealmUtil);
});

describe('drafts', () => {
  it('come back after a restart, for the post they belong to', () => {
    const before = new StoredRecords();
    before.saveJSONToStorage(before.getStorageKey(COMMENT), { postId: 17, text: 'Hi' });
    before.saveJSONToStorage(before.getStorageKey(POST), { postId: 0, text: 'News' });
    // The first object answers from its map, while the new one has to read local storage; both
    // must agree.
    for (const records of [before, new StoredRecords()]) {
      expect(records.fetchAutosavedData(COMMENT, 17)).toMatchObject({ text: 'Hi' });
      // The stored comment belongs to post 17, so another id or none gets an empty draft. A post
      // draft has no such tie, and the 5 below is ignored.
      expect(records.fetchAutosavedData(COMMENT, 18)).toEqual({ empty: true, postId: 0 });
      expect(records.fetchAutosavedData(COMMENT)).toEqual({ empty: true, postId: 0 });
      expect(records.fetchAutosavedData(POST, 5)).toMatchObject({ text: 'News' });
    }
  });

  it('are kept for the run when the storage is full, and gone once cleared', () => {
    const records = new StoredRecords();
    // Saving puts the draft into the map before it tries the storage, so this failing write costs
    // nothing during the run.
    vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
      throw new DOMException('full', 'QuotaExceededError');
    });
    const key = records.getStorageKey(POST);
    records.saveJSONToStorage(key, { text: 'A long story' });
    expect(records.fetchAutosavedData(POST)).toEqual({ text: 'A long story' });
    records.clearSaveData(key);
    expect(records.fetchAutosavedData(POST)).toEqual({ empty: true, postId: 0 });
  });

  it('do not break the composer when what is stored is damaged', () => {
    localStorage.setItem('dk_42_post_autosave', '{"text":');
    expect(new StoredRecords().fetchAutosavedData(POST)).toEqual({ empty: true, postId: 0 });
    // This kind is not among the drafts and has no key, which gives null instead of an empty
    // draft.
    expect(new StoredRecords().fetchAutosavedData(ROOM_POST)).toBeNull();
  });
});

describe('the login key', () => {
  const secret = new Map<string, string>();
  // Calls back at once, so the test can check the result as soon as init returns.
  const secureStore: SecureStore = {
    get: (onSuccess, onError, _service, key) => {
      const value = secret.get(key);
      if (value === undefined) onError('none');
      else onSuccess(value);
    },
    set: (onSuccess, _onError, _service, key, value) => {
      secret.set(key, value);
      onSuccess();
    },
    remove: (onSuccess, _onError, _service, key) => {
      secret.delete(key);
      onSuccess();
    },
  };

  // These globals outlast a test; left in place, they would reach the browser test below.
  afterEach(() => {
    delete window.deviceBridge;
    delete window.isDeviceApp;
    secret.clear();
  });

  it('moves from where old apps left it into the phone’s secure store, and can be removed', () => {
    localStorage.setItem('autologin_key', '"old"');
    window.isDeviceApp = true;
    window.deviceBridge = { secureStore };
    const records = new StoredRecords();
    const ready = vi.fn();
    records.init(ready);
    expect(ready).toHaveBeenCalledOnce();
    expect(records.fetchAutosavedData(AUTOLOGIN)).toBe('old');
    // The text moves as it was stored, JSON quotes included; fetching is what turns it into a
    // plain string.
    expect([localStorage.getItem('autologin_key'), secret.get('autologin_key')]).toEqual([null, '"old"']);
    records.clearSaveData(records.getStorageKey(AUTOLOGIN));
    expect([records.fetchAutosavedData(AUTOLOGIN), secret.size]).toEqual([null, 0]);
  });

  it('lies in local storage in a browser', () => {
    const records = new StoredRecords();
    records.saveJSONToStorage(records.getStorageKey(AUTOLOGIN), 'k1');
    expect(new StoredRecords().fetchAutosavedData(AUTOLOGIN)).toBe('k1');
  });
});
