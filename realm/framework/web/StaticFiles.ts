/*
 * Turns the path of a request into a file below one folder and sends it whole, packed or in
 * pieces. `serve` checks the address, reads the file anew each time and lets `#look` find the tag
 * and packed copies that belong to this state of it. Only hashing and packing are spared by that
 * memory, which is renewed once the file's time or size changes. A `false` from `serve` means that
 * nothing has been sent, so the caller can still answer.
 */
import { createHash } from 'node:crypto';
import { readFile, stat } from 'node:fs/promises';
import path from 'node:path';
import { text, type TextId } from '../text.ts';
import { type Exchange, type Headers, pack, type Packing } from './Exchange.ts';
import { sendFile } from './sendFile.ts';

/**
 * Also the list of what may be served: a file whose ending is missing here counts as not there.
 */
const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.fjor': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.gif': 'image/gif',
  '.ico': 'image/x-icon',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.woff2': 'font/woff2',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
};
/**
 * `^` binds to `text` alone; `json` and `svg` match anywhere, as in `application/json` and
 * `image/svg+xml`. Images such as PNG, sound and fonts go out as they are.
 */
const PACKED = /^text|json|svg/;

/** Names of these files change with their content. */
const FOR_LONG = /^\/shared\//;

/**
 * What is remembered of one state of a file. `packed` fills on demand, with at most one entry for
 * each packing.
 */
interface Known {
  version: string;
  etag: string;
  packed: Map<Packing, Buffer>;
}

/** Hands out the files below one folder, each as it is on the disk now. */
export class StaticFiles {
  readonly #folder: string;
  readonly #known = new Map<string, Known>();

  constructor(folder: string) {
    this.#folder = path.resolve(folder);
  }

  /** Returns whether there was such a file. */
  async serve(exchange: Exchange): Promise<boolean> {
    const address = exchange.path.endsWith('/') ? `${exchange.path}index.html` : exchange.path;
    const file = path.join(this.#folder, address);
    const type = TYPES[path.extname(file)];
    // `join` has resolved each `..` by now: below `/srv/client`, `/../secret.txt` becomes
    // `/srv/secret.txt` and fails the prefix. The separator at the end keeps out a neighbour such
    // as `/srv/client-old`.
    if (!type || address.includes('\0') || !file.startsWith(this.#folder + path.sep)) return false;
    const found = await stat(file).catch(() => undefined);
    if (!found?.isFile()) return false;

    const bytes = await readFile(file);
    const known = this.#look(file, `${found.mtimeMs} ${found.size}`, bytes);
    // `no-cache` lets the client keep a copy but makes it ask each time whether the tag still
    // holds; 31536000 seconds are 365 days.
    const headers: Headers = {
      'content-type': type,
      'cache-control': FOR_LONG.test(address) ? 'public, max-age=31536000, immutable' : 'no-cache',
      ...(address.endsWith('.fjor') && titleOf(bytes)),
    };
    // A range counts bytes of the plain file, so whoever asks for one gets it unpacked.
    const packing = PACKED.test(type) && !exchange.request.headers.range ? exchange.packing() : undefined;
    if (!packing) {
      await this.#send(exchange, bytes, known.etag, headers);
      return true;
    }
    const packed = known.packed.get(packing) ?? (await pack(bytes, packing));
    known.packed.set(packing, packed);
    const more = { 'content-encoding': packing, vary: 'accept-encoding' };
    // Packed bytes differ from plain ones, so each form needs a tag of its own, such as `abc-br`
    // beside `abc`.
    await this.#send(exchange, packed, `${known.etag}-${packing}`, { ...headers, ...more });
    return true;
  }

  #send(exchange: Exchange, bytes: Buffer, etag: string, headers: Headers): Promise<void> {
    // `end` is exclusive, and the piece is a view of the same memory, not a copy.
    const piece = (start: number, end: number) => bytes.subarray(start, end);
    return sendFile(exchange, { size: bytes.length, etag: `"${etag}"`, headers, piece });
  }

  #look(file: string, version: string, bytes: Buffer): Known {
    const known = this.#known.get(file);
    if (known?.version === version) return known;
    // 16 characters of base64url hold 96 bits of the hash.
    const etag = createHash('sha256').update(bytes).digest('base64url').slice(0, 16);
    const fresh = { version, etag, packed: new Map() };
    this.#known.set(file, fresh);
    return fresh;
  }
}

/** A page file names itself in a title element; the client reads the title from a header. */
function titleOf(bytes: Buffer): Headers {
  // The dot stops at line breaks, so the title has to stand on one line. Without one `title` is
  // empty, fails the last test and gives no header.
  const [, title = ''] = /<title>(.*?)<\/title>/.exec(bytes.toString()) ?? [];
  const words = title.replace(/<fjor:text lumt="(\d+)"\/>/g, (_tag, id: string) => text(Number(id) as TextId));
  return /^[\x20-\x7e]+$/.test(words) ? { 'x-title': words } : {}; // a header takes no others
}
