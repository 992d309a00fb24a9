import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { PASSWORD } from '../realm/testing/password.ts';

export interface OwnRealm {
  origin: string;
  /** Waits for a letter and takes something out of it: letters stand on the console, where no client sees them. */
  read(pattern: RegExp): Promise<string>;
  close(): Promise<void>;
}

/** A world of its own: each worker plays in one, and so does a test that changes what the others stand on, or needs other settings. */
export async function ownRealm(settings: Record<string, string> = {}): Promise<OwnRealm> {
  const data = mkdtempSync(path.join(tmpdir(), 'realm-'));
  const usual = { PORT: '0', REALM_DATA: data, REALM_PASSWORD: PASSWORD, REALM_CONTROL: '1' };
  const env = { ...process.env, ...usual, ...settings };
  const realm = spawn(process.execPath, ['--import', 'tsx', 'realm/main.ts'], { env });
  let printed = '';
  const read = async (pattern: RegExp): Promise<string> => {
    for (;;) {
      const found = pattern.exec(printed)?.[1];
      if (found) return found;
      if (realm.exitCode !== null) throw new Error(`The realm has stopped:\n${printed}`);
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
  };
  for (const stream of [realm.stdout, realm.stderr])
    stream.on('data', (words: Buffer) => (printed += words.toString()));
  return {
    origin: await read(/open at (http:\S+)/),
    read,
    async close() {
      if (realm.exitCode === null && realm.kill()) await once(realm, 'exit');
      rmSync(data, { recursive: true });
    },
  };
}
