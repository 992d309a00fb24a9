import { AssetLoader } from '../../framework/assets/AssetLoader.ts';
import { $, type Elements } from '../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import type { LevelRewardController } from './LevelRewardController.ts';

/** Switched on by developers, to see what web views show that cannot tint. */
const NO_FILTER_KEY = 'noCssFilter';

const canTint = (): boolean => BrowserSupport.get().isCssFiltersSupported() && !sessionStorage.getItem(NO_FILTER_KEY);

/** The address of a background that the style sheet draws, and the element that carries it. */
export type Background = [path: string, carrier: Elements];

/** Shows on an element what stands between the player and a reward: a padlock with its level, an open one, or nothing. */
export class LevelRewardDecorateView {
  readonly #rewards: LevelRewardController;
  readonly #$element: Elements;
  readonly #rewardId: number;
  readonly #backgrounds: readonly Background[];

  constructor(
    rewards: LevelRewardController,
    element: Elements,
    rewardId: number,
    backgrounds: readonly Background[] = [],
  ) {
    this.#rewards = rewards;
    this.#$element = element;
    this.#rewardId = rewardId;
    this.#backgrounds = backgrounds;
    this.update();
  }

  getLevelRewardId(): number {
    return this.#rewardId;
  }

  update(): void {
    const owned = this.#rewards.hasLevelReward(this.#rewardId);
    const reward = this.#rewards.getLevelReward(this.#rewardId);
    if (!owned && !reward) return;
    $(this.#$element)
      .toggleClass('levelreward-locked', !owned)
      .toggleClass('levelreward-unlocked', owned && this.#rewards.hasRecentlyUnlocked(this.#rewardId))
      .attr('data-level', owned ? null : (reward?.getPadlockText() ?? ''));
    this.#tint(!owned);
  }

  closeView(): void {
    this.#rewards.removeView(this);
  }

  #tint(grey: boolean): void {
    if (canTint() || this.#backgrounds.length === 0) {
      const filter = grey ? 'grayscale(100%)' : '';
      $(this.#$element).css({ filter, '-webkit-filter': filter });
      return;
    }
    for (const [path, carrier] of this.#backgrounds) {
      if (grey) this.#showGreyCopy(path, carrier);
      else $(carrier).css('background-image', '');
    }
  }

  #showGreyCopy(path: string, carrier: Elements): void {
    const show = (image: HTMLImageElement | false, address: string) => {
      if (!image || this.#rewards.hasLevelReward(this.#rewardId)) return; // unlocked while it loaded
      $(carrier).css('background-image', cssAddress(address));
    };
    AssetLoader.get().loadImage(`!gray?url=${path}`, show, show);
  }
}
