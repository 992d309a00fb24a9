import { slot } from '../../framework/slot.ts';

export interface Pilus {
  /** A level has brought another creature. */
  addPilu(piluTypeId: number): void;
}

export const pilus = slot<Pilus>();
