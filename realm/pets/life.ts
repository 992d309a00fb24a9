import { ThingType } from '../../contract/market.ts';
import { NEWBIE_PET } from '../../contract/pets.ts';
import { PET_PRICE_LEAST } from '../../contract/petTrades.ts';
import { perRealm } from '../framework/perRealm.ts';
import type { Turn } from '../framework/Turn.ts';
import { friendsOf } from '../friends/friends.ts';
import { isForSale, offer } from '../market/offers.ts';
import { fairPrice, nextSeller } from '../market/sellers.ts';
import { anyOf, below } from '../players/chance.ts';
import { ownAmong } from '../players/company.ts';
import { levelOf, PET_LEVELS } from './levels.ts';
import { type PetRow, petsOf, takeIn } from './pets.ts';
import { ARTICLES } from './shop.ts';
import { fenbyKind } from './thing.ts';
import { mayTreat, refillTreats, treat } from './treats.ts';

/** Seconds until a friend brings somebody's pet a treat, and on average until the next one does. */
const FIRST_TREAT = 45;
const USUAL = 1500;
/** Where nobody could, it is tried again after so many seconds. */
const LATER = 60;

/** So many offers of the realm's own players make a market. */
const ENOUGH = 24;
/** Below this level a Fenby costs less than they may ask. */
const LOWEST = 8;
const LEVELS = 9;
/** So many, the ones they have had for longest, nobody parts from. */
const KEPT = 3;

const nextTreats = perRealm(() => new Map<number, number>());
const KINDS = [...ARTICLES.keys()].filter((kind) => kind !== NEWBIE_PET);

/** What the realm's own players do with pets: they bring those of their friends treats, and sell some of theirs. */
export function liveWithPets(turn: Turn): void {
  const { realm, now } = turn;
  const next = nextTreats(realm);
  for (const person of realm.sessions.present()) {
    const due = next.get(person) ?? now + FIRST_TREAT;
    const isDone = now >= due && friendTreats(turn, person);
    if (isDone) next.set(person, now + Math.round(USUAL * (0.5 + Math.random())));
    else next.set(person, now >= due ? now + LATER : due);
  }
  sellPet(turn);
}

/** One of the owner's friends gives one of their pets a treat. False where nobody can. */
function friendTreats(turn: Turn, owner: number): boolean {
  const { store } = turn;
  const friends = ownAmong(turn, friendsOf(store, owner));
  const pet = anyOf(petsOf(store, owner));
  if (!pet) return false;
  const friend = anyOf(friends.filter((one) => mayTreat(store, one, pet)));
  if (friend === undefined) return false;
  treat(turn, friend, pet.id);
  return true;
}

/** Every morning there are treats again, and friends have been there already: something waits for everybody who looks. */
export function beginDay(turn: Turn): void {
  if (!refillTreats(turn) || !turn.realm.isLively) return;
  const hungry = 'select owner from pets group by owner having max(unclaimed) = 0';
  for (const owner of turn.store.numbers(hungry)) friendTreats(turn, owner);
}

/** Somebody parts from a Fenby that has grown up with them, or that they took home for this. */
function sellPet(turn: Turn): void {
  const { store } = turn;
  const seller = nextSeller(turn, ThingType.FENBY, ENOUGH);
  if (seller === undefined) return;
  const spare = petsOf(store, seller).slice(0, -KEPT);
  const id = spare.find((pet) => isGrown(pet) && !isForSale(store, ThingType.FENBY, pet.id))?.id ?? raise(turn, seller);
  const { diamonds, sapphires } = fairPrice(fenbyKind.priceAsNew(store, id), below);
  offer(turn, seller, ThingType.FENBY, id, {
    diamonds: sapphires ? 0 : Math.max(PET_PRICE_LEAST.diamonds, diamonds),
    sapphires: sapphires && Math.max(PET_PRICE_LEAST.sapphires, sapphires),
  });
}

const isGrown = ({ kind, points }: PetRow): boolean => kind !== NEWBIE_PET && levelOf(kind, points).level >= LOWEST;

function raise(turn: Turn, owner: number): number {
  const id = takeIn(turn, owner, anyOf(KINDS) ?? NEWBIE_PET);
  const points = PET_LEVELS[LOWEST + below(LEVELS) - 1]?.requiredPoints ?? 0;
  turn.store.run('update pets set points = ? where id = ?', points + below(30), id);
  return id;
}
