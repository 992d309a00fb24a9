import type { Feature } from '../../framework/start/Feature.ts';
import { ChatMessageDataStore } from './ChatMessageDataStore.ts';
import { FriendbarController } from './FriendbarController.ts';

export const friendbar: Feature = { afterLogin: { ChatMessageDataStore, FriendbarController } };
