// Prints the records of all items, for items.ts.
import { packItems } from '../../contract/packedItems.ts';
import { LAST_SHIPPED } from '../catalogue.ts';
import type { PackedCatalogue } from './items.ts';
import { makeRecords } from './records.ts';

const records = await makeRecords();
const catalogue: PackedCatalogue = {
  shipped: packItems(records.filter(([id]) => id <= LAST_SHIPPED)),
  further: packItems(records.filter(([id]) => id > LAST_SHIPPED)),
};
process.stdout.write(JSON.stringify(catalogue));
