/*
 * Enters `AvatarItemFactory` among what the client's start handles before login.
 */
import type { Feature } from '../../framework/start/Feature.ts';
import { AvatarItemFactory } from './AvatarItemFactory.ts';

export const avatars: Feature = { beforeLogin: { AvatarItemFactory } };
