/** What the page has sent for before the client was there (see `client/early.ts`). Each is handed out once. */
export interface Early {
  /** By method and path, such as "GET /lumt?id=0". */
  requests: Partial<Record<string, XMLHttpRequest>>;
  socket?: WebSocket;
}

declare global {
  interface Window {
    early?: Early;
  }
}

/** The request for an address that is under way already. It answers once; whoever asks again wants a new answer. */
export function takeEarlyRequest(method: string, address: string): XMLHttpRequest | undefined {
  const { requests } = window.early ?? {};
  if (!requests) return undefined;
  const { origin, pathname, search } = new URL(address, window.location.href);
  if (origin !== window.location.origin) return undefined;
  const key = `${method} ${pathname}${search}`;
  const request = requests[key];
  delete requests[key];
  return request;
}

/** The line to an address that is being opened already, unless it has broken since. */
export function takeEarlySocket(address: string): WebSocket | undefined {
  const socket = window.early?.socket;
  delete window.early?.socket;
  if (socket?.url !== address || socket.readyState > socket.OPEN) {
    socket?.close();
    return undefined;
  }
  return socket;
}
