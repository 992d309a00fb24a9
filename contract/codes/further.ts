/**
 * Sets of codes, each a constant object paired with a type of the same name that is the union of
 * its values. `as const` keeps the values literal; without it the types would widen to plain
 * `number` or `string`.
 */
export const MediaContentType = {
  IMAGE: 1,
  VIDEO: 2,
  LOOK: 3,
} as const;
export type MediaContentType = (typeof MediaContentType)[keyof typeof MediaContentType];

export const ContentType = {
  TEXT: 1,
  MEDIA: 2,
} as const;
/**
 * Comes out as `1 | 2`, the same as `PokeViewUpdateType` and `RewardType`, so the compiler accepts
 * a code of one set where another is expected.
 */
export type ContentType = (typeof ContentType)[keyof typeof ContentType];

export const VideoControllerState = {
  NONE: 0,
  VIDEO_PLAYER: 1,
  SEARCH: 2,
  POPULAR: 3,
} as const;
export type VideoControllerState = (typeof VideoControllerState)[keyof typeof VideoControllerState];

export const ProfileMediaFlowControllerConfig = {
  LARGE_IMAGE: 1,
  SMALL_IMAGE: 2,
  YOUTUBE: 3,
} as const;
export type ProfileMediaFlowControllerConfig =
  (typeof ProfileMediaFlowControllerConfig)[keyof typeof ProfileMediaFlowControllerConfig];

/**
 * The values here are strings, and `XLARGE` has a hyphen in its value though not in its key.
 */
export const AvatarSize = {
  X_SMALL: 'x-small',
  SMALL: 'small',
  MEDIUM: 'medium',
  LARGE: 'large',
  XLARGE: 'x-large',
} as const;
export type AvatarSize = (typeof AvatarSize)[keyof typeof AvatarSize];

export const PokeViewUpdateType = {
  TIMEJOB_UPDATE: 1,
  DATA_UPDATE: 2,
} as const;
export type PokeViewUpdateType = (typeof PokeViewUpdateType)[keyof typeof PokeViewUpdateType];

/**
 * `NONE_AVAILABLE` is 0 and therefore falsy: compare with it explicitly to tell it from an absent
 * value.
 */
export const PasswordRecoveryOption = {
  NONE_AVAILABLE: 0,
  TRUSTED_DEVICE: 1,
  TRUSTED_IP: 2,
  SMS: 3,
  EMAIL: 4,
  EMAIL_PARENT: 5,
} as const;
export type PasswordRecoveryOption = (typeof PasswordRecoveryOption)[keyof typeof PasswordRecoveryOption];

/**
 * `SELECT` is falsy too.
 */
export const VerificationType = {
  SELECT: 0,
  SMS: 1,
  EMAIL: 2,
} as const;
export type VerificationType = (typeof VerificationType)[keyof typeof VerificationType];

export const RewardType = {
  DIAMONDS: 1,
  POINTS: 2,
} as const;
export type RewardType = (typeof RewardType)[keyof typeof RewardType];

export const PiluCategory = {
  NORMAL: 1,
  LIMITED: 2,
  BRANDED: 3,
} as const;
export type PiluCategory = (typeof PiluCategory)[keyof typeof PiluCategory];
