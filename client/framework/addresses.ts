/**
 * Servers are spoken to over https and wss only. The one exception is a page that was itself opened
 * over plain http from this very machine: then it follows the page, so that a local realm needs no certificate.
 */
function followsPage(): boolean {
  const { protocol, hostname } = window.location;
  return protocol === 'http:' && /^(localhost|127(\.\d+){3}|\[::1\])$/.test(hostname);
}

/** Origin of a game server; an empty host name means the host that the page came from. */
export function serverOrigin(hostName: string | undefined): string {
  return `${followsPage() ? 'http' : 'https'}://${hostName || window.location.host}`;
}

export function socketOrigin(hostName: string | undefined): string {
  return serverOrigin(hostName).replace(/^http/, 'ws');
}
