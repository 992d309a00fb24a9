import type { ElementSet } from '../../../framework/dom/ElementSet.ts';

/** Notices when a clip that was in sight is scrolled away, or taken out of the page. */
export class ClipSight {
  readonly #onLost: () => void;
  #observer: IntersectionObserver | undefined;

  constructor(onLost: () => void) {
    this.#onLost = onLost;
  }

  watch($clip: ElementSet): void {
    const element = $clip.get();
    if (this.#observer || !element) return;
    let wasSeen = false; // a dialog that opens is still too small to be seen
    this.#observer = new IntersectionObserver((changes) => {
      const isSeen = changes.at(-1)?.isIntersecting ?? false;
      if (wasSeen && !isSeen) this.#onLost();
      wasSeen ||= isSeen;
    });
    this.#observer.observe(element);
  }

  end(): void {
    this.#observer?.disconnect();
    this.#observer = undefined;
  }
}
