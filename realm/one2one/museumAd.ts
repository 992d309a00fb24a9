import { ChatMessageType } from '../../contract/codes/chat.ts';
import type { LinkCommand } from '../../contract/linkCommands.ts';
import type { NewMessage } from './messages.ts';

/** What the Button Museum writes; its button leads to the museum's own page. */
export function museumAd(museum: number): Omit<NewMessage, 'from' | 'to'> {
  const toMuseum: LinkCommand = { cmd: 'to_profile', id: museum };
  return {
    type: ChatMessageType.TEXT,
    text: 'Ad: Our blue room is open. It has 200 buttons from old coats, and you can look at all of them.',
    buttonText: 'Have a look',
    buttonUrl: JSON.stringify(toMuseum),
  };
}
