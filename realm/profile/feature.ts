import type { ProfileMessages } from '../../contract/profile.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';

const handlers: Handlers<ProfileMessages> = {};

export const profile = { name: 'profile', handlers } satisfies Feature;
