import type { ShopOffer } from '../../../contract/items.ts';

/** The colour in which something is offered: each is an item of its own. */
export class ShopItemAvatarItemRef {
  readonly #colour: ShopOffer['colors'][number];

  constructor(colour: ShopOffer['colors'][number]) {
    this.#colour = colour;
  }

  getAiid(): number {
    return this.#colour.aiid;
  }

  getCssColor(): string {
    return this.#colour.hex;
  }
}
