import { Browser } from '../../../contract/codes/startUp.ts';

/** The window as the browser gives it. */
export interface WindowSizes {
  outerWidth: number;
  innerWidth: number;
  innerHeight: number;
  devicePixelRatio: number;
  /** Dots per inch of the screen; only old Microsoft browsers tell them. */
  deviceDpi?: number | undefined;
  logicalDpi?: number | undefined;
}

/** Below this height the client does not fit its window. */
const LEAST_HEIGHT = 810;

/** Whether somebody has zoomed the browser so far that the client suffers. */
export function isZoomedTooFar(kind: Browser | undefined, sizes: WindowSizes): boolean {
  switch (kind) {
    case Browser.EDGE:
    case Browser.IE:
      return Math.round(((sizes.deviceDpi ?? 1) / (sizes.logicalDpi ?? 1)) * 100) / 100 >= 1.04;
    case Browser.SAFARI:
    case Browser.CHROME:
    case Browser.ANDROID: {
      const measured = sizes.outerWidth / sizes.innerWidth;
      const factor = measured > 0.96 && measured < 1.04 ? 1 : measured; // window frames and scroll bars
      return factor !== 1 && sizes.innerHeight / factor < LEAST_HEIGHT;
    }
    case Browser.FIREFOX:
      return sizes.devicePixelRatio >= 1.01 && sizes.innerHeight < LEAST_HEIGHT;
    default:
      return false;
  }
}
