import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { onTestFinished } from 'vitest';
import { readSettings, type Settings } from '../settings.ts';
import { type RunningRealm, startRealm } from '../startRealm.ts';

export const PASSWORD = 'wool and tin';

/** A realm with a store and a port of its own, gone when the test is. */
export async function freshRealm(
  settings: Partial<Settings> = {},
  ...features: Parameters<typeof startRealm>[1][]
): Promise<RunningRealm> {
  const data = mkdtempSync(path.join(tmpdir(), 'realm-'));
  const running = await startRealm(
    { ...readSettings({}), port: 0, data, password: PASSWORD, ...settings },
    ...features,
  );
  onTestFinished(async () => {
    await running.close();
    rmSync(data, { recursive: true });
  });
  return running;
}
