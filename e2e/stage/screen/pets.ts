import { at, picture } from '../../../art/base/svg.ts';
import { GROUPS } from '../../../art/pets/kinds.ts';
import type { Pets, PetType } from '../../../client/screens/pets/slot.ts';
import { AvatarSprite } from '../../../contract/AvatarSprite.ts';
import { PetAge, PetCategory } from '../../../contract/codes/pets.ts';

/** Large enough for every pet at every age. */
const [WIDTH, HEIGHT] = [460, 440];
/** Pets stand this far below the figure's feet, in their own pixels. */
const GROUND = 42;
/** How far from the figure a pet sits. */
const ASIDE = 150;

const types = GROUPS[PetCategory.PETS].map((kind): PetType => {
  const images = Object.values(PetAge).map((age) => {
    const image = new Image();
    const art = picture(WIDTH, HEIGHT, at(WIDTH / 2, HEIGHT - 4, 1, kind.draw(age)));
    image.src = `data:image/svg+xml,${encodeURIComponent(art)}`;
    return image;
  });
  return {
    getPetCategory: () => PetCategory.PETS,
    getPetVisual: (age) => ({
      hash: `${kind.id}-${age}`,
      getSprite: () => new AvatarSprite(-WIDTH / 2, GROUND - HEIGHT, WIDTH, HEIGHT, ASIDE, 0),
      getImageNonBlocking: () => (images[age]?.complete ? images[age] : null),
    }),
  };
});

/** The six of one group, numbered from 1; a point is a level. */
export const pets: Pets = {
  getPetType: (id) => types[id - 1] ?? null,
  getPetLevelByPoints: (points) => ({
    getLevelNumber: () => points,
    getPetAge: () => (points < 5 ? 0 : points < 10 ? 1 : 2),
  }),
  openPet: () => undefined,
  followingChanged: () => undefined,
};
