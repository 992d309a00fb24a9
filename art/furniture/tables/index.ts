/*
 * Gathers the twelve table designs into one category record.
 */
import type { Category } from '../category.ts';
import { kitchenTable } from './kitchenTable.ts';
import { picnicTable } from './picnicTable.ts';
import { spoolTable } from './spoolTable.ts';
import { checkersTable } from './checkersTable.ts';
import { craftTable } from './craftTable.ts';
import { kotatsu } from './kotatsu.ts';
import { stumpTable } from './stumpTable.ts';
import { drumTable } from './drumTable.ts';
import { melonTable } from './melonTable.ts';
import { tortoiseTable } from './tortoiseTable.ts';
import { teaTable } from './teaTable.ts';
import { sewingDesk } from './sewingDesk.ts';

/**
 * The shorthand makes each key equal to the name of its import, so renaming an import here renames
 * the key too. The flags value 0 leaves the WALL bit unset. satisfies checks the record against
 * Category but keeps the exact design keys in its type.
 */
export const tables = {
  name: 'TABLES',
  flags: 0,
  designs: {
    kitchenTable,
    picnicTable,
    spoolTable,
    checkersTable,
    craftTable,
    kotatsu,
    stumpTable,
    drumTable,
    melonTable,
    tortoiseTable,
    teaTable,
    sewingDesk,
  },
} satisfies Category;
