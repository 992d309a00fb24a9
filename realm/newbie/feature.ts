import type { NewbieMessages } from '../../contract/newbie.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';

const handlers: Handlers<NewbieMessages> = {};

export const newbie = { name: 'newbie', handlers } satisfies Feature;
