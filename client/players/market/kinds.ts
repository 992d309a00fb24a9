import type { PetAge } from '../../../contract/codes/pets.ts';
import type { KnownType, ThingRecords, ThingRef } from '../../../contract/market.ts';
import { $new, type Elements } from '../../framework/dom/ElementSet.ts';

/** What a client does with things of one kind, whoever shows, sells or hands them out. */
export interface ThingKind<Type extends KnownType = KnownType> {
  readonly type: Type;
  /** A picture by the id in the catalogue of its kind, which fills in when it has loaded. Fenbys grow. */
  paint(id: number, isLarge: boolean, age?: PetAge): Elements;
  /** Whether the player has one already, by the id in the catalogue. */
  owns(id: number): boolean;
  /** The player owns this from now on, or it has changed: its record goes into the store of its kind. */
  receive(record: ThingRecords[Type]): void;
  /** An icon flies to the button behind which the thing can be found. */
  fly(from?: Elements): void;
}

const kinds = new Map<number, ThingKind>();

/** Called by the feature that has these things, before the log-in. */
export function addThingKind<Type extends KnownType>(kind: ThingKind<Type>): void {
  kinds.set(kind.type, kind as unknown as ThingKind);
}

/** Nothing while the feature is not there. */
export const thingKind = <Type extends KnownType>(type: Type): ThingKind<Type> | undefined =>
  kinds.get(type) as ThingKind<Type> | undefined;

/** Whether the player has one of these, whatever it is. */
export const ownsThing = ([id, type]: ThingRef): boolean => kinds.get(type)?.owns(id) ?? false;

/** The picture of anything that can be had; of an unknown kind an empty one. */
export function paintThing([id, type]: ThingRef, isLarge = false, age?: PetAge): Elements {
  const $frame = $new('div', 'image-background');
  const picture = kinds.get(type)?.paint(id, isLarge, age);
  return picture ? $frame.append(picture) : $frame;
}
