/*
 * Times messages to three servers that all run in this process and answer with next to nothing, so
 * that mostly the transport is compared. `openServers` starts them and returns their ports under
 * the names that later head the table's rows. `compare` loads a bundled script into a page of the
 * realm, hands it those ports and sets each time against the bare WebSocket's. Servers and browser
 * are closed even if the measurement fails.
 */
import { mkdtemp, rm } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { chromium } from 'playwright';
import { Server } from 'socket.io';
import { WebSocketServer } from 'ws';
import { features } from '../realm/features.ts';
import { readSettings } from '../realm/settings.ts';
import { startRealm } from '../realm/startRealm.ts';
import { bundle } from '../scripts/bundle.ts';
import { launchOptions } from '../scripts/chromium.ts';
import { runIn } from './inBrowser.ts';
import type { Comparison } from './main.ts';

/**
 * Exists only in the page, once `runIn` has run the bundle there. Here it is just a type for the
 * callback given to `tab.evaluate`.
 */
declare function measure(ports: Record<string, number>): Promise<Record<string, { single: number; burst: number }>>;

/** A line that only takes notes; the realm answers them in its usual way, numbered and kept for resending. */
async function openServers() {
  const data = await mkdtemp(path.join(tmpdir(), 'bench-'));
  const noted = {
    name: 'bench',
    handlers: { 'log.debug': { takes: {}, withoutLogin: true, answer: () => ({}) } },
  } as (typeof features)[number];
  // Port 0 lets the system pick a free one, which is read back from `realm.port`.
  const realm = await startRealm({ ...readSettings({}), port: 0, data, password: 'bench' }, [...features, noted]);

  const socket = new WebSocketServer({ host: '127.0.0.1', port: 0 });
  socket.on('connection', (line) =>
    line.on('message', (text: Buffer) => {
      // The value is dropped: the bare line bears the cost of reading JSON, too, but its answer
      // doesn't depend on it.
      JSON.parse(text.toString());
      line.send('{}');
    }),
  );

  const http = createServer();
  // The port is known only once the server listens; before that `address()` returns null.
  await new Promise<void>((resolve) => http.listen(0, '127.0.0.1', resolve));
  // The page comes from the realm's port, so to the browser this server is another origin and has
  // to allow its requests.
  const socketIo = new Server(http, { cors: { origin: '*' } });
  socketIo.on('connection', (line) => line.on('note', (_note, answer: (body: object) => void) => answer({})));

  return {
    ports: {
      'our pipe': realm.port,
      'socket.io': (http.address() as AddressInfo).port,
      'a bare WebSocket': (socket.address() as AddressInfo).port,
    },
    close: async () => {
      await realm.close();
      await socketIo.close();
      socket.close();
      // Closing the server does not end connections that are already open.
      for (const line of socket.clients) line.terminate();
      await rm(data, { recursive: true });
    },
  };
}

/** A kilobyte to the server and its answer back: through the pipe, a bare WebSocket, and socket.io. */
export async function compare(): Promise<Comparison> {
  const { ports, close } = await openServers();
  const code = await bundle(path.join(import.meta.dirname, 'screen/pipe.ts'));
  const browser = await chromium.launch(launchOptions);
  try {
    const tab = await browser.newPage();
    await tab.goto(`http://127.0.0.1:${ports['our pipe']}/img/scenes/logo.png`); // a page of the realm that starts nothing
    await runIn(tab, code);
    // The function is sent to the page as text and can't see variables from here, so the ports go
    // along as an argument.
    const times = await tab.evaluate((to) => measure(to), ports);
    const bare = times['a bare WebSocket'];
    // A time of 0.50 ms beside 0.25 ms reads "0.50 ms, 2.00 times"; the bare WebSocket itself
    // shows 1.00.
    const show = (time: number, than = 1) => `${time.toFixed(2)} ms, ${(time / than).toFixed(2)} times`;
    const results = Object.entries(times).map(([name, { single, burst }]) => [
      name,
      { 'one message': show(single, bare?.single), '500 at once': show(burst, bare?.burst) },
    ]);
    return {
      title: 'A kilobyte to the server and its answer back, beside a bare WebSocket',
      results: Object.fromEntries(results) as Comparison['results'],
    };
  } finally {
    await browser.close();
    await close();
  }
}
