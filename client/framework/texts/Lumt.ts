import { decompressFromUTF16 } from 'lz-string';
import { build } from '../start/build.ts';
import { serverOrigin } from '../addresses.ts';
import { http } from '../http.ts';
import type { AnyTextId } from './TextId.ts';

const TIMEOUT = 30_000;

let table: Record<string, string> = {};

/** The table's text, or undefined where the server refuses or sends something unreadable. */
function read(reply: string): Record<string, string> | undefined {
  if (reply === '' || reply.startsWith('0')) return undefined;
  const rest = reply.slice(1);
  try {
    const texts: unknown = JSON.parse(reply.startsWith('2') ? decompressFromUTF16(rest) : rest);
    return typeof texts === 'object' && texts !== null ? (texts as Record<string, string>) : undefined;
  } catch {
    return undefined;
  }
}

/** Every text that the client shows, by its number, in the realm's language. */
export const Lumt = {
  /** Downloads the table in the realm's own language, or for an id other than 0 in that one. */
  init(hostName: string, langId: number, onSuccess: () => void, onError: () => void): void {
    http(
      `${serverOrigin(hostName)}/lumt?id=${langId}`,
      { timeout: TIMEOUT },
      ({ text }) => {
        const texts = read(text);
        if (!texts) {
          onError();
          return;
        }
        table = texts;
        onSuccess();
      },
      onError,
    );
  },

  /** A missing text is empty, so that a child sees a gap rather than a number; developers see the number. */
  get<Id extends number | string>(lumtId: AnyTextId<Id>, tmpText = ''): string {
    const text = table[String(lumtId)];
    if (text) return text;
    if (!build.isDebugTarget) return '';
    return tmpText ? `(?${lumtId})${tmpText}` : `lumtNotFound (${lumtId})`;
  },
};
