import { openTeskuLiteOverlay } from './openTeskuLiteOverlay.ts';
import { consent } from './slot.ts';

/** Brings what others open when something is closed in Tesku Lite. */
export const ConsentGate = {
  init(onSuccess: () => void): void {
    consent.current = { openTeskuLiteOverlay };
    onSuccess();
  },
};
