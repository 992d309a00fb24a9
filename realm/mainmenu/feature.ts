/*
 * Answers the main menu's request from a room chat by telling the asker to remove the button,
 * whatever the request holds; it keeps no state.
 */
import type { MainMenuMessages } from '../../contract/mainmenu.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';

const handlers: Handlers<MainMenuMessages> = {
  'room.chat.mainmenu.request': {
    takes: {},
    // Nobody can be in a room chat yet.
    answer: (_request, call) => call.tellAsker('room.chat.mainmenu.update', { removeBtn: true }),
  },
};

export const mainmenu = { name: 'mainmenu', handlers } satisfies Feature;
