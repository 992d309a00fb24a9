import type { ChatMessageType } from './codes/chat.ts';
import type { Ignored } from './message.ts';

/** Something to wear that can be given to a friend. It costs diamonds or sapphires, never both. */
export interface GiftRecord {
  aiid: number;
  /** This friend can be given it now. */
  buyable: boolean;
  diamondPrice: number;
  sapphirePrice: number;
}

export interface GiftMessages {
  /** Gifts for `accountId`. Fewer than `amount`: there are no more. */
  'gift.items.get': {
    request: { index: number; amount: number; accountId: number };
    answer: {
      /** Text above the list. */
      nameLumt: number;
      items: GiftRecord[];
    };
  };
  /** Buys a gift and sends it, where no chat does. */
  'gift.item.buy': {
    request: { aiid: number; diamondPrice: number; sapphirePrice: number; receiver: number };
    answer: Ignored;
  };
  /** Unwraps the gift of a chat message. */
  'gift.item.open': {
    request: { msgId: number; otherAccountId: number; type: ChatMessageType; contentId: number };
    answer: Ignored;
  };
}
