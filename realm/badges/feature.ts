import type { BadgeMessages } from '../../contract/badges.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { badgeTables } from './badges.ts';
import { handOutFirst } from './handOutFirst.ts';

const handlers: Handlers<BadgeMessages> = {};

export const badges = {
  name: 'badges',
  steps: [(store) => store.exec(badgeTables), handOutFirst],
  handlers,
} satisfies Feature;
