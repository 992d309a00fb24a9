import { startTimeout, stopTimer, type Timer } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { birds } from '../../anivent/slot.ts';

/** When the bird sets out, in ms: once there is a film; when it could not a moment ago; and after a film or a flight. */
const FIRST_FLIGHT = 10_000;
const NEXT_TRY = 60_000;
const [SHORTEST_REST, LONGEST_REST] = [300_000, 600_000];

/** Sends Kivo out with his banner, now and then. */
export class KivoFlights {
  readonly #mayOffer: () => boolean;
  readonly #onLaunch: () => void;
  #timer: Timer | undefined;
  #isFlying = false;

  constructor(mayOffer: () => boolean, onLaunch: () => void) {
    this.#mayOffer = mayOffer;
    this.#onLaunch = onLaunch;
  }

  isFlying(): boolean {
    return this.#isFlying;
  }

  /** There is a film: he comes soon, unless he is about to come anyway. */
  startSoon(): void {
    if (!this.#timer) this.#startIn(FIRST_FLIGHT);
  }

  /** He has just been there, or a film was seen. */
  rest(): void {
    this.#startIn(SHORTEST_REST + Math.random() * (LONGEST_REST - SHORTEST_REST));
  }

  restUnlessWaiting(): void {
    if (!this.#timer) this.rest();
  }

  stay(): void {
    stopTimer(this.#timer);
    this.#timer = undefined;
  }

  land(): void {
    this.#isFlying = false;
  }

  #startIn(delay: number): void {
    this.stay();
    this.#timer = startTimeout(() => this.#launch(), delay, pavrin.getGlobalPage());
  }

  #launch(): void {
    this.#timer = undefined;
    if (!birds.current?.allowAnivents() || !this.#mayOffer()) {
      this.#startIn(NEXT_TRY);
      return;
    }
    this.#isFlying = true;
    birds.current.launchAdKivo();
    this.#onLaunch();
  }
}
