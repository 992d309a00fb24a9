/** The realm's time. It can be moved, so that nobody has to wait for tomorrow's egg to see it. */
export class Clock {
  /** Milliseconds ahead of the machine. */
  ahead = 0;

  /** Unix ms. */
  now(): number {
    return Date.now() + this.ahead;
  }

  /** Unix seconds, as records hold them. */
  seconds(): number {
    return Math.floor(this.now() / 1000);
  }
}
