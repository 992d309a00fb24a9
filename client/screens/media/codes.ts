/**
 * Names the numbers that tell kinds of media and views apart; each object shares its name with the
 * union type of its values.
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
export type ContentType = (typeof ContentType)[keyof typeof ContentType];

export const VideoControllerState = {
  NONE: 0,
  VIDEO_PLAYER: 1,
  SEARCH: 2,
  POPULAR: 3,
} as const;
export type VideoControllerState = (typeof VideoControllerState)[keyof typeof VideoControllerState];
