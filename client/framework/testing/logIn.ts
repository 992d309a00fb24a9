/*
 * Brings a test client from nothing to a logged-in player, with the test's fake socket as server.
 * Each step builds on the one before: the pipe and page first, then the realm's data, the assets,
 * and last the player's record.
 */
import { vi } from 'vitest';
import type { ClientDataRecord } from '../../../contract/accounts.ts';
import { AccountDataStore } from '../accounts/AccountDataStore.ts';
import { ClientData } from '../accounts/ClientData.ts';
import { AssetLoader } from '../assets/AssetLoader.ts';
import { AudioClip } from '../audio/AudioClip.ts';
import { Dimensions } from '../Dimensions.ts';
import { $, $new } from '../dom/ElementSet.ts';
import { OverlayController } from '../overlays/OverlayController.ts';
import { ports } from '../ports.ts';
import { ClientContext } from '../start/ClientContext.ts';
import { Lumt } from '../texts/Lumt.ts';
import { RealmUtil } from '../util/RealmUtil.ts';
import { FakeSocket } from './FakeSocket.ts';
import { playerRecord } from './records.ts';
import { startPipe } from './startPipe.ts';

/** Sets up a client whose server is the test, and logs a player in. Features are not there, unless the test brings them. */
export async function logIn(record: Partial<ClientDataRecord> = {}): Promise<ClientData> {
  startPipe();
  FakeSocket.last.connect();
  // `startPipe` rewrites the whole body, so these containers can only be added after it.
  $('#pavrin_content').append($new('div').attr('id', 'frame')).append($new('div').attr('id', 'overlayContainer'));
  vi.spyOn(Lumt, 'get').mockImplementation((id) => `[${id}]`);
  AudioClip.setMuteStatus(true);
  Object.assign(ports, { linkTargets: {}, overlayNeighbours: {}, topbar: undefined, avatars: undefined });

  Dimensions.init();
  OverlayController.init();
  RealmUtil.init(
    () => undefined,
    () => undefined,
  );
  // `answer` throws unless the client has already sent this request, so it has to follow
  // `RealmUtil.init`.
  FakeSocket.last.answer('realmData.get', { realmName: 'EN', marel: 901, toben: 902, serverTime: Date.now() });
  await new Promise<void>((resolve) => AssetLoader.init(resolve));
  AccountDataStore.init(() => undefined);
  // The clone keeps a test's changes out of the shared `playerRecord`. The merge is shallow: a
  // nested object in `record` replaces the whole default one.
  const clientData = new ClientData(structuredClone({ ...playerRecord, ...record }));
  ClientContext.get().setClientData(clientData);
  return clientData;
}
