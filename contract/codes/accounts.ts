/** Kind of an account. */
export const AccountType = {
  NORMAL: 1,
  EMPLOYEE: 2,
  MODERATOR: 3,
  FRIEND_MAREL_CHARACTER: 4,
  FRIEND_TOBEN_CHARACTER: 5,
  POLICE_CHARACTER: 6,
  COMMERCIAL: 7,
  PARENT: 8,
  PARTNER: 9,
} as const;
export type AccountType = (typeof AccountType)[keyof typeof AccountType];

/** Relation of another account to the user (field accountRelation). */
export const AccountRelation = {
  NONE: 0,
  FRIEND: 1,
  BLOCKED: 2,
} as const;
export type AccountRelation = (typeof AccountRelation)[keyof typeof AccountRelation];

/** Bit mask of blocking between the user and a profile's owner (field blockMask). */
export const BlockMask = {
  NOT_BLOCKED: 0,
  HAS_BEEN_BLOCKED: 1,
  HAS_BLOCKED: 2,
} as const;
export type BlockMask = (typeof BlockMask)[keyof typeof BlockMask];

/** Consent state of an account; KWS_USER is handled by the outside age-verification service. */
export const ConsentType = {
  NO_CONSENT_PRE_GDPR: 0,
  NO_CONSENT: 1,
  CONSENT_WITHDRAWN: 2,
  USER_CONSENT: 3,
  PARENT_CONSENT_EMAIL: 4,
  KWS_USER: 5,
} as const;
export type ConsentType = (typeof ConsentType)[keyof typeof ConsentType];

/** What a user report points at (field contentTypeId of the report requests). */
export const UserReportContentType = {
  WALL_POST: 1,
  WALL_COMMENT: 2,
  ONE_2_ONE_CHAT: 3,
  ACCOUNT_FAVOURITES: 4,
  GROUP_CHAT_NAME: 5,
  ONE_2_MANY_CHAT: 6,
  PET_NAME: 7,
  PROFILE: 8,
  LOOK: 9,
  ROOM_CHAT: 10,
  IMAGE: 11,
  VIDEO: 12,
} as const;
export type UserReportContentType = (typeof UserReportContentType)[keyof typeof UserReportContentType];

/** Reason chosen in the report form (field reportTypeId). */
export const UserReportType = {
  PERSONAL: 1,
  BAD_BEHAVIOR: 2,
  BULLYING: 3,
  CHEATING: 4,
  OTHER: 5,
  COPYRIGHT: 6,
} as const;
export type UserReportType = (typeof UserReportType)[keyof typeof UserReportType];

/** Kind of a moderator's action against an account, in the moderation tool and in the notice that the punished user sees. */
export const ModeratorPunishType = {
  WARNING: 2,
  TIMEOUT: 3,
  ROOM_CHAT_TIMEOUT: 11,
} as const;
export type ModeratorPunishType = (typeof ModeratorPunishType)[keyof typeof ModeratorPunishType];

/** State of a password recovery as the server reports it. */
export const PasswordRecoveryState = {
  NOT_STARTED: 1,
  WAITING_FOR_SMS: 2,
  NUMBER_NOT_RECOGNISED: 3,
  CODE_EXPIRED: 4,
  READY_TO_RESET: 5,
  RESET_EXPIRED: 6,
  RESET_SUCCESSFUL: 7,
  NO_OPTIONS_AVAILABLE: 8,
  SHOW_OPTIONS: 9,
  WAITING_FOR_EMAIL_CODE: 10,
} as const;
export type PasswordRecoveryState = (typeof PasswordRecoveryState)[keyof typeof PasswordRecoveryState];

/** What changed, passed to the views of an account record. */
export const AccountViewUpdateType = {
  DATA_UPDATE: 0,
  ONLINE_STATE: 1,
  LEVEL_UPDATE: 2,
  AVATAR_UPDATE: 3,
} as const;
export type AccountViewUpdateType = (typeof AccountViewUpdateType)[keyof typeof AccountViewUpdateType];

/** Page of the sign-up flow. */
export const CreateAccountPage = {
  GENDER: 1,
  DRESSUP: 2,
  SIGNUP: 3,
} as const;
export type CreateAccountPage = (typeof CreateAccountPage)[keyof typeof CreateAccountPage];

/** Bit flags of the welcome pop-ups a new user has seen (the server keeps the sum as pageSeenFlags). */
export const NewbieWelcomePage = {
  NOT_APPLICABLE: -1,
  WALLM: 1,
  WALLF: 2,
  WALLG: 4,
  WARDROBE: 8,
  SHOP: 16,
  MEDIA: 32,
  WALLM2: 64,
  FRIEND_FINDER: 128,
  PET_GARDEN: 256,
  GET_STARTED: 512,
  ROOMS: 1024,
  WALLD: 2048,
} as const;
export type NewbieWelcomePage = (typeof NewbieWelcomePage)[keyof typeof NewbieWelcomePage];

/** Badge book sections (badge ids above 90 collect, above 60 play, above 30 tutorial). */
export const AchievementCategory = {
  HIDDEN: 1,
  TUTORIAL: 2,
  PLAY: 3,
  COLLECT: 4,
} as const;
export type AchievementCategory = (typeof AchievementCategory)[keyof typeof AchievementCategory];

/** Badge ids as the server sends them. */
export const Achievements = {
  CAUGHT_PHOENIX: 1,
  MUCH_HAIR: 2,
  FENBY_CATEGORIES: 3,
  MANY_LOOKS: 4,
  NO_ONE_JOINED: 5,
  MANY_DOGS: 6,
  MANY_CATS: 7,
  MANY_IMAGINARY: 8,
  ADDED_A_FRIEND: 31,
  COMPLETED_FRIENDFINDER: 32,
  COMPLETED_PROFILE: 33,
  SAVED_ROOM: 34,
  COMPLETED_NEWBIE_PAGES: 35,
  READ_THE_RULES: 36,
  SPENT_ALL_VOUCHERS: 37,
  REGISTERED_EMAIL: 38,
  SENT_PILUS: 61,
  SENT_GIFTS: 62,
  GAVE_TREATS: 63,
  RAISED_FENBYS: 64,
  CLICKED_EGGS: 65,
  CAUGHT_KIVOS: 66,
  FENBY_GAMES: 67,
  GOT_BADGES: 68,
  WARDROBE_ITEMS: 91,
  ROOM_ITEMS: 92,
  FENBYS: 93,
} as const;
export type Achievements = (typeof Achievements)[keyof typeof Achievements];
