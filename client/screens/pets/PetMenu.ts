/** What the list of pets in a room hands over to whoever shows a pet from it. Rooms know pets, never the other way round. */
export interface PetMenu {
  isInEditMode(): boolean;
  /** Leaves the room to be seen. */
  hideMenu(): void;
  /** Puts a pet into the middle of the room, which then is in edit mode; returns the room's id, 0 for one never saved. */
  insertPetItem(petTypeId: number, petId: number, petPoints: number): number;
  /** A pet has moved in; with its id it was an offer that is gone from the list now. */
  petAdopted(petId?: number): void;
  /** One of the player's own pets has gone. */
  updateMyPetList(): void;
}
