/*
 * Brings up enough of the client for a test to run as a logged-in player. It connects a fake
 * socket, adds the elements that hold page and overlays, silences sound and painting, starts the
 * framework's services and finally sets the player's data. It is asynchronous, so a test has to
 * await it before it uses the client.
 */
import { vi } from 'vitest';
import type { ClientDataRecord } from '../../contract/accounts.ts';
import { AccountDataStore } from '../players/accounts/AccountDataStore.ts';
import { ClientContext } from '../players/accounts/ClientContext.ts';
import { ClientData } from '../players/accounts/ClientData.ts';
import { AvatarPaintController } from '../players/avatars/AvatarPaintController.ts';
import { AssetLoader } from '../framework/assets/AssetLoader.ts';
import { AudioClip } from '../framework/audio/AudioClip.ts';
import { pageBar } from '../framework/bars.ts';
import { Dimensions } from '../framework/Dimensions.ts';
import { $, $new } from '../framework/dom/ElementSet.ts';
import { loadPurifier } from '../framework/dom/insertInertMarkup.ts';
import { OverlayController } from '../framework/overlays/OverlayController.ts';
import { FakeSocket } from '../framework/testing/FakeSocket.ts';
import { startPipe } from '../framework/testing/startPipe.ts';
import { Lumt } from '../framework/texts/Lumt.ts';
import { RealmUtil } from '../framework/util/RealmUtil.ts';
import { topbar } from '../screens/topbar/slot.ts';
import { playerRecord } from './records.ts';

/** Sets up a client whose server is the test, and logs a player in. Features are not there, unless the test brings them. */
export async function logIn(record: Partial<ClientDataRecord> = {}): Promise<ClientData> {
  startPipe();
  FakeSocket.last.connect();
  $('#pavrin_content').append($new('div').attr('id', 'frame')).append($new('div').attr('id', 'overlayContainer'));
  // Texts read as their id in brackets, such as `[2584]`, so tests can name them without depending
  // on any wording.
  vi.spyOn(Lumt, 'get').mockImplementation((id) => `[${id}]`);
  AudioClip.setMuteStatus(true);
  // The slots outlive a single test; emptying them keeps a bar set by an earlier one from being
  // called.
  topbar.current = pageBar.current = undefined;
  // Painting is replaced by mocks that do nothing, so avatars and items are never drawn.
  const noPainter = { paintAvatar: vi.fn(), paintItem: vi.fn() };
  vi.spyOn(AvatarPaintController, 'get').mockReturnValue(noPainter as unknown as AvatarPaintController);

  Dimensions.init();
  OverlayController.init();
  RealmUtil.init(
    () => undefined,
    () => undefined,
  );
  // Answers as the server would, and so has to come after `RealmUtil.init`.
  FakeSocket.last.answer('realmData.get', { realmName: 'EN', marel: 901, toben: 902, serverTime: Date.now() });
  // Both must be ready before a test goes on; markup, for one, is inserted with the help of the
  // purifier.
  await Promise.all([new Promise<void>((resolve) => AssetLoader.init(resolve)), loadPurifier()]);
  AccountDataStore.init(() => undefined);
  // The clone keeps changes to the player's data out of `playerRecord`, which other tests share.
  // Fields of `record` win over its defaults.
  const clientData = new ClientData(structuredClone({ ...playerRecord, ...record }));
  ClientContext.get().setClientData(clientData);
  return clientData;
}
