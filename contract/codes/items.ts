/** Gender of an avatar or an item; BOTH is an item for either. */
export const AvatarGender = {
  GIRL: 1,
  BOY: 2,
  BOTH: 3,
} as const;
export type AvatarGender = (typeof AvatarGender)[keyof typeof AvatarGender];

/** Category of an avatar item, also the query type of item layers and the item store. */
export const AvatarItemCategory = {
  PANTS: 1,
  TOPS: 2,
  SKIRTS: 3,
  DRESSES: 4,
  JACKETS: 5,
  SHOES: 6,
  GLASSES: 7,
  BELTS_SCARFS: 8,
  HATS: 9,
  BAGS: 10,
  JEWELRY: 11,
  STUFF: 12,
  TATOOS: 13,
  LIPSTICK: 14,
  EYE_MAKEUP: 15,
  EYE_CONTACTS: 16,
  PIERCING: 17,
  HAIR: 18,
  BODIES: 19,
  EYES: 20,
  POSES: 21,
} as const;
export type AvatarItemCategory = (typeof AvatarItemCategory)[keyof typeof AvatarItemCategory];

/** Shop item or owned wardrobe item. */
export const AvatarItemType = {
  SHOP_ITEM: 1,
  WARDROBE_ITEM: 2,
} as const;
export type AvatarItemType = (typeof AvatarItemType)[keyof typeof AvatarItemType];

/** Keys of the default items. */
export const DefaultAvatarItemType = {
  GIRL_UNDERWEAR_TOP: 1,
  GIRL_UNDERWEAR_PANTS: 2,
  BOY_UNDERWEAR_PANTS: 3,
  GIRL_MAKEUP: 4,
  BOY_MAKEUP: 5,
  GIRL_EYES: 10,
  BOY_EYES: 11,
  GIRL_BODY: 12,
  BOY_BODY: 13,
  GIRL_HAIR: 14,
  BOY_HAIR: 15,
  GIRL_HAIR_CREATION: 16,
} as const;
export type DefaultAvatarItemType = (typeof DefaultAvatarItemType)[keyof typeof DefaultAvatarItemType];

/** Mode of the dress-up view. */
export const DressUpState = {
  NONE: 0,
  SHOP: 1,
  WARDROBE: 2,
} as const;
export type DressUpState = (typeof DressUpState)[keyof typeof DressUpState];

/** What changed, passed to dress-up item views. */
export const DressUpUpdateType = {
  DATA_UPDATE: 0,
  TIMER_UPDATE: 1,
  SELECTED_STATE: 2,
  ITEM_OWNED: 3,
  REMOVED: 4,
} as const;
export type DressUpUpdateType = (typeof DressUpUpdateType)[keyof typeof DressUpUpdateType];

/** Where an item view is shown. */
export const ItemViewType = {
  ITEMLIST_VIEW: 1,
  CHECKOUT_VIEW: 2,
  SHOPPING_BAG_VIEW: 3,
} as const;
export type ItemViewType = (typeof ItemViewType)[keyof typeof ItemViewType];

/** Directions in which a worn item's layer can still move. */
export const ItemLayerMoveState = {
  NONE: 0,
  LEFT: 1,
  RIGHT: 2,
  BOTH: 3,
} as const;
export type ItemLayerMoveState = (typeof ItemLayerMoveState)[keyof typeof ItemLayerMoveState];

/** State of the shopping bag of bought items (never shown). */
export const ShoppingBagState = {
  INITIALIZING: 'Initializing...',
  EMPTY: 'Empty',
  LOADING: 'Loading...',
  LOADED: 'Loaded',
  ERROR: 'Error!',
  OPENING_BAG: 'Opening...',
  OPENED_BAG: 'Opened',
} as const;
export type ShoppingBagState = (typeof ShoppingBagState)[keyof typeof ShoppingBagState];

/** Kind of an item collection, in display order. */
export const ItemCollectionType = {
  WEEKLY: 1,
  WEEKLY_STICKY: 2,
  LIGHTHOUSE: 3,
  SPONSORED: 4,
} as const;
export type ItemCollectionType = (typeof ItemCollectionType)[keyof typeof ItemCollectionType];

/** Category of a room item. */
export const RoomItemCategory = {
  TABLES: 1,
  CHAIRS: 2,
  COUCHES: 3,
  BEDS: 4,
  STORAGE: 5,
  KITCHEN: 6,
  BATHROOM: 7,
  MEDIA: 8,
  ACCESSORIES: 9,
  OUTDOORS: 10,
  WALLPAPERS: 11,
  FLOORS: 12,
  CARPETS: 13,
  WINDOWS_AND_DOORS: 14,
  WALL_DECORATION: 15,
} as const;
export type RoomItemCategory = (typeof RoomItemCategory)[keyof typeof RoomItemCategory];

/** Room item from the shop or owned. */
export const RoomItemType = {
  SHOP_ITEM: 1,
  OWNED_ITEM: 2,
} as const;
export type RoomItemType = (typeof RoomItemType)[keyof typeof RoomItemType];

/** Who may join a room chat. */
export const RoomChatPrivacyType = {
  PUBLIC: 0,
  FRIENDS: 1,
  PINCODE: 2,
} as const;
export type RoomChatPrivacyType = (typeof RoomChatPrivacyType)[keyof typeof RoomChatPrivacyType];

/** Kind of a room chat line. */
export const RoomChatMessageType = {
  TEXT: 1,
  JOINED_CHAT: 2,
  LEFT_CHAT: 3,
  IDLE_KICKED: 4,
  ROOM_UPDATED: 5,
  PRIVACY_CHANGED_PUBLIC: 6,
  PRIVACY_CHANGED_FRIENDS: 7,
  PRIVACY_CHANGED_PINCODE: 8,
} as const;
export type RoomChatMessageType = (typeof RoomChatMessageType)[keyof typeof RoomChatMessageType];

/** Field type of a pushed room update. */
export const RoomUpdateType = {
  ROOM_CHANGED: 1,
  ROOM_RESET: 2,
  SESSION_CREATED: 9,
  PRIVACY_CHANGED: 10,
  AVATAR_MOVED: 11,
  CHAT_ENDED: 12,
  ACCOUNT_JOINED_CHAT: 13,
  ACCOUNT_LEFT_CHAT: 14,
} as const;
export type RoomUpdateType = (typeof RoomUpdateType)[keyof typeof RoomUpdateType];

/** What a click on a placed room item opens. */
export const RoomItemInteractionType = {
  NONE: 0,
  AVATAR: 1,
  PET: 2,
  PROFILE: 3,
  ROOM: 4,
  WALL_POST: 5,
} as const;
export type RoomItemInteractionType = (typeof RoomItemInteractionType)[keyof typeof RoomItemInteractionType];

/** Categories that the avatar shop does not offer: bodies, eyes and poses. */
export const AvatarItemCategoryShopExcluded: readonly AvatarItemCategory[] = [
  AvatarItemCategory.BODIES,
  AvatarItemCategory.EYES,
  AvatarItemCategory.POSES,
];
