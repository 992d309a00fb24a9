import { type LevelRewardRecord, LevelRewardType } from '../../../contract/accounts.ts';
import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import { readLevelRewardBits } from '../../../contract/levelRewardBits.ts';
import { ClientContext } from '../accounts/ClientContext.ts';
import { consent } from '../../screens/consent/slot.ts';
import { AssetLoader } from '../../framework/assets/AssetLoader.ts';
import type { Elements, ElementSet } from '../../framework/dom/ElementSet.ts';
import { build } from '../../framework/start/build.ts';
import { lookBook } from '../../screens/lookbook/slot.ts';
import { pilus } from '../../screens/pilus/slot.ts';
import { LevelReward } from './LevelReward.ts';
import { type Background, LevelRewardDecorateView } from './LevelRewardDecorateView.ts';
import { LevelRewardOverlay } from './LevelRewardOverlay.ts';
import { createLevelRewardPicture } from './levelRewardPicture.ts';
import { tintedPictures } from './tintedPictures.ts';

/** Follows a reward: won, used, lost. */
export interface LevelRewardView {
  update(): void;
}

const { TESKU_LITE_LOCKED, REWARD_FENBY_EXTRA_TREATS } = LevelRewardId;
const LOOK_BOOK_PAGES: readonly number[] = [
  LevelRewardId.REWARD_LOOKBOOK_PAGES_1,
  LevelRewardId.REWARD_LOOKBOOK_PAGES_2,
  LevelRewardId.REWARD_LOOKBOOK_PAGES_3,
];
const MORE_PAGES = 3;
const MORE_TREATS = 5;

/** Developers own all of these, or none. */
const HIGHEST_FORCED = 200;
const FORCED_STATE_KEY = 'rewardState';

/** Consent opens what a player in the restricted state may not do. */
const CONSENT_LUMT = 2926;

/**
 * Knows what the player's levels have brought. A feature that opens with a level asks before it acts:
 *
 *     if (LevelRewardController.get().eatsClick(button, LevelRewardId.REWARD_BUY_GIFTS)) return;
 *
 * and has its button decorated, so that a padlock shows the level that opens it.
 */
export class LevelRewardController {
  static #instance: LevelRewardController | undefined;

  readonly #rewards: ReadonlyMap<number, LevelReward>;
  readonly #owned: Set<number>;
  /** Won in this run and not used since: these buttons draw the eye. */
  readonly #recent = new Set<number>();
  readonly #views = new Map<number, Set<LevelRewardView>>();

  /** Begins anew with what the server says at log-in. */
  static init(levelRewards: readonly LevelRewardRecord[], levelRewardBits: string, isTeskuLite: boolean): void {
    for (const producer of tintedPictures) AssetLoader.get().registerProducer(producer);
    LevelRewardController.#instance = new LevelRewardController(levelRewards, levelRewardBits, isTeskuLite);
  }

  static get(): LevelRewardController {
    if (!LevelRewardController.#instance) throw new Error('LevelRewardController.get was called before .init');
    return LevelRewardController.#instance;
  }

  private constructor(levelRewards: readonly LevelRewardRecord[], levelRewardBits: string, isTeskuLite: boolean) {
    this.#rewards = new Map(levelRewards.map((record) => [record.id, new LevelReward(record)]));
    this.#owned = readLevelRewardBits(levelRewardBits);
    if (isTeskuLite) this.#owned.delete(TESKU_LITE_LOCKED);
    else this.#owned.add(TESKU_LITE_LOCKED);
    const forced = sessionStorage.getItem(FORCED_STATE_KEY);
    if (forced && Number(forced) !== 0) this.updateAll(Number(forced) > 0 ? 1 : -1);
  }

  // What the player has

  getLevelReward(id: number): LevelReward | undefined {
    return this.#rewards.get(id);
  }

  /** Most features are there for everybody; sapphires are spent, so nobody ever has them. */
  hasLevelReward(id: number): boolean {
    return this.hasLevelRewardIgnoreTeskuplus(id) || (this.#rewards.get(id)?.isForEverybody() ?? false);
  }

  /** Whether a level has already brought this very reward. */
  hasLevelRewardIgnoreTeskuplus(id: number): boolean {
    return this.#owned.has(id) && this.#rewards.get(id)?.getType() !== LevelRewardType.SAPPHIRES;
  }

  hasRecentlyUnlocked(id: number): boolean {
    return this.#recent.has(id);
  }

  /** Takes in what a level has brought. Something that was there before is not new again. */
  unlockLevelReward(id: number): void {
    if (id < 0 || this.hasLevelRewardIgnoreTeskuplus(id)) return;
    this.#takeIn(id);
    this.#owned.add(id);
    this.#recent.add(id);
    this.#update(id);
  }

  #takeIn(id: number): void {
    const reward = this.#rewards.get(id);
    if (reward?.getType() === LevelRewardType.PILU) {
      pilus.current?.addPilu(reward.getPiluId() ?? 0);
    } else if (LOOK_BOOK_PAGES.includes(id)) {
      lookBook.current?.addLookBookPages(MORE_PAGES);
    } else if (id === REWARD_FENBY_EXTRA_TREATS) {
      const clientData = ClientContext.get().getClientData();
      clientData?.incrementTreatsTotal(MORE_TREATS);
      clientData?.incrementTreatsAvailable(MORE_TREATS);
    }
  }

  /** The player's account may no longer do everything. */
  lockTeskuLite(): void {
    this.#owned.delete(TESKU_LITE_LOCKED);
    this.#recent.delete(TESKU_LITE_LOCKED);
    this.#update(TESKU_LITE_LOCKED);
  }

  /** For developers: all rewards owned (0), owned and new (above 0) or locked (below 0). */
  updateAll(mode: number): void {
    for (let id = 1; id <= HIGHEST_FORCED; id++) {
      if (mode >= 0) this.#owned.add(id);
      else this.#owned.delete(id);
      if (mode > 0) this.#recent.add(id);
      else this.#recent.delete(id);
    }
    for (const id of this.#views.keys()) this.#update(id);
  }

  // Buttons

  /** Decorates an element as things stand now. See `decorateElementView`. */
  decorateElement(
    element: Elements,
    id: number | undefined,
    backgroundImageUrl?: string | readonly string[] | null,
    backgroundElement?: Elements | readonly Elements[] | null,
  ): void {
    this.#decorate(element, id, backgroundImageUrl, backgroundElement);
  }

  /**
   * Decorates an element for as long as it is shown; close the view when it goes. Where the element's background is
   * drawn by a style sheet, its address (and the element that carries it, if that is another) lets old web views grey it.
   */
  decorateElementView(
    element: Elements,
    id: number | undefined,
    backgroundImageUrl?: string | readonly string[] | null,
    backgroundElement?: Elements | readonly Elements[] | null,
  ): LevelRewardDecorateView {
    const view = this.#decorate(element, id, backgroundImageUrl, backgroundElement);
    this.addView(view.getLevelRewardId(), view);
    return view;
  }

  #decorate(
    element: Elements,
    id: number | undefined,
    paths?: string | readonly string[] | null,
    carriers?: Elements | readonly Elements[] | null,
  ): LevelRewardDecorateView {
    if (id === undefined) throw new Error('Undefined levelRewardId');
    const backgrounds: readonly Background[] =
      typeof paths === 'string'
        ? [[paths, (carriers as Elements) ?? element]]
        : (paths ?? []).map((path, i) => [path, (carriers as readonly Elements[])[i]]);
    return new LevelRewardDecorateView(this, element, id, backgrounds);
  }

  /** True when the tap must be ignored: what it would do is still locked, and the player is told what opens it. */
  eatsClick(_element: Elements, id: number): boolean {
    if (!this.hasLevelReward(id)) {
      this.showLevelRewardOverlay(id);
      return true;
    }
    if (this.#recent.delete(id)) this.#update(id);
    return false;
  }

  /** Tells what a reward is. In the restricted state it is the way out of it. */
  showLevelRewardOverlay(id: number, onClose?: () => void): void {
    const reward = this.#rewards.get(id);
    if (id === TESKU_LITE_LOCKED) consent.current?.openTeskuLiteOverlay(CONSENT_LUMT, true);
    else if (reward) new LevelRewardOverlay(this, reward, onClose);
    else console.log(`You do not have this reward yet (${id})`);
  }

  addView(id: number, view: LevelRewardView): void {
    const views = this.#views.get(id) ?? new Set<LevelRewardView>();
    this.#views.set(id, views);
    views.add(view);
  }

  removeView(view: LevelRewardView & Pick<LevelRewardDecorateView, 'getLevelRewardId'>): void {
    const id = view.getLevelRewardId();
    if (!this.#views.get(id)?.delete(view) && build.isDebugTarget) window.alert(`Unfound levelreward view: ${id}`);
  }

  #update(id: number): void {
    for (const view of this.#views.get(id) ?? []) view.update();
  }

  // Pictures

  /** The reward as a picture, with a padlock unless `noDecorate`. */
  createLevelRewardImageElement$(id: number, noDecorate = false): ElementSet | null {
    const reward = this.#rewards.get(id);
    const picture = reward && createLevelRewardPicture(reward);
    if (!picture) return null;
    if (!noDecorate) this.decorateElement(picture.element, id, picture.address);
    return picture.element;
  }
}
