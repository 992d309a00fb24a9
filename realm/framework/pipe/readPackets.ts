import type { ClientPacket } from '../../../contract/packets.ts';
import { fields, listOf, optional, string, whole } from '../checks.ts';

const isPackets = listOf<ClientPacket>(
  fields<Pick<ClientPacket, '_'>>({
    _: fields<ClientPacket['_']>({ h: string, s: whole, c: whole, p: whole, a: whole, ctag: optional(string) }),
  }) as (value: unknown) => value is ClientPacket,
  Infinity, // a client that was away for long has much to tell, and no message is bigger than its transmission
);

/** The packets of one transmission, or nothing where it is none. */
export function readPackets(json: string): ClientPacket[] | undefined {
  try {
    const packets = JSON.parse(json) as unknown;
    return isPackets(packets) ? packets : undefined;
  } catch {
    return undefined;
  }
}
