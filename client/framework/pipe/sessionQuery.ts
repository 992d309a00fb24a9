import { runState } from '../start/runState.ts';

/** Names the session in an address: all tabs of a browser share one cookie, but each has a session of its own. */
export const sessionQuery = (): string => (runState.J_ID ? `?JSESSIONID=${encodeURIComponent(runState.J_ID)}` : '');
