import { expect, test } from 'vitest';
import { freshRealm } from '../../testing/freshRealm.ts';
import { TestClient } from '../../testing/TestClient.ts';

test.each(['socket', 'poll'] as const)('starts by %s', async (way) => {
  const { port } = await freshRealm();
  const client = await TestClient.connect(port, way);
  expect(await client.ask('landingpage.check', { autologinKey: null })).toMatchObject({ allowSignup: false });
});
