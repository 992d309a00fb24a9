import { vi } from 'vitest';
import type { AccountRecord, ClientDataRecord } from '../../../contract/accounts.ts';
import { writeLevelRewardBits } from '../../../contract/levelRewardBits.ts';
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
import { startPipe } from './startPipe.ts';

export const accountRecord = (accountId: number, more: Partial<AccountRecord> = {}): AccountRecord => ({
  accountId,
  name: `Player ${accountId}`,
  level: 1,
  type: 1,
  gender: 1,
  avatar: '',
  online: false,
  lastOnline: 0,
  lite: false,
  bg_pat: 0,
  revision: 1,
  ...more,
});

const player: ClientDataRecord = {
  account: accountRecord(1, { name: 'Signe' }),
  points: 0,
  currency: 100,
  sapphires: 10,
  shop_voucher_currency: 0,
  rv: 0,
  levels: [0, 100, 250, 500].map((requiredPoints, i) => ({ level: i + 1, requiredPoints, currencyGained: 20 })),
  levelRewards: [],
  levelRewardBits: writeLevelRewardBits([]),
  gender: 1,
  hasEmail: false,
  hasShownAPNConfirm: false,
  treatsAvailable: 5,
  treatsTotal: 5,
  cCons: false,
  sbg: 0,
  sbgl: 0,
  sbgc: '',
  vlikes: [],
  pem: false,
  a: 11,
  bts: 0,
  calendarIsActive: false,
};

/** Sets up a client whose server is the test, and logs a player in. Features are not there, unless the test brings them. */
export async function logIn(record: Partial<ClientDataRecord> = {}): Promise<ClientData> {
  startPipe();
  FakeSocket.last.connect();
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
  FakeSocket.last.answer('realmData.get', { realmName: 'EN', marel: 901, toben: 902, serverTime: Date.now() });
  await new Promise<void>((resolve) => AssetLoader.init(resolve));
  AccountDataStore.init(() => undefined);
  const clientData = new ClientData(structuredClone({ ...player, ...record }));
  ClientContext.get().setClientData(clientData);
  return clientData;
}
