/*
 * Plays fifteen minutes of realm time in one go for a logged-in test client, noting which deed was
 * done when, then checks their order and spacing.
 */
import { expect, test } from 'vitest';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';
import { type Deed, takeTurns } from './deeds.ts';

test('company comes one by one, never two within a minute; who cannot just now keeps nobody waiting', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  const start = realm.clock.seconds();
  const done: [name: string, at: number][] = [];
  let hasTreats = false;
  const does = (name: string, canDo = () => true) => ({
    act({ now }: { now: number }, person: number) {
      if (person !== fox.player || !canDo()) return false;
      done.push([name, now - start]);
      return true;
    },
  });
  const deeds: Deed[] = [
    { after: 30, ...does('treats', () => hasTreats) },
    { after: 40, every: 200, ...does('writes') },
    { after: 50, ...does('asks') },
  ];
  for (let second = 0; second < 900; second++) {
    // Moves the clock before each round, so nobody waits for real seconds.
    realm.clock.ahead += 1000;
    if (second === 300) hasTreats = true;
    takeTurns(realm, deeds);
  }
  const times = done.map(([, at]) => at);
  expect(done.slice(0, 2).map(([name]) => name)).toEqual(['writes', 'asks']);
  // `slice(1)` shifts places by one, so `times[place]` is the deed before: 101 after 41 gives 60.
  expect(Math.min(...times.slice(1).map((at, place) => at - (times[place] ?? 0)))).toBeGreaterThanOrEqual(60);
  // `writes` recurs after a random 100 to 300 seconds; the two without `every` come once each.
  expect(done.filter(([name]) => name !== 'writes').map(([name]) => name)).toEqual(['asks', 'treats']);
  expect(times.length).toBeGreaterThan(4);
});
