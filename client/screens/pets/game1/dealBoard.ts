import { PetTypeFactory } from '../PetTypeFactory.ts';
import { type PetGame1Sprite, TYPE_BOMB } from './PetGame1Sprite.ts';

const PAIRS = 4;

/** Takes any element out of a list. */
function draw<Element>(list: Element[]): Element | undefined {
  return list.splice(Math.floor(list.length * Math.random()), 1)[0];
}

/** Those that the shop has; where these are too few, all. */
function kindsToMeet(): number[] {
  const factory = PetTypeFactory.get();
  const buyable = factory.getAllPetTypesBuyable();
  const kinds = buyable.length >= PAIRS ? buyable : factory.getAllPetTypes();
  return kinds.map((type) => type.getTypeId());
}

/** Puts four pairs and a bomb behind the doors. */
export function dealBoard(doors: readonly PetGame1Sprite[]): void {
  const kinds = kindsToMeet();
  const left = [...doors];
  for (let pair = 1; pair <= PAIRS; pair++) {
    const kind = draw(kinds) ?? TYPE_BOMB;
    for (const door of [draw(left), draw(left)]) door?.setType(kind, String(pair));
  }
  for (const door of left) door.setType(TYPE_BOMB);
}
