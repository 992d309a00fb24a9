import { createHash } from 'node:crypto';
import LZString from 'lz-string';
import { Language } from '../../contract/codes/startUp.ts';
import texts from '../../texts/en.json' with { type: 'json' };
import { type Exchange, pack, type Packing } from '../framework/web/Exchange.ts';
import { sendFile } from '../framework/web/sendFile.ts';

const REFUSED = '0';
const json = JSON.stringify(texts);
const version = createHash('sha256').update(json).digest('base64url').slice(0, 16);
const plain = `1${json}`;
const short = `2${LZString.compressToUTF16(json)}`;

/** The plain table, packed once for all who ask. */
const forBrowsers = new Map<Packing, Promise<Buffer>>();

/** The realm's own language, which clients ask for as 0, and any that it might have had: a text in English beats none. */
const KNOWN = new Set<number>([0, ...Object.values(Language)]);

/** Sends all texts, in the form that is shorter on the way to this client. A browser that has them is only told so. */
export async function sendTexts(exchange: Exchange): Promise<void> {
  const isKnown = KNOWN.has(Number(exchange.query.get('id') ?? 0));
  const packing = exchange.packing();
  if (!isKnown || !packing) {
    const shorter = Buffer.byteLength(plain) < Buffer.byteLength(short) ? plain : short;
    await exchange.sendText(isKnown ? shorter : REFUSED);
    return;
  }
  const packed = forBrowsers.get(packing) ?? pack(Buffer.from(plain), packing);
  forBrowsers.set(packing, packed);
  const table = await packed;
  await sendFile(exchange, {
    size: table.length,
    etag: `"${version}-${packing}"`,
    headers: {
      'content-type': 'text/plain; charset=utf-8',
      'content-encoding': packing,
      vary: 'accept-encoding',
      'cache-control': 'no-cache',
    },
    piece: (start, end) => table.subarray(start, end),
  });
}
