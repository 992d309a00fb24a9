import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { onTestFinished } from 'vitest';
import { features } from '../features.ts';
import type { Feature } from '../framework/Feature.ts';
import { readSettings, type Settings } from '../settings.ts';
import { type RunningRealm, startRealm } from '../startRealm.ts';
import { PASSWORD } from './password.ts';

export function freshFolder(): string {
  const folder = mkdtempSync(path.join(tmpdir(), 'realm-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  return folder;
}

/** A realm with a store and a port of its own, gone when the test is. Handlers of the test stand in for those of the realm. */
export async function freshRealm(
  handlers: NonNullable<Feature['handlers']> = {},
  settings: Partial<Settings> = {},
): Promise<RunningRealm> {
  const usual = { ...readSettings({}), port: 0, data: freshFolder(), password: PASSWORD, hasControl: true };
  const running = await startRealm({ ...usual, ...settings }, [...features, { name: 'test', handlers }]);
  running.realm.isLively = false;
  onTestFinished(() => running.close());
  return running;
}
