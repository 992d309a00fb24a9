import { randomBytes } from 'node:crypto';
import type { ClientSignature } from '../../../contract/packets.ts';
import type { Call } from '../Call.ts';
import { keepNewest } from '../keepNewest.ts';
import type { Pipe } from './Pipe.ts';

/** Only what is still on its way can be overtaken, so that few are remembered. */
const MOST_LATEST = 100;

/** One run of one client, from its session request to its reload. */
export class Session {
  readonly id = randomBytes(18).toString('base64url');
  /** By the clock that nobody sets, as are all times of lines. */
  readonly openedAt = performance.now();
  /** Account id of whoever has logged in. */
  player: number | undefined;
  /** The player has logged in elsewhere or was thrown out; the client is about to reload and is served no more. */
  isOver = false;
  /** The phone app is in the background. */
  isPaused = false;
  pipe: Pipe | undefined;
  /** What the open pages follow, by page id, and what is to be done for each topic when its page is left. */
  readonly topics = new Map<number, Map<string, ((call: Call) => void) | undefined>>();
  /** Name under which tests find the browser that this session belongs to. */
  readonly label: string | undefined;
  /** The last request that has set each thing. */
  readonly #latest = new Map<string, ClientSignature>();
  /** Kind of phone that the app runs on, such as "iOS". */
  platform: string | undefined;

  constructor(label?: string) {
    this.label = label;
  }

  /** Whether a later request than this one has set the thing already. */
  hasLater(thing: string, { c, s }: ClientSignature): boolean {
    const latest = this.#latest.get(thing);
    return latest?.c === c && latest.s > s;
  }

  noteLatest(thing: string, signature: ClientSignature): void {
    this.#latest.delete(thing);
    this.#latest.set(thing, signature);
    keepNewest(this.#latest, MOST_LATEST);
  }

  follows(topic: string): boolean {
    return [...this.topics.values()].some((topics) => topics.has(topic));
  }
}
