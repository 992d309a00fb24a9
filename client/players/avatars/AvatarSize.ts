/**
 * Five size names, usable as values and as a type.
 */
export const AvatarSize = {
  X_SMALL: 'x-small',
  SMALL: 'small',
  MEDIUM: 'medium',
  LARGE: 'large',
  XLARGE: 'x-large',
} as const;
export type AvatarSize = (typeof AvatarSize)[keyof typeof AvatarSize];
