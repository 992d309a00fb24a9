/** Why the client reloaded itself. */
export const AppReloadReason = {
  NONE: 0,
  /** The socket closed. A close code above 100 becomes the reason itself. */
  CONNECTION_LOST: 1,
  /** The socket was neither open nor connecting when something was to be sent. */
  CONNECTION_STATE: 2,
  /** No transport works. */
  CONNECTION_ERROR: 3,
  CONNECTION_ERROR_YOUTUBE: 4,
  CONNECTION_ERROR_SESSION: 5,
  CONNECTION_ERROR_LUMT: 6,
  /** A request timed out twice. */
  REQUEST_TIMEOUT: 7,
  LOGGED_OUT: 8,
  LOGGED_IN_ELSEWHERE: 9,
  LOGIN_NEEDED: 10,
  USER_KICKED: 11,
  RECONNECT_ERROR: 12,
  CONNECTION_SOCKET_ONERROR: 13,
  SERVER_ORDERED_RELOAD: 14,
  SERVER_PIPESESSION_CHANGED: 15,
  SYSTEM_SERVER_OPEN: 16,
  SYSTEM_SERVER_CLOSED: 17,
  CONNECTION_GET_HOSTLIST_ERROR: 18,
  /** Close codes of the server: it shuts down; it has restarted and lost the web session. */
  SERVER_IS_CLOSING_DOWN: 4000,
  SERVER_WEBSESSION_CREATE_EXCEPTION: 4001,
} as const;
export type AppReloadReason = (typeof AppReloadReason)[keyof typeof AppReloadReason];

/** Field errorType of an error answer on the pipe. */
export const SystemErrorType = {
  ERROR_CUSTOM: 1,
  ERROR_UNCAUGHT_EXCEPTION: 2,
  ERROR_LOGIN_REQUIRED: 3,
  ERROR_REQUEST_TIMEOUT: 4,
} as const;
export type SystemErrorType = (typeof SystemErrorType)[keyof typeof SystemErrorType];

/** State of a WebSocket, also of the phone app's native socket wrapper. */
export const SocketReadyState = {
  CONNECTING: 0,
  OPEN: 1,
  CLOSING: 2,
  CLOSED: 3,
} as const;
export type SocketReadyState = (typeof SocketReadyState)[keyof typeof SocketReadyState];

/** Browser family found by the environment detection (the detection never produces IEold). */
export const Browser = {
  UNDEFINED: 0,
  SAFARI: 1,
  CHROME: 2,
  FIREFOX: 3,
  IEold: 4,
  OPERA: 5,
  ANDROID: 6,
  IE: 7,
  EDGE: 8,
} as const;
export type Browser = (typeof Browser)[keyof typeof Browser];

/** HTTP status of an image upload's answer; the client itself reports 413 for a file that is too large. */
export const HttpStatus = {
  SC_OK: 200,
  SC_BAD_REQUEST: 400,
  SC_UNAUTHORIZED: 401,
  SC_FORBIDDEN: 403,
  SC_NOT_FOUND: 404,
  SC_REQUEST_ENTITY_TOO_LARGE: 413,
  SC_INTERNAL_SERVER_ERROR: 500,
} as const;
export type HttpStatus = (typeof HttpStatus)[keyof typeof HttpStatus];

/** Language ids of the text table, the realm data and the account's language preference. */
export const Language = {
  EN: 2,
  DA: 3,
  DE: 8,
  NO: 5,
  SV: 4,
  NL: 7,
  FI: 6,
  PL: 9,
  KO: 10,
  MASTER: 1,
} as const;
export type Language = (typeof Language)[keyof typeof Language];

/** Which locally kept draft or login record a storage call means. */
export const StorageKeyType = {
  COMMENT: 1,
  POST: 2,
  YOUTUBE_POST: 3,
  AUTOLOGIN: 4,
  ROOM_POST: 5,
} as const;
export type StorageKeyType = (typeof StorageKeyType)[keyof typeof StorageKeyType];

/** Features whose time in use is measured. */
export const TrackableFeature = {
  WALLM: 1,
  WALLM_AS_FRIEND: 2,
  WALLM_AS_STRANGER: 3,
  WALLF: 4,
  WALLG: 5,
  ONE2ONE: 6,
  SHOP: 7,
  WARDROBE: 8,
  YOUTUBE: 9,
  ONE2MANY: 10,
  PET_GARDEN_OWN: 11,
  PET_GARDEN_VISITOR: 12,
  DAILY_GIFT_GAME: 13,
  PET_GAME_1: 14,
  PET_GAME_2: 15,
  ROOM_OWN: 16,
  ROOM_GUEST: 17,
  ROOM_EDIT: 18,
  ROOM_CHAT_OWN: 19,
  ROOM_CHAT_GUEST: 20,
  WALLD: 21,
  MEDIA: 22,
} as const;
export type TrackableFeature = (typeof TrackableFeature)[keyof typeof TrackableFeature];

/** Steps of the landing page, sign-up, consent and password funnels. */
export const UserTrackingType = {
  LANDINGPAGE: 1,
  NEW_USER_SIGNUP_CLICKED: 2,
  NEW_USER_GENDER_SELECTED: 3,
  NEW_USER_GENDER_SELECTED_NEXT: 4,
  NEW_USER_DRESSUP_NEXT: 5,
  NEW_USER_NAME_ENTERED: 6,
  NEW_USER_PASSWORD_ENTERED: 7,
  NEW_USER_LOGIN_DETAILS_OK: 8,
  NEW_USER_LOGIN_DETAILS_NEXT: 9,
  NEW_USER_TERMS_ACCEPTED: 10,
  NEW_USER_TERMS_NOT_ACCEPTED: 11,
  NEW_USER_CONFIRM_TERMS_NOT_ACCEPTED: 12,
  NEW_USER_CANCEL_TERMS_NOT_ACCEPTED: 13,
  NEW_USER_COUNTRY_SELECTED: 14,
  NEW_USER_AGE_SELECTED: 15,
  NEW_USER_AGE_LOW: 16,
  NEW_USER_AGE_MEDIUM: 17,
  NEW_USER_AGE_ADULT: 18,
  NEW_USER_PARENT_EMAIL_VALID: 19,
  NEW_USER_PARENT_EMAIL_REPEAT_VALID: 20,
  NEW_USER_CONFIRM_WAITING_PARENT: 21,
  NEW_USER_ADULT_PARENT: 22,
  NEW_USER_ADULT_NOT_PARENT: 23,
  NEW_USER_CONSENT_GIVEN: 24,
  NEW_USER_CONSENT_NOT_GIVEN: 25,
  NEW_USER_TESKU_LITE_NOTIFICATION: 26,
  NEW_USER_TESKU_LITE_NOTIFICATION_NEXT: 27,
  NEW_USER_SIGNUP_FLOW_COMPLETE: 28,
  NEW_USER_CONSENT_FLOW_CLOSED: 29,
  PASSWORD_OVERLAY_OPENED: 30,
  PASSWORD_OVERLAY_SUCCESS: 31,
  PASSWORD_OVERLAY_CLOSED: 32,
} as const;
export type UserTrackingType = (typeof UserTrackingType)[keyof typeof UserTrackingType];
