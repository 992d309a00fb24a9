import { readdir, readFile } from 'node:fs/promises';
import path from 'node:path';
import texts from '../texts/en.json' with { type: 'json' };

/** The type check knows the text ids in scripts; this one finds those in page files and templates that no text has. */
const client = path.resolve('client');
const files = (await readdir(client, { recursive: true })).filter((file) => file.endsWith('.fjor'));
for (const file of files) {
  const markup = await readFile(path.join(client, file), 'utf8');
  for (const [, id = ''] of markup.matchAll(/\blumt\s*=\s*["']?(\w*)/g)) {
    if (id in texts) continue;
    console.error(`client/${file}: there is no text ${id} in texts/en.json`);
    process.exitCode = 1;
  }
}
