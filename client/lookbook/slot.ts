import { slot } from '../framework/slot.ts';

export interface LookBook {
  /** Address of the picture behind a look, below the client's root. */
  getLookBgUrl(backgroundId: number | null): string;
  /** A level has brought more pages. */
  addLookBookPages(amount: number): void;
}

export const lookBook = slot<LookBook>();
