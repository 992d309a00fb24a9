/*
 * Fetches the bytes of a picture, writes them to a new file in the download folder and shows one
 * of two texts. `save` rejects at the first step that fails, and `downloadToDevice` turns its
 * outcome into the alert, so a caller gets neither a promise nor an error.
 */
import { downloadBytes } from '../assets/downloadBytes.ts';
import type { DirectoryEntry, Entry, FileEntry, FileWriter } from '../assets/fileEntries.ts';
import { fileStep, findDirectory, write } from '../assets/fileSteps.ts';
import { showAlert } from '../dialogs/showAlert.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { Lumt } from '../texts/Lumt.ts';

const ANDROID_STORAGE = 'file:///storage/emulated/0/';
const FOLDER = 'Download';

/** Saves a picture where a phone keeps its downloads, and tells the player when it is there, or that it is not. */
export function downloadToDevice(url: string): void {
  save(url).then(
    () => showAlert(Lumt.get(1454)),
    (error) => {
      console.error('A picture could not be saved on the device:', error);
      showAlert(Lumt.get(1183));
    },
  );
}

async function save(url: string): Promise<void> {
  // Comes before the folder is opened, so a failed download leaves no empty file behind.
  const { bytes } = await downloadBytes(url);
  const folder = await openFolder();
  // The milliseconds keep names apart: `create` opens an existing file of the same name instead of
  // failing.
  const name = `avatar_${Date.now()}.png`;
  const file = await fileStep<FileEntry>(`download.getFile(${name})`, (found, failed) => {
    folder.getFile(name, { create: true }, found, failed);
  });
  const writer = await fileStep<FileWriter>('download.createWriter', (made, failed) => {
    file.createWriter(made, failed);
  });
  const length = await write(writer, bytes);
  // With 900 of 1000 bytes written this rejects, and the player sees text 1183 instead of 1454.
  if (length !== bytes.length) throw new Error(`Saved file mismatch: ${length} != ${bytes.length}`);
}

async function openFolder(): Promise<DirectoryEntry> {
  const files = window.deviceBridge?.files;
  if (!files) throw new Error('This device has no files');
  const parent = BrowserSupport.get().isIos() ? files.documentsDirectory : ANDROID_STORAGE;
  const entry = await fileStep<Entry>('download.resolve', (found, failed) => {
    files.resolveFileUrl(parent, found, failed);
  });
  return findDirectory(entry as DirectoryEntry, FOLDER, true, 'download.getDirectory');
}
