import { tailorbird } from '../creatures/tailorbird.ts';
import { pet } from '../pets/pet.ts';
import { PETS } from '../pets/pets.ts';
import type { Frame } from './frames.ts';
import type { Standing } from './land.ts';

const PEOPLE = {
  fox: pet(PETS.fox),
  tailorbird,
};
export type Person = keyof typeof PEOPLE;

/** Those who greet newcomers on the landing page. */
export const people = (frame: Frame): Standing[] => frame.people.map(([who, ...place]) => [PEOPLE[who], ...place]);
