import type { InterestMessages } from '../../contract/interests.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';

const handlers: Handlers<InterestMessages> = {};

export const interests = { name: 'interests', handlers } satisfies Feature;
