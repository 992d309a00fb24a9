const THIS_MACHINE = /^(localhost|[\w-]+\.localhost|127(\.\d+){3}|\[::1\])$/;

function parsed(origin: string): URL | undefined {
  try {
    return new URL(origin);
  } catch {
    return undefined;
  }
}

/** Whether a page belongs to this machine. Any other page in the player's browser could reach the realm, too. */
export function isOfThisMachine(origin: string | undefined): boolean {
  return origin !== undefined && THIS_MACHINE.test(parsed(origin)?.hostname ?? '');
}

/** Whether a page may speak for its visitor: programs send no origin, and behind a proxy page and realm share a name. */
export function mayConnect(origin: string | undefined, host: string | undefined): boolean {
  return origin === undefined || isOfThisMachine(origin) || parsed(origin)?.host === host;
}
