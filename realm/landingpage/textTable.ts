import LZString from 'lz-string';
import { Language } from '../../contract/codes/startUp.ts';
import texts from '../../texts/en.json' with { type: 'json' };
import type { Exchange } from '../framework/web/Exchange.ts';

const REFUSED = '0';
const json = JSON.stringify(texts);
const plain = `1${json}`;
const packed = `2${LZString.compressToUTF16(json)}`;

/** The realm's own language, which clients ask for as 0, and any that it might have had: a text in English beats none. */
const KNOWN = new Set<number>([0, ...Object.values(Language)]);

/** Sends all texts, in the form that is shorter on the way to this client. */
export async function sendTexts(exchange: Exchange): Promise<void> {
  const isKnown = KNOWN.has(Number(exchange.query.get('id') ?? 0));
  const shorter = exchange.packing() || Buffer.byteLength(plain) < Buffer.byteLength(packed) ? plain : packed;
  await exchange.sendText(isKnown ? shorter : REFUSED);
}
