/*
 * Tests birds with diamonds and Kivo's daily present through a real client, from the push to the
 * claim. Birds are sent directly rather than awaited, and the realm's clock is moved to reach late
 * claims and further days.
 */
import { expect, test } from 'vitest';
import { TODAYS_GIFT } from '../../contract/anivent.ts';
import { control } from '../../e2e/control.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';
import { sendBird, sendKivo } from './birds.ts';

test('a bird pays whoever it flies to, once, and only those whose level has brought the birds', async () => {
  const { port, realm } = await freshRealm();
  const [fox, pear] = [await TestClient.play(port), await TestClient.play(port, 'Snow Pear')];
  // The number of earlier pushes is the index of the new one, so a second bird isn't mistaken for
  // the first.
  const birdFor = async (client: TestClient) => {
    const before = client.pushes('anivent.push').length;
    realm.act((turn) => sendBird(turn, client.player));
    return client.until(() => client.pushes('anivent.push')[before]);
  };
  const catches = async (client: TestClient, aniventLogId: number) =>
    !('errorType' in (await client.ask('anivent.claim.prize', { aniventLogId })));
  const { aniventLogId, aniventFullPrize, aniventLevel } = await birdFor(fox);
  expect([aniventFullPrize >= 5 && aniventFullPrize <= 20, [1, 2, 3].includes(aniventLevel)]).toEqual([true, true]);
  // Pear's attempt must leave the bird where it is, since fox catches it right after.
  expect(await catches(pear, aniventLogId)).toBe(false);
  expect([await catches(fox, aniventLogId), await catches(fox, aniventLogId)]).toEqual([true, false]);
  // This bird is pear's own, so the refusal comes from the missing level reward.
  expect(await catches(pear, (await birdFor(pear)).aniventLogId)).toBe(false);

  const late = await birdFor(fox);
  // A bird can be caught up to 60 seconds after validUntil; 61 is the first second too late.
  const time = new Date(((late.validUntil ?? 0) + 61) * 1000).toISOString();
  await control(`http://127.0.0.1:${port}`, 'clock', { time });
  expect(await catches(fox, late.aniventLogId)).toBe(false);
});

test('Kivo has one present a day, comes again until it was fetched, and gives it once', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  const kinds = new Set<string>();
  // Seven days in a row go once through the whole round of presents, wherever a player starts in
  // it.
  for (let day = 0; day < 7; day++) {
    const time = new Date(Date.UTC(2031, 4, 1 + day, 23, 59, 50)).toISOString();
    await control(`http://127.0.0.1:${port}`, 'clock', { time });
    const sends = () => realm.act((turn) => sendKivo(turn, fox.player));
    expect([sends(), sends()]).toEqual([true, true]);
    // Each day adds two pushes, so on day 3 the second one has index 7.
    const [one, other] = (
      await fox.until(() => fox.pushes('anivent.push')[2 * day + 1] && fox.pushes('anivent.push'))
    ).slice(-2);
    // Until it is fetched, the stored present is sent again, not chosen anew.
    expect(one?.giftSpec).toEqual(other?.giftSpec);
    const things = await fox.ask('anivent.claim.prize', { aniventLogId: TODAYS_GIFT });
    kinds.add(
      Object.keys(things)
        .filter((key) => key.endsWith('Item'))
        .join(),
    );
    expect(await fox.ask('anivent.claim.prize', { aniventLogId: TODAYS_GIFT })).toHaveProperty('errorType');
    expect(sends()).toBe(false);
  }
  expect([...kinds].sort()).toEqual(['pItem', 'rItem', 'wItem']);
});
