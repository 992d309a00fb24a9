/**
 * A place for something that a later feature brings. Whoever needs it asks `current`, and does without it until the
 * feature has put itself in.
 */
export interface Slot<Thing> {
  current: Thing | undefined;
}

export const slot = <Thing>(): Slot<Thing> => ({ current: undefined });
