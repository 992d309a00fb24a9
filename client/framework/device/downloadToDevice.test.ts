/*
 * Runs `downloadToDevice` against the file system from `files`, with a bridge set up anew for each
 * case, and compares the text shown with the number of pictures found. `Lumt.get` is stubbed to
 * give back the id, so the expectations name ids and not wording.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { files } from '../../../device/files.ts';
import type { DirectoryEntry, Entry } from '../assets/fileEntries.ts';
import { canvasOf } from '../testing/pictures.ts';
import { Lumt } from '../texts/Lumt.ts';
import { downloadToDevice } from './downloadToDevice.ts';

afterEach(() => {
  delete window.deviceBridge;
});

/** What the player is told, and the files that are there by then. */
async function save(platform: string, place: string, url = canvasOf(4, 4).toDataURL()): Promise<[string, number]> {
  window.deviceBridge = { files, device: { platform, version: '15', model: '', uuid: '' } };
  vi.spyOn(console, 'error').mockImplementation(() => undefined);
  vi.spyOn(Lumt, 'get').mockImplementation((id) => `text ${id}`);
  const alert = vi.spyOn(window, 'alert').mockImplementation(() => undefined);
  downloadToDevice(url);
  // `downloadToDevice` returns nothing to wait for; the alert marks its end, good or bad, so the
  // folder is read only after it.
  await vi.waitFor(() => expect(alert).toHaveBeenCalled());
  const folder = await new Promise<Entry>((resolve, reject) => files.resolveFileUrl(place, resolve, reject));
  const entries = await new Promise<Entry[]>((resolve, reject) =>
    (folder as DirectoryEntry).createReader().readEntries(resolve, reject),
  );
  // The file name holds the time of saving, so it is matched by its pattern.
  return [String(alert.mock.calls[0]?.[0]), entries.filter(({ name }) => /^avatar_\d+\.png$/.test(name)).length];
}

it.each([
  ['iOS', 'file:///documents/Download'],
  ['Android', 'file:///storage/emulated/0/Download'],
])('on %s a picture is there when the player is told so', async (platform, place) => {
  expect(await save(platform, place)).toEqual(['text 1454', 1]);
});

it('a picture that cannot be saved is not called saved', async () => {
  expect(await save('iOS', 'file:///nothing', 'blob:nothing')).toEqual(['text 1183', 0]);
});
