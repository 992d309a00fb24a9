/** Pet shop categories (field petCategory of pet types). */
export const PetCategory = {
  ALL: -1,
  SECONDHAND: 0,
  IMAGINARY: 1,
  EXOTIC: 2,
  DOGS: 3,
  CATS: 4,
  PETS: 5,
  FARM: 6,
  MARINE: 7,
  FOREST: 8,
} as const;
export type PetCategory = (typeof PetCategory)[keyof typeof PetCategory];

/** Growth stage of a pet. */
export const PetAge = {
  BABY: 0,
  CHILD: 1,
  ADULT: 2,
} as const;
export type PetAge = (typeof PetAge)[keyof typeof PetAge];

/** Which pet view shows a pet. */
export const PetItemViewType = {
  PET_VIEW: 1,
  PET_VIEW_VISITOR: 2,
  PET_VIEW_SHOP: 3,
} as const;
export type PetItemViewType = (typeof PetItemViewType)[keyof typeof PetItemViewType];

/** What changed, passed to pet views. */
export const PetViewUpdateType = {
  DATA_UPDATE: 0,
  NAME_UPDATE: 1,
  LEVEL_UPDATE: 2,
  FOLLOW_UPDATE: 3,
  TIMEBAR_UPDATE: 4,
  TREAT_UPDATE: 5,
  CLAIM_TREATS_UPDATE: 6,
  GROW_PET: 7,
} as const;
export type PetViewUpdateType = (typeof PetViewUpdateType)[keyof typeof PetViewUpdateType];

/** Collections of creatures. */
export const PiluShopCategory = {
  UPGRADE: 0,
  NEWEST: 1,
  TOP_SELLING: 2,
  LIMITED: 3,
  BRANDED: 4,
  OWNED: 5,
  LOCKED: 6,
} as const;
export type PiluShopCategory = (typeof PiluShopCategory)[keyof typeof PiluShopCategory];

/** What changed, passed to creature views. */
export const PiluUpdateType = {
  DATA_UPDATE: 0,
  TIMEBAR_UPDATE: 1,
  UPGRADE_UPDATE: 2,
  SERVER_RESPONSE_UPDATE: 3,
} as const;
export type PiluUpdateType = (typeof PiluUpdateType)[keyof typeof PiluUpdateType];

/** Kind of a creature tile. */
export const PiluViewType = {
  PILU_VIEW: 0,
  SHOP_VIEW: 1,
  UPGRADE_VIEW: 2,
} as const;
export type PiluViewType = (typeof PiluViewType)[keyof typeof PiluViewType];
