import { ClientContext } from '../players/accounts/ClientContext.ts';
import { topbar, type Topbar } from '../screens/topbar/slot.ts';

/**
 * Counts diamonds and points as the top bar does: it begins with the totals of the session record, and what is won climbs
 * to its target when the test lets it.
 */
export class FakeTopbar {
  diamonds = 0;
  points = 0;
  #targetDiamonds = 0;
  #targetPoints = 0;
  #onCounted: (() => void)[] = [];
  /** On phones: the row of counters is down. */
  isDown = false;
  #rollsDown: (() => void)[] = [];

  static start(): FakeTopbar {
    const bar = new FakeTopbar();
    const clientData = ClientContext.get().getClientData();
    bar.diamonds = bar.#targetDiamonds = clientData?.getCurrency() ?? 0;
    topbar.current = new Proxy(bar, {
      get(target, name) {
        const method = (target as unknown as Record<PropertyKey, unknown>)[name];
        return typeof method === 'function' ? (method.bind(target) as unknown) : () => undefined;
      },
    }) as unknown as Topbar;
    return bar;
  }

  count(): void {
    this.diamonds = this.#targetDiamonds;
    this.points = this.#targetPoints;
    for (const callback of this.#onCounted.splice(0)) callback();
  }

  rollDown(): void {
    this.isDown = true;
    for (const callback of this.#rollsDown.splice(0)) callback();
  }

  floatingTopbarIsOpen(): boolean {
    return this.isDown;
  }

  openFloatingTopbar = (onOpen: () => void): unknown => this.#rollsDown.push(onOpen);
  clientDataAddDiamonds(diamonds: number): void {
    this.#targetDiamonds += diamonds;
  }

  clientDataAddPoints(points: number): void {
    this.#targetPoints += points;
  }

  _addOnEndPointsUpdatingCallback = (callback: () => void): void => void this.#onCounted.push(callback);

  clientDataSubtractDiamonds = (diamonds: number, _error: boolean, onDone?: () => void): void => {
    this.#targetDiamonds -= diamonds;
    if (diamonds > this.diamonds) return;
    this.diamonds -= diamonds;
    onDone?.();
  };
}
