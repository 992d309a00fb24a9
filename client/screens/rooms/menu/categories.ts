/*
 * Lists the categories that bars for furniture and pets offer, each with its code, its icon and
 * the number of its name. The order of the entries is the order of the buttons, so moving one
 * moves it for whoever uses that list. The pet shop's list is derived from the general pet list,
 * so a kind added there turns up in both.
 */
import { RoomItemCategory } from '../../../../contract/codes/items.ts';
import { PetCategory } from '../../../../contract/codes/pets.ts';
import type { Category } from '../../../players/items/buttons/CategoryBar.ts';

/**
 * Each of the kinds taken out here and on the next line has one entry in `FURNITURE`. A new kind
 * needs both a name here and an entry there.
 */
const { TABLES, CHAIRS, COUCHES, BEDS, STORAGE, KITCHEN, BATHROOM, MEDIA, ACCESSORIES, OUTDOORS } = RoomItemCategory;
const { WALLPAPERS, FLOORS, CARPETS, WINDOWS_AND_DOORS, WALL_DECORATION } = RoomItemCategory;

/** Of things for rooms, in the order of every list. */
export const FURNITURE: readonly Category<RoomItemCategory>[] = [
  { value: TABLES, icon: 'furniture-tables', name: 6540 },
  { value: CHAIRS, icon: 'furniture-chairs', name: 6541 },
  { value: COUCHES, icon: 'furniture-couches', name: 6542 },
  { value: BEDS, icon: 'furniture-beds', name: 6543 },
  { value: STORAGE, icon: 'furniture-storage', name: 6544 },
  { value: KITCHEN, icon: 'furniture-kitchen', name: 6545 },
  { value: BATHROOM, icon: 'furniture-bathroom', name: 6546 },
  { value: MEDIA, icon: 'furniture-media', name: 6547 },
  { value: ACCESSORIES, icon: 'furniture-accessories', name: 6548 },
  { value: OUTDOORS, icon: 'furniture-outdoors', name: 6549 },
  { value: WALLPAPERS, icon: 'furniture-wallpapers', name: 6550 },
  { value: FLOORS, icon: 'furniture-floors', name: 6551 },
  { value: CARPETS, icon: 'furniture-carpets', name: 6552 },
  { value: WINDOWS_AND_DOORS, icon: 'furniture-doors', name: 6553 },
  { value: WALL_DECORATION, icon: 'furniture-decorations', name: 6554 },
];

/**
 * `SECONDHAND` is missing from `FENBYS` and comes in only for the shop: `toSpliced(1, 0, …)` puts
 * it at index 1, which gives ALL, SECONDHAND, IMAGINARY and so on. It returns a new array, so
 * `FENBYS` keeps its nine entries.
 */
const { ALL, SECONDHAND, IMAGINARY, EXOTIC, DOGS, CATS, PETS, FARM, MARINE, FOREST } = PetCategory;

/** Of pets, and all of them. */
export const FENBYS: readonly Category<PetCategory>[] = [
  { value: ALL, icon: 'paw', name: 6555 },
  { value: IMAGINARY, icon: 'fenbys-imaginary', name: 6557 },
  { value: EXOTIC, icon: 'fenbys-exotic', name: 6558 },
  { value: DOGS, icon: 'fenbys-dogs', name: 6559 },
  { value: CATS, icon: 'fenbys-cats', name: 6560 },
  { value: PETS, icon: 'fenbys-pets', name: 6561 },
  { value: FARM, icon: 'fenbys-farm', name: 6562 },
  { value: MARINE, icon: 'fenbys-marine', name: 6563 },
  { value: FOREST, icon: 'fenbys-forest', name: 6564 },
];

/** Those that other players sell stand between all and the first kind. */
export const FENBY_SHOP: readonly Category<PetCategory>[] = FENBYS.toSpliced(1, 0, {
  value: SECONDHAND,
  icon: 'trade',
  name: 6426,
});
