import type { ClientData } from '../../players/accounts/ClientData.ts';
import { AudioClip } from '../../framework/audio/AudioClip.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { part } from '../../framework/pages/template.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import type { Level } from '../../players/levels/Level.ts';
import { CountingFigure } from './CountingFigure.ts';
import { type Flight, flyGain, type Gain } from './flyGain.ts';
import { LevelMeter } from './LevelMeter.ts';

/** Times in ms. */
const SWELLS = 3000;
const LEVEL_PULSE = 1500;
const BETWEEN_BATCHES = 300;
const GEM_STANDS = 500;
/** Diamonds and sapphires with more digits between them are written smaller, or the creatures would have no room. */
const ROOMY_DIGITS = 8;
/** Batches after the first are smaller, so that the first one is what the eye catches. */
const LATER_BATCH = 0.6;

/** Timers of the bar outlive the page. */
const later = (action: () => void, delay: number) => startTimeout(action, delay, pavrin.getGlobalPage());

/** A currency: its figure, how it counts, and how its gains fly. */
interface Currency {
  $figure: ElementSet;
  figure: CountingFigure;
  flight: Flight;
}

/**
 * Points, diamonds and sapphires before the player's eyes. What is won flies in and is counted up, what is spent makes
 * its figure swell; in the end the figures always show what the session record says.
 */
export abstract class Counters {
  protected readonly $bar: ElementSet;
  readonly #player: ClientData;
  readonly #meter: LevelMeter;
  readonly #points: CountingFigure;
  readonly #diamonds: Currency;
  readonly #sapphires: Currency;
  /** Figures that swell. */
  #swelling = 0;

  protected constructor($bar: ElementSet, player: ClientData) {
    this.$bar = $bar;
    this.#player = player;
    const $pointBar = part($bar, '.pointBar');
    this.#meter = new LevelMeter($pointBar, player);
    const onEnd = () => this.closeSoon();
    this.#points = new CountingFigure((points) => this.#meter.draw(points), AudioClip.AUDIOCLIP_POINTS_GET, onEnd);
    const $currencies = part($bar, '.currencyBar');
    const draw = ($figure: ElementSet, shown: number) => {
      $figure.text(shown);
      const digits = [...$currencies.find('.number')].map((figure) => figure.textContent).join('').length;
      $currencies.toggleClass('manyDigits', digits > ROOMY_DIGITS);
    };
    const makeCurrency = (name: string, icon: string, delay: number): Currency => {
      const $figure = part($bar, name);
      return {
        $figure,
        figure: new CountingFigure((shown) => draw($figure, shown), AudioClip.AUDIOCLIP_DIAMONDS_GET, onEnd),
        flight: { classes: `icon ${icon}`, $goal: $figure, delay, isCentred: true },
      };
    };
    this.#diamonds = makeCurrency('.currencyBar-currency', 'icon-diamond', GEM_STANDS);
    this.#sapphires = makeCurrency('.currencyBar-sapphires', 'icon-sapphire', 0);
    this.#diamonds.figure.show(player.getCurrency());
    this.#sapphires.figure.show(player.getSapphires());
    this.drawLevel();
  }

  /** Something has been counted, or has stopped swelling. */
  protected abstract closeSoon(): void;

  protected isBusy(): boolean {
    const figures = [this.#points, this.#diamonds.figure, this.#sapphires.figure];
    return this.#swelling > 0 || figures.some((figure) => figure.isBusy());
  }

  /** Draws the eye to a figure that has changed. */
  protected swell($figure: ElementSet, className: string, onDone?: () => void): void {
    this.#swelling++;
    $figure.addClass(className);
    later(() => {
      this.#swelling--;
      $figure.removeClass(className);
      onDone?.();
      this.closeSoon();
    }, SWELLS);
  }

  /** The level of the session record, without a count. */
  protected drawLevel(level = this.#player.getCurrentLevel()): void {
    this.#meter.setLevel(level);
    this.#points.show(this.#player.getPoints() - level.getRequiredPoints());
  }

  protected redrawCurrencies(): void {
    for (const { figure } of [this.#diamonds, this.#sapphires]) figure.redraw();
  }

  // What is won

  clientDataAddPoints(points: number, x?: number, y?: number, duration?: number): void {
    this.#points.raise(points);
    if (x === undefined || y === undefined) {
      this.#points.count();
      return;
    }
    const $goal = part(this.$bar, '.pointBar .bar');
    const flight = { classes: 'pointBar-flyingPoints icon icon-level', $goal, delay: 0, isCentred: false };
    this.#fly(this.#points, { amount: points, x, y, duration }, flight);
    AudioClip.AUDIOCLIP_POINTS_APPEAR.play();
  }

  clientDataAddDiamonds(diamonds: number, x?: number, y?: number, duration?: number): void {
    this.#add(this.#diamonds, diamonds, x, y, duration);
  }

  clientDataAddSapphires(sapphires: number, x?: number, y?: number, duration?: number): void {
    this.#add(this.#sapphires, sapphires, x, y, duration);
  }

  clientDataAddAniventSeparatedCurrency(
    diamonds: number,
    x: number,
    y: number,
    batches: number,
    duration?: number,
  ): void {
    const first = Math.floor(diamonds / (1 + (batches - 1) * LATER_BATCH));
    let left = diamonds;
    for (let i = 0; i < batches; i++) {
      const isLast = i > 0 && i === batches - 1;
      const batch = isLast ? left : Math.floor(i === 0 ? first : first * LATER_BATCH);
      left -= batch;
      later(() => this.clientDataAddDiamonds(batch, x, y, duration), i * BETWEEN_BATCHES);
    }
  }

  #add({ figure, flight }: Currency, amount: number, x = 0, y = 0, duration?: number): void {
    figure.raise(amount);
    if (x > 0 && y > 0) this.#fly(figure, { amount, x, y, duration }, flight);
    else figure.count();
    AudioClip.AUDIOCLIP_DIAMONDS_APPEAR.play();
  }

  #fly(figure: CountingFigure, gain: Gain, flight: Flight): void {
    figure.expectFlight();
    flyGain(gain, flight, () => figure.count());
  }

  // What is spent

  clientDataSubtractDiamonds(diamonds: number, _error: boolean, onDone?: () => void): void {
    this.#spend(this.#diamonds, diamonds, onDone);
  }

  clientDataSubtractSapphires(sapphires: number, _error: boolean, onDone?: () => void): void {
    this.#spend(this.#sapphires, sapphires, onDone);
  }

  #spend({ figure, $figure }: Currency, amount: number, onDone?: () => void): void {
    if (!figure.spend(amount)) return;
    this.swell($figure, 'pulse', onDone);
    AudioClip.AUDIOCLIP_DIAMONDS_SPEND.play();
  }

  // Points and levels

  sanityCheckTargetPoints(totalPoints: number): void {
    this.#points.startAt(totalPoints - this.#player.getLevelByPoints(totalPoints).getRequiredPoints());
  }

  adjustPoints(pointsIntoLevel: number): void {
    this.#points.show(pointsIntoLevel);
  }

  pointsSanityCheck(): void {
    const onError = () => console.log('error while doing points sanity check ');
    const onSuccess = (_handle: string, { points }: { points: number }) => {
      this.#player.adjustPointsFromServer(points, true);
    };
    pavrin.getGlobalPage().pipeRequest('account.points.check', {}, onSuccess, onError);
  }

  _addOnEndPointsUpdatingCallback(callback: () => void): void {
    this.#points.whenCounted(callback);
  }

  /** First the old level fills up; then the new one begins from nothing. */
  onLevelUp(level: Level): void {
    this.#points.whenCounted(() => {
      const $pointBar = part(this.$bar, '.pointBar');
      const pulse = LayoutTarget.w320.isActive() ? 'smallPulse' : 'pulse';
      $pointBar.addClass(pulse);
      later(() => $pointBar.removeClass(pulse), LEVEL_PULSE);
      this.#meter.setLevel(level);
      this.#points.show(0);
      this.clientDataAddPoints(this.#player.getPoints() - level.getRequiredPoints());
    });
  }
}
