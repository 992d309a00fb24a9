import { Achievements } from '../../contract/codes/accounts.ts';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import { accountOf } from '../accounts/accounts.ts';
import { give } from '../accounts/purse.ts';
import { countForBadge } from '../badges/badges.ts';
import { isHidden } from '../consent/withdrawn.ts';
import { fact, keepFact } from '../framework/facts.ts';
import { refusal } from '../framework/Refusal.ts';
import type { Turn } from '../framework/Turn.ts';
import { blockedEitherWay } from '../friends/blocks.ts';
import { ownedRewards } from '../levels/levelUp.ts';
import { treatPoints } from '../realmData/treatPoints.ts';
import type { Store } from '../store.ts';
import { levelOf } from './levels.ts';
import { earn, ownPet, petRecord, type PetRow, shownPet } from './pets.ts';

const DAY = 86_400;
const LAST_MORNING = 'morning of treats';

export const treatedToday = (store: Store, player: number): number[] =>
  store.numbers('select pet from treats_given where player = ?', player);

/** Whether a player can give this pet a treat today. */
export function mayTreat(store: Store, player: number, pet: PetRow): boolean {
  return (
    pet.owner !== player &&
    !isHidden(store, player, pet.owner) &&
    accountOf(store, player).treats_available > 0 &&
    ownedRewards(store, player).includes(LevelRewardId.REWARD_FENBY_TREAT) &&
    !treatedToday(store, player).includes(pet.id) &&
    !blockedEitherWay(store, player).includes(pet.owner)
  );
}

/** Gives somebody else's pet a treat. It is worth as much to the giver as to the pet. */
export function treat(turn: Turn, player: number, petId: number): void {
  const { store } = turn;
  const pet = shownPet(store, player, petId);
  if (!mayTreat(store, player, pet)) throw refusal<'pets.give.treat'>({ pet: petRecord(store, pet) });
  const points = treatPoints(accountOf(store, player).level, levelOf(pet.kind, pet.points).level);
  store.insert('treats_given', { player, pet: petId });
  store.run('update accounts set treats_available = treats_available - 1 where id = ?', player);
  store.run('update pets set unclaimed = unclaimed + ? where id = ?', points, petId);
  give(store, player, { points });
  countForBadge(turn, player, Achievements.GAVE_TREATS);
  turn.tell(pet.owner, 'pets.push.treat', { petId, treatPoints: points });
}

/** The owner has looked: what others gave is the pet's now. Returns all its points. */
export function claimTreats(turn: Turn, player: number, petId: number): number {
  const pet = ownPet(turn.store, player, petId);
  turn.store.run('update pets set unclaimed = 0 where id = ?', petId);
  return earn(turn, pet, pet.unclaimed);
}

/** Every morning there are treats again, and every pet is hungry. True on all mornings but the first of a world. */
export function refillTreats({ store, now }: Turn): boolean {
  const [today, last] = [String(Math.floor(now / DAY)), fact(store, LAST_MORNING)];
  if (last === today) return false;
  keepFact(store, LAST_MORNING, today);
  store.run('update accounts set treats_available = treats_total');
  store.run('delete from treats_given');
  return last !== undefined;
}
