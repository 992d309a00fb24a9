/*
 * Follows pictures from the raw file to their removal: makeSizes turns a file into sizes,
 * addPicture stores them, addresses serve them, and clearPictures drops what nothing shows any
 * more. Tests that need a realm start a fresh one and look at it from two sides, through HTTP
 * requests on its port and straight in its store. Where time has to pass or an answer has to be
 * forced, they await control() before the next request.
 */
import sharp from 'sharp';
import { describe, expect, test } from 'vitest';
import { control } from '../../e2e/control.ts';
import type { AccountRow } from '../accounts/accounts.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';
import { ChatMessageType } from '../../contract/codes/chat.ts';
import { keepMessage } from '../one2one/messages.ts';
import { keepProfile } from '../profile/profiles.ts';
import { renumberPictures } from './numbers.ts';
import { addPicture, makeSizes } from './pictures.ts';
import { clearPictures } from './shownPictures.ts';

const canvas = (width: number, height: number) => sharp({ create: { width, height, channels: 3, background: 'teal' } });

test('a photo stands upright, without the camera’s notes, in sizes that fit', async () => {
  // Orientation 6 asks viewers to turn the stored picture by a quarter, so 1600 by 900 is meant to
  // be seen as 900 by 1600.
  const photo = canvas(1600, 900)
    .withExif({ IFD0: { Model: 'My phone' } })
    .withMetadata({ orientation: 6 });
  const sizes = await makeSizes(await photo.jpeg().toBuffer());
  const shapes = [];
  for (const size of [sizes.large, sizes.middle, sizes.small]) {
    const { width, height, exif, orientation } = await sharp(size).metadata();
    shapes.push([width, height, exif, orientation]);
  }
  // The undefined values matter: with the pixels turned, an orientation left in would turn them a
  // second time. The proportions stay: 1600 to 640 is a factor of 0.4, and so is 900 to 360.
  expect(shapes).toEqual([
    [900, 1600, undefined, undefined],
    [450, 800, undefined, undefined],
    [360, 640, undefined, undefined],
  ]);
});

// Each file is made by a function, so the large one is built only when its own test runs. The
// damaged photo keeps the start of a PNG, by which its kind can be told, but lacks the rest; the
// giant has 144 million pixels of one colour, which pack into little.
test.each([
  ['nothing', 415, () => Buffer.alloc(0)],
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
  // The staff's picture needs no session and keeps its 9 pixels rather than being enlarged, while
  // the player's isn't found under this prefix even though its number is right.
  expect([await ask(`aa/${poster.toString(36)}`), await ask(`aa/${id}`), await ask(`i1/zzz${key}`)]).toEqual([
    9, 404, 404,
  ]);
});

test('a picture is seen by others only while something shows it, and goes with the last thing that did', async () => {
  const { port, realm } = await freshRealm();
  const [fox, owl] = [await TestClient.play(port), await TestClient.play(port, 'Pocket Owl')];
  const picture = addPicture(realm.store, { player: fox.player, made: 1 }, 'fox');
  const look = async ({ player }: TestClient) => {
    const [session] = realm.sessions.ofPlayer(player);
    // Cleaning runs before each look, so the answer doesn't depend on when the realm's own beat
    // comes.
    realm.act(({ store }) => clearPictures(store));
    return (await fetch(`http://127.0.0.1:${port}/i1/${picture.toString(36)}?JSESSIONID=${session?.id}`)).status;
  };
  expect([await look(fox), await look(owl)]).toEqual([200, 404]);
  const nothing = { text: null, contentId2: null, videoKey: null, contentString: null };
  const message = { ...nothing, type: 1 as const, contentId: picture, clientDiamondPrice: 0, clientSapphirePrice: 0 };
  const { msgId } = await fox.ask('one2one.chatmsg.send', { ...message, toAccountId: owl.player });
  const words = { text: 'My fox', type: 2 as const, global: true, wallAccountId: 0, taggedAccounts: [] };
  const { post } = await fox.ask('walls.post.publish', {
    ...words,
    imageId: picture,
    videoId: null,
    contentString: null,
  });
  expect(await look(owl)).toBe(200);
  await fox.ask('walls.post.delete', { id: post.post.id });
  expect(await look(owl)).toBe(200);
  // The message was the last thing that showed the picture. Now it is gone for its owner too,
  // unlike at the start, when nothing had shown it yet and it survived the cleaning.
  await fox.ask('one2one.chatmsg.delete', { recepientId: owl.player, msgId, type: 1 });
  expect([await look(fox), await look(owl)]).toEqual([404, 404]);
});

test('pictures that were counted once get numbers that nobody guesses, and stay where they stand', async () => {
  const { realm } = await freshRealm();
  const { store } = realm;
  const fox = addPicture(store, { player: 4, made: 1 }, 'fox');
  // A small number, as counting gave them. It is set before the message and the profile refer to
  // it; the zeros in the profile match no picture, so renumbering leaves them as they are.
  store.run('update pictures set id = 7 where id = ?', fox);
  keepMessage(store, 1, { from: 4, to: 5, type: ChatMessageType.IMAGE, contentId: 7 });
  keepProfile(store, { accountId: 4, img0: 0, img1: 7, img2: 0, img3: 0 });
  // Compares photos, not numbers, since the numbers are what changes. The joins drop a place whose
  // number leads nowhere, so a reference that was forgotten would be missing afterwards.
  const places = () =>
    store.rows(`select posts.id, photo from posts join pictures on pictures.id = picture
      union all select sent, photo from messages join pictures on pictures.id = json_extract(content, '$.contentId')
      union all select profiles.player, photo from profiles join pictures on pictures.id = json_extract(record, '$.img1')
      union all select banners.id, photo from banners join pictures on pictures.id = banners.small
      order by 1, 2`);
  const before = places();
  realm.act(() => renumberPictures(store));
  expect(places()).toEqual(before);
  expect(before.length).toBeGreaterThan(10);
  // Numbers start at 2 ** 47, about 1.4e14; one picture left with its old number would pull the
  // minimum down to it.
  expect(store.numbers('select min(id) from pictures')[0]).toBeGreaterThan(1e14);
});

describe('an upload', () => {
  const photo = () => canvas(30, 20).jpeg().toBuffer();
  async function sender(fields: Partial<AccountRow> = {}) {
    const { port, realm } = await freshRealm();
    const fox = await TestClient.play(port);
    const { id = '' } = [...realm.sessions.ofPlayer(fox.player)][0] ?? {};
    for (const [name, value] of Object.entries(fields)) realm.store.run(`update accounts set ${name} = ?`, value);
    const send = async (parts: Record<string, string | Buffer>) => {
      const form = new FormData();
      // The sender's own session comes first, so that a test can put another in its place.
      for (const [name, part] of Object.entries({ JSESSIONID: id, ...parts })) {
        // A Blob goes out with a file name, by which UploadForm tells files from texts.
        form.append(name, typeof part === 'string' ? part : new Blob([part]));
      }
      const answer = await fetch(`http://127.0.0.1:${port}/upload`, { method: 'POST', body: form });
      return { status: answer.status, text: await answer.text() };
    };
    return { fox, realm, send, port };
  }
  test('belongs to whoever sends it, after which the quiz rests for a month', async () => {
    const { fox, realm, send, port } = await sender();
    const quiz = async () => (await fox.ask('image.get.overlay', {})).overlay;
    const before = await quiz();
    const { text } = await send({ data: await photo(), accountId: '7', imageDataUrl: '' });
    const { id } = JSON.parse(text) as { id: number };
    // The session decides whose picture it is, not the 7 in the form.
    expect(realm.store.row('select player from pictures where id = ?', id)).toEqual({ player: fox.player });
    const after = await quiz();
    await control(`http://127.0.0.1:${port}`, 'clock', { time: new Date(Date.now() + 31 * 864e5).toISOString() });
    expect([before, after, await quiz()]).toEqual([1, 0, 2]);
  });

  test('that is cut off, or no form at all, harms nobody', async () => {
    const { port } = await sender();
    // Has a border and a head but no closing border, so UploadForm finds no end to the content;
    // the other two bodies have no border at all.
    const head = '--x\r\ncontent-disposition: form-data; name="data"; filename="a"\r\n\r\nabc';
    for (const body of ['', head, 'hello']) {
      const headers = { 'content-type': 'multipart/form-data; boundary=x' };
      expect((await fetch(`http://127.0.0.1:${port}/upload`, { method: 'POST', headers, body })).status).toBe(400);
    }
  });

  test('is refused with its status in words', async () => {
    const { send, port } = await sender();
    const origin = `http://127.0.0.1:${port}`;
    const tooBig = Buffer.concat([await photo(), Buffer.alloc(4_194_304)]);
    const refused = await send({ data: tooBig });
    expect([refused.status, refused.text.split(' ')[0]]).toEqual([413, 'ResponseCode=413;']);
    expect((await send({ data: await photo(), JSESSIONID: 'x' })).status).toBe(401);
    expect((await send({ data: Buffer.from('<svg/>') })).status).toBe(415);
    await control(origin, 'refuse', { name: '/upload', fields: { status: 403 } });
    expect((await send({ data: await photo() })).status).toBe(403);
  });

  test('brings nothing in Tesku Lite but a room as clients paint it', async () => {
    const { send } = await sender({ lite: 1 });
    const painted = async (width: number, height: number) => {
      const picture = await canvas(width, height).jpeg().toBuffer();
      return (await send({ data: picture, imageDataUrl: `data:image/jpeg;base64,${picture.toString('base64')}` }))
        .status;
    };
    expect((await send({ data: await photo() })).status).toBe(403);
    // Both bring the picture a second time as a data URL, so width and height make the difference;
    // the photo above has no such copy.
    expect([await painted(1600, 900), await painted(1140, 938)]).toEqual([403, 200]);
  });
});
