import type { Readable } from 'node:stream';
import { pipeline } from 'node:stream/promises';
import type { Exchange, Headers } from './Exchange.ts';

export interface Sendable {
  size: number;
  /** Changes with the content. */
  etag: string;
  headers: Headers;
  /** The bytes from `start` up to before `end`. */
  piece: (start: number, end: number) => Buffer | Readable;
}

/** Sends a file, or the word that the client's copy is still right, or the piece that a player of sound or film asks for. */
export async function sendFile(exchange: Exchange, { size, etag, headers, piece }: Sendable): Promise<void> {
  const { 'if-none-match': known, range } = exchange.request.headers;
  const all = { etag, 'accept-ranges': 'bytes', ...headers };
  if (known?.includes(etag)) {
    exchange.send(304, '', all);
    return;
  }
  const wanted = range === undefined ? undefined : readRange(range, size);
  const { start, end } = wanted ?? { start: 0, end: size };
  if (wanted && start >= end) {
    exchange.send(416, '', { 'content-range': `bytes */${size}` });
    return;
  }
  const part = wanted && { 'content-range': `bytes ${start}-${end - 1}/${size}` };
  const body = piece(start, end);
  if (Buffer.isBuffer(body)) {
    exchange.send(wanted ? 206 : 200, body, { ...all, ...part });
    return;
  }
  exchange.response.writeHead(wanted ? 206 : 200, { 'content-length': end - start, ...all, ...part });
  // A player that has seen enough hangs up: nothing is wrong then.
  await pipeline(body, exchange.response).catch(() => exchange.response.destroy());
}

function readRange(range: string, size: number): { start: number; end: number } | undefined {
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(range) ?? [];
  if (first === undefined || last === undefined || first + last === '') return undefined;
  if (first === '') return { start: Math.max(0, size - Number(last)), end: size };
  return { start: Number(first), end: last === '' ? size : Math.min(size, Number(last) + 1) };
}
