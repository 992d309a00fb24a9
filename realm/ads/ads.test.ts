/*
 * Tests rewarded films against a fresh realm, with a client that asks over the port. The first
 * test follows the addresses in the list of films and fetches them. The others start a film with a
 * view, move the realm's clock instead of waiting, and then claim; a refused claim shows as an
 * errorType. Where the database is reached directly, it is to read the balance or to put in films
 * already paid.
 */
import { expect, test } from 'vitest';
import { RewardVideoAffiliateType, VideoDisplayLocation } from '../../contract/codes/ads.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';

const { SPONSORED_VIDEO, VUNGLE } = RewardVideoAffiliateType;
const view = { loc: VideoDisplayLocation.AD_KIVO, apid: SPONSORED_VIDEO };

test('whatever a campaign or a tag names is there', async () => {
  const { port } = await freshRealm();
  const fox = await TestClient.play(port);
  const { videoList = [], affiliateVastSources = [] } = await fox.ask('videos.get.sponsored', {});
  const pictures = videoList.flatMap(({ imageLarge, imageSmall }) => [imageLarge, imageSmall]).filter(Boolean);
  // Picture ids become paths in base 36: 1000 would be asked for as /aa/rs. Films without a
  // picture or a tracking address add nothing, as empty ids and undefined addresses are filtered
  // out.
  const addresses = [
    ...pictures.map((id) => `/aa/${Number(id).toString(36)}`),
    ...videoList.flatMap(({ externalTrackStart, externalTrackComplete }) => [
      externalTrackStart,
      externalTrackComplete,
    ]),
    ...[...videoList, ...affiliateVastSources].map(({ vastUrl }) => vastUrl),
  ].filter((address) => address !== undefined);
  const named: string[] = [];
  for (const address of addresses) {
    const answer = await fetch(`http://127.0.0.1:${port}${address}`);
    // The address is compared along with the status, so a failure says which one is not there.
    expect([address, answer.status]).toEqual([address, 200]);
    const text = answer.headers.get('content-type')?.includes('xml') ? await answer.text() : '';
    named.push(...[...text.matchAll(/>(\/(?:seen|tags)\/[^<]+)</g)].map(([, found = '']) => found));
  }
  // Without this the loop below would pass on an empty list, for instance if the pattern no longer
  // matched the XML.
  expect(named.length).toBeGreaterThan(10);
  for (const address of named) {
    expect([address, (await fetch(`http://127.0.0.1:${port}${address}`)).status]).toEqual([address, 200]);
  }
});

test("a film is paid once, by the realm's own figure, and not before it can have ended", async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  const diamonds = () =>
    realm.store.row<{ diamonds: number }>('select diamonds from accounts where id = ?', fox.player)?.diamonds ?? 0;
  const before = diamonds();
  const later = (seconds: number) => (realm.clock.ahead += seconds * 1000);
  // The claim names 45,000, but the balance may rise by 5 only: the amount the client sends must
  // not count.
  const claim = () => fox.ask('adkivo.v4d.claim', { ...view, payout: 45_000, t: 1, svi: 1 });
  expect(await fox.ask('adkivo.v4d.view', view)).toMatchObject({ a: 6, t: 1 });
  expect(await claim()).toHaveProperty('errorType');
  later(4); // the line was down as it began
  expect(await claim()).toMatchObject({ a: 6 });
  expect(await claim()).toHaveProperty('errorType');
  expect(diamonds()).toBe(before + 5);
  // For the second film 4 seconds are too few, though they were enough for the first. With 8 more
  // it is 12 seconds since the view, and the claim is paid.
  await fox.ask('adkivo.v4d.view', view);
  later(4); // nobody has a film in 4 seconds each time
  expect(await claim()).toHaveProperty('errorType');
  later(8);
  expect(await claim()).toMatchObject({ a: 7 });
});

test('the networks of phones have nothing to pay in a browser', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  const film = { ...view, apid: VUNGLE };
  await fox.ask('adkivo.v4d.view', film);
  realm.clock.ahead += 12_000;
  const claim = () => fox.ask('adkivo.v4d.claim', { ...film, payout: 5, t: 1, svi: 0 });
  expect(await claim()).toHaveProperty('errorType');
  // Nothing but the platform changes, and the same claim now goes through. So the refusal came
  // from the platform, and it did not use up the film.
  for (const session of realm.sessions.ofPlayer(fox.player)) session.platform = 'iOS';
  expect(await claim()).toMatchObject({ a: 6 });
});

test('after twenty films of a partner nobody gets more that day', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  const films = (paid: number, count: number) => {
    for (let i = 0; i < count; i++)
      realm.store.insert('ad_films', { player: fox.player, partner: SPONSORED_VIDEO, location: 1, began: paid, paid });
  };
  // Twenty films from 86,400 seconds ago, a full day, must not count. With 18 of today a view is
  // not capped yet; with 19 it already says capd, and with 20 the stats show cap3.
  films(realm.clock.seconds() - 86_400, 20);
  films(realm.clock.seconds(), 18);
  expect(await fox.ask('adkivo.v4d.view', view)).not.toHaveProperty('capd');
  films(realm.clock.seconds(), 1);
  expect(await fox.ask('adkivo.v4d.view', view)).toMatchObject({ capd: true, a: 45 });
  films(realm.clock.seconds(), 1);
  expect((await fox.ask('adkivo.v4d.get', {})).viewStats).toMatchObject({ cap3: true });
});
