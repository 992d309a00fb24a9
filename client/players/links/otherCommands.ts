/*
 * Table of link commands that don't simply change the page. Ids pass through `wholeNumber`, since
 * they may come as text, and screens are reached by `lead`, which only logs where a screen's slot
 * is empty. Commands that hold others get `exec` and hand the inner one back to it.
 */
import { AccountDataStore } from '../accounts/AccountDataStore.ts';
import { billing } from '../../screens/billing/slot.ts';
import { textOf } from '../../framework/dialogs/DialogControls.ts';
import { showAlert } from '../../framework/dialogs/showAlert.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { LevelRewardController } from '../levels/LevelRewardController.ts';
import { chats } from '../../screens/one2one/slot.ts';
import { profile } from '../../screens/profile/slot.ts';
import { walls } from '../../screens/walls/slot.ts';
import { type Commands, lead, wholeNumber } from './command.ts';
import { inviteFriend } from './inviteFriend.ts';
import { showGuide } from './showGuide.ts';

/** Commands that open something over the page, ask the server, or run others. */
export const otherCommands = {
  alert({ text, title, button, onclick }, exec) {
    showAlert(textOf(text), title, button, () => {
      // Without this check a plain alert would run `exec(undefined)`, which is refused with
      // another alert.
      if (onclick) exec(onclick);
    });
  },

  overlay: showGuide,

  exec: ({ content }, exec) => exec(content),

  exec_platform(record, exec) {
    // "iOS" becomes "ios", the key in the record. Without a device bridge the name is empty, no
    // key fits, and `other` runs.
    const platform = window.deviceBridge?.device?.platform.toLowerCase() ?? '';
    const forPlatform = (record as unknown as Record<string, unknown>)[platform];
    exec(forPlatform || record.other);
  },

  to_chat({ id }) {
    AccountDataStore.get().getAccount(wholeNumber(id), (account) => {
      if (account) lead(chats, (there) => there.openOneToOne(account));
    });
  },

  to_wallpost({ id }) {
    // Stands outside `lead`, so overlays close even where there are no walls to open.
    OverlayController.get().closeAll();
    lead(walls, (there) => there.openWallPost({ postId: wholeNumber(id) }));
  },

  // A missing tab must stay undefined; `wholeNumber` would make NaN of it.
  to_billing: ({ tab, openinfo }) =>
    lead(billing, (there) => there.open(tab ? wholeNumber(tab) : undefined, Boolean(openinfo))),
  level_reward_overlay: ({ id }) => LevelRewardController.get().showLevelRewardOverlay(wholeNumber(id)),
  change_name: () => lead(profile, (there) => there.openNameChange()),
  friend_invite: ({ id, confirm }) => inviteFriend(wholeNumber(id), Boolean(confirm)),

  /** The server answers with a pop-up of its own. */
  open_scheduled_overlay({ id }) {
    pavrin.getPage().pipeRequest('account.overlay.check', { t: 2, id: wholeNumber(id) });
  },
} satisfies Partial<Commands>;
