/*
 * Takes somebody out of a group chat, or dissolves the group, after a confirmation. Both functions
 * share one path: confirm, one request to the server, then either the chat closes or the refusal
 * is told.
 */
import { tellRefusal } from '../../framework/dialogs/tellRefusal.ts';
import { showConfirm } from '../../framework/dialogs/showConfirm.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { chats } from './slot.ts';

/** Asks, leaves the group and closes its chat. */
export function leaveGroup(groupId: number): void {
  showConfirm(Lumt.get(1692), Lumt.get(1669), Lumt.get(1056), Lumt.get(1035), () => {
    // Runs only on success, so a refusal leaves the chat open; the slot is read then, not when the
    // question is asked.
    const close = () => chats.current?.closeCurrentChatOverlay();
    pavrin
      .getGlobalPage()
      .pipeRequest('chat.chatgroup.leave', { groupId }, close, (_handle, error) => tellRefusal(error));
  });
}

/** The same for everybody at once: the group is gone. */
export function removeGroup(groupId: number): void {
  showConfirm(Lumt.get(1691), Lumt.get(1670), Lumt.get(1056), Lumt.get(1035), () => {
    const close = () => chats.current?.closeCurrentChatOverlay();
    pavrin
      .getGlobalPage()
      .pipeRequest('chat.chatgroup.remove', { groupId }, close, (_handle, error) => tellRefusal(error));
  });
}
