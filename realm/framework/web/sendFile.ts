import type { Exchange, Headers } from './Exchange.ts';

export interface Sendable {
  bytes: Buffer;
  /** Changes with the content. */
  etag: string;
  headers: Headers;
}

/** Sends a file, or just the word that the client's copy is still right, or the piece that a player of sound or film asks for. */
export function sendFile(exchange: Exchange, { bytes, etag, headers }: Sendable): void {
  const { 'if-none-match': known, range } = exchange.request.headers;
  const all = { etag, 'accept-ranges': 'bytes', ...headers };
  if (known?.includes(etag)) {
    exchange.send(304, '', all);
    return;
  }
  const piece = range === undefined ? undefined : pieceOf(range, bytes.length);
  if (!piece) exchange.send(200, bytes, all);
  else if (piece.start >= piece.end) exchange.send(416, '', { 'content-range': `bytes */${bytes.length}` });
  else {
    const { start, end } = piece;
    exchange.send(206, bytes.subarray(start, end), {
      ...all,
      'content-range': `bytes ${start}-${end - 1}/${bytes.length}`,
    });
  }
}

function pieceOf(range: string, length: number): { start: number; end: number } | undefined {
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(range) ?? [];
  if (first === undefined || last === undefined || first + last === '') return undefined;
  if (first === '') return { start: Math.max(0, length - Number(last)), end: length };
  return { start: Number(first), end: last === '' ? length : Math.min(length, Number(last) + 1) };
}
