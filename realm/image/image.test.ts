import sharp from 'sharp';
import { expect, test } from 'vitest';
import { freshRealm } from '../testing/freshRealm.ts';
import { addPicture, makeSizes } from './pictures.ts';

const canvas = (width: number, height: number) => sharp({ create: { width, height, channels: 3, background: 'teal' } });

test('a photo stands upright, without the camera’s notes, in sizes that fit', async () => {
  const photo = canvas(1600, 900)
    .withExif({ IFD0: { Model: 'My phone' } })
    .withMetadata({ orientation: 6 });
  const sizes = await makeSizes(await photo.jpeg().toBuffer());
  const shapes = [];
  for (const size of [sizes.large, sizes.middle, sizes.small]) {
    const { width, height, exif, orientation } = await sharp(size).metadata();
    shapes.push([width, height, exif, orientation]);
  }
  expect(shapes).toEqual([
    [900, 1600, undefined, undefined],
    [450, 800, undefined, undefined],
    [360, 640, undefined, undefined],
  ]);
});

test.each([
  ['words', 415, () => Buffer.from('Hello')],
  [
    'a drawing that could hold a script',
    415,
    () => Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>'),
  ],
  ['a damaged photo', 415, async () => (await canvas(900, 900).png().toBuffer()).subarray(0, 300)],
  ['a small file that unpacks to a giant', 413, () => canvas(12_000, 12_000).png().toBuffer()],
])('%s: status %i', async (_what, status, file) => {
  await expect(makeSizes(await file())).rejects.toMatchObject({ status });
});

test('pictures of players are for players, those of the staff for everybody', async () => {
  const { port, realm } = await freshRealm();
  const session = realm.sessions.open();
  session.player = 5;
  const origin = { player: 5, made: 1 };
  const photo = addPicture(realm.store, origin, 'fox');
  const poster = addPicture(
    realm.store,
    { ...origin, isOfStaff: true },
    await makeSizes(await canvas(9, 9).png().toBuffer()),
  );
  const ask = async (address: string) => {
    const answer = await fetch(`http://127.0.0.1:${port}/${address}`);
    return answer.ok ? (await sharp(await answer.arrayBuffer()).metadata()).width : answer.status;
  };
  const key = `?JSESSIONID=${session.id}`;
  const id = photo.toString(36);
  expect([await ask(`i2/${id}${key}`), await ask(`i0/${id}${key}`), await ask(`i0/${id}`)]).toEqual([640, 800, 404]);
  expect([await ask(`aa/${poster.toString(36)}`), await ask(`aa/${id}`), await ask(`i1/zzz${key}`)]).toEqual([
    9, 404, 404,
  ]);
});
