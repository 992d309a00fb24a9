import type { Feature } from '../../framework/start/Feature.ts';
import { FriendbarController } from './FriendbarController.ts';

export const friendbar: Feature = { afterLogin: { FriendbarController } };
