/*
 * Turns the clothes, pose and background that a player asks for into a row of the lookbook.
 * Clothes, background and rewards are checked first, then room is found or a page bought, and only
 * then is the look put together and kept. The order matters: a request that is refused for its
 * contents never gets as far as the price of a page.
 */
import { readAvatarString, writeAvatarString } from '../../contract/avatarString.ts';
import { Achievements } from '../../contract/codes/accounts.ts';
import { AvatarItemCategory } from '../../contract/codes/items.ts';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import {
  LOOK_BACKGROUNDS,
  REALM_BACKGROUNDS,
  ROOM_BACKGROUND,
  SEASONAL_BACKGROUNDS,
} from '../../contract/lookBackgrounds.ts';
import type { Answer, Request } from '../../contract/messages.ts';
import { accountOf } from '../accounts/accounts.ts';
import { lacks, take } from '../accounts/purse.ts';
import { countOnce } from '../badges/badges.ts';
import type { Call } from '../framework/Call.ts';
import { refusal } from '../framework/Refusal.ts';
import { addPicture, type Sizes } from '../image/pictures.ts';
import { categoryOf } from '../items/catalogue.ts';
import { clothing } from '../items/clothes.ts';
import { ownedRewards } from '../levels/levelUp.ts';
import { mayAttach } from '../media/mayAttach.ts';
import { SETTINGS } from '../realmData/feature.ts';
import type { Store } from '../store.ts';
import { countLooks, keepLook, type Look } from './looks.ts';
import { addPage, freePagesOf } from './pages.ts';

const { BODIES, EYES } = AvatarItemCategory;
const { REWARD_LOOKBOOK, REWARD_SHOP_CATEGORY_POSES, REWARD_CUSTOM_LOOK_BACKGROUNDS } = LevelRewardId;

/** So many looks in the book are worth a badge. */
const MANY = 15;

/** One more page costs the same whether it is filled at once or not. */
export const canPayPage = (store: Store, player: number): boolean =>
  lacks(store, player, { diamonds: SETTINGS.lookbookPrice }) === undefined;

export function buyPage(store: Store, player: number): void {
  take(store, player, { diamonds: SETTINGS.lookbookPrice });
  addPage(store, player);
}

/** Whether a player can have this behind a look: one of ours that is open to them, or a picture of their own. */
function mayStandBefore(store: Store, player: number, rewards: readonly number[], background: number): boolean {
  // The sign tells the two sorts apart: above zero it is the number of a picture, otherwise a
  // listed background with its number negated, so -12 is looked up as 12.
  if (background > 0) {
    return rewards.includes(REWARD_CUSTOM_LOOK_BACKGROUNDS) && mayAttach(store, player, { picture: background });
  }
  const shelf = LOOK_BACKGROUNDS.find(({ backgrounds }) => backgrounds.includes(-background));
  if (shelf) return shelf.reward === undefined || rewards.includes(shelf.reward);
  // What is on no shelf can still be seasonal or belong to this realm. A realm name without an
  // entry puts undefined into the list, which equals no number.
  return [...SEASONAL_BACKGROUNDS, REALM_BACKGROUNDS[SETTINGS.realmName]].includes(-background);
}

/** Puts the figure before the mirror into the player's book. With `room` that picture is behind it. */
export function saveLook(
  call: Call,
  request: Request<'lookbook.save.look'>,
  room?: Sizes,
): Answer<'lookbook.save.look'> {
  const { store, player, now } = call;
  const { uiids, poseId, bgId, forcebuy } = request;
  const rewards = ownedRewards(store, player);
  const worn = [...new Set(uiids)].map((uiid) => clothing(store, uiid));
  // A thing that is unknown or somebody else's yields nothing, so the list comes out shorter than
  // `worn`. Of five things with one of another player, four ids are left, and `isWhole` is false.
  const itemIds = worn.flatMap((thing) => (thing?.owner === player ? thing.aiid : []));
  const categories = itemIds.map(categoryOf);
  const isWhole = itemIds.length === worn.length && categories.includes(BODIES) && categories.includes(EYES);
  const hasBackground = bgId === ROOM_BACKGROUND ? room !== undefined : mayStandBefore(store, player, rewards, bgId);
  if (!isWhole || !hasBackground || !rewards.includes(REWARD_LOOKBOOK)) {
    throw refusal<'lookbook.save.look'>({ save_invalid_items: true });
  }
  // Remembered from before the purchase, as the answer at the end depends on it.
  const isFull = freePagesOf(store, player) === 0;
  if (isFull) {
    if (!forcebuy) throw refusal<'lookbook.save.look'>({ save_lookbook_full: true });
    if (!canPayPage(store, player)) throw refusal<'lookbook.save.look'>({ not_enough_diamonds: true });
    buyPage(store, player);
  }

  const { avatar, gender } = accountOf(store, player);
  // The pet and whatever else the present avatar holds go into the look; its figure is written
  // anew below, and `bgId` is set after the spread so that it wins.
  const { avatarString, ...withPet } = JSON.parse(avatar) as Look;
  const usualPose = readAvatarString(avatarString).poseId;
  // Without the reward for poses the request isn't refused: the look gets the pose that the player
  // has now.
  const pose = rewards.includes(REWARD_SHOP_CATEGORY_POSES) ? poseId : usualPose;
  keepLook(store, now, player, {
    ...withPet,
    avatarString: writeAvatarString({ gender, poseId: pose, itemIds }),
    bgId: room ? addPicture(store, { player, made: now }, room) : bgId,
  });
  // The look just kept is counted too, so the fifteenth is the first to get here.
  if (countLooks(store, player) >= MANY) countOnce(call, player, Achievements.MANY_LOOKS);
  // Tells a player who agreed to pay that there was still room and nothing was taken.
  return forcebuy && !isFull ? { isFree: true } : {};
}
