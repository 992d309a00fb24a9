import type { Feature } from '../../framework/Feature.ts';
import { chatHandlers } from './handlers.ts';
import { liveInChats } from './life/liveInChats.ts';
import { tellSecret } from './life/secretChat.ts';
import { watchChats } from './watchChats.ts';

/** What players say to each other in their rooms. */
export const roomChat = {
  name: 'roomChat',
  steps: [tellSecret],
  handlers: chatHandlers,
  beat: watchChats,
  life: liveInChats,
} satisfies Feature;
