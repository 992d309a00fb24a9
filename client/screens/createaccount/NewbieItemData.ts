/*
 * Wraps a starter item from the server for the code that handles clothes, answering its questions
 * from the record.
 */
import { AvatarGender, type AvatarItemCategory } from '../../../contract/codes/items.ts';
import type { StarterItem } from '../../../contract/createaccount.ts';
import { DressUpItemData } from '../../players/items/DressUpItemData.ts';

/** Something that newcomers may put on. */
export class NewbieItemData extends DressUpItemData {
  readonly #record: StarterItem;

  constructor(record: StarterItem) {
    super();
    this.#record = record;
  }

  getAvatarItemId(): number {
    return this.#record.aiid;
  }

  /**
   * Newcomers own nothing yet, so the item's own id serves here too.
   */
  getSlistId(): number {
    return this.#record.aiid;
  }

  getCategory(): AvatarItemCategory {
    return this.#record.category as AvatarItemCategory;
  }

  /** Those for both are offered to girls. */
  isFitForGirl(): boolean {
    // The gender is a set of bits; this tests the one for girls and ignores the rest.
    return (this.#record.gender & AvatarGender.GIRL) !== 0;
  }
}
