import { INK } from '../base/colours.ts';
import type { Svg } from '../base/svg.ts';
import { tailorbird } from '../creatures/tailorbird.ts';
import { CAST } from '../figure/cast.ts';
import { figure } from '../figure/figure.ts';
import { pet } from '../pets/pet.ts';
import { PETS } from '../pets/pets.ts';

export type Person = keyof typeof CAST | 'fox' | 'tailorbird';

/** One of those who greet the visitors of a page. */
export function person(who: Person): Svg {
  if (who === 'fox') return pet(PETS.fox);
  if (who === 'tailorbird') return tailorbird;
  return `<ellipse cx="4" cy="-2" rx="86" ry="13" fill="${INK}" opacity=".16"/>${figure(CAST[who])}`;
}
