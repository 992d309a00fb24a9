import { PetAge } from '../../contract/codes/pets.ts';
import { INK } from '../base/colours.ts';
import { at, type Svg } from '../base/svg.ts';
import type { Kind } from './kind.ts';
import { byAge } from './parts/growth.ts';

/** How high those that fly hang above their shadow. */
const FLIGHT = 46;

/** A pet that stands on 0, 0 in a scene, with its shadow. An adult without tall ears is 400 high. */
export function standing(kind: Kind, age: PetAge = PetAge.ADULT): Svg {
  const shadow = byAge(age, 68, 98, 130) * (kind.flies ? 0.6 : 1);
  return (
    `<ellipse cx="6" rx="${shadow}" ry="${shadow * 0.15}" fill="${INK}" opacity=".15"/>` +
    at(0, kind.flies ? -FLIGHT : 0, 1, kind.draw(age))
  );
}
