import { expect, test } from 'vitest';
import { control } from '../../e2e/control.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';
import { sendBird } from './birds.ts';

test('a bird pays whoever it flies to, once, and only those whose level has brought the birds', async () => {
  const { port, realm } = await freshRealm();
  const [fox, pear] = [await TestClient.play(port), await TestClient.play(port, 'Snow Pear')];
  const birdFor = async (client: TestClient) => {
    const before = client.pushes('anivent.push').length;
    realm.act((turn) => sendBird(turn, client.player));
    return client.until(() => client.pushes('anivent.push')[before]);
  };
  const catches = async (client: TestClient, aniventLogId: number) =>
    !('errorType' in (await client.ask('anivent.claim.prize', { aniventLogId })));
  const { aniventLogId, aniventFullPrize, aniventLevel } = await birdFor(fox);
  expect([aniventFullPrize >= 5 && aniventFullPrize <= 20, [1, 2, 3].includes(aniventLevel)]).toEqual([true, true]);
  expect(await catches(pear, aniventLogId)).toBe(false);
  expect([await catches(fox, aniventLogId), await catches(fox, aniventLogId)]).toEqual([true, false]);
  expect(await catches(pear, (await birdFor(pear)).aniventLogId)).toBe(false);

  const late = await birdFor(fox);
  const time = new Date(((late.validUntil ?? 0) + 61) * 1000).toISOString();
  await control(`http://127.0.0.1:${port}`, 'clock', { time });
  expect(await catches(fox, late.aniventLogId)).toBe(false);
});
