import LZString from 'lz-string';
import { Language } from '../../contract/codes/startUp.ts';
import texts from '../../texts/en.json' with { type: 'json' };
import { type Exchange, pack, type Packing } from '../framework/web/Exchange.ts';

const REFUSED = '0';
const json = JSON.stringify(texts);
const plain = `1${json}`;
const packed = `2${LZString.compressToUTF16(json)}`;

/** The plain table, packed once for all who ask. */
const forBrowsers = new Map<Packing, Promise<Buffer>>();

/** The realm's own language, which clients ask for as 0, and any that it might have had: a text in English beats none. */
const KNOWN = new Set<number>([0, ...Object.values(Language)]);

/** Sends all texts, in the form that is shorter on the way to this client. */
export async function sendTexts(exchange: Exchange): Promise<void> {
  const isKnown = KNOWN.has(Number(exchange.query.get('id') ?? 0));
  const packing = exchange.packing();
  if (!isKnown || !packing) {
    const shorter = Buffer.byteLength(plain) < Buffer.byteLength(packed) ? plain : packed;
    await exchange.sendText(isKnown ? shorter : REFUSED);
    return;
  }
  const bytes = forBrowsers.get(packing) ?? pack(Buffer.from(plain), packing);
  forBrowsers.set(packing, bytes);
  exchange.sendPacked(await bytes, packing, 'text/plain; charset=utf-8');
}
