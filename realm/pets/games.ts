import { Achievements } from '../../contract/codes/accounts.ts';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import { type OwnedPetGame, PetGame, POWER_PLAY_REST, restLeft, wakingPrice } from '../../contract/pets.ts';
import { take } from '../accounts/purse.ts';
import { countForBadge } from '../badges/badges.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import { ownedRewards } from '../levels/levelUp.ts';
import type { Store } from '../store.ts';
import { earn, ownPet, petRecord } from './pets.ts';

/** What it costs to wake a pet that has just begun to rest. */
export const WAKING_PRICE = 50;
/** The price sinks by the minute. Clocks differ and answers take their time, so a price this much later will do, too. */
const GRACE = 5;
const POWERED = 3;

const TITLES: Record<PetGame, number> = { [PetGame.MEMORY_DOORS]: 5701, [PetGame.BIRD_CATCH]: 5702 };

/**
 * Nobody is as quick as this many points a second; nobody plays longer than an hour. The head start is for clocks that
 * differ: it is lent, and the next result waits for it.
 */
const FASTEST = 10;
const LONGEST = 3600;
const HEAD_START = 40;

function mayPlay(store: Store, player: number, id: number): id is PetGame {
  if (id === PetGame.BIRD_CATCH) return ownedRewards(store, player).includes(LevelRewardId.REWARD_SECOND_FENBY_GAME);
  return id in TITLES;
}

function highScore(store: Store, player: number, game: PetGame): number {
  const sql = 'select high_score from pet_scores where player = ? and game = ?';
  return store.row<{ high_score: number }>(sql, player, game)?.high_score ?? 0;
}

export const gamesOf = (store: Store, player: number): OwnedPetGame[] =>
  Object.values(PetGame).map((gameId) => ({
    gameId,
    titleLumt: TITLES[gameId],
    highScore: highScore(store, player, gameId),
  }));

interface PlayRow {
  since: number;
  powered_pet: number | null;
  powered_game: number | null;
}

const lastPlay = (store: Store, player: number): PlayRow | undefined =>
  store.row('select * from pet_plays where player = ?', player);

interface Play {
  petId: number;
  gameId: number;
  pplay: boolean;
}

/** A game begins that was chosen from the list. */
export function startGame({ store, now }: Turn, player: number, { petId, gameId, pplay }: Play): void {
  const pet = ownPet(store, player, petId);
  if (!mayPlay(store, player, gameId)) throw refusal();
  if (pplay && restLeft(pet.last_played, now) > 0) throw refusal({ errorText: text(5945) });
  const powered = pplay ? [petId, gameId] : [null, null];
  const lent = Math.min(lastPlay(store, player)?.since ?? 0, now + HEAD_START / FASTEST);
  store.run('insert or replace into pet_plays values (?, ?, ?, ?)', player, Math.max(now, lent), ...powered);
}

/** A game is over. Whoever plays again at once has not said so: then the last result was the beginning. */
export function finishGame(turn: Turn, player: number, { score, ...play }: Play & { score: number }): void {
  const { store, now } = turn;
  const { petId, gameId, pplay } = play;
  const pet = ownPet(store, player, petId);
  const last = lastPlay(store, player);
  if (!mayPlay(store, player, gameId) || !last || score < 0) throw refusal();
  if (score > HEAD_START + FASTEST * Math.min(now - last.since, LONGEST)) throw refusal();
  if (pplay && (last.powered_pet !== petId || last.powered_game !== gameId)) {
    throw refusal({ errorText: text(5945) });
  }
  if (pplay) store.run('update pets set last_played = ? where id = ?', last.since, petId);
  const earned = last.since + Math.ceil(score / FASTEST);
  store.run('insert or replace into pet_plays values (?, ?, null, null)', player, Math.max(now, earned));
  if (score > highScore(store, player, gameId)) {
    store.run('insert or replace into pet_scores values (?, ?, ?)', player, gameId, score);
  }
  earn(turn, pet, pplay ? POWERED * score : score);
  countForBadge(turn, player, Achievements.FENBY_GAMES);
}

/** Ends a pet's rest for the price that the button has shown, unless that lies below the real one, or the pet is awake. */
export function wake({ store, now }: Turn, player: number, petId: number, price: number): void {
  const pet = ownPet(store, player, petId);
  const isAwake = restLeft(pet.last_played, now) === 0;
  const least = wakingPrice(pet.last_played, now + GRACE, WAKING_PRICE);
  if (isAwake || price < least || price > WAKING_PRICE) {
    throw refusal<'pet.game.buyout'>({ errorText: text(5944), pet: petRecord(store, pet) });
  }
  take(store, player, { diamonds: price });
  store.run('update pets set last_played = last_played - ? where id = ?', POWER_PLAY_REST, petId);
}
