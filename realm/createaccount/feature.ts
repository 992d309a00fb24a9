import type { SignUpMessages } from '../../contract/createaccount.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';

const handlers: Handlers<SignUpMessages> = {};

export const createaccount = { name: 'createaccount', handlers } satisfies Feature;
