import { expect, test } from 'vitest';
import { freshRealm, PASSWORD } from '../../testing/freshRealm.ts';
import { TestClient } from '../../testing/TestClient.ts';

test.each(['socket', 'poll'] as const)('logs in by %s', async (way) => {
  const { port } = await freshRealm();
  const client = await TestClient.connect(port, way);
  const answer = await client.ask('landingpage.login', { loginName: 'teal fox ', loginPassword: PASSWORD });
  expect(answer).toMatchObject({ clientData: { account: { name: 'Teal Fox' } } });
});
