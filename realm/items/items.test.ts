/*
 * Asks a fresh realm for chunks, sheets and collections as a client would, over its port, and
 * drives the painter directly where one drawing has to fail. Expected sizes are read from the item
 * records, while counts of items and chunks are written out and depend on the catalogue.
 */
import { readFileSync, rmSync } from 'node:fs';
import sharp from 'sharp';
import { expect, onTestFinished, test } from 'vitest';
import { sheetFile, sheetName } from '../../art/catalogue/items.ts';
import { keptFile } from '../../art/kept.ts';
import { readItemRecord, writeItemRecord } from '../../contract/itemRecord.ts';
import { CACHE_IS_CURRENT } from '../../contract/packets.ts';
import { Painter } from '../framework/pictures/Painter.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';
import { recordOf } from './catalogue.ts';
import { COLLECTIONS } from './collections.ts';

test('the catalogue comes in chunks, and only once', async () => {
  const { port } = await freshRealm();
  const client = await TestClient.connect(port);
  const first = await client.ask('avataritems.get', { ceparams: { id: 0 } });
  // The highest id divided by 1000 and rounded down gives 20, so an item numbered 21000 or above
  // would break this.
  expect(first.otherChunkIds).toEqual(Array.from({ length: 20 }, (_, i) => i + 1));
  expect(first.defaultAvatarItemData).toEqual({ 1: 10, 2: 9, 3: 11, 4: 4, 5: 5 });
  expect(first.avatarItemData).toEqual({});
  const { avatarItemData: old } = await client.ask('avataritems.get', { ceparams: { id: 1 } });
  // Chunk 1 starts at id 0 instead of 1000, so it spans 2000 ids, of which 1998 have a record.
  expect(Object.keys(old)).toHaveLength(1998);

  // From 9e18 on, adding 1 to a number no longer changes it. The large id starts beyond the last
  // item and the negative one ends below 0, so neither loop runs.
  for (const id of [-9e15, 9e15]) {
    expect(await client.ask('avataritems.get', { ceparams: { id } })).toEqual({ ceparams: { id }, avatarItemData: {} });
  }

  const request = client.sign('avataritems.get', { ceparams: { id: 20 } });
  client.send(request);
  const { avatarItemData } = await client.answerTo(request);
  expect(avatarItemData).toHaveProperty('20000');
  // The tag travels in the envelope, not in the answer's body, so the reply is found by the
  // request's number, which it repeats as r.
  const ctag = client.received.find(({ _ }) => _.r === request._.s)?._.ctag ?? '';
  const again = client.sign('avataritems.get', { ceparams: { id: 20 } });
  client.send({ ...again, _: { ...again._, ctag } });
  expect(await client.answerTo(again)).toEqual({ ceparams: { id: 20 } });
  expect(client.received.at(-1)?._.ctag).toBe(CACHE_IS_CURRENT);
});

/** Orders a sheet that isn't kept. */
function fresh(id: number, change: Partial<ReturnType<typeof readItemRecord>> = {}) {
  // The key has 14 characters, as sendSheet expects before the id. Padding keeps that length when
  // the random number is short: 0.5 gives test5000000000.
  const imageKey = `test${String(Math.random()).slice(2, 12).padEnd(10, '0')}`;
  const record = writeItemRecord({ ...readItemRecord(recordOf(id) ?? ''), imageKey, ...change });
  const file = sheetFile(sheetName(id, record));
  // With force, a sheet that was never drawn doesn't make the cleanup fail.
  onTestFinished(() => rmSync(keptFile(file), { force: true }));
  return { module: 'sheet', subject: { id, record }, file } as const;
}

test('a sheet is drawn when it is first asked for, and none under a name that no item has', async () => {
  const { port } = await freshRealm();
  const record = recordOf(12_345) ?? '';
  const name = sheetName(12_345, record);
  // An earlier run may have kept this sheet; without it the request has to draw.
  rmSync(keptFile(sheetFile(name)), { force: true });
  const reply = await fetch(`http://127.0.0.1:${port}/ai/${name}`);
  const { width, height } = await sharp(Buffer.from(await reply.arrayBuffer())).metadata();
  expect({ width, height }).toEqual({ width: readItemRecord(record).width, height: readItemRecord(record).height });
  // The added digit makes the id 123451, which has no record.
  expect((await fetch(`http://127.0.0.1:${port}/ai/${name}1`)).status).toBe(404);
  // This still has the right shape and a real id, so only the comparison of the whole name can
  // refuse it.
  expect((await fetch(`http://127.0.0.1:${port}/ai/${name.replace(/^./, '_')}`)).status).toBe(404);
});

test('a drawing that takes the painter down costs no other', async () => {
  const painter = new Painter();
  const [one, other] = [fresh(40), fresh(41)];
  const { sprites } = readItemRecord(recordOf(42) ?? '');
  // Replaces the third to sixth of each fourteen characters with four others, so the length stays
  // the same.
  const farOutside = sprites.replace(/(..)....(.{8})/g, '$1+g+g$2');
  const deadly = fresh(42, { width: 8, height: 8, sprites: farOutside });
  // All three are ordered before any is awaited, with the deadly one in the middle; allSettled
  // waits for each and keeps their order.
  const drawn = await Promise.allSettled([painter.paint(one), painter.paint(deadly), painter.paint(other)]);
  expect(drawn.map(({ status }) => status)).toEqual(['fulfilled', 'rejected', 'fulfilled']);
  expect(readFileSync(keptFile(other.file)).length).toBeGreaterThan(100);
});

test('a collection greets once, and again for whoever asks for it; everybody may see its picture', async () => {
  const { port } = await freshRealm();
  const client = await TestClient.play(port);
  const view = (views: number, colId: number = COLLECTIONS.museum, d?: true) =>
    client.ask('item.collection.view', { colId, views, ...(d && { d }) });
  const { backgroundImage = 0, trcId } = await view(0);
  // The woolly collection gets only its id even at the first view.
  expect([trcId, await view(1), await view(0, COLLECTIONS.woolly)]).toEqual([
    COLLECTIONS.museum,
    { id: COLLECTIONS.museum },
    { id: COLLECTIONS.woolly },
  ]);
  expect(await view(1, COLLECTIONS.museum, true)).toMatchObject({ backgroundImage });
  const reply = await fetch(`http://127.0.0.1:${port}/aa/${backgroundImage.toString(36)}`);
  const { width, height } = await sharp(Buffer.from(await reply.arrayBuffer())).metadata();
  expect({ width, height }).toEqual({ width: 768, height: 1366 });
});
