import type { ChatMessages } from '../../contract/one2one.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';

const handlers: Handlers<ChatMessages> = {};

export const one2one = { name: 'one2one', handlers } satisfies Feature;
