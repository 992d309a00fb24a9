import { Achievements } from '../../contract/codes/accounts.ts';
import { ThingType } from '../../contract/market.ts';
import type { PetRecord } from '../../contract/pets.ts';
import { give } from '../accounts/purse.ts';
import { countForBadge, countOnce } from '../badges/badges.ts';
import { isHidden } from '../consent/withdrawn.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import { offerOf } from '../market/offers.ts';
import type { Store } from '../store.ts';
import { levelOf, PET_LEVELS } from './levels.ts';
import { hiddenBadges } from './hiddenBadges.ts';
import { showWalked } from './walking.ts';

const MOVED_OUT = 7130;

export const petTables = `
  create table pets (
    id integer primary key autoincrement,
    owner integer not null references accounts on delete cascade,
    kind integer not null,
    name text not null default '', -- until its owner has chosen one, it has the first name of its kind
    points integer not null default 0,
    unclaimed integer not null default 0, -- from treats, until the owner looks
    last_played integer not null default 0, -- when the last power play began
    moved_in integer not null,
    sold integer not null default 0 -- when it last changed its owner
  ) strict;
  create index pets_of_owners on pets (owner);
  create table treats_given ( -- today
    player integer not null references accounts on delete cascade,
    pet integer not null references pets on delete cascade,
    primary key (player, pet)
  ) strict, without rowid;
  create table pet_scores (
    player integer not null references accounts on delete cascade,
    game integer not null,
    high_score integer not null,
    primary key (player, game)
  ) strict, without rowid;
  create table pet_plays ( -- since when the players are playing: their last start or result
    player integer primary key references accounts on delete cascade,
    since integer not null,
    powered_pet integer, -- a power play that is not over yet, and its game
    powered_game integer
  ) strict`;

export interface PetRow {
  id: number;
  owner: number;
  kind: number;
  name: string;
  points: number;
  unclaimed: number;
  last_played: number;
  moved_in: number;
  sold: number;
}

export const findPet = (store: Store, id: number): PetRow | undefined =>
  store.row('select * from pets where id = ?', id);

/** All pets of a player, the newest first. */
export const petsOf = (store: Store, owner: number): PetRow[] =>
  store.rows('select * from pets where owner = ? order by moved_in desc, id desc', owner);

/** Somebody's pet, as others may see it. Whoever is hidden from them has no pets for them either. */
export function shownPet(store: Store, viewer: number, id: number): PetRow {
  const pet = findPet(store, id);
  if (!pet || isHidden(store, viewer, pet.owner)) throw refusal();
  return pet;
}

/** A pet of this player; nobody else can do anything with it. It may have been sold while they played with it. */
export function ownPet(store: Store, player: number, id: number): PetRow {
  const pet = findPet(store, id);
  if (pet?.owner !== player) throw refusal({ errorText: text(MOVED_OUT) });
  return pet;
}

export function petRecord(store: Store, pet: PetRow): PetRecord {
  const offer = offerOf(store, ThingType.FENBY, pet.id);
  return {
    petId: pet.id,
    petName: pet.name,
    ownerAccountId: pet.owner,
    petTypeId: pet.kind,
    petPoints: pet.points,
    unclaimedPoints: pet.unclaimed,
    lastPlayedTS: pet.last_played,
    isForSale: offer !== undefined,
    diamonds: offer?.diamonds ?? 0,
    sapphires: offer?.sapphires ?? 0,
    inTs: offer?.made ?? 0,
    toTs: offer?.ends ?? 0,
  };
}

/** A pet moves in; returns its id. */
export function takeIn(turn: Turn, owner: number, kind: number): number {
  const id = turn.store.insert('pets', { owner, kind, moved_in: turn.now });
  countPets(turn, owner, 1);
  return id;
}

/** Pets have come or gone: their number stands in the profile, and some collections are worth a badge. */
export function countPets(turn: Turn, owner: number, more: number): void {
  countForBadge(turn, owner, Achievements.FENBYS, more);
  for (const badge of hiddenBadges(turn.store, owner)) countOnce(turn, owner, badge);
}

/** Gives a pet points that it has earned. What its new levels bring the owner is theirs with them, and nobody sees each point. */
export function earn(turn: Turn, { id, owner, kind, points }: PetRow, more: number): number {
  const { store } = turn;
  const total = points + more;
  store.run('update pets set points = ? where id = ?', total, id);
  const [before, after] = [levelOf(kind, points).level, levelOf(kind, total).level];
  if (after === before) return total;
  const passed = PET_LEVELS.slice(before, after);
  give(store, owner, { points: passed.reduce((sum, level) => sum + level.avatarPointsGained, 0) });
  if (before < GROWN_UP && after >= GROWN_UP) countForBadge(turn, owner, Achievements.RAISED_FENBYS);
  showWalked(turn, owner);
  return total;
}

const GROWN_UP = 10;
