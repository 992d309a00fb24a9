import { readItemRecord } from '../../contract/itemRecord.ts';
import { made } from '../made.ts';

/** Records as `PackedItems` reads them. */
export interface PackedCatalogue {
  all: string;
  /** Those that the client ships with. */
  shipped: string;
  /** What comes in several colours: the first of the neighbouring ids, and the colour of each. */
  runs: [first: number, colours: string[]][];
  /** The first ids of all that are cut by the same design, such as all raincoats. */
  designs: Record<string, number[]>;
  /** What newcomers choose from, in the order in which they see it. */
  starters: readonly number[];
  /** Avatar strings: of the guides, and of as many others as the realm may need. */
  outfits: { girls: string[]; boys: string[]; marel: string; toben: string; drummel: string };
}

/** Clients ask for a sheet by this name below "/ai/". */
export const sheetName = (id: number, record: string): string => readItemRecord(record).imageKey + id;

/** Where a finished sheet is kept, for `keptFile`. */
export const sheetFile = (name: string): string => `sheets/${name}.png`;

/** Records change with these files and folders only. */
const SOURCES = [
  'art/base',
  'art/catalogue',
  'art/catalogue.ts',
  'art/figure',
  'art/garments',
  'art/raster.ts',
  'contract',
];

/** The records of all items. */
export const loadItems = (): Promise<PackedCatalogue> => made('items', 'art/catalogue/make.ts', SOURCES);
