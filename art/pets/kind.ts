import type { PetAge } from '../../contract/codes/pets.ts';
import type { Svg } from '../base/svg.ts';

/** A kind of pet. What it costs and when it is sold is the realm's business. */
export interface Kind {
  /** For good: pets are stored with it. Its first name is text 5600 + id. */
  id: number;
  /** What one hears when it gets a treat. */
  voice: 'dog' | 'cat' | 'rodent' | 'chicken';
  /** It hovers above the ground, in a figure's company as in rooms. */
  flies?: true;
  /** Stands on 0, 0 and looks right. Its shadow is painted by the place where it stands. */
  draw(age: PetAge): Svg;
}
