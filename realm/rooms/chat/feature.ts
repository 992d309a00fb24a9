import type { Feature } from '../../framework/Feature.ts';
import { chatHandlers } from './handlers.ts';
import { watchChats } from './watchChats.ts';

/** What players say to each other in their rooms. */
export const roomChat = {
  name: 'roomChat',
  handlers: chatHandlers,
  beat: watchChats,
} satisfies Feature;
