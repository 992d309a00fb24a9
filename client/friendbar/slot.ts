import { slot } from '../framework/slot.ts';

export interface Friends {
  isFriend(accountId: number): boolean;
}

export const friends = slot<Friends>();
