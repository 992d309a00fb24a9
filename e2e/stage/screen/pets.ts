import { at, picture } from '../../../art/base/svg.ts';
import { type Age, pet } from '../../../art/pets/pet.ts';
import { type PetName, PETS } from '../../../art/pets/pets.ts';
import type { Pets, PetType } from '../../../client/screens/pets/slot.ts';
import { AvatarSprite } from '../../../contract/AvatarSprite.ts';
import { PetCategory } from '../../../contract/codes/pets.ts';

/** Ages in their order, and how tall pets are then. */
const AGES: [age: Age, height: number][] = [
  ['baby', 220],
  ['child', 310],
  ['adult', 420],
];
const WIDTH = 380;
const SHADOW = 12;
/** How far from the figure a pet sits. */
const ASIDE = 150;

function imageOf(name: PetName, age: Age, height: number): HTMLImageElement {
  const image = new Image();
  const art = picture(WIDTH, height + SHADOW, at(WIDTH / 2 - 20, height, 1.5, pet(PETS[name], age)));
  image.src = `data:image/svg+xml,${encodeURIComponent(art)}`;
  return image;
}

const spriteOf = (height: number) => new AvatarSprite(-WIDTH / 2, -height, WIDTH, height + SHADOW, ASIDE, 0);

const types = Object.keys(PETS).map((name, number): PetType => {
  const images = AGES.map(([age, height]) => imageOf(name as PetName, age, height));
  return {
    getPetCategory: () => PetCategory.PETS,
    getPetVisual: (age) => ({
      hash: `${number + 1}-${age}`,
      getSprite: () => spriteOf(AGES[age]?.[1] ?? 0),
      getImageNonBlocking: () => (images[age]?.complete ? images[age] : null),
    }),
  };
});

/** The pets that are drawn so far; a point is a level. */
export const pets: Pets = {
  getPetType: (id) => types[id - 1] ?? null,
  getPetLevelByPoints: (points) => ({
    getLevelNumber: () => points,
    getPetAge: () => (points < 5 ? 0 : points < 10 ? 1 : 2),
  }),
  openPet: () => undefined,
  followingChanged: () => undefined,
};
