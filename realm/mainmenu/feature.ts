import type { MainMenuMessages } from '../../contract/mainmenu.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';

const handlers: Handlers<MainMenuMessages> = {};

export const mainmenu = { name: 'mainmenu', handlers } satisfies Feature;
