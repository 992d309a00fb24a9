/*
 * Tests films from end to end against a running realm: sending over HTTP, preparation, acceptance,
 * browsing, walls, settings and deletion. `filmOfPhone` makes the material with the encoder, and
 * `sender` pairs a connected player with a function that uploads in their session. Preparation
 * runs on after the upload is answered, so the tests wait for a push or poll before they look at
 * the result.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { control } from '../../e2e/control.ts';
import type { RunningRealm } from '../startRealm.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';
import { showFirstFilms } from './firstFilms.ts';
import { Encoder } from './workshop/Encoder.ts';
import { options } from './workshop/convertFilm.ts';

/** What a phone has filmed lying on its side. */
async function filmOfPhone(): Promise<Uint8Array> {
  const encoder = await Encoder.load();
  // Two seconds at 10 frames each make 20 frames of 320 by 240.
  encoder.run(options('-f lavfi -i testsrc=size=320x240:rate=10:duration=2 -c:v mpeg4 lying.mov'));
  // Hands the result of the first run back in, so that the second run can read it.
  encoder.write('lying.mov', encoder.take('lying.mov') as Uint8Array);
  // Copies the pictures untouched and adds only a rotation and a place, the two things the first
  // test looks for afterwards.
  encoder.run(options('-i lying.mov -c copy -metadata:s:v rotate=90 -metadata location=+55.7+12.5/ film.mov'));
  return encoder.take('film.mov') as Uint8Array;
}

async function sender({ port, realm }: RunningRealm, name: string) {
  const client = await TestClient.play(port, name);
  // The upload is a plain HTTP request outside the client's connection, so it needs the session's
  // id as a form field.
  const { id: session = '' } = [...realm.sessions.ofPlayer(client.player)][0] ?? {};
  const send = async (file: Uint8Array) => {
    const form = new FormData();
    form.append('data', new Blob([new Uint8Array(file)]));
    form.append('JSESSIONID', session);
    const answer = await fetch(`http://127.0.0.1:${port}/videoupload`, { method: 'POST', body: form });
    // Gives the film's id on success and the HTTP status otherwise. Both are numbers, so tests
    // compare with 409 or 403.
    return answer.status === 200 ? ((await answer.json()) as { id: number }).id : answer.status;
  };
  return { client, send };
}

test('a film of a phone can be watched by everybody once it is prepared and checked', { timeout: 60_000 }, async () => {
  const running = await freshRealm();
  const { port, realm } = running;
  const { client, send } = await sender(running, 'Thread Cat');
  const fox = await TestClient.play(port);
  expect(await client.ask('media.before.upload', {})).toEqual({ overlay: 1 });
  const sent = await filmOfPhone();
  const answers = await Promise.all([sent, sent, sent].map(send)); // one at a time, or all others wait for theirs
  // Any of the three may win, so the accepted one is sorted to the front: 409, 1, 409 becomes 1,
  // 409, 409.
  const [id, ...more] = answers.toSorted((one, other) => Number(one === 409) - Number(other === 409));
  expect(more).toEqual([409, 409]);
  expect(await client.ask('media.before.upload', {})).toMatchObject({ msg: expect.any(String) as string });
  expect(await client.until(() => client.pushes('video.processing.complete')[0])).not.toHaveProperty('error');

  const page = { rowSize: 2, index: 0, amount: 6 };
  const own = await client.ask('media.get.own.videos', { ...page, pending: true });
  const film = own.videos[0]?.v1;
  // It waits for its check (`st` 0), is meant for everyone (`pr` 3) and has four covers. Without
  // `pending` it would not be listed yet.
  expect(film).toMatchObject({ id, st: 0, pr: 3, d: 4 });
  const files = path.join(realm.folder, `videos/${film?.key}`);
  const content = readFileSync(`${files}.mp4`);
  // Width and height have changed places, so the rotation was applied to the pictures.
  expect(await sharp(`${files}_01.jpg`).metadata()).toMatchObject({ width: 240, height: 320 });
  // The film was encoded anew as H.264, whose mark in the file is `avc1`, and the place where it
  // was filmed is gone.
  expect([content.includes('avc1'), content.includes('+55.7')]).toEqual([true, false]);

  const found = async () => (await fox.ask('media.browse.videos', page)).videos;
  expect(await found()).toEqual([]);
  // Moves the realm's clock 130 seconds on instead of waiting for the check to end.
  await control(`http://127.0.0.1:${port}`, 'clock', { time: new Date(Date.now() + 130_000).toISOString() });
  await expect.poll(async () => (await found()).map(({ v1 }) => v1?.id)).toEqual([id]);
  const words = {
    text: 'Look!',
    type: 3 as const,
    videoId: Number(id),
    global: true,
    wallAccountId: 0,
    taggedAccounts: [],
  };
  await client.ask('walls.post.publish', { ...words, imageId: null, contentString: null });
  const onWall = async () => {
    const { posts } = await fox.ask('walls.global.view', { index: 0, amount: 1, hashTag: null });
    return [posts[0]?.post.videoId, posts[0]?.post.videoKey];
  };
  expect(await onWall()).toEqual([id, film?.key]);
  await client.ask('media.video.settings.update', { videoid: Number(id), tags: ['kites'], thumb: 2, priv: 1 });
  // With `priv` 1 nobody else may watch: the search is empty, and the post keeps the film's id but
  // loses the key that names its files.
  expect([await found(), await onWall()]).toEqual([[], [id, undefined]]);
  await client.ask('media.delete.video', { videoid: Number(id) });
  expect(await onWall()).toEqual([id, undefined]);
});

test('a damaged film costs only itself, and films are for those who may send them', { timeout: 60_000 }, async () => {
  const running = await freshRealm();
  const { client, send } = await sender(running, 'Thread Cat');
  // The first 900 bytes are only a fragment of the film.
  const damaged = (await filmOfPhone()).subarray(0, 900);
  await send(damaged);
  const told = await client.until(() => client.pushes('video.processing.complete')[0]);
  expect(told.error).toMatch(/isn't a video/);
  // A film that cannot be prepared leaves no row behind, so it does not block the player's next
  // upload.
  expect(running.realm.store.rows('select id from videos')).toEqual([]);
  expect(await (await sender(running, 'Teal Fox')).send(damaged)).toBe(403);
});

test('the first films fill two pages, and nobody finds one twice while the popular ones change', async () => {
  const { port, realm } = await freshRealm();
  realm.act(showFirstFilms);
  const fox = await TestClient.play(port);
  const ids: number[] = [];
  // Pages count rows, not films: four rows of three give 12, 12 and then the last one of 25.
  for (const index of [0, 4, 8]) {
    const { videos } = await fox.ask('media.browse.videos', { rowSize: 3, index, amount: 4 });
    ids.push(...videos.flatMap(({ v1, v2, v3 }) => [v1, v2, v3].flatMap((film) => film?.id ?? [])));
    // Each round adds 30 to the popularity of film 1. Were the order looked up anew for each page,
    // films could move across its edge and appear twice or not at all.
    for (let i = 0; i < 30; i++) await fox.ask('media.video.view', { id: 1 });
  }
  expect([ids.length, new Set(ids).size]).toEqual([25, 25]);
  const search = (fields: object) => fox.ask('media.browse.videos', { rowSize: 3, index: 0, amount: 4, ...fields });
  // Three films have the tag "kites", which fill exactly one row; capitals and a partial word
  // still match.
  expect((await search({ search: 'KITE', stype: 'tag' })).videos).toHaveLength(1);
  expect((await search({ search: 'no such tag', stype: 'tag' })).videos).toEqual([]);
});
