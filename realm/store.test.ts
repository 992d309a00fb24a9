/*
 * Checks that the store lets go of its file on closing, and that what the realm has answered
 * outlives a sudden end of its process. The second test starts the realm as a real process,
 * because only such a one can be killed without a chance to tidy up, and then starts another on
 * the same folder.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import path from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { control } from '../e2e/control.ts';
import { Store } from './store.ts';
import { freshFolder } from './testing/freshRealm.ts';
import { PASSWORD } from './testing/password.ts';
import { TestClient } from './testing/TestClient.ts';

test('a store that was closed can be opened again at once', () => {
  const file = path.join(freshFolder(), 'store.sqlite');
  // `other` is a function, so that the second opening happens only when it is called: once while
  // the file is still held, and once after it was let go.
  const [first, other] = [new Store(file), () => new Store(file)];
  first.exec('create table words (word text) strict');
  first.insert('words', { word: 'kept' });
  expect(other).toThrow('Another realm runs on');
  first.close();
  const second = other();
  expect(second.rows('select word from words')).toEqual([{ word: 'kept' }]);
  second.close();
});

/** Runs the realm as a person does, in a process of its own. */
async function run(data: string) {
  const env = { ...process.env, PORT: '0', REALM_DATA: data, REALM_PASSWORD: PASSWORD, REALM_CONTROL: '1' };
  const realm = spawn(process.execPath, ['--import', 'tsx', 'realm/main.ts'], {
    env,
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  onTestFinished(() => void realm.kill('SIGKILL'));
  // Port 0 leaves the choice to the system, so the real port is read from the first output:
  // `:4321/` gives 4321.
  const [line] = (await once(realm.stdout, 'data')) as [Buffer];
  return { realm, port: Number(/:(\d+)\//.exec(line.toString())?.[1]) };
}

test('a realm that is killed has kept all that it had answered', async () => {
  const data = freshFolder();
  const { realm, port } = await run(data);
  const client = await TestClient.connect(port);
  const { autologinKey = '', clientData } = await client.ask('landingpage.login', {
    loginName: 'Teal Fox',
    loginPassword: PASSWORD,
  });
  // The balance in `clientData` was read before this gift, hence the 7 added in the comparison
  // below.
  await control(`http://127.0.0.1:${port}`, 'give', { who: 'Teal Fox', diamonds: 7 });
  expect(await client.ask('friendship.request.send', { receiverId: 30 })).toEqual({});
  realm.kill('SIGKILL');
  await once(realm, 'exit');

  // The first process has exited by now; while it ran, it would have held the lock on the store's
  // file.
  const again = await TestClient.connect((await run(data)).port);
  const { clientData: after } = await again.ask('landingpage.check', { autologinKey });
  expect(after?.currency).toBe(clientData.currency + 7);
  const request = await again.ask('friendship.request.send', { receiverId: 30 });
  expect(request.alreadyRequestedFriendship ?? 'alreadyFriends' in request).toBe(true);
}, 30_000);
