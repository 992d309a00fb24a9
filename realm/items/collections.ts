import { ItemCollectionType } from '../../contract/codes/items.ts';
import type { CollectionRecord } from '../../contract/items.ts';

const { WEEKLY, WEEKLY_STICKY, LIGHTHOUSE, SPONSORED } = ItemCollectionType;

const DAY = 86_400;
export const WEEK = 7 * DAY;
/** Weeks begin on Monday, and 1970 began on a Thursday. */
const FIRST_MONDAY = 4 * DAY;

/** Number of the week in which a time lies, in Unix seconds, and when it begins. */
export const weekOf = (time: number): number => Math.floor((time - FIRST_MONDAY) / WEEK);
export const startOf = (week: number): number => FIRST_MONDAY + week * WEEK;

interface Theme {
  /** How its clothes are cut, by the names of `art/garments/`. Nothing else in the shop is. */
  designs: readonly string[];
  /** Number of its icon among the client's files. */
  icon: number;
}

const THEMES = {
  rain: { designs: ['raincoat', 'wellies', 'bucket'], icon: 1 },
  circus: { designs: ['ringmaster', 'hoopShorts', 'balloon', 'skates'], icon: 2 },
  band: { designs: ['guitar', 'catPhones', 'hoodie', 'highTops'], icon: 3 },
  snow: { designs: ['puffer', 'earflaps', 'snowBoots', 'snood'], icon: 4 },
  woolly: { designs: ['beanie', 'foxJumper', 'rollneck', 'scarf'], icon: 5 },
  seaside: { designs: ['breton', 'pleats', 'sandals', 'sunHat'], icon: 6 },
  museum: { designs: ['buttonDenim', 'badgeDenim', 'buttonContacts', 'cardigan'], icon: 7 },
  /** Has nothing to wear: it is for rooms. */
  night: { designs: [], icon: 8 },
} satisfies Record<string, Theme>;
export type ThemeName = keyof typeof THEMES;

export const collectedDesigns: readonly string[] = Object.values(THEMES).flatMap(({ designs }) => designs);

/** One of these comes each week. */
const OF_WEEKS: readonly ThemeName[] = ['rain', 'circus', 'band', 'snow'];

/** Collections that keep their number. Those of weeks have that of their week, which is far above. */
export const COLLECTIONS = { woolly: 1, seaside: 2, museum: 3, night: 4 } as const;

/** Weeks until a theme comes back with other pieces; the woolly things stay for as long. */
export const RETURN = OF_WEEKS.length;

/** A collection that hangs in the shop. */
export interface Hung extends Theme {
  id: number;
  name: ThemeName;
  type: ItemCollectionType;
  /** Unix seconds; one without an end has 0. */
  since: number;
  until: number;
}

/** All collections of a week; that of the week before hangs there still. */
export function collectionsOf(week: number): Hung[] {
  const hang = (id: number, name: ThemeName, type: ItemCollectionType, from = 0, weeks = 0): Hung => {
    const stay = { since: startOf(from), until: weeks && startOf(from + weeks) };
    return { id, name, type, ...THEMES[name], ...stay };
  };
  const weekly = (number: number) => hang(number, OF_WEEKS[number % OF_WEEKS.length] ?? 'rain', WEEKLY, number, 2);
  return [
    weekly(week),
    weekly(week - 1),
    hang(COLLECTIONS.woolly, 'woolly', WEEKLY_STICKY, week - (week % RETURN), RETURN),
    hang(COLLECTIONS.seaside, 'seaside', LIGHTHOUSE),
    hang(COLLECTIONS.museum, 'museum', SPONSORED),
    hang(COLLECTIONS.night, 'night', WEEKLY_STICKY),
  ];
}

export const collectionRecords = (week: number): CollectionRecord[] =>
  collectionsOf(week).map(({ id, type, icon }) => ({ id, type, iconId: -icon }));
