const MODULUS = 0x80000000;
const MULTIPLIER = 1103515245;
const INCREMENT = 12345;

/**
 * Numbers that look random and are the same on every client for the same seed.
 * Product and sum are rounded as doubles on purpose: exact whole numbers would draw another room.
 */
export class RNG {
  #state: number;

  /** Without a seed, or with 0, it starts anywhere. */
  constructor(seed?: number) {
    this.#state = seed || Math.floor(Math.random() * (MODULUS - 1));
  }

  /** 0 to 2147483647. */
  nextInt(): number {
    this.#state = (this.#state * MULTIPLIER + INCREMENT) % MODULUS;
    return this.#state;
  }

  /** From `start` up to but not including `end`. */
  nextRange(start: number, end: number): number {
    return start + Math.floor((this.nextInt() / MODULUS) * (end - start));
  }
}
