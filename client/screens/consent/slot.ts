import { slot } from '../../framework/slot.ts';

export interface Consent {
  /** Tells somebody in Tesku Lite why something is closed, and for an account that exists leads the way out. */
  openTeskuLiteOverlay(lumtId: number, isExistingAccount: boolean, onClose?: () => void): void;
}

export const consent = slot<Consent>();
