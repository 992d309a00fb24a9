/*
 * Starts a fresh realm for each test and checks two ways the catalogue reaches a client, texts
 * over the message connection and pictures over plain HTTP, with thing 352 as the example and
 * catalogue.ts as the measure.
 */
import { rmSync } from 'node:fs';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { furnitureFile } from '../../art/furniture/catalogue/load.ts';
import { keptFile } from '../../art/kept.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';
import { furnitureRecord, furnitureText } from './catalogue.ts';

test('whoever is about to log in learns what can stand in rooms', async () => {
  const { port } = await freshRealm();
  const client = await TestClient.connect(port);
  // 352 divided by 8192 rounds down to 0, so this thing lies in the first chunk.
  const { roomItemData, otherChunkIds } = await client.ask('room.items.get', { ceparams: { id: 0 } });
  expect(roomItemData[352]).toBe(furnitureText(352));
  expect(otherChunkIds).toBeUndefined();
  // No id falls into a chunk numbered so high: the answer is empty, not a refusal.
  const beyond = await client.ask('room.items.get', { ceparams: { id: 9e15 } });
  expect(beyond).toEqual({ ceparams: { id: 9e15 }, roomItemData: {} });
});

test('a picture is painted when it is first asked for, as large as the catalogue says, and only under its name', async () => {
  const { port } = await freshRealm();
  const name = `${furnitureText(352)?.slice(0, 11)}352`;
  // Without a picture kept from an earlier run, the request below has to make one. With force, a
  // missing file is no error.
  rmSync(keptFile(furnitureFile(name)), { force: true });
  const reply = await fetch(`http://127.0.0.1:${port}/ri/${name}`);
  expect(reply.headers.get('access-control-allow-origin')).toBe('*');
  const { width, height } = await sharp(Buffer.from(await reply.arrayBuffer())).metadata();
  expect(furnitureRecord(352)).toMatchObject({ width, height, lenX: 2, lenY: 4 });
  // Near misses: a longer id, a leading nought, no id, and another first character.
  for (const wrong of [`${name}9`, name.replace(/352$/, '0352'), name.replace(/352$/, ''), name.replace(/^./, '_')]) {
    expect((await fetch(`http://127.0.0.1:${port}/ri/${wrong}`)).status).toBe(404);
  }
});
