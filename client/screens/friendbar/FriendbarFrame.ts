import type { FriendbarTab } from '../../../contract/codes/chat.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import type { ChatMsg } from '../one2one/ChatMsg.ts';

/** What holds the lists of the friend bar, as each layout has it. */
export interface FriendbarFrame {
  /** For the list that shows, the other one, and notices at the foot. */
  readonly $wrapper: ElementSet;
  readonly $hiddenArea: ElementSet;
  readonly $notificationArea: ElementSet;
  open(tab: FriendbarTab): void;
  updateCounters(): void;
  /** A message is on its card, or has none. */
  onMessageShown?(message: ChatMsg): void;
}
