/*
 * Reads and changes what a player wears. The account keeps the look as JSON around an avatar
 * string that numbers designs, while the wardrobe speaks of the single things owned. Saving checks
 * the choice, dresses the player, and sends the account back if the result differs from the wish.
 */
import { readAvatarString, writeAvatarString } from '../../contract/avatarString.ts';
import { AvatarItemCategory } from '../../contract/codes/items.ts';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import { accountOf, accountRecord } from '../accounts/accounts.ts';
import type { Call } from '../framework/Call.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import { categoryOf } from '../items/catalogue.ts';
import { clothing, dress, wornBy } from '../items/clothes.ts';
import { ownedRewards } from '../levels/levelUp.ts';
import type { Store } from '../store.ts';

const INCOMPLETE = 1138;

/**
 * Gives the stored JSON as it is, for sending back, together with the gender, pose and items read
 * from it.
 */
const figureOf = (store: Store, player: number) => {
  const { avatar } = accountOf(store, player);
  return { avatar, ...readAvatarString((JSON.parse(avatar) as { avatarString: string }).avatarString) };
};

/** What a player has on, by the numbers of the things themselves. */
export function wornString(store: Store, player: number): string {
  const { gender, poseId } = figureOf(store, player);
  return writeAvatarString({ gender, poseId, itemIds: wornBy(store, player) });
}

/** Puts on what the player has chosen in the wardrobe. Where it comes out otherwise, their client hears it, too. */
export function saveOutfit(call: Call, uiids: readonly number[], wanted: number): void {
  const { store, realm, player } = call;
  // An outfit overtaken by a later one is dropped in silence, or it would undo the newer choice.
  if (!call.isLatest('outfit')) return;
  const { avatar, poseId } = figureOf(store, player);
  // Numbers that lead to no clothing fall out, and so do things of other players. They can't help
  // to fill the categories needed below.
  const worn = uiids.flatMap((uiid) => clothing(store, uiid) ?? []).filter(({ owner }) => owner === player);
  const categories = worn.map(({ aiid }) => categoryOf(aiid));
  if (!categories.includes(AvatarItemCategory.BODIES) || !categories.includes(AvatarItemCategory.EYES)) {
    // The refusal carries the look as it still is, so that the client can return to it.
    throw refusal<'wardrobe.avatar.save'>({
      errorText: text(INCOMPLETE),
      avatar,
      uiidAvatarString: wornString(store, player),
    });
  }
  // Without the reward for poses the old pose stays, and the clothes are changed all the same.
  const mayPose = ownedRewards(store, player).includes(LevelRewardId.REWARD_SHOP_CATEGORY_POSES);
  const pose = mayPose ? wanted : poseId;
  const kept = dress(call, player, uiids, pose);
  // If all things were kept and the pose is the wanted one, the client already shows the truth.
  // With 7 things sent and 6 kept it doesn't, and needs the account.
  if (kept.length === uiids.length && pose === wanted) return;
  // The account is read again, because the one from above dates from before the change.
  call.tellAsker('account.update', { account: accountRecord(realm, accountOf(store, player)) });
}
