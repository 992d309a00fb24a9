/*
 * Checks which uses of `account.overlay.check` bring a pop-up.
 */
import { expect, test } from 'vitest';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';

test('a pop-up comes when it is asked for by number, but closing one brings no other', async () => {
  const { port } = await freshRealm();
  const client = await TestClient.play(port);
  await client.ask('account.overlay.check', { t: 2 });
  // Only this call has an id and so asks for a pop-up. The other two report a closed one, and
  // their triggers fit no stored row.
  await client.ask('account.overlay.check', { t: 2, id: 1 });
  await client.ask('account.overlay.check', { t: 5 });
  const popups = client.pushes('show.popup');
  expect(popups.map(({ t, p }) => [t, p])).toEqual([[2, 'fixedsize']]);
  expect(popups[0]?.h).toMatch(/closeBtn-spinner"><div class="closeBtn-counter"/);
});
