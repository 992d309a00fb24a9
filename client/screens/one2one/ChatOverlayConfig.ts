import type { TextId } from '../../framework/texts/TextId.ts';

/** How the four chat screens differ from each other. */
export interface ChatOverlayConfig {
  /** Rows to which the field grows while somebody types. */
  maxTextRows: number;
  /** Films open in a panel beside the chat; without one they play in their bubble. */
  showContentWindow: boolean;
  /** Messages stand beside the portrait of who wrote them. */
  usesAvatarThumbnails: boolean;
  /** They open the chat with that player. */
  disableClickOnChatBubbleNameViews: boolean;
  /** Messages begin with the name of who wrote them. */
  usesNameViewsInChatBubble: boolean;
  /** Class of all messages. */
  chatMsgExtraClass: string;
  /** Size of pictures and films in messages, in px. */
  mediaWidth: number;
  mediaHeight: number;
  placeholderLumt: TextId;
  /** For partners who advertise. */
  placeholderLumtCommercial: TextId;
  /** Tells for a moment when the partner was last here. */
  usesLastSeenOnline: boolean;
  disallowGiftButton: boolean;
  /** Begins the names of the messages to the server. */
  chatSystemHandle: 'one2one' | 'one2many';
  /** The phone app on iOS: goes to the newest message when the soft keyboard comes or goes. */
  scrollToBottomOnKeyboard: boolean;
}

const oneToOne: ChatOverlayConfig = {
  maxTextRows: 4,
  showContentWindow: true,
  usesAvatarThumbnails: false,
  disableClickOnChatBubbleNameViews: true,
  usesNameViewsInChatBubble: false,
  chatMsgExtraClass: '',
  mediaWidth: 235,
  mediaHeight: 132,
  placeholderLumt: 1007,
  placeholderLumtCommercial: 1794,
  usesLastSeenOnline: true,
  disallowGiftButton: false,
  chatSystemHandle: 'one2one',
  scrollToBottomOnKeyboard: false,
};

const group: Partial<ChatOverlayConfig> = {
  usesAvatarThumbnails: true,
  usesNameViewsInChatBubble: true,
  placeholderLumt: 1646,
  usesLastSeenOnline: false,
  disallowGiftButton: true,
  chatSystemHandle: 'one2many',
};

const phone: Partial<ChatOverlayConfig> = {
  maxTextRows: 7,
  showContentWindow: false,
  usesAvatarThumbnails: true,
  mediaWidth: 195,
  mediaHeight: 119,
};

export const CONFIGS = {
  tabletOneToOne: oneToOne,
  tabletGroup: { ...oneToOne, ...group, chatMsgExtraClass: 'groupChat', disableClickOnChatBubbleNameViews: false },
  phoneOneToOne: { ...oneToOne, ...phone, scrollToBottomOnKeyboard: true },
  phoneGroup: { ...oneToOne, ...phone, ...group },
} satisfies Record<string, ChatOverlayConfig>;
