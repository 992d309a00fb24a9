/*
 * Dresses a player in a saved look, as far as its things are still there. A look names designs and
 * not single things, so a uiid is picked for each from the present wardrobe before `dress` gets
 * them with the pose. The answer is read from the account afterwards.
 */
import { readAvatarString } from '../../contract/avatarString.ts';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import type { Answer } from '../../contract/messages.ts';
import { accountOf } from '../accounts/accounts.ts';
import type { Call } from '../framework/Call.ts';
import { refusal } from '../framework/Refusal.ts';
import { clothesOf, dress, wornBy } from '../items/clothes.ts';
import { ownedRewards } from '../levels/levelUp.ts';
import { type PetRow } from '../pets/pets.ts';
import { walkWith } from '../pets/walking.ts';
import type { Store } from '../store.ts';
import { findLook, type Look } from './looks.ts';

/** The things of a look that still hang in the wardrobe: the very ones, or others that are alike. */
function findThings(store: Store, player: number, { avatarString }: Look): number[] {
  const left = clothesOf(store, player).filter(({ visible }) => visible > 0);
  return readAvatarString(avatarString).itemIds.flatMap((wanted) => {
    const place = left.findIndex(({ aiid }) => aiid === wanted);
    // Splicing takes the match out of `left`, so a design that is named twice needs two things;
    // with just one, the second is left out.
    return place < 0 ? [] : left.splice(place, 1).map(({ uiid }) => uiid);
  });
}

/** Puts a look on, and its Fenby walks along where it still lives here. */
export function wearLook(call: Call, lookId: number): Answer<'lookbook.wear.look'> {
  const { store, player } = call;
  const found = findLook(store, lookId);
  const mayWear = ownedRewards(store, player).includes(LevelRewardId.REWARD_LOOKBOOK_QUICK_DRESSUP);
  if (found?.player !== player || !mayWear) throw refusal();
  // A call that is no longer the latest changes nothing and answers with what is worn now.
  if (!call.isLatest('outfit')) return { uiids: wornBy(store, player), avatar: accountOf(store, player).avatar };
  const look = JSON.parse(found.look) as Look;
  const uiids = dress(call, player, findThings(store, player, look), readAvatarString(look.avatarString).poseId);
  // The pet may have another owner since the look was saved; then the clothes go on without it.
  const pet = look.petId && store.row<PetRow>('select * from pets where id = ? and owner = ?', look.petId, player);
  if (pet) walkWith(call, player, pet);
  return { uiids, avatar: accountOf(store, player).avatar };
}
