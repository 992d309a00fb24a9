import type { IncomingMessage, ServerResponse } from 'node:http';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { isFromHere } from './origins.ts';

const packers = {
  br: (bytes: Buffer) => promisify(brotliCompress)(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: promisify(gzip),
};
export type Packing = keyof typeof packers;

export const pack = (bytes: Buffer, packing: Packing): Promise<Buffer> => packers[packing](bytes);

/** Below this many bytes packing costs more than it saves. */
const WORTH_PACKING = 1000;

export type Headers = Record<string, string | number>;

/** Thrown where a request can't be served; its text is for whoever reads the network log. */
export class HttpError extends Error {
  readonly status: number;

  constructor(status: number, message: string) {
    super(message);
    this.status = status;
  }
}

/** Bytes of all bodies that are on their way, and how many there may be: strangers can send, too, and memory has an end. */
let arriving = 0;
const MOST_ARRIVING = 500 * 1024 * 1024;
/** These always have room: whoever plays over long-polling sends no more. */
const SMALL = 64 * 1024;

/** One HTTP request and its answer. */
export class Exchange {
  readonly method: string;
  readonly path: string;
  readonly query: URLSearchParams;
  readonly request: IncomingMessage;
  readonly response: ServerResponse;

  constructor(request: IncomingMessage, response: ServerResponse) {
    this.request = request;
    this.response = response;
    const [path = '/', ...query] = (request.url ?? '/').split('?');
    this.method = request.method ?? 'GET';
    this.path = decoded(path);
    this.query = new URLSearchParams(query.join('?'));
  }

  /** The host as the client knows it. */
  get host(): string {
    return this.request.headers.host ?? '';
  }

  /** Pages of strangers may look, but not act. */
  refuseStrangers(): void {
    if (!isFromHere(this.request.headers)) throw new HttpError(403, 'This page is not of this realm');
  }

  async body(limit: number): Promise<Buffer> {
    const chunks: Buffer[] = [];
    let [size, kept] = [0, 0];
    try {
      for await (const chunk of this.request as AsyncIterable<Buffer>) {
        const isWhole = kept === size;
        size += chunk.length;
        if (!isWhole || size > limit || (size > SMALL && arriving > MOST_ARRIVING)) continue;
        chunks.push(chunk);
        kept = size;
        arriving += chunk.length;
      }
    } finally {
      arriving -= kept;
    }
    // Only now: a client that is cut off while it sends never hears why.
    if (size > limit) throw new HttpError(413, `More than ${limit} bytes`);
    if (kept < size) throw new HttpError(503, 'Too much comes at once');
    return Buffer.concat(chunks);
  }

  async json(limit: number): Promise<unknown> {
    const body = await this.body(limit);
    try {
      return JSON.parse(body.toString()) as unknown;
    } catch {
      throw new HttpError(400, 'This is not JSON');
    }
  }

  /** The packing that the client takes, the best first. */
  packing(): Packing | undefined {
    const accepted = String(this.request.headers['accept-encoding'] ?? '');
    return (['br', 'gzip'] as const).find((packing) => accepted.includes(packing));
  }

  async sendText(text: string, type = 'text/plain; charset=utf-8', headers: Headers = {}): Promise<void> {
    const bytes = Buffer.from(text);
    const packing = bytes.length < WORTH_PACKING ? undefined : this.packing();
    if (packing) this.sendPacked(await pack(bytes, packing), packing, type, headers);
    else this.send(200, bytes, { 'content-type': type, 'cache-control': 'no-store', ...headers });
  }

  sendPacked(bytes: Buffer, packing: Packing, type: string, headers: Headers = {}): void {
    const about = { 'content-type': type, 'content-encoding': packing, vary: 'accept-encoding' };
    this.send(200, bytes, { ...about, 'cache-control': 'no-store', ...headers });
  }

  sendJson(value: unknown, headers?: Headers): Promise<void> {
    return this.sendText(JSON.stringify(value), 'application/json', headers);
  }

  redirect(address: string): void {
    this.send(302, '', { location: address, 'cache-control': 'no-store' });
  }

  send(status: number, body: Buffer | string, headers: Headers = {}): void {
    this.response.writeHead(status, { 'content-length': Buffer.byteLength(body), ...headers });
    this.response.end(this.method === 'HEAD' ? undefined : body);
  }
}

function decoded(path: string): string {
  try {
    return decodeURIComponent(path);
  } catch {
    throw new HttpError(400, 'This address is not well-formed');
  }
}

export function cookie(request: IncomingMessage, name: string): string | undefined {
  const pairs = (request.headers.cookie ?? '').split(';').map((pair) => pair.trim());
  return pairs.find((pair) => pair.startsWith(`${name}=`))?.slice(name.length + 1);
}
