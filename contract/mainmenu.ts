import type { Ignored, Nothing } from './message.ts';

export interface MainMenuMessages {
  /** The client can show the button of the room chats now. */
  'room.chat.mainmenu.request': { request: Nothing; answer: Ignored };
}

export interface MainMenuPushes {
  'room.chat.mainmenu.update': {
    removeBtn?: boolean;
    /** Room. */
    id?: number;
    /** Guests. */
    g?: number;
    /** There is one more message that was not seen. */
    i?: boolean;
  };
}
