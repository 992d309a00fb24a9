import { slot } from '../slot.ts';

/** Somebody is logged in: all that the machine needs to know of them. */
export interface User {
  /** What is kept on this device is kept for this number. */
  id: number;
  /** Takes the place of `$GENDER$` in the backgrounds of pages. */
  gender: 'GIRL' | 'BOY';
}

export const user = slot<User>();
