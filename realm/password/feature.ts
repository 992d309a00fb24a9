import type { PasswordMessages } from '../../contract/password.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';

const handlers: Handlers<PasswordMessages> = {};

export const password = { name: 'password', handlers } satisfies Feature;
