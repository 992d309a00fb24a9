/*
 * Starts a realm over a small folder of client files and checks its answers from outside, over
 * real HTTP. Each case calls `freshClient` for a folder and port of its own, so a test may change
 * files without disturbing another. The cases cover finding and caching files, ranges, paths that
 * try to leave the folder, redirects and which pages may open a session.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { get, type IncomingMessage, request } from 'node:http';
import path from 'node:path';
import { expect, test } from 'vitest';
import { freshFolder, freshRealm } from '../../testing/freshRealm.ts';

/**
 * The title holds a text by its number; the realm has to put the words in for the header but leave
 * the body as it is.
 */
const page = '<title>Your <fjor:text lumt="2478"/></title><p>Hello</p>';

async function freshClient() {
  const folder = freshFolder();
  const client = path.join(folder, 'client');
  mkdirSync(path.join(client, 'shared'), { recursive: true });
  // Lies beside the client folder, not in it, so a path that climbs out would find a real file and
  // answer 200.
  writeFileSync(path.join(folder, 'secret.txt'), 'secret');
  writeFileSync(path.join(client, 'index.html'), 'browser');
  writeFileSync(path.join(client, 'room.fjor'), page);
  // 500 lines of 11 bytes make 5500, well over the 1000 from which packing starts.
  writeFileSync(path.join(client, 'main.js'), 'let a = 1;\n'.repeat(500));
  writeFileSync(path.join(client, 'shared/a-12345678.js'), '1');
  // Each byte is the digit of its own position, so a piece shows at once where it was cut.
  writeFileSync(path.join(client, 'song.mp3'), '0123456789');
  const { port } = await freshRealm({}, { client });
  return { client, origin: `http://127.0.0.1:${port}` };
}

/** Asks for a path exactly as it stands; `fetch` would tidy it up first. */
const statusOf = (origin: string, raw: string): Promise<number | undefined> =>
  new Promise((resolve) => get(`${origin}`, { path: raw }, (answer) => resolve(answer.resume().statusCode)));

test('files of the client are found by their address, with what the client reads from the headers', async () => {
  const { origin } = await freshClient();
  // Everything after the first `?` is query, however much it looks like a path; what remains is
  // `/`, which stands for `index.html`.
  expect(await (await fetch(`${origin}/?/walls/wallm.fjor&accountId=7`)).text()).toBe('browser');
  const room = await fetch(`${origin}/room.fjor?_=1`);
  expect(await room.text()).toBe(page);
  expect(room.headers.get('x-title')).toBe('Your Room');
  expect(room.headers.get('content-type')).toContain('text/html');
});

test('a copy that is still right is not sent again, a changed file is', async () => {
  const { client, origin } = await freshClient();
  const ask = (etag = '') => fetch(`${origin}/main.js`, { headers: { 'if-none-match': etag } });
  const first = await ask();
  // The realm prefers Brotli where it is offered, so this also shows that `fetch` did not offer it
  // here.
  expect(first.headers.get('content-encoding')).toBe('gzip');
  const etag = first.headers.get('etag') ?? '';
  expect((await ask(etag)).status).toBe(304);
  // One line more than before: the size changes too, so the new version is noticed even if both
  // writes bear the same time.
  writeFileSync(path.join(client, 'main.js'), 'let b = 2;\n'.repeat(501));
  expect(await (await ask(etag)).text()).toContain('let b');
  const chunk = await fetch(`${origin}/shared/a-12345678.js`);
  expect(chunk.headers.get('cache-control')).toContain('immutable');
});

// Both ends of a range are included, so 2-4 is three bytes, and `-2` means the last two. The last
// byte is number 9, so a range from 10 on has nothing to give.
test.each([
  ['bytes=2-4', 206, '234', 'bytes 2-4/10'],
  ['bytes=7-', 206, '789', 'bytes 7-9/10'],
  ['bytes=-2', 206, '89', 'bytes 8-9/10'],
  ['bytes=10-', 416, '', 'bytes */10'],
])('players of sound get the piece %s', async (range, status, body, contentRange) => {
  const { origin } = await freshClient();
  const answer = await fetch(`${origin}/song.mp3`, { headers: { range } });
  expect([answer.status, await answer.text(), answer.headers.get('content-range')]).toEqual([
    status,
    body,
    contentRange,
  ]);
});

// These fail at different points: `%zz` can't be decoded, `/shared` has no ending that is served,
// and the encoded dots and slashes turn into a climb only once they are decoded.
test.each([
  '/../secret.txt',
  '/%2e%2e/secret.txt',
  '/shared/..%2f..%2fsecret.txt',
  '/..%5csecret.txt',
  '/room.fjor%00.txt',
  '/shared',
  '/%zz',
  '/m/..%2f..%2frealm',
])('%s leads nowhere', async (raw) => {
  const { origin } = await freshClient();
  // Any refusal will do, as a malformed address gives 400 and a missing file 404.
  expect(await statusOf(origin, raw)).toBeGreaterThanOrEqual(400);
});

test.each([
  ['https://example.org/a?b=c d', 302],
  ['market://details?id=tesku', 302],
  ['javascript:alert(1)//', 400],
  ['//example.org', 400],
  ['file:///etc/passwd', 400],
])('the way out to %s answers %i', async (url, status) => {
  const { origin } = await freshClient();
  // With `manual` the redirect itself is the answer; otherwise `fetch` would follow it out of the
  // test.
  const answer = await fetch(`${origin}/redir?url=${encodeURIComponent(url)}`, { redirect: 'manual' });
  expect(answer.status).toBe(status);
});

// Agreement between origin and host is not enough, as the second case shows, while another port of
// this machine is welcome.
test.each([
  ['https://example.org', undefined, 403],
  ['http://example.org', 'example.org', 403], // it has given its own name to this machine
  ['http://localhost:1234', undefined, 200],
])('a page of %s, which calls the realm %s, opens a session: %i', async (origin, host, status) => {
  const realm = await freshClient();
  // Without a `host` nothing is spread in, and Node fills in the real address.
  const headers = { origin, ...(host && { host }) };
  const answer = await new Promise<IncomingMessage>((resolve) =>
    request(`${realm.origin}/session`, { method: 'POST', headers }, resolve).end('{}'),
  );
  expect(answer.resume().statusCode).toBe(status);
});
