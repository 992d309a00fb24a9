import { CAST } from './players/cast.ts';
import { readSettings } from './settings.ts';
import { startRealm } from './startRealm.ts';

const { realm, port, password } = await startRealm(readSettings(process.env));
realm.journal.onFault = console.error;
// What goes wrong for one player, in a way that nobody has thought of, ends no game of the others.
process.on('uncaughtException', (error) => realm.journal.fault('Nobody has caught this', error));
const [visitor] = CAST[0] ?? [];
const invitation = password && ` (log in as ${visitor} with the password "${password}", which all players here share)`;
console.log(`Tesku is open at http://127.0.0.1:${port}/${invitation ?? ''}`);
