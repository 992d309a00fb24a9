/** A clip that may have a player. */
export interface Unloadable {
  unloadYoutube(): void;
}

/** Sees to it that one clip plays at a time in the whole client. */
export class YoutubeManager {
  static #instance: YoutubeManager | undefined;

  #loaded: Unloadable | undefined;

  static get(): YoutubeManager {
    YoutubeManager.#instance ??= new YoutubeManager();
    return YoutubeManager.#instance;
  }

  /** A player is ready: the one before it goes. */
  notifyYoutubeLoaded(controller: Unloadable): void {
    this.unloadPreviousYoutube(controller);
    this.#loaded = controller;
  }

  unloadPreviousYoutube(except?: Unloadable): void {
    if (this.#loaded === except) return;
    this.#loaded?.unloadYoutube();
    this.#loaded = undefined;
  }

  /** The page with that clip has gone, and its player with it. */
  notifyPageChange(): void {
    this.#loaded = undefined;
  }
}
