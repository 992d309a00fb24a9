import { execSync } from 'node:child_process';
import { ownRealm } from './ownRealm.ts';

/** Before the first journey: builds the client, and lets one realm make what all later ones find finished. */
export default async function build(): Promise<void> {
  execSync('npx vite build --bypass-lock --logLevel warn', { stdio: 'inherit' });
  await (await ownRealm()).close();
}
