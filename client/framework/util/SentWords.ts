import { user } from '../start/user.ts';
import { attempt } from './attempt.ts';
import { keep } from './keep.ts';
import { RealmUtil } from './RealmUtil.ts';

/** Clocks differ, and answers take their time, in seconds. */
const SLACK = 60;

interface Entry<Words> {
  words: Words;
  /** Unix seconds of the server. */
  at: number;
}

/** Something that has been sent, and perhaps has arrived. */
export interface Sent<Words> {
  words: Words;
  /** Whether what was written at this time, in Unix seconds, can be it. */
  canBeFrom: (written: number) => boolean;
  /** Now it is known: this device forgets it. */
  settle: () => void;
}

/**
 * Keeps on this device what a player sends until there is an answer. Where the client starts anew before that, perhaps as
 * the server went down, the next run finds out what has arrived, and gives back what has not.
 */
export class SentWords<Words> {
  readonly #name: string;
  readonly #open = new Set<Entry<Words>>();
  /** From earlier runs. */
  #left: Set<Entry<Words>> | undefined;

  /** `name` is that of the record on the device. */
  constructor(name: string) {
    this.#name = name;
  }

  send(words: Words): Sent<Words> {
    const entry = { words, at: RealmUtil.get().getServerTimeSecs() };
    this.#open.add(entry);
    this.#save();
    return this.#track(entry, this.#open);
  }

  /** What earlier runs have sent without an answer, the oldest first. */
  getLeft(): Sent<Words>[] {
    const left = this.#readLeft();
    return [...left].map((entry) => this.#track(entry, left));
  }

  #track(entry: Entry<Words>, among: Set<Entry<Words>>): Sent<Words> {
    return {
      words: entry.words,
      canBeFrom: (written) => written >= entry.at - SLACK,
      settle: () => {
        among.delete(entry);
        this.#save();
      },
    };
  }

  #readLeft(): Set<Entry<Words>> {
    const read = () => JSON.parse(localStorage.getItem(this.#key) ?? '[]') as Entry<Words>[];
    this.#left ??= new Set(attempt(read));
    return this.#left;
  }

  #save(): void {
    const all = [...this.#readLeft(), ...this.#open];
    if (all.length > 0) keep(localStorage, this.#key, JSON.stringify(all));
    else localStorage.removeItem(this.#key);
  }

  get #key(): string {
    return RealmUtil.get().getLocalStorageKey(this.#name, user.current?.id);
  }
}
