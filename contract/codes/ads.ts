/** Source of a reward video. */
export const RewardVideoAffiliateType = {
  ADCOLONY: 1,
  CHARTBOOST: 2,
  SPONSORED_VIDEO: 3,
  VUNGLE: 4,
  UNITYADS: 5,
  FLURRY: 6,
  ADMOB: 7,
  KIDOZ: 8,
} as const;
export type RewardVideoAffiliateType = (typeof RewardVideoAffiliateType)[keyof typeof RewardVideoAffiliateType];

/** Events that a video source reports to the ad controller. */
export const RewardVideoEventType = {
  READY: 1,
  VIDEO_READY: 2,
  VIDEO_STARTED: 3,
  VIDEO_COMPLETED: 4,
  VIDEO_CLOSED: 5,
  NO_VIDEOS_AVAILABLE: 6,
  ERROR: 7,
} as const;
export type RewardVideoEventType = (typeof RewardVideoEventType)[keyof typeof RewardVideoEventType];

/** Availability of reward videos per source. */
export const AdAvailability = {
  CAPPED: -1,
  NOT_INITED: 0,
  NOT_READY: 1,
  READY: 2,
  NONE_LEFT: 3,
} as const;
export type AdAvailability = (typeof AdAvailability)[keyof typeof AdAvailability];

/** Field trackType of the reward-video tracking message (with partnerId). */
export const AffiliateTrackType = {
  ADKIVO_REQUESTS: 1,
  SUCCESSES_ADKIVO: 2,
  ADKIVO_CLICK: 3,
  VIDEOS_STARTED: 4,
  VIDEOS_COMPLETED: 5,
  SUCCESSES_SEE_MORE: 6,
  SEE_MORE_CLICK: 7,
  REQUEST_SEE_MORE: 8,
  REQUEST_VIDEO_ON_DEMAND: 9,
  SUCCESS_VIDEO_ON_DEMAND: 10,
  VIDEO_ON_DEMAND_CLICK: 11,
  SEE_MORE_VIDEO_REQUEST_UNSUCCESSFUL: 12,
  ADKIVO_MISSED: 13,
  CLOSED_VIDEO_EARLY: 14,
  INDIVIDUAL_REQUESTS: 15,
  INDIVIDUAL_SUCCESS: 16,
  INDIVIDUAL_FAILURE: 17,
  INDIVIDUAL_VIDEO_NOW_AVAILABLE: 18,
  INDIVIDUAL_VIDEO_NOW_UNAVAILABLE: 19,
} as const;
export type AffiliateTrackType = (typeof AffiliateTrackType)[keyof typeof AffiliateTrackType];

/** Tracking events of ad videos described by VAST documents (field trackType of the VAST tracking message). */
export const AffiliateVastTrackType = {
  VIDEO_STARTED: 1,
  VIDEO_COMPLETED: 2,
  VIDEO_CLICKED: 3,
  VIDEO_ERRORS: 4,
  VAST_TAG_EMPTY: 5,
  VAST_TAG_ERROR: 6,
  VAST_TAG_SUCCESS: 7,
} as const;
export type AffiliateVastTrackType = (typeof AffiliateVastTrackType)[keyof typeof AffiliateVastTrackType];

/** Currency that a reward video pays. */
export const VideoRewardType = {
  DIAMOND: 1,
  SAPPHIRE: 2,
} as const;
export type VideoRewardType = (typeof VideoRewardType)[keyof typeof VideoRewardType];

/** Number of completed video views that earn the store's free item. */
export const BillingVideoViews = {
  REQUIRED: 10,
} as const;
export type BillingVideoViews = (typeof BillingVideoViews)[keyof typeof BillingVideoViews];

/** What is counted of sponsored and scheduled content: views, and taps on its buttons. */
export const AD_TRACKING_TYPES = [
  'ACCOUNT_PROFILE_BUTTON_ONE_CLICKED',
  'ACCOUNT_PROFILE_BUTTON_TWO_CLICKED',
  'ACCOUNT_PROFILE_IMAGE_FULLVIEW',
  'ACCOUNT_PROFILE_IMAGE_LINK_CLICK',
  'ACCOUNT_PROFILE_VIDEO_VIEW',
  'ADKIVO_INTERNAL_BUTTON_ONE_CLICKED',
  'ADKIVO_INTERNAL_BUTTON_TWO_CLICKED',
  'ADKIVO_INTERNAL_VIDEO_VIEW',
  'ADKIVO_INTERNAL_VIDEO_VIEW_COMPLETE',
  'ADKIVO_INTERNAL_VIDEO_CLICKED_PLAYING',
  'BANNER_CLICKED',
  'CHAT_MESSAGE_IMAGE_FULLVIEW',
  'CHAT_MESSAGE_LINK_CLICK',
  'CHAT_MESSAGE_VIDEO_VIEW',
  'COLLECTION_AD_OVERLAY_BUTTON_ONE_CLICKED',
  'COLLECTION_AD_OVERLAY_BUTTON_TWO_CLICKED',
  'DISCOVERY_PAGE_PROFILE_CLICKED',
  'DISCOVERY_PAGE_WALLPOST_CLICKED',
  'GENERAL_VIDEO_VIEW_Q1',
  'GENERAL_VIDEO_VIEW_Q2',
  'GENERAL_VIDEO_VIEW_Q3',
  'GIFT_KIVO_OVERLAY_BUTTON_CLICKED',
  'TESKU_TV_VIDEO_BUTTON_ONE_CLICKED',
  'TESKU_TV_VIDEO_BUTTON_TWO_CLICKED',
  'PREROLL_VIDEO_VIEW',
  'PREROLL_VIDEO_VIEW_COMPLETE',
  'PREROLL_VIDEO_CLICKED_PLAYING',
  'WALL_POST_IMAGE_FULLVIEW',
  'WALL_POST_VIDEO_VIEW',
  'WALL_POST_LINK_CLICK',
] as const;
export type AdTrackingType = (typeof AD_TRACKING_TYPES)[number];

/** Where a campaign's film may be shown; bits of its `displaymask`. */
export const VideoDisplayLocation = {
  /** Films that are rewarded: Kivo's, those of the buttons, the next one, and those of Extras. */
  AD_KIVO: 1,
  VIDEO_PAGE: 2,
  /** Before a clip in a chat or on a wall. */
  PREROLL: 4,
} as const;
export type VideoDisplayLocation = (typeof VideoDisplayLocation)[keyof typeof VideoDisplayLocation];
