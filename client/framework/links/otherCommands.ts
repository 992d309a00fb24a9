/*
 * Carries out commands that come as records of fields: each handler opens something, sends a
 * request or passes a nested command back to `exec`. Ids go through `wholeNumber` where a number
 * is needed, and most views are reached by name through `target`.
 */
import { AccountDataStore } from '../accounts/AccountDataStore.ts';
import { textOf } from '../dialogs/DialogControls.ts';
import { showAlert } from '../dialogs/showAlert.ts';
import { pavrin } from '../pavrin.ts';
import { ports } from '../ports.ts';
import { type Commands, target, wholeNumber } from './command.ts';
import { inviteFriend } from './inviteFriend.ts';
import { showGuide } from './showGuide.ts';

const nothing = (): undefined => undefined;

/** Commands that open something over the page, ask the server, or run others. */
export const otherCommands = {
  alert({ text, title, button, onclick }, exec) {
    // The follow-up command waits for the alert's callback, and runs only if the record has one.
    showAlert(textOf(text), title, button, () => {
      if (onclick) exec(onclick);
    });
  },

  overlay: showGuide,

  exec: ({ content }, exec) => exec(content),

  exec_platform(record, exec) {
    const platform = window.deviceBridge?.device?.platform.toLowerCase() ?? '';
    // The platform's name in lower case is the field to look up: "Android" picks `android`.
    // Platforms without a field of their own get `other`.
    const forPlatform = (record as unknown as Record<string, unknown>)[platform];
    exec(forPlatform || record.other);
  },

  to_chat({ id }) {
    AccountDataStore.get().getAccount(wholeNumber(id), (account) => {
      if (account) target('openOneToOne')(account);
    });
  },

  to_wallpost({ id }) {
    ports.overlays?.closeAll();
    target('openWallPost')(id);
  },

  to_billing: ({ tab, openinfo }) => target('openStore')(tab ? wholeNumber(tab) : undefined, Boolean(openinfo)),
  level_reward_overlay: ({ id }) => target('showLevelReward')(wholeNumber(id)),
  change_name: () => target('openNameChange')(),
  friend_invite: ({ id, confirm }) => inviteFriend(wholeNumber(id), Boolean(confirm)),

  /** The server answers with a pop-up of its own. */
  open_scheduled_overlay({ id }) {
    // Neither callback does anything, so the page itself shows no result of this request.
    pavrin.getPage().pipeRequest('account.overlay.check', { t: 2, id: wholeNumber(id) }, nothing, nothing);
  },
} satisfies Partial<Commands>;
