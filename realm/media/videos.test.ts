import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { expect, test } from 'vitest';
import { freshRealm } from '../testing/freshRealm.ts';
import { PASSWORD } from '../testing/password.ts';
import { TestClient } from '../testing/TestClient.ts';

test('a video is sent in the pieces that players ask for, its views are counted, its likes kept', async () => {
  const { port, realm } = await freshRealm();
  mkdirSync(path.join(realm.folder, 'videos'));
  writeFileSync(path.join(realm.folder, 'videos/kite-1.mp4'), '0123456789');
  const id = realm.store.insert('videos', { key: 'kite-1', player: 5, made: 0 });
  const piece = await fetch(`http://127.0.0.1:${port}/m/kite-1`, { headers: { range: 'bytes=3-5' } });
  expect([piece.status, await piece.text(), piece.headers.get('content-type')]).toEqual([206, '345', 'video/mp4']);
  expect((await fetch(`http://127.0.0.1:${port}/m/kite-1_07.jpg`)).status).toBe(404);

  const client = await TestClient.connect(port);
  const logIn = () => client.ask('landingpage.login', { loginName: 'Teal Fox', loginPassword: PASSWORD });
  await logIn();
  await client.ask('media.video.view', { id });
  expect(await client.ask('media.video.view', { id })).toEqual({ c: 2 });
  expect(await client.ask('media.video.view', { id: id + 1 })).toMatchObject({ isCustom: true });
  await client.ask('media.video.like', { id, like: true });
  await client.ask('media.video.like', { id, like: true });
  expect((await logIn()).clientData.vlikes).toEqual([id]);
  await client.ask('media.video.like', { id, like: false });
  expect((await logIn()).clientData.vlikes).toEqual([]);
});

test('with an account its films are gone from the disk, also what it has sent a moment ago', async () => {
  const { port, realm } = await freshRealm();
  const folder = path.join(realm.folder, 'videos');
  const [owl, fox] = [await TestClient.play(port, 'Pocket Owl'), await TestClient.play(port, 'Teal Fox')];
  mkdirSync(folder, { recursive: true });
  const files = ['kite.mp4', 'kite_01.jpg', 'sock.sent', 'hat.mp4', 'hat.sent'];
  for (const file of files) writeFileSync(path.join(folder, file), 'film');
  for (const [key, player, is_ready] of [
    ['kite', owl.player, 1],
    ['sock', owl.player, 2], // in nobody's way: no workshop takes it
    ['hat', fox.player, 1],
  ] satisfies [string, number, number][]) {
    realm.store.insert('videos', { key, player, made: 0, is_ready });
  }
  await owl.ask('account.delete', { password: PASSWORD });
  await expect.poll(() => readdirSync(folder)).toEqual(['hat.mp4']);
});
