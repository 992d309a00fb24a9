import type { AvatarGender } from '../../contract/codes/items.ts';
import type { Price } from '../accounts/purse.ts';
import { fits, runs } from '../items/catalogue.ts';
import { priceOf } from '../items/prices.ts';

/** A number from 0 to below the limit. */
export type Draw = (limit: number) => number;

/** Something that a shop has had some day, in one of its colours. */
export function anyClothing(gender: AvatarGender, below: Draw): number {
  for (;;) {
    const [first, colours] = runs[below(runs.length)] ?? [0, []];
    if (fits(first, gender)) return first + below(colours.length);
  }
}

/** What somebody asks who wants to sell: mostly less than it costs new. */
export function fairPrice(aiid: number, below: Draw): Required<Price> {
  const { diamonds, sapphires } = priceOf(aiid);
  const percent = 50 + 5 * below(12);
  return sapphires > 0
    ? { diamonds: 0, sapphires: Math.max(1, sapphires - below(2)) }
    : { diamonds: 5 * Math.ceil((diamonds * percent) / 500), sapphires: 0 };
}
