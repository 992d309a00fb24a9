import { AvatarItemCategory } from '../../../contract/codes/items.ts';
import type { Sid } from '../../framework/lists/RowSequence.ts';
import { WardrobeItemData } from './WardrobeItemData.ts';

/** A pose, which is chosen and put on like something to wear. The server keeps no record of it. */
export class PoseItemData extends WardrobeItemData {
  constructor(poseId: number) {
    super({
      uiid: poseId,
      aiid: poseId,
      category: AvatarItemCategory.POSES,
      inTs: 0,
      visibleTs: 0,
      isGift: false,
      sapphireItem: false,
      colId: 0,
      isForSale: false,
    });
  }

  /** Poses and things have the same numbers. */
  override getSlistId(): Sid {
    return `pose_${this.getUniqueItemId()}`;
  }

  override isPose(): boolean {
    return true;
  }

  override isVisibleInWardrobe(): boolean {
    return true;
  }
}
