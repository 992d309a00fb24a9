/*
 * Sends a picture to the relay as a form and fetches it back as a download, then tries what must
 * fail.
 */
import { expect, test } from 'vitest';
import { freshRealm } from '../testing/freshRealm.ts';

const PIXEL = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAACklEQVR4nGMAAQAABQABDQottAAAAABJRU5ErkJggg==';

test('a picture comes back as a file, to whoever has sent it', async () => {
  const { port } = await freshRealm();
  const address = `http://127.0.0.1:${port}/imgdlrelay`;
  const send = (s: string) => fetch(address, { method: 'POST', body: new URLSearchParams({ s }) });
  const { id, l } = (await (await send(`data:image/png;base64,${PIXEL}`)).json()) as Record<string, string>;

  const file = await fetch(`${address}?id=${id}&l=${l}&img&filename=tesku_avatar_2024-03-05T14%3A07%3A09.png`);
  expect(Buffer.from(await file.arrayBuffer()).toString('base64')).toBe(PIXEL);
  // The colons, escaped in the address, survive in the file name.
  expect(file.headers.get('content-disposition')).toBe('attachment; filename="tesku_avatar_2024-03-05T14:07:09.png"');
  // The id alone isn't enough: both words form the key.
  expect((await fetch(`${address}?id=${id}&l=guessed&img`)).status).toBe(404);
  // The label says PNG, but the bytes don't begin like one.
  expect((await send('data:image/png;base64,PHNjcmlwdD4=')).status).toBe(400);
});
