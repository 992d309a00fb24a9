import type { TrackableFeature } from '../../../contract/codes/startUp.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { startTimeout, stopTimer, type Timer } from '../pages/timers.ts';
import { pavrin } from '../pavrin.ts';

/** Between two signs of life no more than this counts: the player may have gone to supper. */
const LONGEST_GAP = 60_000;
const FLUSH_PERIOD = 180_000;

/** Measures how long the player really uses each main feature, and tells the server the sums. */
export class FeatureUsageTracker {
  static #instance: FeatureUsageTracker | undefined;

  /** Milliseconds since the last flush. */
  #usage = new Map<TrackableFeature, number>();
  #current: TrackableFeature | undefined;
  /** What goes on when the current feature ends. */
  #suspended: TrackableFeature[] = [];
  #lastActivity = performance.now();
  #enabled = false;
  #listening = false;
  #flushTimer: Timer | undefined;

  static init(onSuccess: () => void): void {
    FeatureUsageTracker.#instance ??= new FeatureUsageTracker();
    FeatureUsageTracker.#instance.enableFUT();
    FeatureUsageTracker.#instance.startAutomaticServerFlushing();
    onSuccess();
  }

  static get(): FeatureUsageTracker {
    if (!FeatureUsageTracker.#instance) throw new Error('Trying to get FUT before it was initialized');
    return FeatureUsageTracker.#instance;
  }

  static isInitialized(): boolean {
    return FeatureUsageTracker.#instance !== undefined;
  }

  /** A feature takes the place of whatever went on. */
  startTracking(feature: TrackableFeature): void {
    if (!this.#enabled) return;
    this.ping();
    this.#current = feature;
    this.#suspended = [];
  }

  /** A feature opens on top of another, and will give way to it again. */
  pushTracking(feature: TrackableFeature): void {
    if (!this.#enabled) return;
    this.ping();
    if (this.#current !== undefined) this.#suspended.push(this.#current);
    this.#current = feature;
  }

  popTracking(): void {
    if (!this.#enabled) return;
    this.ping();
    this.#current = this.#suspended.pop();
  }

  /** The player has done something. */
  ping(): void {
    if (!this.#enabled) return;
    const now = performance.now();
    if (this.#current !== undefined) {
      this.#book(this.#current, Math.round(Math.min(now - this.#lastActivity, LONGEST_GAP)));
    }
    this.#lastActivity = now;
  }

  flushToServer(): void {
    if (!this.#enabled || this.#usage.size === 0) return;
    const sent = this.#usage;
    this.#usage = new Map();
    pavrin.getGlobalPage().pipeRequest(
      'fut.save',
      Object.fromEntries(sent),
      () => undefined,
      () => {
        for (const [feature, time] of sent) this.#book(feature, time); // goes out with a later flush
      },
    );
  }

  startAutomaticServerFlushing(): void {
    if (!this.#enabled) return;
    stopTimer(this.#flushTimer);
    const flush = () => {
      this.flushToServer();
      this.startAutomaticServerFlushing();
    };
    this.#flushTimer = startTimeout(flush, FLUSH_PERIOD, pavrin.getGlobalPage());
  }

  enableFUT(): void {
    this.#lastActivity = performance.now();
    this.#enabled = true;
    if (this.#listening) return;
    this.#listening = true;
    const events = BrowserSupport.get().hasTouch() ? ['touchstart'] : ['click', 'scroll', 'wheel'];
    const content = document.getElementById('pavrin_content');
    for (const event of events) {
      content?.addEventListener(event, () => this.ping(), { capture: true, passive: true });
    }
  }

  disableFUT(): void {
    console.log('Disabling FUT');
    this.#enabled = false;
    this.#current = undefined;
    this.#suspended = [];
    this.#usage.clear();
    stopTimer(this.#flushTimer);
  }

  #book(feature: TrackableFeature, time: number): void {
    if (time > 0) this.#usage.set(feature, (this.#usage.get(feature) ?? 0) + time);
  }
}
