import path from 'node:path';
import { LONGEST_PASSWORD } from '../contract/passwordRules.ts';

export interface Settings {
  /** The first port to try. */
  port: number;
  /** Folder of everything that the realm remembers. */
  data: string;
  /** Folder of the built client. */
  client: string;
  /** Password of the realm's own players; where there is none yet, one is made up. */
  password?: string;
  /** Opens the control door. */
  hasControl: boolean;
  /** Players find friends by what they like; without it, by their school. */
  hasInterests: boolean;
}

const root = path.resolve(import.meta.dirname, '..');

export function readSettings(environment: NodeJS.ProcessEnv): Settings {
  const { PORT, REALM_DATA, REALM_PASSWORD, REALM_CONTROL, REALM_INTERESTS } = environment;
  if (REALM_PASSWORD && REALM_PASSWORD.length > LONGEST_PASSWORD) {
    throw new Error(`REALM_PASSWORD can have up to ${LONGEST_PASSWORD} characters: the log-in takes no more.`);
  }
  return {
    port: Number(PORT || 8080),
    data: path.resolve(REALM_DATA || path.join(root, '.realm')),
    client: path.join(root, 'dist/client'),
    ...(REALM_PASSWORD && { password: REALM_PASSWORD }),
    hasControl: REALM_CONTROL === '1',
    hasInterests: REALM_INTERESTS !== '0',
  };
}
