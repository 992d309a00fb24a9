/*
 * Turns an overlay command into a guide's dialog. `speaker` settles whose account talks, and the
 * two buttons hand their commands back to `exec`, so they may be of any form that a link command
 * can take.
 */
import { AvatarGender } from '../../../contract/codes/items.ts';
import type { CommandRecord } from '../../../contract/linkCommands.ts';
import { ClientContext } from '../accounts/ClientContext.ts';
import { textOf } from '../../framework/dialogs/DialogControls.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { SpecialCharOverlay } from '../guides/SpecialCharOverlay.ts';
import type { Exec } from './command.ts';

type OverlayCommand = Extract<CommandRecord, { cmd: 'overlay' }>;

/** Who speaks: a guide by name, an account by id, and without either the guide that the player knows best. */
function speaker(account: OverlayCommand['account']): number {
  const realm = RealmUtil.get();
  const guides = new Map<unknown, number>([
    ['marel', realm.getMarelAccountId()],
    ['toben', realm.getTobenAccountId()],
    ['drummel', realm.getPoliceAccountId()],
  ]);
  // "toben" gives that guide's id; anything else is read as an id, so "12" becomes 12.
  if (account) return guides.get(account) ?? Number(account);
  // While there is no client data this is false, and Marel speaks.
  const isBoy = ClientContext.get().getClientData()?.getGender() === AvatarGender.BOY;
  return isBoy ? realm.getTobenAccountId() : realm.getMarelAccountId();
}

/** Opens a guide's dialog whose buttons run link commands. */
export function showGuide(record: OverlayCommand, exec: Exec): void {
  const run = (command: unknown) => () => {
    if (command) exec(command);
  };
  // Label and command of the right button fall back separately, from `button1` to `button` and
  // from `onclick1` to `onclick`.
  SpecialCharOverlay.openOverlay(speaker(record.account), record.text, {
    right: { label: textOf(record.button1 || record.button || ''), onClick: run(record.onclick1 || record.onclick) },
    left: { label: textOf(record.button2 ?? ''), onClick: run(record.onclick2) },
  });
}
