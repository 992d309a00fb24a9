/*
 * Lists the player's creatures as live tiles, followed by a locked picture for each type whose
 * level reward is not yet granted. It registers with the collection, so a creature won while the
 * list is open appears at once. Live tiles are refreshed by the store's update job as long as they
 * are views of their creature, so whoever opens the list must call `closeView` at the end.
 */
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { pressable } from '../../framework/dom/pressable.ts';
import { part, template } from '../../framework/pages/template.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';
import { PiluDataStore } from './PiluDataStore.ts';
import type { PiluCollectionView, PiluItemCollection } from './PiluItemCollection.ts';
import type { PiluItemData } from './PiluItemData.ts';
import type { PiluType } from './PiluType.ts';
import { getPiluViewTemplate$, type OnTile, PiluView } from './PiluView.ts';

export const getPiluListViewTemplate$ = template('.piluListWrapper');

const SPRITES = '/pilus/img/v64_pilu_spritesheet.png';

/** The player's creatures to choose from, and behind them those that higher levels bring. */
export class PiluItemCollectionView implements PiluCollectionView {
  readonly #collection: PiluItemCollection;
  readonly #onSendClick: OnTile;
  readonly #onBuyoutClick: OnTile;
  readonly #$element = getPiluListViewTemplate$();
  readonly #$content = part(this.#$element, '.piluList-content');
  /**
   * Only the live tiles; locked ones watch nothing and need no closing.
   */
  readonly #tiles: PiluView[] = [];

  constructor(collection: PiluItemCollection, onSendClick: OnTile, onBuyoutClick: OnTile) {
    this.#collection = collection;
    this.#onSendClick = onSendClick;
    this.#onBuyoutClick = onBuyoutClick;
    collection.addView(this);
    for (const pilu of collection.getCollection()) this.#$content.append(this.#makeTile(pilu));
    const rewards = LevelRewardController.get();
    for (const type of PiluDataStore.get().getPiluTypes()) {
      if (!rewards.hasLevelReward(type.getLevelRewardId())) this.#$content.append(makeLockedTile(type));
    }
  }

  getHtml$(): ElementSet {
    return this.#$element;
  }

  /** A level has just brought it: it takes the place of its locked picture, and stands first. */
  updateAdded(pilu: PiluItemData): void {
    const picture = `.pilutype${pilu.getContentId()}`;
    // Locked and live tiles both carry this class on their inner picture. The removal has to come
    // before the new tile is added, or that would match and go too.
    for (const $tile of this.#$content.children()) if ($tile.querySelector(picture)) $tile.remove();
    this.#$content.prepend(this.#makeTile(pilu));
  }

  /**
   * Once its tiles have gone, a creature without other views leaves the update job at the next
   * tick.
   */
  closeView(): void {
    for (const tile of this.#tiles.splice(0)) tile.closeView();
    this.#collection.removeView(this);
  }

  #makeTile(pilu: PiluItemData): ElementSet {
    const tile = new PiluView(pilu, this.#onSendClick, this.#onBuyoutClick);
    PiluDataStore.get().addToUpdateJob(pilu);
    this.#tiles.push(tile);
    return tile.getHtml$();
  }
}

/**
 * Uses the template of a live tile but no `PiluView`, so it never redraws. The button area goes
 * because there is nothing to send; pressing the picture shows the level reward instead.
 */
function makeLockedTile(type: PiluType): ElementSet {
  const $tile = getPiluViewTemplate$();
  const $picture = part($tile, '.piluView-picture');
  const rewards = LevelRewardController.get();
  const reward = rewards.getLevelReward(type.getLevelRewardId());
  part($tile, '.piluView-buttonArea').remove();
  PiluView.setBackground(part($picture, '.pilu'), type);
  rewards.decorateElement($picture, type.getLevelRewardId(), SPRITES, part($picture, '.pilu'));
  pressable($picture, `${Lumt.get(2406)} ${reward?.getPadlockText() ?? ''}`, () =>
    rewards.showLevelRewardOverlay(type.getLevelRewardId()),
  );
  return $tile;
}
