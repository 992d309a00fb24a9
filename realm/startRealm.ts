/*
 * Brings up a whole realm from its settings and returns the means to stop it. The store comes
 * first, then the features' steps and the shared password, and only then the web server, so that
 * no request arrives before these are done. The polling door and the socket door share one desk,
 * which holds the features' handlers, and a timer beats once a second until `close`.
 */
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { openControlDoor } from './control/openControlDoor.ts';
import { features as allFeatures } from './features.ts';
import { type Feature, runSteps } from './framework/Feature.ts';
import { heartbeat } from './framework/heartbeat.ts';
import { Journal } from './framework/Journal.ts';
import { Desk } from './framework/pipe/Desk.ts';
import { pollDoor } from './framework/pipe/pollDoor.ts';
import { SocketDoor } from './framework/pipe/SocketDoor.ts';
import { Realm } from './framework/Realm.ts';
import { StaticFiles } from './framework/web/StaticFiles.ts';
import { WebServer } from './framework/web/WebServer.ts';
import { settleSharedPassword } from './players/sharedPassword.ts';
import type { Settings } from './settings.ts';
import { Store } from './store.ts';

export interface RunningRealm {
  realm: Realm;
  port: number;
  /** Password of the realm's own players, where it is new. */
  password: string | undefined;
  close(): Promise<void>;
}

export async function startRealm(
  settings: Settings,
  features: readonly Feature[] = allFeatures,
): Promise<RunningRealm> {
  // The store's file lies in this folder, so the folder has to exist before the store opens.
  mkdirSync(settings.data, { recursive: true });
  const store = new Store(path.join(settings.data, 'realm.sqlite'));
  const realm = new Realm(store, new Journal(path.join(settings.data, 'realm.log')), settings.data);
  realm.hasInterests = settings.hasInterests;
  runSteps(store, features, realm.clock.seconds());
  const password = await settleSharedPassword(store, settings.password);

  const desk = new Desk(realm, joined(features.map(({ handlers }) => handlers)));
  const addresses = joined([
    pollDoor(desk),
    settings.hasControl ? openControlDoor(realm) : {},
    ...features.map((feature) => feature.addresses),
  ]);
  const web = new WebServer(realm, addresses, new StaticFiles(settings.client));
  const door = new SocketDoor(desk, web.http);
  const port = await web.listen(settings.port);
  // With port 0 the system picks a free port, so the address can be told only after listening.
  realm.address = `http://127.0.0.1:${port}`;

  const heart = setInterval(() => {
    heartbeat(realm, features);
    realm.sessions.forgetTheGone();
  }, 1000);

  return {
    realm,
    port,
    password,
    // Open connections are cut before the wait, as the server's `close` calls back only once none
    // is left. The store closes last, when the server can bring no more requests to it.
    close: async () => {
      realm.isOver.abort();
      clearInterval(heart);
      door.close();
      web.http.closeAllConnections();
      await new Promise((resolve) => web.http.close(resolve));
      store.close();
    },
  };
}

/**
 * Later tables win: of `{ a: 1 }` and `{ a: 2 }` only `a: 2` stays. An undefined table adds
 * nothing.
 */
function joined<Entry>(tables: (Record<string, Entry> | undefined)[]): Record<string, Entry> {
  return Object.fromEntries(tables.flatMap((table) => Object.entries(table ?? {})));
}
