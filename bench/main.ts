import { readdir } from 'node:fs/promises';
import path from 'node:path';

/** One table: for each thing that is measured, the result of each contender. */
export interface Comparison {
  title: string;
  results: Record<string, Record<string, string>>;
}

// Runs the measurements of this folder one after the other, or those named: npm run bench -- lists
const wanted = process.argv.slice(2);
const files = (await readdir(import.meta.dirname)).filter((file) => file.endsWith('.bench.ts')).sort();
for (const file of files) {
  if (wanted.length > 0 && !wanted.includes(path.basename(file, '.bench.ts'))) continue;
  const { compare } = (await import(path.join(import.meta.dirname, file))) as { compare: () => Promise<Comparison> };
  const { title, results } = await compare();
  console.log(`\n${title}`);
  console.table(results);
}
