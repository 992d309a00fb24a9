import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { lessMotion } from '../../framework/environment/lessMotion.ts';
import { template } from '../../framework/pages/template.ts';
import { startTimeout, stopTimer, type Timer, type TimerKeeper } from '../../framework/pages/timers.ts';
import { whenAnimationEnds } from '../../framework/util/motionEnd.ts';
import { onPress } from '../games/press.ts';

const getMoleTemplate$ = template('.dailyGiftGame-mole');

/** What looks out of a hole. */
export const MoleType = { TYPE_DIAMOND: 1, TYPE_CLOCK: 2, TYPE_BOMB: 3 } as const;
export type MoleType = (typeof MoleType)[keyof typeof MoleType];

const { TYPE_DIAMOND, TYPE_CLOCK } = MoleType;

/** The game to which a cell belongs. */
export interface MoleHost {
  /** Something was caught; the cell looks as before, and changes right after. */
  moleWasClicked(type: MoleType): void;
  /** What a caught bird leaves, such as "+3"; without it, it is a diamond. */
  readonly birdCaughtText?: string | undefined;
  /** They end with the game, whatever becomes of the page below. */
  readonly timers: TimerKeeper;
}

const BIRDS = 5;
const CAUGHT_TEXTS: Partial<Record<MoleType, string>> = { 2: '+5', 3: '-10' };
/** How long something still stands there that doesn't move, in ms. */
const STILL_CAUGHT = 1000;
const STILL_LEAVING = 250;

type State = 'hidden' | 'showing' | 'hiding';

/** A hole of the birdhouse, out of which something looks for a while. A press catches it, also while it leaves. */
export class DailyGiftGameMole {
  readonly #host: MoleHost;
  readonly #$element: ElementSet;
  readonly #isStill = lessMotion.matches || BrowserSupport.get().isDeviceEstimatedAsGfxSlow();
  #$item: ElementSet | undefined;
  #state: State = 'hidden';
  #type: MoleType | undefined;
  #isCaught = false;
  #onHide: (() => void) | undefined;
  #hiding: Timer | undefined;
  #stopWaiting: (() => void) | undefined;

  constructor(host: MoleHost, left: number, top: number) {
    this.#host = host;
    this.#$element = getMoleTemplate$().css({ left, top });
    onPress(this.#$element, () => this.#catch());
  }

  getContainer$(): ElementSet {
    return this.#$element;
  }

  isUnused(): boolean {
    return this.#state === 'hidden';
  }

  /** Shows something for `duration` ms; `onHide` follows once, as soon as it begins to leave. */
  show(type: MoleType, duration: number, onHide?: () => void): void {
    this.#state = 'showing';
    this.#type = type;
    this.#isCaught = false;
    this.#onHide = onHide;
    this.#$item?.remove();
    this.#$item = $new('span', `mole${type}`).toggleClass('bubbleIn-game', !this.#isStill);
    if (type === TYPE_DIAMOND) this.#$item.addClass(`diamondMole${Math.floor(BIRDS * Math.random()) + 1}`);
    this.#$element.prepend(this.#$item);
    this.#hiding = startTimeout(() => this.hide(false), duration, this.#host.timers);
  }

  hide(caught: boolean): void {
    stopTimer(this.#hiding);
    if (this.#state === 'hidden' || !this.#$item) return;
    this.#stopWaiting?.(); // it was leaving, and is caught now
    this.#state = 'hiding';
    this.#$item.removeClass('bubbleIn-game zoomOut-game');
    if (this.#isStill) {
      const leaving = startTimeout(() => this.#free(), caught ? STILL_CAUGHT : STILL_LEAVING, this.#host.timers);
      this.#stopWaiting = () => stopTimer(leaving);
    } else {
      this.#$item.addClass(caught ? 'anim-effect-fade' : 'zoomOut-game');
      this.#stopWaiting = whenAnimationEnds(this.#$item, () => this.#free());
    }
    const onHide = this.#onHide;
    this.#onHide = undefined;
    onHide?.();
  }

  #catch(): void {
    const type = this.#type;
    if (this.#state === 'hidden' || this.#isCaught || type === undefined) return;
    this.#host.moleWasClicked(type);
    const text = type === TYPE_DIAMOND ? this.#host.birdCaughtText : CAUGHT_TEXTS[type];
    this.#$item
      ?.addClass('caught')
      .toggleClass('petgame2_mole', type === TYPE_DIAMOND && text !== undefined)
      .toggleClass('won', type === TYPE_CLOCK)
      .text(text ?? '');
    this.#isCaught = true;
    this.hide(true);
  }

  #free(): void {
    this.#stopWaiting = undefined;
    this.#$item?.remove();
    this.#$item = undefined;
    this.#state = 'hidden';
    this.#type = undefined;
  }
}
