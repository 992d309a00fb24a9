/*
 * Turns a press on a notification into a jump to what it is about. The exported function looks the
 * notification's type up in a table and calls the handler found there, which opens a wall post,
 * changes the page or opens a chat. The handlers for posts differ in how many of the
 * notification's reference ids they pass on. Walls and chats are reached through slots, and while
 * such a slot is empty the press does nothing.
 */
import { NotificationType } from '../../../contract/codes/chat.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import type { OverlayHdl } from '../../framework/overlays/OverlayController.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { chats } from '../one2one/slot.ts';
import { walls } from '../walls/slot.ts';
import type { Notification } from './Notification.ts';

type OnOpen = (hdl: OverlayHdl | null) => void;
/**
 * Only the handlers that open a post hand `onOpen` on. Those that lead to a wall or a chat never
 * call it, so a caller cannot count on hearing back.
 */
type Go = (notification: Notification, onOpen: OnOpen) => void;

const toPost: Go = (notification, onOpen) => {
  walls.current?.openWallPost({ postId: notification.getRefId1() }, onOpen);
};

const toComment: Go = (notification, onOpen) => {
  walls.current?.openWallPost({ postId: notification.getRefId1(), commentId: notification.getRefId2() }, onOpen);
};

const toSharedComment: Go = (notification, onOpen) => {
  const [postId, commentId] = [notification.getRefId1(), notification.getRefId2()];
  // A third id of 0 becomes undefined, so the post opens without a sharer; 72 is passed on as it
  // is.
  const shareAccountId = notification.getRefId3() || undefined;
  walls.current?.openWallPost({ postId, commentId, shareAccountId }, onOpen);
};

const toWall: Go = (notification) => {
  AccountDataStore.get().getAccount(notification.getOtherAccountId(), (account) => {
    if (!account) return;
    // For account 7 the path ends in `&accountId=7`, and `&noninteractable=1` follows when the
    // account is non-interactable.
    const guide = account.isNonInteractable() ? '&noninteractable=1' : '';
    pavrin.navigateTo(`/walls/wallm.fjor&accountId=${account.getAccountId()}${guide}`);
  });
};

const toChat: Go = (notification) => {
  AccountDataStore.get().getAccount(notification.getOtherAccountId(), (account) => {
    if (account) chats.current?.openOneToOne(account);
  });
};

/** Where a notification leads. Those of sales lead nowhere. */
const GOALS: Partial<Record<NotificationType, Go>> = {
  [NotificationType.COMMENTED_ON_YOUR_POST]: toSharedComment,
  [NotificationType.LIKED_YOUR_POST]: toPost,
  [NotificationType.LIKED_YOUR_COMMENT]: toComment,
  [NotificationType.SHARED_YOUR_POST]: toPost,
  [NotificationType.POSTED_ON_YOUR_WALL]: toPost,
  [NotificationType.HAS_BIRTHDAY]: toWall,
  [NotificationType.COMMENTED_ON_A_POST_YOU_COMMENTED_ON]: toSharedComment,
  [NotificationType.FRIENDFINDER_NEW_MATCH]: toChat,
  [NotificationType.TAGGED_IN_WALLPOST]: toPost,
  [NotificationType.TAGGED_IN_WALLCOMMENT]: toComment,
  [NotificationType.VOTED_IN_YOUR_POLL]: toPost,
  [NotificationType.VOTED_IN_A_POLL_72h_NOTIF]: toPost,
  [NotificationType.VOTED_IN_A_POLL_YOU_SHARED]: toPost,
  [NotificationType.VOTED_IN_A_COMMERCIAL_POLL_NOW_ENDED]: toPost,
};

export function goWhereItLeads(notification: Notification, onOpen: OnOpen): void {
  // The table is partial: a type without an entry gives undefined, and `?.` then lets the call
  // pass without an error.
  GOALS[notification.getNotificationType()]?.(notification, onOpen);
}
