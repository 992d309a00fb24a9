/** How far a picture has come. */
export const AssetLoadStateMode = {
  /** Nobody has asked yet. */
  INIT: 1,
  SUCCESS: 2,
  /** The picture was let go; where it came from is known. */
  URL_CACHED: 3,
  /** Back from where it came from before. */
  LOADING_IMG_CACHED: 4,
  /** From this device. */
  LOADING_IMG_LOCAL: 5,
  /** Its bytes from the hosts, to keep them on this device. */
  LOADING_XHR: 6,
  /** From the file just kept. */
  LOADING_IMG_SAVED: 7,
  /** Straight from the hosts. */
  LOADING_IMG_REMOTE: 8,
  FAIL_RETRYING: 9,
  /** Given up for this run. */
  FAIL: 10,
  LOADING_PRODUCE: 11,
} as const;
export type AssetLoadStateMode = (typeof AssetLoadStateMode)[keyof typeof AssetLoadStateMode];
