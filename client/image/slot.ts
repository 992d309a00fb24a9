import { slot } from '../framework/slot.ts';

export interface Images {
  /** Address of a picture that the realm's staff has uploaded. */
  getAdminAssetUrl(assetId: number): string;
}

export const images = slot<Images>();
