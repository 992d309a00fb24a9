import { AdvertisingIdentifierController } from '../device/AdvertisingIdentifierController.ts';

const SERVICE = 'Brelt';
const KEY = 'uid';
/** What iOS gives where the player allows no advertising identifier. */
const NO_IDENTIFIER = '00000000-0000-0000-0000-000000000000';

/** The id by which the server knows an iOS phone again, even after the app was removed. */
export function readDeviceId(onRead: (uid: string, isNew: boolean) => void): void {
  const asid = AdvertisingIdentifierController.get().getAsid();
  const { device, secureStore } = window.deviceBridge ?? {};
  // The "_" tells the server that this is no advertising identifier.
  const fresh = asid && asid !== NO_IDENTIFIER ? asid : `_${device?.uuid ?? ''}`;
  if (!secureStore) {
    onRead(fresh, false);
    return;
  }
  secureStore.get(
    (stored) => onRead(stored || fresh, !stored),
    () => onRead(fresh, true),
    SERVICE,
    KEY,
  );
}

export function keepDeviceId(uid: string): void {
  const failed = (reason: unknown) => console.log('Unable to keep the device id', reason);
  if (uid) window.deviceBridge?.secureStore?.set(() => undefined, failed, SERVICE, KEY, uid);
}
