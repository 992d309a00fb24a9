/*
 * Hooks the controller that fills the friend finder's slot in under `beforeLogin`.
 */
import type { Feature } from '../../framework/start/Feature.ts';
import { FriendFinderController } from './FriendFinderController.ts';

export const friendfinder: Feature = { beforeLogin: { FriendFinderController } };
