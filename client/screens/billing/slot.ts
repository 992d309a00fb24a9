import { slot } from '../../framework/slot.ts';

/** Extras, as children call them. */
export interface Billing {
  /** Perhaps at a section, 4 for the fan shop, 5 for the items; with `openInfo` the fan shop opens, too. */
  open(section?: number, openInfo?: boolean): void;
}

export const billing = slot<Billing>();
