import type { BadgeMessages } from '../../contract/badges.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';

const handlers: Handlers<BadgeMessages> = {};

export const badges = { name: 'badges', handlers } satisfies Feature;
