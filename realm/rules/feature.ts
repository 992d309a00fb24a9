import type { RulesMessages } from '../../contract/rules.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';

const handlers: Handlers<RulesMessages> = {};

export const rules = { name: 'rules', handlers } satisfies Feature;
