/*
 * Plays clients against a fresh realm, over the game's connection and over plain web requests, to
 * see who gets a film and when it goes. Rows and files are put in place directly, so no film has
 * to be sent or converted first. The web requests carry a session's id in their address, because
 * that is how they are tied to a player.
 */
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
  const client = await TestClient.connect(port);
  const logIn = () => client.ask('landingpage.login', { loginName: 'Teal Fox', loginPassword: PASSWORD });
  const { clientData } = await logIn();
  const query = `?JSESSIONID=${realm.sessions.ofPlayer(clientData.account.accountId)[0]?.id}`;
  // Both ends of a range count, so 3-5 asks for three of the ten bytes, '345'. Inside, `piece`
  // gets an end that lies one further and takes it off again.
  const piece = await fetch(`http://127.0.0.1:${port}/m/kite-1${query}`, { headers: { range: 'bytes=3-5' } });
  expect([piece.status, await piece.text(), piece.headers.get('content-type')]).toEqual([206, '345', 'video/mp4']);
  // The address has the right form and the same session has just got the film: what isn't there is
  // the picture's file.
  expect((await fetch(`http://127.0.0.1:${port}/m/kite-1_07.jpg${query}`)).status).toBe(404);

  await client.ask('media.video.view', { id });
  // The second view by the same player counts too.
  expect(await client.ask('media.video.view', { id })).toEqual({ c: 2 });
  // No film has the next id, so this has to be refused.
  expect(await client.ask('media.video.view', { id: id + 1 })).toMatchObject({ isCustom: true });
  await client.ask('media.video.like', { id, like: true });
  // Liking twice must neither fail nor take the like back; the login afterwards lists the film
  // once.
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
  // Owl has a finished film with a picture and one that was only sent; Fox has a finished film
  // whose upload still lies beside it.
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
  // The files may go only after the answer has come, so the folder is asked repeatedly. Fox's film
  // stays, but its leftover upload goes as well.
  await expect.poll(() => readdirSync(folder)).toEqual(['hat.mp4']);
});

test('a film that was made private can be watched nowhere any more, but by its owner', async () => {
  const { port, realm } = await freshRealm();
  const [fox, owl] = [await TestClient.play(port), await TestClient.play(port, 'Pocket Owl')];
  const key = 'f0123456789abcdef';
  mkdirSync(path.join(realm.folder, 'videos'), { recursive: true });
  writeFileSync(path.join(realm.folder, `videos/${key}.mp4`), 'film');
  const id = realm.store.insert('videos', { key, player: fox.player, made: 0 });
  const message = { type: 28 as const, contentId: id, contentId2: 1, videoKey: key, text: null, contentString: null };
  const free = { clientDiamondPrice: 0, clientSapphirePrice: 0 };
  await fox.ask('one2one.chatmsg.send', { ...message, ...free, toAccountId: owl.player });
  const words = { text: 'Look!', type: 3 as const, videoId: id, global: true, wallAccountId: 0, taggedAccounts: [] };
  const { post } = await fox.ask('walls.post.publish', { ...words, imageId: null, contentString: null });
  // The like gives Fox a notification about the post, which is looked up further down.
  await owl.ask('walls.post.like', { id: post.post.id, shareAccountId: 0 });

  // What a client learns in both ways: the key in the latest message with the partner, and the
  // status when it fetches the film itself.
  const keysFor = async (client: TestClient, partner: TestClient) => {
    const asked = { recepientId: partner.player, index: 0, amount: 1, reinit: true };
    const { messages } = await client.ask('one2one.chatmsg.get', asked);
    const [session] = realm.sessions.ofPlayer(client.player);
    const file = await fetch(`http://127.0.0.1:${port}/m/${key}?JSESSIONID=${session?.id}`);
    return [messages[0]?.videoKey, file.status];
  };
  expect(await keysFor(owl, fox)).toEqual([key, 200]);
  const { notifications } = await fox.ask('notifications.get', { index: 0, amount: 5 });
  const ofPost = notifications.find(({ referrerId }) => referrerId === post.post.id);
  // The thumb is text because `shownFilm` turns the cover's number into a string.
  expect(ofPost).toMatchObject({ videoKey: key, videoThumb: '1', contentString: '' });
  await fox.ask('media.video.settings.update', { videoid: id, tags: [], thumb: 1, priv: 1 });
  // For Owl the message stays but loses its key, and the address known from before answers 404.
  // Fox, as the owner, still gets both.
  expect([await keysFor(owl, fox), await keysFor(fox, owl)]).toEqual([
    [undefined, 404],
    [key, 200],
  ]);
});
