import type { AvatarGender } from '../../../contract/codes/items.ts';
import { slot } from '../../framework/slot.ts';

export interface LookBook {
  /** Address of the picture behind a look, below the client's root. */
  getLookBgUrl(backgroundId: number | null, isTeskuLite?: boolean, gender?: AvatarGender): string;
  /** A level has brought more pages. There once looks can be saved. */
  addLookBookPages?(amount: number): void;
  /** Lets the player choose one of their looks, which comes back as JSON text. */
  openLookBookForMediaFlow?(onChosen: (look: string) => void): void;
}

export const lookBook = slot<LookBook>();
