import { AvatarSprite } from '../../../contract/AvatarSprite.ts';
import { PetAge } from '../../../contract/codes/pets.ts';
import { RoomItemFlag } from '../../../contract/roomItemRecord.ts';
import type { PlacedKind } from '../../../contract/roomString.ts';
import { type PetVisual, pets } from '../pets/slot.ts';
import { RoomItem, type RoomItemPicture } from './RoomItem.ts';

/** Beside furniture and on small screens they would be lost at the size that they have beside a figure, babies above all. */
const GROWN: Record<PetAge, number> = { [PetAge.BABY]: 2.1, [PetAge.CHILD]: 1.65, [PetAge.ADULT]: 1.4 };

/** Larger, with its feet where they were. */
function grow({ sx, sy, sw, sh, dx, dy }: AvatarSprite, factor: number): AvatarSprite {
  return new AvatarSprite(sx, sy, sw * factor, sh * factor, dx * factor, dy + sh * (factor - 1));
}

/** A Fenby of one kind and age, which stands on a cell of its own as furniture does. */
export class RoomItemPet extends RoomItem {
  readonly #petAge: PetAge;
  readonly #visual: PetVisual;

  constructor(petTypeId: number, petAge: PetAge) {
    const visual = pets.current?.getPetType(petTypeId)?.getPetVisual(petAge);
    if (!visual) throw new Error(`Unable to find PetType from petTypeId=${petTypeId}`);
    const sprite = grow(visual.getSprite().fromPetToRoomItem(), GROWN[petAge]); // belongs to no angle, so it is mirrored at angle 1
    const flags = RoomItemFlag.FENBY | RoomItemFlag.OBJECT_SHADOW;
    super(petTypeId, { flags, width: 0, height: 0, lenX: 1, lenY: 1, sprites: [sprite] });
    this.#petAge = petAge;
    this.#visual = visual;
  }

  override getImage(): RoomItemPicture | null | false {
    return this.#visual.getImageNonBlocking();
  }

  override getSaveTypePart(): PlacedKind {
    return [this.getId(), this.#petAge];
  }
}
