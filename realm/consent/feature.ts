import type { ConsentMessages } from '../../contract/consent.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';

const handlers: Handlers<ConsentMessages> = {};

export const consent = { name: 'consent', handlers } satisfies Feature;
