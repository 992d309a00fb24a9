/** Counts down, and can be stopped: then the end moves on by as long as it stood. All in ms. */
export class GameClock {
  readonly #wholeTime: number;
  #end: number | undefined;
  #stoppedAt: number | undefined;

  constructor(wholeTime: number) {
    this.#wholeTime = wholeTime;
  }

  start(): void {
    this.#end = performance.now() + this.#wholeTime;
  }

  stop(): void {
    this.#stoppedAt ??= performance.now();
  }

  goOn(): void {
    if (this.#stoppedAt === undefined) return;
    this.add(performance.now() - this.#stoppedAt);
    this.#stoppedAt = undefined;
  }

  add(time: number): void {
    if (this.#end !== undefined) this.#end += time;
  }

  isRunning(): boolean {
    return this.#end !== undefined && this.#stoppedAt === undefined;
  }

  getTimeLeft(): number {
    if (this.#end === undefined) return this.#wholeTime;
    return Math.max(0, this.#end - (this.#stoppedAt ?? performance.now()));
  }
}
