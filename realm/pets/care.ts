/*
 * Buys, names and gives up pets on behalf of one player. Each function makes its checks first and
 * throws a refusal before anything is written, so a refused request leaves purse and pets as they
 * were. For a pet that exists already, ownPet is the first check, called here for the refusal
 * alone.
 */
import { Achievements } from '../../contract/codes/accounts.ts';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import { ThingType } from '../../contract/market.ts';
import { accountOf } from '../accounts/accounts.ts';
import { lacks, take } from '../accounts/purse.ts';
import { countForBadge } from '../badges/badges.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import { ownedRewards } from '../levels/levelUp.ts';
import { endOffer } from '../market/offers.ts';
import { clearRoom } from '../rooms/savedRooms.ts';
import { judgeWords } from '../words/words.ts';
import { ownPet, takeIn } from './pets.ts';
import { ARTICLES, isSold } from './shop.ts';
import { showWalked } from './walking.ts';

/** A player buys a pet that the shop has today; returns its id. */
export function adopt(turn: Turn, player: number, kind: number): number {
  const { store, now } = turn;
  // A kind that the shop doesn't know and one without a price end in the same bare refusal.
  const price = ARTICLES.get(kind)?.price;
  if (!price || !ownedRewards(store, player).includes(LevelRewardId.REWARD_FENBYGARDEN)) throw refusal();
  if (!isSold(kind, now)) throw refusal({ errorText: text(6600) });
  // This has to come before take, so that the client learns that money is the reason.
  if (lacks(store, player, price)) throw refusal<'pets.adopt.pet'>({ notEnoughMoney: true });
  take(store, player, price);
  return takeIn(turn, player, kind);
}

/** Gives a pet a name; without one it is called by the first name of its kind again. */
export function rename({ store }: Turn, player: number, petId: number, wanted: string): string {
  ownPet(store, player, petId);
  const name = wanted.trim();
  // A name of nothing but spaces is empty after trimming, skips the judging and is stored as an
  // empty string.
  const stopped = name && judgeWords(name, accountOf(store, player));
  if (stopped) throw refusal({ errorText: stopped.errorText });
  store.run('update pets set name = ? where id = ?', name, petId);
  return name;
}

/** A player says goodbye to a pet, for good. */
export function sayGoodbye(turn: Turn, player: number, petId: number): void {
  const { store } = turn;
  ownPet(store, player, petId);
  // The offer ends while the pet is still there, so none is left that points to a deleted row.
  endOffer(turn, ThingType.FENBY, petId);
  store.run('delete from pets where id = ?', petId);
  // Both calls follow the deletion, so they find a store without the pet.
  showWalked(turn, player);
  clearRoom(turn, player);
  countForBadge(turn, player, Achievements.FENBYS, -1);
}
