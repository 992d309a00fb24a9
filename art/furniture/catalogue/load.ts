import { made } from '../../made.ts';

/** The catalogue texts change with these files and folders only. */
const SOURCES = [
  'art/base',
  'art/catalogue/measure.ts',
  'art/furniture',
  'art/garments/palettes.ts',
  'art/raster.ts',
  'contract/AvatarSprite.ts',
  'contract/codes/items.ts',
  'contract/DataUtil.ts',
  'contract/roomItemRecord.ts',
];

/** The catalogue texts of everything that can stand in a room, by id. */
export const loadFurniture = (): Promise<Record<number, string>> =>
  made('furniture', 'art/furniture/catalogue/make.ts', SOURCES);

/** Clients ask for a picture by this name below "/ri/"; it is kept under it, too. */
export const furnitureFile = (name: string): string => `furniture/${name}.png`;
