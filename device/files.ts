/*
 * Answers a file address with a file chosen earlier or with a directory of the browser's own file
 * system, made on the way if it isn't there. The album is asked first, so a chosen file is found
 * even where the browser has no such file system.
 */
import type { DirectoryEntry, RequestFileSystem } from '../client/framework/assets/fileEntries.ts';
import type { DeviceFiles } from '../client/framework/device/bridge.ts';
import { chosenEntry } from './album.ts';

const TEMPORARY = 0;

/** The phone's storage: each of its directories is one in the browser's own file system, which only Chromium has. */
export const files: DeviceFiles = {
  cacheDirectory: 'file:///cache/',
  documentsDirectory: 'file:///documents/',
  resolveFileUrl(url, onSuccess, onError) {
    const entry = chosenEntry(url);
    if (entry) {
      onSuccess(entry);
      return;
    }
    const { webkitRequestFileSystem } = window as unknown as Record<string, RequestFileSystem | undefined>;
    if (!webkitRequestFileSystem) {
      onError({ name: 'NotSupportedError' });
      return;
    }
    const names = url.replace('file://', '').split('/').filter(Boolean);
    const open = (directory: DirectoryEntry): void => {
      const name = names.shift();
      if (name) directory.getDirectory(name, { create: true }, open, onError);
      else onSuccess(directory);
    };
    webkitRequestFileSystem.call(window, TEMPORARY, 0, ({ root }) => root && open(root), onError);
  },
};
