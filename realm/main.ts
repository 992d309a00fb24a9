import { readSettings } from './settings.ts';
import { startRealm } from './startRealm.ts';

const { port } = await startRealm(readSettings(process.env));
console.log(`Tesku is open at http://127.0.0.1:${port}/`);
