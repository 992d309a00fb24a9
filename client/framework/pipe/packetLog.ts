import { CACHE_IS_CURRENT } from '../../../contract/packets.ts';

/** Fields that must not reach a log, where others may read it. */
const SECRET = /^(autologinkey|password.*|.*(?<!legalCharacters)password)$/i;

/** Whether a text of packets may have such a field. Which characters passwords may have is no secret, and comes with much else. */
const MAY_BE_SECRET = /autologinkey|(?<!legalCharacters)password/i;

const masked = (name: string, value: unknown): unknown => (SECRET.test(name) && value ? '***' : value);

/** A copy of a packet for the console, without keys and passwords. */
export function withoutSecrets(packet: unknown): unknown {
  return JSON.parse(JSON.stringify(packet, masked)) as unknown;
}

/** As `withoutSecrets`, without the copy where their text shows that there is nothing to hide. */
export const forLog = (packets: unknown, text: string): unknown =>
  MAY_BE_SECRET.test(text) ? withoutSecrets(packets) : packets;

interface Signed {
  _?: { h: string; ctag?: string };
}

/** Transmissions in a short form: one packet with its size and how long its answer took, several as the list of their names. */
export function prettyPrintPacketArray(packets: readonly Signed[], size: number, sentAt?: number): string {
  const [first] = packets;
  if (packets.length !== 1 || !first) return `[${packets.map((packet) => packet._?.h).join(', ')}] ${size}`;
  const tag = first._?.ctag;
  const cached = tag === undefined ? '' : tag === CACHE_IS_CURRENT ? ' CACHED' : ' SAVED';
  const took = sentAt === undefined ? '' : ` ${Date.now() - sentAt} ms`;
  return `${first._?.h} ${size}${took}${cached}`;
}

/** An error while a packet was handled: logged with the packet, and told like every other error. The rest goes on. */
export function reportPacketError(handle: string | undefined, packet: unknown, error: unknown): void {
  console.error(`Error caught handling incoming packet '${handle}' jso=`, withoutSecrets(packet));
  reportError(error);
}
