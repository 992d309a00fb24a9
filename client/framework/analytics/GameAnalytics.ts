import type { GAEvent } from './GAEvent.ts';

/**
 * The one place where features mark steps for analytics. It is switched off: players are children, so nothing is
 * recorded, nothing leaves the device, and an event stays as if it had never been marked.
 */
export class GameAnalytics {
  static #instance: GameAnalytics | undefined;

  static get(): GameAnalytics {
    GameAnalytics.#instance ??= new GameAnalytics();
    return GameAnalytics.#instance;
  }

  init(_userId: string, _sessionId: string, _realmName: string): void {
    return;
  }

  track(_event: GAEvent, _addition?: string): void {
    return;
  }
}
