/*
 * Makes the tile for one item: a button with the item painted on a figure and a tick while it is
 * worn. A press marks the tile at once and asks the Wearing for the change a moment later. The
 * item in turn calls updateView when its state changes, so the mark also follows changes that
 * began elsewhere.
 */
import type { DressUpUpdateType } from '../../../contract/codes/items.ts';
import { AvatarPaintCanvas } from '../../players/avatars/AvatarPaintCanvas.ts';
import { AvatarPaintTarget } from '../../players/avatars/AvatarPaintTarget.ts';
import { $new, type Elements } from '../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import type { View } from '../../framework/util/Views.ts';
import { getAvatarItemSolidBgUrl } from '../../players/image/itemBackground.ts';
import type { NewbieItemData } from './NewbieItemData.ts';
import type { Figure } from './Outfit.ts';

/** Delay in ms before the figure changes, so that the tile answers the finger first. */
const CHANGE_DELAY = 10;

/**
 * Whoever makes the tiles carries out the change; the tile itself never alters the outfit.
 */
interface Wearing {
  onItemSelected(item: NewbieItemData): void;
  onItemUnselected(item: NewbieItemData): void;
}

/** A tile that shows one thing on a figure, and puts it on or takes it off. */
export class NewbieItemView implements View<DressUpUpdateType> {
  readonly $element = $new('button', 'createaccount-item card');
  readonly #item: NewbieItemData;
  /**
   * Set by removeView, because a painting may still be planned when the shelf is closed.
   */
  #isClosed = false;

  constructor(item: NewbieItemData, gender: Figure, name: string, wearing: Wearing) {
    this.#item = item;
    const target =
      AvatarPaintTarget[LayoutTarget.w320.isActive() ? 'DRESSUP_ITEM_ZOOM_NEW_W320' : 'DRESSUP_ITEM_ZOOM_NEW'];
    const canvas = new AvatarPaintCanvas(target);
    const ground = cssAddress(getAvatarItemSolidBgUrl(item.getAvatarItemId()));
    this.$element.attr('aria-label', name).append([canvas.getHtmlCanvasElement(), ...$new('i', 'tick')]);
    this.$element.find('canvas').css('background-image', ground);
    // Painting waits until the current code has finished, so that a full shelf of tiles can be set
    // up first.
    startTimeout(
      () => {
        if (!this.#isClosed) canvas.setItem(item.getAvatarItemId()).paint({ forcedGender: gender });
      },
      0,
      true,
    );
    item.addView(this);
    // Registering brings no first call that could be relied on here, so the tile takes on the
    // present state itself.
    this.updateView();
    this.$element.on('click', () => this.#press(wearing));
  }

  updateView(): void {
    this.#mark(this.#item.getSelectedState());
  }

  $getInactiveView(): Elements {
    // A tile that is still on the page is in use and must not be handed out again.
    return this.$element.isInDom() ? null : this.$element;
  }

  removeView(): void {
    this.#isClosed = true;
    // The item outlives its tile and would otherwise go on calling it.
    this.#item.removeView(this);
  }

  #mark(isWorn: boolean): void {
    this.$element.toggleClass('selected card-selected', isWorn).attr('aria-pressed', String(isWorn));
  }

  #press(wearing: Wearing): void {
    const isWorn = this.#item.getSelectedState();
    // Basic items can be replaced but not taken off, so a press on a worn one does nothing.
    if (isWorn && this.#item.isBasicItem()) return;
    this.#mark(!isWorn);
    // Uses the state from the time of the press, so the change agrees with the mark even if the
    // item changes within the delay.
    const change = () => (isWorn ? wearing.onItemUnselected(this.#item) : wearing.onItemSelected(this.#item));
    startTimeout(change, CHANGE_DELAY, true);
  }
}
