/** Kind of a chat message, sent and received. */
export const ChatMessageType = {
  TEXT: 0,
  IMAGE: 1,
  VIDEO: 2,
  POKE: 3,
  FRIEND_REQUEST: 4,
  FRIEND_ACCEPTED: 5,
  VERIFICATION: 6,
  RULES: 7,
  PAYOUT_CURRENCY_DIAMONDS: 8,
  VERIFICATION_FAILED: 9,
  APN_MESSAGE: 10,
  GIFT: 11,
  DAILY_GIFT_ONE_TRY: 12,
  LOOK: 13,
  PILU: 14,
  TERMS_AND_CONDITIONS: 15,
  FRIEND_FINDER: 16,
  LEVEL_REWARD: 17,
  PET_CHAT_MESSAGE: 18,
  PAYOUT_CURRENCY_SAPPHIRES: 19,
  TESKU_INSTAGRAM: 22,
  TEXT_LUMT: 23,
  SCHEDULED_CHAT: 24,
  ROOM_IMAGE: 25,
  GROUP_CHAT_JOINED: 26,
  COMMONTEXT: 27,
  USERVIDEO: 28,
} as const;
export type ChatMessageType = (typeof ChatMessageType)[keyof typeof ChatMessageType];

/** State of a chat message. */
export const ChatMessageState = {
  UNSEEN: 0,
  UNREAD: 1,
  READ: 2,
  HIDDEN_AUTOTIMEOUT: 3,
  HIDDEN_CONSENT_WITHDRAWN: 4,
} as const;
export type ChatMessageState = (typeof ChatMessageState)[keyof typeof ChatMessageState];

/** What changed, passed to the views of a group chat. */
export const ChatGroupUpdateType = {
  NAME_CHANGE: 1,
  MEMBER_ADDED: 2,
  MEMBER_REMOVED: 3,
  DATAJSO_UPDATED: 4,
  POLAROID_REARRANGED: 5,
} as const;
export type ChatGroupUpdateType = (typeof ChatGroupUpdateType)[keyof typeof ChatGroupUpdateType];

/** Which chat overlay is open. */
export const ChatOverlayType = {
  ONE2ONE: 1,
  ONE2MANY: 2,
} as const;
export type ChatOverlayType = (typeof ChatOverlayType)[keyof typeof ChatOverlayType];

/** What the friend bar list shows. */
export const FriendbarListState = {
  NONE: 0,
  FRIENDS: 1,
  CAFE: 2,
  FRIENDS_SEARCH: 3,
  CAFE_SEARCH: 4,
} as const;
export type FriendbarListState = (typeof FriendbarListState)[keyof typeof FriendbarListState];

/** Friend bar tab. */
export const FriendbarTab = {
  FRIENDS: 1,
  CAFE: 2,
} as const;
export type FriendbarTab = (typeof FriendbarTab)[keyof typeof FriendbarTab];

/** Entry of the friend bar list. */
export const FriendbarItemType = {
  ACCOUNT: 1,
  GROUP: 2,
} as const;
export type FriendbarItemType = (typeof FriendbarItemType)[keyof typeof FriendbarItemType];

/** Kind of a friend bar notice. */
export const FriendbarNotification = {
  ONLINE_STATUS: 1,
  CHAT_MESSAGE: 2,
} as const;
export type FriendbarNotification = (typeof FriendbarNotification)[keyof typeof FriendbarNotification];

/** Tabs of the emoji keyboard. */
export const EmojiTabs = {
  SMILIES: 1,
  NATURE: 2,
  STUFF: 3,
  URBAN: 4,
  SIGNS: 5,
} as const;
export type EmojiTabs = (typeof EmojiTabs)[keyof typeof EmojiTabs];

/** Counters of the top bar. */
export const TopbarType = {
  NOTIFICATION: 1,
  FRIENDMSGS: 2,
  CAFEMSGS: 3,
  FRIEND_WALL: 4,
} as const;
export type TopbarType = (typeof TopbarType)[keyof typeof TopbarType];

/** Steps of sending a creature from the top bar. */
export const TopbarPokeFlowStep = {
  SELECT_POKE: 1,
  SELECT_USER: 2,
  AWAIT_SERVER: 3,
  POKE_SENT: 4,
  ERROR_OCCURED: 5,
} as const;
export type TopbarPokeFlowStep = (typeof TopbarPokeFlowStep)[keyof typeof TopbarPokeFlowStep];

/** Main-menu entry that a page marks as current. */
export const MainMenuPage = {
  WALLM: 1,
  WALLFG: 2,
  WALLG: 3,
  SHOP: 4,
  WARDROBE: 5,
  MEDIA: 6,
  PETGARDEN: 7,
  ROOM: 8,
} as const;
export type MainMenuPage = (typeof MainMenuPage)[keyof typeof MainMenuPage];

/** Kind of a notification in the notification list. */
export const NotificationType = {
  COMMENTED_ON_YOUR_POST: 0,
  LIKED_YOUR_POST: 1,
  LIKED_YOUR_COMMENT: 2,
  SHARED_YOUR_POST: 3,
  POSTED_ON_YOUR_WALL: 4,
  HAS_BIRTHDAY: 5,
  COMMENTED_ON_A_POST_YOU_COMMENTED_ON: 6,
  FRIENDFINDER_NEW_MATCH: 7,
  TAGGED_IN_WALLPOST: 8,
  TAGGED_IN_WALLCOMMENT: 9,
  VOTED_IN_YOUR_POLL: 10,
  VOTED_IN_A_POLL_72h_NOTIF: 11,
  VOTED_IN_A_POLL_YOU_SHARED: 12,
  VOTED_IN_A_COMMERCIAL_POLL_NOW_ENDED: 13,
  BOUGHT_2ND_HAND_ITEM: 14,
  ITEM_SALE_ERROR: 15,
  BOUGHT_2ND_HAND_ROOM_ITEM: 16,
  BOUGHT_2ND_HAND_FENBY: 17,
} as const;
export type NotificationType = (typeof NotificationType)[keyof typeof NotificationType];
