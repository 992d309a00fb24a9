// Prints the catalogue of furniture, for load.ts.
import { makeRecords } from './records.ts';

process.stdout.write(JSON.stringify(await makeRecords()));
