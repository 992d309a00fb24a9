import { AudioClip } from '../../framework/audio/AudioClip.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { part, template } from '../../framework/pages/template.ts';
import { TimerGroup } from '../../framework/pages/TimerGroup.ts';
import { startInterval } from '../../framework/pages/timers.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import { BirdWaves } from './BirdWaves.ts';
import { DailyGiftGameMole, type MoleHost, MoleType } from './DailyGiftGameMole.ts';
import { cellPlaces } from './grid.ts';
import { ScoreBoard } from '../games/ScoreBoard.ts';
import { TipBubble } from './TipBubble.ts';

const { TYPE_DIAMOND, TYPE_CLOCK } = MoleType;

export const getDailyGiftGameClone$ = template('.dailyGiftGame-overlay');

const TICK = 250;
const DAY = 86_400_000;
const CLOCK_GAIN = 5000;
const BOMB_LOSS = 10_000;
/** What the first clock is worth, beside which the game begins. */
const FIRST_CLOCK_GAIN = 5999;
const TRIES = 20;
/** Beside these the bubble neither leaves the screen nor covers score and clock. */
const FIRST_CELLS = [4, 5, 7, 8] as const;
const CLOCK_TIP = 1664;

/** In what the games in the birdhouse differ. */
export interface BirdhouseRules {
  /** In ms. */
  gameTime: number;
  /** Twice as many seconds as there are clocks. */
  clocksFade: number;
  pointsPerBird(): number;
  /** What a caught bird leaves; a diamond where this is missing. */
  birdCaughtText?: string;
  /** What the score counts, by the name of its icon. */
  counted: string;
  /** Said of the first bird. */
  birdTip: TextId;
  onScore?(score: number): void;
  onStart(): void;
  /** The time is up, once. What still looks out can be caught. */
  onEnd(): void;
}

/**
 * The game in the birdhouse: a first bird and a first clock show how it goes, then the time runs. Whoever opens it lays
 * `$element` into an overlay, calls `begin`, and `stop` when that closes.
 */
export class BirdhouseGame implements MoleHost {
  readonly $element: ElementSet = getDailyGiftGameClone$();
  readonly birdCaughtText: string | undefined;
  readonly timers = new TimerGroup();
  readonly #rules: BirdhouseRules;
  readonly #board: ScoreBoard;
  readonly #cells: DailyGiftGameMole[];
  readonly #waves: BirdWaves;
  readonly #tip = new TipBubble();
  #score = 0;
  /** In ms; there is no end before the beginning. */
  #startTime = 0;
  #endTime: number | undefined;
  #hasEnded = false;
  #nextSound = 0;

  constructor(rules: BirdhouseRules) {
    this.#rules = rules;
    this.birdCaughtText = rules.birdCaughtText;
    this.#board = new ScoreBoard(rules.counted);
    this.#waves = new BirdWaves(
      {
        showSomewhere: (type, life) => this.#showSomewhere(type, life),
        showEverywhere: (type, life) => this.#freeCells().forEach((cell) => cell.show(type, life)),
      },
      rules.clocksFade,
    );
    const $house = part(this.$element, '.dailyGiftGame-birdhouse').append(this.#board.$element);
    this.#cells = cellPlaces().map(([left, top]) => new DailyGiftGameMole(this, left, top));
    for (const cell of this.#cells) $house.append(cell.getContainer$());
    $house.append(this.#tip.$element);
    this.#show();
  }

  getScore(): number {
    return this.#score;
  }

  /** The first bird waits for as long as it takes, and so does the first clock. */
  begin(): void {
    const places = cellPlaces();
    const first = FIRST_CELLS[Math.floor(FIRST_CELLS.length * Math.random())] ?? FIRST_CELLS[0];
    const others = FIRST_CELLS.filter((cell) => cell !== first);
    const second = others[Math.floor(others.length * Math.random())] ?? FIRST_CELLS[1];
    this.#tip.show(places[first] ?? [0, 0], this.#rules.birdTip);
    this.#cells[first]?.show(TYPE_DIAMOND, DAY, () => {
      this.#show();
      this.#tip.hide(() => this.#tip.show(places[second] ?? [0, 0], CLOCK_TIP));
      this.#cells[second]?.show(TYPE_CLOCK, DAY, () => {
        this.#tip.remove();
        this.#start();
      });
    });
  }

  stop(): void {
    this.timers.endTimers();
  }

  moleWasClicked(type: MoleType): void {
    if (type === TYPE_DIAMOND) {
      this.#score += this.#rules.pointsPerBird();
      const sounds = AudioClip.AUDIOCLIP_GAME_DIAMONDS;
      sounds[this.#nextSound++ % sounds.length]?.play();
      this.#rules.onScore?.(this.#score);
    } else if (type === TYPE_CLOCK) {
      this.#move(CLOCK_GAIN);
      AudioClip.AUDIOCLIP_GAME_CLOCK.play();
    } else {
      this.#move(-BOMB_LOSS);
      AudioClip.AUDIOCLIP_GAME_BOMB.play();
    }
  }

  /** Before the game has begun there is no end to be moved. */
  #move(ms: number): void {
    if (this.#endTime !== undefined) this.#endTime += ms;
  }

  #start(): void {
    this.#rules.onStart();
    this.#startTime = performance.now();
    this.#endTime = this.#startTime + this.#rules.gameTime + FIRST_CLOCK_GAIN;
    startInterval(() => this.#tick(), TICK, this.timers);
  }

  #tick(): void {
    this.#show();
    const now = performance.now();
    const played = Math.round((now - this.#startTime) / 1000);
    if (Math.round(this.#timeLeft() / 1000) > 0) this.#waves.step(played, now);
  }

  #timeLeft(): number {
    return this.#endTime === undefined ? this.#rules.gameTime : Math.max(0, this.#endTime - performance.now());
  }

  #show(): void {
    const left = this.#timeLeft();
    this.#board.show(this.#score, left);
    if (left > 0 || this.#hasEnded) return;
    this.#hasEnded = true;
    AudioClip.AUDIOCLIP_DAILY_GIFT_GOLDEN_EGG.play();
    this.#rules.onEnd();
  }

  #freeCells(): DailyGiftGameMole[] {
    return this.#cells.filter((cell) => cell.isUnused());
  }

  #showSomewhere(type: MoleType, life: number): void {
    for (let i = 0; i < TRIES; i++) {
      const cell = this.#cells[Math.floor(this.#cells.length * Math.random())];
      if (!cell?.isUnused()) continue;
      cell.show(type, life);
      return;
    }
  }
}
