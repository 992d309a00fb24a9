import { MoleType } from './DailyGiftGameMole.ts';

const { TYPE_DIAMOND, TYPE_CLOCK, TYPE_BOMB } = MoleType;

/** Where the waves go. What finds no free hole stays away. */
export interface Holes {
  showSomewhere(type: MoleType, life: number): void;
  showEverywhere(type: MoleType, life: number): void;
}

/** Seconds of play: before them there are no clocks, no bombs, no full house. */
const FIRST_CLOCK = 11;
const FIRST_BOMB = 17;
const FIRST_FULL_HOUSE = 30;

/** How long things stay, in ms. */
interface Lives {
  bird: number;
  clock: number;
  bomb: number;
}

/** Sends birds, clocks and bombs: ever more, ever faster, and now and then the whole house full. */
export class BirdWaves {
  readonly #holes: Holes;
  /** Twice as many seconds as there are clocks. */
  readonly #clocksFade: number;
  #next = 0;
  /** The house will be full after this pause. */
  #isBonusDue = false;

  constructor(holes: Holes, clocksFade: number) {
    this.#holes = holes;
    this.#clocksFade = clocksFade;
  }

  /** Called a few times a second, with the seconds played; `now` in ms. */
  step(seconds: number, now: number): void {
    if (now < this.#next) return;
    this.#next = now + 1400 - 4 * seconds;
    const bird = Math.max(Math.round(500 * Math.random()) + 2800 - 13 * seconds, 1000);
    const lives: Lives = { bird, clock: Math.max((bird * 2) / 3, 800), bomb: Math.max((bird * 6) / 5, 1100) };
    const things = Math.min(Math.ceil(((6 + seconds) / 14) * Math.random()), 3);

    if (this.#isBonusDue) {
      this.#isBonusDue = false;
      this.#fillHouse(lives);
      this.#next = now + lives.bomb;
    } else if (seconds > FIRST_FULL_HOUSE && Math.random() < 0.1) {
      this.#isBonusDue = true;
      this.#next = now + lives.bomb;
    }
    for (let i = 0; i < things; i++) this.#showOne(seconds, lives);
  }

  /** Mostly birds with one bomb among them, sometimes bombs with one thing worth finding. */
  #fillHouse({ bird, clock, bomb }: Lives): void {
    const holes = this.#holes;
    if (Math.random() < 0.7) {
      holes.showSomewhere(TYPE_BOMB, bomb);
      holes.showEverywhere(TYPE_DIAMOND, clock);
      return;
    }
    if (Math.random() < 0.5) holes.showSomewhere(TYPE_CLOCK, clock);
    else holes.showSomewhere(TYPE_DIAMOND, bird);
    holes.showEverywhere(TYPE_BOMB, bomb);
  }

  #showOne(seconds: number, { bird, clock, bomb }: Lives): void {
    const kind = Math.ceil(6 * Math.random());
    const clockChance = 0.5 - seconds / this.#clocksFade;
    if (kind === 2 && seconds >= FIRST_CLOCK && Math.random() <= clockChance) {
      this.#holes.showSomewhere(TYPE_CLOCK, clock);
    } else if (kind === 3 && seconds >= FIRST_BOMB) {
      this.#holes.showSomewhere(TYPE_BOMB, bomb);
    } else {
      this.#holes.showSomewhere(TYPE_DIAMOND, bird);
    }
  }
}
