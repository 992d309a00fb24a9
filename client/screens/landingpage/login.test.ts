import { expect, test } from 'vitest';
import { StorageKeyType } from '../../../contract/codes/startUp.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { startPipe } from '../../framework/testing/startPipe.ts';
import { StorageController } from '../../framework/util/StorageController.ts';
import { logout } from './login.ts';

test('a log-out forgets the key of this device, and tells the server which one to revoke', () => {
  startPipe();
  FakeSocket.last.connect();
  StorageController.saveJSONToStorage('autologin_key', 'secret');
  logout();
  expect(FakeSocket.last.packet('landingpage.logout')).toMatchObject({ autologinkey: 'secret' });
  expect(StorageController.fetchAutosavedData(StorageKeyType.AUTOLOGIN)).toBeNull();
});
