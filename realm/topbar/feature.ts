import type { TopbarMessages } from '../../contract/topbar.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';

const handlers: Handlers<TopbarMessages> = {};

export const topbar = { name: 'topbar', handlers } satisfies Feature;
