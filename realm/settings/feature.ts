import type { SettingsMessages } from '../../contract/settings.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';

const handlers: Handlers<SettingsMessages> = {};

export const settings = { name: 'settings', handlers } satisfies Feature;
