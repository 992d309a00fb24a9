// Prints the records of all items, and who wears them, for items.ts.
import { writeAvatarString } from '../../contract/avatarString.ts';
import { packItems } from '../../contract/packedItems.ts';
import { LAST_SHIPPED, RUNS } from '../catalogue.ts';
import { STARTER_IDS } from './fixed.ts';
import { guideOutfit } from './guides.ts';
import type { PackedCatalogue } from './items.ts';
import { outfitOf } from './outfits.ts';
import { makeRecords } from './records.ts';

const PEOPLE = 60;

/**
 * Seeds run from 1 to 60 and serve girls and boys alike; the same seed dresses the same person
 * again while the catalogue stays as it is.
 */
const seeds = Array.from({ length: PEOPLE }, (_, i) => i + 1);
/**
 * In ascending order of ids, which the filter for `shipped` keeps.
 */
const records = await makeRecords();
const designs: PackedCatalogue['designs'] = {};
// Runs of one design gather under its name: if they start at 100 and 230, it gets [100, 230].
for (const { design, ids } of RUNS) (designs[design] ??= []).push(ids[0] ?? 0);
const catalogue: PackedCatalogue = {
  all: packItems(records),
  shipped: packItems(records.filter(([id]) => id <= LAST_SHIPPED)),
  runs: RUNS.map(({ ids, clothOf }) => [ids[0] ?? 0, ids.map((id) => clothOf(id).main)]),
  designs,
  starters: STARTER_IDS,
  outfits: {
    girls: seeds.map((seed) => writeAvatarString(outfitOf('girl', seed))),
    boys: seeds.map((seed) => writeAvatarString(outfitOf('boy', seed))),
    marel: writeAvatarString(guideOutfit('marel')),
    toben: writeAvatarString(guideOutfit('toben')),
    drummel: writeAvatarString(guideOutfit('drummel')),
  },
};
// Anything else printed to this stream would spoil the JSON.
process.stdout.write(JSON.stringify(catalogue));
