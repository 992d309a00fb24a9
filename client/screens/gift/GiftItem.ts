import type { GiftRecord } from '../../../contract/gifts.ts';

/** Something that can be given to one friend. */
export class GiftItem {
  readonly #record: GiftRecord;

  constructor(record: GiftRecord) {
    this.#record = record;
  }

  getSlistId(): number {
    return this.#record.aiid;
  }

  getUniqueItemId(): number {
    return this.#record.aiid;
  }

  getAvatarItemId(): number {
    return this.#record.aiid;
  }

  /** Not while the friend has it already. */
  isBuyable(): boolean {
    return this.#record.buyable;
  }

  getDiamondPrice(): number {
    return this.#record.diamondPrice;
  }

  /** Above 0 it is paid in sapphires alone. */
  getSapphirePrice(): number {
    return this.#record.sapphirePrice;
  }
}
