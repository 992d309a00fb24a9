import type { PiluMessages } from '../../contract/pilus.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';

const handlers: Handlers<PiluMessages> = {};

export const pilus = { name: 'pilus', handlers } satisfies Feature;
