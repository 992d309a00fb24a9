/*
 * Fills the look books of a new store, so that they are not empty at the start. fillFirstBooks
 * goes through the realm's own normal accounts and gives a book to those who own the look book
 * reward, then adds two looks for each guide with an avatar. Rewards, pages and avatars must
 * therefore be in the store before. Nothing is drawn by chance: clothes, backgrounds and times
 * follow from a player's place in the list and the number of the look.
 */
import { POSE_IDS, readAvatarString, writeAvatarString } from '../../contract/avatarString.ts';
import { AccountType } from '../../contract/codes/accounts.ts';
import { AvatarGender, AvatarItemCategory } from '../../contract/codes/items.ts';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import { LOOK_BACKGROUNDS } from '../../contract/lookBackgrounds.ts';
import type { PhotoName } from '../../art/photos/photos.ts';
import type { AccountRow } from '../accounts/accounts.ts';
import { GUIDES } from '../accounts/guides.ts';
import { addPicture } from '../image/pictures.ts';
import { categoryOf, outfits } from '../items/catalogue.ts';
import { keepClothing, ownsClothing } from '../items/clothes.ts';
import { ownedRewards } from '../levels/levelUp.ts';
import type { Store } from '../store.ts';
import { keepLook, type Look } from './looks.ts';
import { pagesOf } from './pages.ts';

const DAY = 86_400;
/** The things in the first looks were there long before them. */
const LONG_AGO = 60 * DAY;

const { BODIES, EYES, HAIR } = AvatarItemCategory;
const OWN: AvatarItemCategory[] = [BODIES, EYES, HAIR];
const { REWARD_LOOKBOOK, REWARD_SHOP_CATEGORY_POSES, REWARD_CUSTOM_LOOK_BACKGROUNDS } = LevelRewardId;
const PHOTO: PhotoName = 'kites';

/** The same figure in the clothes of somebody else. */
function inClothesOf(own: readonly number[], other: readonly number[]): number[] {
  // Body, eyes and hair stay the player's own, the rest comes from the other outfit. Own body 1,
  // hair 2 and shirt 3 with the other's body 7, hair 8 and dress 9 give 1, 2 and 9.
  const ownThing = new Map(own.map((aiid) => [categoryOf(aiid), aiid]));
  return other.map((aiid) => (OWN.includes(categoryOf(aiid)) ? (ownThing.get(categoryOf(aiid)) ?? aiid) : aiid));
}

/** Two looks where three fit, and more with the levels; the last page is free. */
const looksFor = (level: number, pages: number): number => Math.min(pages - 1, 2 + Math.floor(level / 12));

/** Whoever lives here from the beginning has kept some looks, and has everything that they are made of. */
export function fillFirstBooks(store: Store, now: number): void {
  const players = store.rows<AccountRow>(
    'select * from accounts where is_own = 1 and type = ? order by id',
    AccountType.NORMAL,
  );
  players.forEach((player, place) => {
    // The place counts players without a book too, so skipping one changes nothing for those
    // after.
    if (ownedRewards(store, player.id).includes(REWARD_LOOKBOOK)) fillBook(store, now, player, place);
  });
  for (const guide of Object.values(GUIDES)) {
    const avatar = store.row<{ avatar: string }>('select avatar from accounts where id = ?', guide)?.avatar;
    // Without an avatar the list is empty, and the parsing below is not reached.
    for (const background of avatar ? [24, 25] : []) {
      keepLook(store, now - DAY, guide, { ...(JSON.parse(avatar ?? '') as Look), bgId: -background });
    }
  }
}

function fillBook(store: Store, now: number, { id, gender, level, avatar }: AccountRow, place: number): void {
  const { avatarString, ...withPet } = JSON.parse(avatar) as Look;
  const { itemIds: own, poseId } = readAvatarString(avatarString);
  const rewards = ownedRewards(store, id);
  const wardrobes = gender === AvatarGender.GIRL ? outfits.girls : outfits.boys;
  const backgrounds = LOOK_BACKGROUNDS.flatMap(({ backgrounds: shelf, reward }) =>
    reward === undefined || rewards.includes(reward) ? shelf : [],
  );
  // One page stays free: 3 pages give 2 looks at any level. At level 25 it would be 2 + 2 = 4,
  // given at least 5 pages.
  for (let n = 0; n < looksFor(level, pagesOf(store, id)); n++) {
    const other = wardrobes[(place * 3 + n * 5 + 1) % wardrobes.length] ?? avatarString;
    const itemIds = n === 0 ? own : inClothesOf(own, readAvatarString(other).itemIds);
    for (const aiid of itemIds) {
      // Looks share things, and own clothes return in the first one, so only what is lacking is
      // added.
      if (!ownsClothing(store, id, aiid)) keepClothing(store, id, aiid, now - LONG_AGO);
    }
    // Each look is an hour younger than the one before. For place 0 the first is 24 hours old and
    // the second 23; even the tenth, at level 100, lies in the past.
    const saved = now - (place + 1) * DAY + n * 3600;
    const showsPhoto = n === 1 && rewards.includes(REWARD_CUSTOM_LOOK_BACKGROUNDS);
    // The new avatarString and bgId come after the spread, so they win over what the avatar
    // brought. A picture keeps its id as bgId, a background from the shelves is stored negative.
    keepLook(store, saved, id, {
      ...(n % 2 === 0 && withPet),
      avatarString: writeAvatarString({
        gender,
        poseId: rewards.includes(REWARD_SHOP_CATEGORY_POSES) ? POSE_IDS.first + (n % POSE_IDS.last) : poseId,
        itemIds,
      }),
      bgId: showsPhoto
        ? addPicture(store, { player: id, made: saved }, PHOTO)
        : -(backgrounds[(place * 2 + n * 3) % backgrounds.length] ?? 0),
    });
  }
}
