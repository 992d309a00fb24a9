/** Background dimming of an overlay. */
export const DimmingMode = {
  /** Everything but the top bar. */
  ALL: 1,
  ALL_AND_TOPBAR: 2,
  /** Nothing more than what is dimmed already: speech bubbles, keyboards. */
  NO_DIM: 3,
  /** Everything, and above all other overlays: later ones open beneath it. */
  DIM_ALL_COVER_OTHER_OVERLAYS: 4,
  KEYBOARD: 6,
  NONE: 8,
} as const;
export type DimmingMode = (typeof DimmingMode)[keyof typeof DimmingMode];

/** How an overlay opens. */
export const OpenMode = {
  NONE: 1,
  BUBBLE: 2,
  CUSTOM: 3,
  SIMPLE_BUBBLE: 4,
} as const;
export type OpenMode = (typeof OpenMode)[keyof typeof OpenMode];

/** How an overlay goes away; with CUSTOM the caller's close function sees to it. */
export const CloseMode = {
  INSTANT: 1,
  FADE: 2,
  CUSTOM: 3,
} as const;
export type CloseMode = (typeof CloseMode)[keyof typeof CloseMode];

/** Placement of an overlay. */
export const OverlayType = {
  STANDARD: 1,
  CENTERED: 2,
  FULLSCREEN: 3,
  POINTING: 4,
} as const;
export type OverlayType = (typeof OverlayType)[keyof typeof OverlayType];

/** Direction reported to scroll listeners of a streaming list. */
export const SCROLL_DIRECTION = {
  UP: 1,
  DOWN: 2,
} as const;
export type SCROLL_DIRECTION = (typeof SCROLL_DIRECTION)[keyof typeof SCROLL_DIRECTION];

/** State of the shopping bag overlay. */
export const OpenCloseState = {
  CLOSED: 'Closed',
  OPEN: 'Open',
  OPENING: 'Opening',
  CLOSING: 'Closing',
} as const;
export type OpenCloseState = (typeof OpenCloseState)[keyof typeof OpenCloseState];

/** Direction of a fade animation. */
export const AnimationFade = {
  FADE_OUT: 0,
  FADE_IN: 1,
} as const;
export type AnimationFade = (typeof AnimationFade)[keyof typeof AnimationFade];
