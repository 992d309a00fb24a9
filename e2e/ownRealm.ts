import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { PASSWORD } from '../realm/testing/password.ts';

export interface OwnRealm {
  origin: string;
  /** Waits for a letter and takes something out of it. */
  read(pattern: RegExp): Promise<string>;
  close(): void;
}

/** A realm for one test that has to read letters: they stand on the console, where no client sees them. */
export async function ownRealm(): Promise<OwnRealm> {
  const data = mkdtempSync(path.join(tmpdir(), 'realm-'));
  const env = { ...process.env, PORT: '28800', REALM_DATA: data, REALM_PASSWORD: PASSWORD, REALM_CONTROL: '1' };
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
    close() {
      realm.once('exit', () => rmSync(data, { recursive: true }));
      realm.kill();
    },
  };
}
