import type { AvatarGender } from '../../contract/codes/items.ts';
import { fits, runs } from '../items/catalogue.ts';
import type { Draw } from '../market/sellers.ts';

/** Something that a shop has had some day, in one of its colours. */
export function anyClothing(gender: AvatarGender, below: Draw): number {
  for (;;) {
    const [first, colours] = runs[below(runs.length)] ?? [0, []];
    if (fits(first, gender)) return first + below(colours.length);
  }
}
