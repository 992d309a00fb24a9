/*
 * Keeps the offsets of the profile's bubbles in two tables, one for the w320 layout and one for
 * the others, and picks the table at each call. A caller that asks when a button is pressed
 * therefore gets the place for the layout of that moment.
 */
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import type { BubblePlace } from '../../../framework/overlays/SpeechbubbleOverlayController.ts';

const onecol = { extraClass: 'onecol' };
const w230 = { extraClass: 'w230' };

/**
 * The constant assertion keeps the pictures a tuple of four; as a plain array they wouldn't fit
 * the type below.
 */
const PHONE = {
  settings: { x: -90, y: 0, tapX: 59 },
  pictures: [
    { x: -152, y: 0, tapX: 75, ...onecol },
    { x: -46, y: 0, tapX: -4, ...onecol },
    { x: -110, y: 0, tapX: 60, ...onecol },
    { x: -180, y: 0, tapX: 130, ...onecol },
  ],
  video: { x: -120, y: 0, tapX: -28 },
  download: { x: -70, y: 0, tapX: 46, ...w230 },
} as const;

const OTHER = {
  settings: { x: -150, y: 20, tapX: 89 },
  pictures: [
    { x: -132, y: 15, tapX: -20, ...onecol },
    { x: -86, y: 15, tapX: -13, ...onecol },
    { x: -132, y: 15, tapX: 30, ...onecol },
    { x: -165, y: 15, tapX: 65, ...onecol },
  ],
  video: { x: -132, y: 15, tapX: -157 },
  download: { x: -76, y: 15, tapX: 30, ...w230 },
} as const;

interface Places {
  settings: BubblePlace;
  pictures: readonly [BubblePlace, BubblePlace, BubblePlace, BubblePlace];
  video: BubblePlace;
  download: BubblePlace;
}

/** Where the bubbles of a profile lie: each stays on the screen, and its tap points at the middle of its button. */
export const bubblePlaces = (): Places => (LayoutTarget.w320.isActive() ? PHONE : OTHER);
