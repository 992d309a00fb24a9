import type { OwnView } from '../../framework/util/Views.ts';
import type { PetItemData } from '../pets/PetItemData.ts';
import { PetItemDataStore } from '../pets/PetItemDataStore.ts';
import type { OwnedRoomItemData } from './OwnedRoomItemData.ts';
import { RoomItemCache } from './RoomItemCache.ts';

/** Calls back with the number of each thing or Fenby that the player parts from, until what this returns is called. */
export function watchGone(onGone: (id: number, isPet: boolean) => void): () => void {
  const things: OwnView<OwnedRoomItemData> = { thingGone: (item) => onGone(item.getUniqueItemId(), false) };
  const pets: OwnView<PetItemData> = { thingGone: (pet) => onGone(pet.getPetId(), true) };
  if (RoomItemCache.isReady()) RoomItemCache.get().addOwnView(things);
  if (PetItemDataStore.isReady()) PetItemDataStore.get().addOwnView(pets);
  return () => {
    if (RoomItemCache.isReady()) RoomItemCache.get().removeOwnView(things);
    if (PetItemDataStore.isReady()) PetItemDataStore.get().removeOwnView(pets);
  };
}
