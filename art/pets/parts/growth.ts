import { PetAge } from '../../../contract/codes/pets.ts';
import { at, type Svg } from '../../base/svg.ts';

/** What fits the age. */
export function byAge<Thing>(age: PetAge, baby: Thing, child: Thing, adult: Thing): Thing {
  if (age === PetAge.BABY) return baby;
  return age === PetAge.CHILD ? child : adult;
}

/** Young pets have a smaller body under nearly the same head. */
export const bodySize = (age: PetAge): number => byAge(age, 0.64, 0.83, 1);

/** Brings a drawing that is `height` units high to its size beside all others: `tall` pixels for an adult. */
export const grown = (age: PetAge, height: number, art: Svg, tall = 400): Svg =>
  at(0, 0, +((tall * byAge(age, 0.52, 0.75, 1)) / height).toFixed(4), art);
