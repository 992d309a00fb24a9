import { appendFileSync, renameSync, statSync } from 'node:fs';

/** Clients in trouble can report a great deal: from this size on a new file is begun, and only the last one kept. */
const LARGEST_FILE = 16 * 1024 * 1024;
const LONGEST_ENTRY = 10_000;

/** What clients report and what goes wrong in the realm, a line each, for whoever looks into it later. */
export class Journal {
  /** Hears of faults of the realm itself: whoever runs it should see them at once. */
  onFault: ((about: string, error: unknown) => void) | undefined;
  readonly #file: string;
  #size: number;

  constructor(file: string) {
    this.#file = file;
    this.#size = statSync(file, { throwIfNoEntry: false })?.size ?? 0;
  }

  note(about: string, details: unknown): void {
    const text = details instanceof Error ? (details.stack ?? details.message) : JSON.stringify(details);
    const entry = `${new Date().toISOString()} ${`${about}: ${text}`.slice(0, LONGEST_ENTRY)}\n`;
    try {
      if (this.#size > LARGEST_FILE) {
        renameSync(this.#file, `${this.#file}.old`);
        this.#size = 0;
      }
      appendFileSync(this.#file, entry);
      this.#size += entry.length;
    } catch (error) {
      this.onFault?.('The journal cannot be written', error); // the world goes on without it
    }
  }

  fault(about: string, error: unknown): void {
    this.note(about, error);
    this.onFault?.(about, error);
  }
}
