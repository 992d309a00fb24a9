import type { AvatarGender } from '../../contract/codes/items.ts';
import { slot } from '../framework/slot.ts';

export interface LookBook {
  /** Address of the picture behind a look, below the client's root. */
  getLookBgUrl(backgroundId: number | null, isTeskuLite?: boolean, gender?: AvatarGender): string;
  /** A level has brought more pages. There once looks can be saved. */
  addLookBookPages?(amount: number): void;
}

export const lookBook = slot<LookBook>();
