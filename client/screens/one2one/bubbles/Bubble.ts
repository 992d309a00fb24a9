import type { Elements, ElementSet } from '../../../framework/dom/ElementSet.ts';
import type { ChatMsg } from '../ChatMsg.ts';
import type { ChatOverlayConfig } from '../ChatOverlayConfig.ts';

/** What a bubble asks of the chat that it stands in. */
export interface BubbleChat {
  readonly config: ChatOverlayConfig;
  /** The same portrait for every message of an account. */
  getAccountThumbnail$(accountId: number): ElementSet;
  recepientIsCommercial(): boolean;
  isNonInteractable(): boolean;
  viewMsgVideo(message: ChatMsg): void;
  /** Hears when the reader scrolls. */
  addScrollListener(fn: () => void): void;
  removeScrollListener(fn: () => void): void;
  msgFriendshipRequestResponse(message: ChatMsg, accept: boolean): void;
}

/** A bubble, as its content sees it. */
export interface Bubble {
  readonly message: ChatMsg;
  readonly chat: BubbleChat;
  readonly $bubble: ElementSet;
  /** Puts something above the last line. */
  add(content: Elements): void;
  /** Adds the words of the message, and beside a picture nothing where there are none. */
  addWords(): void;
  /** Adds the button that the server has given the message, if it has. */
  addLinkButton(): void;
}

/** What a kind of message looks like. */
export interface BubbleKind {
  /** Class of its cloth, where it is not the one of plain words. */
  cloth?: 'bubble-friendship' | 'bubble-gift' | 'bubble-news';
  /** It stands free, without a bubble around it. */
  isFree?: boolean;
  /** It has no last line: no time, and nothing that can be done about it. */
  hasNoFoot?: boolean;
  fill(bubble: Bubble): void;
}
