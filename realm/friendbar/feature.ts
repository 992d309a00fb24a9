import type { FriendBarMessages } from '../../contract/friendbar.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';

const handlers: Handlers<FriendBarMessages> = {};

export const friendbar = { name: 'friendbar', handlers } satisfies Feature;
