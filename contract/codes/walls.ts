/** Kind of a wall post. */
export const WallPostType = {
  NORMAL: 1,
  IMAGE: 2,
  VIDEO: 3,
  LOOK: 5,
} as const;
export type WallPostType = (typeof WallPostType)[keyof typeof WallPostType];

/** Poll kind of a post. */
export const PollType = {
  NOT_POLL: 0,
  TEXT: 1,
  MEDIA: 2,
} as const;
export type PollType = (typeof PollType)[keyof typeof PollType];

/** What a likes list belongs to (field contentTypeId). */
export const LikeContentType = {
  POST: 1,
  COMMENT: 2,
} as const;
export type LikeContentType = (typeof LikeContentType)[keyof typeof LikeContentType];

/** Where new content goes. */
export const ContentCreateContext = {
  WALLPOST: 1,
  WALLCOMMENT: 2,
  CHATMESSAGE: 3,
  SCHEDULEDCHATMESSAGE: 4,
  GROUPCHATMESSAGE: 5,
  PROFILE_IMAGE_BIG: 6,
  PROFILE_IMAGE_SMALL: 7,
  LOOK_BG: 8,
  POLL_OPTION_IMAGE: 9,
} as const;
export type ContentCreateContext = (typeof ContentCreateContext)[keyof typeof ContentCreateContext];

/** Kind of an entry of the discovery page. */
export const DiscoveryPageItemType = {
  WALLPOST_POLL: 1,
  WALLPOST_IMAGE: 2,
  WALLPOST_LOOK: 3,
  WALLPOST_VIDEO: 4,
  WALLPOST_TEXT: 5,
  WALLPOST_ROOM: 6,
  LOOK: 7,
  PROFILE_IMAGE: 8,
  HASHTAG: 9,
  YOUTUBE_VIDEO: 10,
  USER_VIDEO: 11,
  END_OF_FEED: 100,
  WALLPOST_COMMERCIAL: 101,
  PROFILE_COMMERCIAL: 102,
  WALLPOST_BRAND: 103,
  AITEM_COLLECTION: 104,
  RITEM_COLLECTION: 105,
  FRIENDFINDER: 106,
} as const;
export type DiscoveryPageItemType = (typeof DiscoveryPageItemType)[keyof typeof DiscoveryPageItemType];

/** Where a video was watched, field location of the video view counts. */
export const VideoViewLocation = {
  UNKNOWN: 0,
  VIDEO_PAGE: 1,
  CHAT_MESSAGE: 2,
  WALL_POST_GLOBAL: 3,
  WALL_POST_FRIEND: 4,
  WALL_POST_PROFILE: 5,
  WALL_POST_OVERLAY: 6,
  WALL_COMMENT: 7,
  PAID_TO_WATCH: 8,
  PROFILE: 9,
  DISCOVERY_PAGE: 10,
  DO_NOT_TRACK: 100,
} as const;
export type VideoViewLocation = (typeof VideoViewLocation)[keyof typeof VideoViewLocation];

/** Wall that a look or room picture is posted to, toggled in the posting dialog. */
export const WallType = {
  NONE: 0,
  GLOBAL: 1,
  FRIEND: 2,
} as const;
export type WallType = (typeof WallType)[keyof typeof WallType];

/** Wall that a view or composer belongs to; OTHER_MY_WALL is another player's own wall. */
export const WallContext = {
  NONE: 0,
  MY_WALL: 1,
  FRIEND_WALL: 2,
  GLOBAL_WALL: 3,
  OTHER_MY_WALL: 4,
} as const;
export type WallContext = (typeof WallContext)[keyof typeof WallContext];

/** What an account list overlay shows (selects its request and texts). */
export const SeeWhoContentType = {
  POST_LIKES: 1,
  COMMENT_LIKES: 2,
  POST_SHARES: 3,
  FRIENDS: 4,
  WALL_TAGS: 5,
  POLL_OPTION_VOTES: 6,
  GROUP_CHAT_ADD: 7,
  GROUP_CHAT_REMOVE: 8,
  GROUP_CHAT_VIEW: 9,
  TAG_ACCOUNT: 10,
  ROOM_CHAT: 11,
} as const;
export type SeeWhoContentType = (typeof SeeWhoContentType)[keyof typeof SeeWhoContentType];

/** Flow or view shown in a content area. */
export const ContentAreaViewType = {
  NONE: 0,
  IMAGE_FLOW: 1,
  VIDEO_FLOW: 2,
  POKE_FLOW: 3,
  IMAGE_VIEW: 4,
  VIDEO_VIEW: 5,
  MEDIA_FLOW: 6,
  TEXT: 7,
  LOOK_FLOW: 8,
  IMAGE_FLOW_ROOM: 9,
} as const;
export type ContentAreaViewType = (typeof ContentAreaViewType)[keyof typeof ContentAreaViewType];

/** Control of the create-content field that was pressed. */
export const ContentAreaControllerBtn = {
  MEDIA_BTN: 0,
  TEXT_FIELD: 1,
  SMILEY_BTN: 2,
  TAG_BTN: 3,
  POLL_BTN: 4,
} as const;
export type ContentAreaControllerBtn = (typeof ContentAreaControllerBtn)[keyof typeof ContentAreaControllerBtn];

/** Slot of the profile. */
export const ProfileMediaFlowPlacement = {
  IMAGE_0: 1,
  IMAGE_1: 2,
  IMAGE_2: 3,
  IMAGE_3: 4,
  VIDEO: 5,
} as const;
export type ProfileMediaFlowPlacement = (typeof ProfileMediaFlowPlacement)[keyof typeof ProfileMediaFlowPlacement];

/** Section of the media page. */
export const MediaPageSection = {
  MyPage: 1,
  BrowseVideos: 2,
} as const;
export type MediaPageSection = (typeof MediaPageSection)[keyof typeof MediaPageSection];

/** Size of an embedded video's preview picture. */
export const YoutubeThumbnailResolution = {
  SIZE320x180: 1,
  SIZE120x90: 2,
  SIZE480x360: 3,
} as const;
export type YoutubeThumbnailResolution = (typeof YoutubeThumbnailResolution)[keyof typeof YoutubeThumbnailResolution];

/** States of the embedded video player. */
export const YoutubePlaybackStatus = {
  UNSTARTED: -1,
  ENDED: 0,
  PLAYING: 1,
  PAUSED: 2,
  BUFFERING: 3,
  VIDEO_CUED: 5,
} as const;
export type YoutubePlaybackStatus = (typeof YoutubePlaybackStatus)[keyof typeof YoutubePlaybackStatus];
