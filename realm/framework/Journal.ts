import { appendFileSync } from 'node:fs';

/** What clients report and what goes wrong in the realm, a line each, for whoever looks into it later. */
export class Journal {
  /** Hears of faults of the realm itself: whoever runs it should see them at once. */
  onFault: ((about: string, error: unknown) => void) | undefined;
  readonly #file: string;

  constructor(file: string) {
    this.#file = file;
  }

  note(about: string, details: unknown): void {
    const text = details instanceof Error ? (details.stack ?? details.message) : JSON.stringify(details);
    try {
      appendFileSync(this.#file, `${new Date().toISOString()} ${about}: ${text}\n`);
    } catch (error) {
      this.onFault?.('The journal cannot be written', error); // the world goes on without it
    }
  }

  fault(about: string, error: unknown): void {
    this.note(about, error);
    this.onFault?.(about, error);
  }
}
