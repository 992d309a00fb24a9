import { slot } from '../../framework/slot.ts';

/** What flies over every page. */
export interface Birds {
  /** Whether a bird may set out now. */
  allowAnivents(): boolean;
  /** The bird that offers a film sets out. */
  launchAdKivo(): void;
}

export const birds = slot<Birds>();
