import type { IncomingHttpHeaders } from 'node:http';

const THIS_MACHINE = /^(localhost|[\w-]+\.localhost|127(\.\d+){3}|\[::1\])$/;

/** Whether a page belongs to this machine. Any other page in the player's browser could reach the realm, too. */
export function isOfThisMachine(origin: string): boolean {
  return URL.canParse(origin) && THIS_MACHINE.test(new URL(origin).hostname);
}

/**
 * Whether a page of this machine asks, or a program, which names no page. A page from elsewhere can give its own name to
 * this machine, so the name by which it comes must be right as well.
 */
export function isFromHere({ origin, host = '' }: IncomingHttpHeaders): boolean {
  return isOfThisMachine(`http://${host}`) && (origin === undefined || isOfThisMachine(origin));
}
