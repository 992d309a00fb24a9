import { socketOrigin } from '../addresses.ts';
import { runState } from '../start/runState.ts';

/** Names the session in an address: all tabs of a browser share one cookie, but each has a session of its own. */
export const sessionQuery = (sid = runState.J_ID): string => (sid ? `?JSESSIONID=${encodeURIComponent(sid)}` : '');

export const socketAddress = (hostName: string, sid?: string): string =>
  `${socketOrigin(hostName)}/pipe${sessionQuery(sid)}`;
