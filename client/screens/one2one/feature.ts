/*
 * Registers the chats with the program's start: the groups' store is listed before login, the
 * message store and the manager after it.
 */
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import type { Feature, Initialised } from '../../framework/start/Feature.ts';
import { ChatGroupDataStore } from './ChatGroupDataStore.ts';
import { ChatMessageDataStore } from './ChatMessageDataStore.ts';
import { ChatOverlayManager } from './ChatOverlayManager.ts';
import { MobileChatManager } from './MobileChatManager.ts';
import { chats } from './slot.ts';

const manager: Initialised = {
  init(onSuccess) {
    // Picks phone or overlay chats once; the shared slot is filled before `onSuccess`, so what
    // follows finds it set.
    chats.current = LayoutTarget.w320.isActive() ? new MobileChatManager() : new ChatOverlayManager();
    onSuccess();
  },
};

export const one2one: Feature = {
  beforeLogin: { ChatGroupDataStore },
  afterLogin: { ChatMessageDataStore, Chats: manager },
};
