import { slot } from '../framework/slot.ts';

export interface Store {
  /** Opens the store at a section, and with `openInfo` with that section's information. */
  openStore(section: number | undefined, openInfo: boolean): void;
}

export const store = slot<Store>();
