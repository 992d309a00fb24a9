import type { PetAge, PetCategory } from './codes/pets.ts';
import type { Ignored, Nothing } from './message.ts';

/** The first pet of every player. It isn't sold, and stops growing early. */
export const NEWBIE_PET = 47;
/** The level at which it stops. */
export const NEWBIE_LAST_LEVEL = 5;

/** Pets stand this far below the point from which their pictures are counted. */
export const PET_GROUND = 42;

export interface PetLevelRecord {
  /** 1, 2, 3 ... */
  level: number;
  /** Points that a pet has from this level on. */
  requiredPoints: number;
  /** What its owner gains when it gets there. */
  avatarPointsGained: number;
}

/** A picture of `sw` x `sh` pixels. Its corner lies on `sx`, `sy`; a pet that flies has a `dy` below 0. */
export interface PetVisualRecord {
  assetPath: string;
  sx: number;
  sy: number;
  sw: number;
  sh: number;
  dx: number;
  dy: number;
}

export interface PetTypeRecord {
  typeId: number;
  petCategory: PetCategory;
  defaultNameLumt: number;
  /** 1 dog, 2 cat, 3 rodent, 4 chicken. */
  treatSoundId: number;
  priceDiamonds: number;
  /** Above 0 it is paid in sapphires alone. */
  priceSapphires?: number;
  isBuyable: boolean;
  isNew: boolean;
  /** Unix seconds: since when it is sold, and until when. */
  tsIn?: number;
  tsOut?: number;
  /** One for each age. */
  petVisuals: PetVisualRecord[];
}

export interface PetRecord {
  petId: number;
  /** Empty until its owner has chosen one. */
  petName: string;
  ownerAccountId: number;
  petTypeId: number;
  petPoints: number;
  /** From the treats of others, until the owner looks. */
  unclaimedPoints: number;
  /** When the last power play began: Unix seconds, 0 for never. */
  lastPlayedTS: number;
  isForSale: boolean;
  /** What it is offered for; one of the two is 0. */
  diamonds: number;
  sapphires: number;
  /** Unix seconds: since when it is offered, and until when. */
  inTs: number;
  toTs: number;
}

/** The games that one can play with a pet. */
export const PetGame = { MEMORY_DOORS: 1, BIRD_CATCH: 2 } as const;
export type PetGame = (typeof PetGame)[keyof typeof PetGame];

export interface OwnedPetGame {
  gameId: PetGame;
  titleLumt: number;
  /** Of the player, with whichever pet. */
  highScore: number;
}

export interface PetMessages {
  'petsystem.get': { request: Nothing; answer: { petLevels: PetLevelRecord[]; petTypes: PetTypeRecord[] } };
  /** Whom the player has given a treat today, and what it costs to wake a pet that has just fallen asleep. */
  'pets.get.treated.pets': { request: Nothing; answer: { treatedPetIds: number[]; buyoutPrice?: number } };
  'pets.get.all': { request: { accountId: number }; answer: { pets: PetRecord[] } };
  'pets.get.pet': { request: { petId: number }; answer: { pet: PetRecord } };
  'pets.adopt.pet': {
    request: {
      /** Id of the kind. */
      pet: number;
    };
    answer: { pet: PetRecord };
    refusal: { notEnoughMoney: boolean };
  };
  'pets.delete.pet': { request: { petId: number }; answer: Ignored };
  'pets.follow.avatar': {
    request: {
      /** 0 for none. */
      petId: number;
    };
    answer: Ignored;
  };
  'pets.rename.pet': { request: { petId: number; petName: string }; answer: { nameFiltered: string } };
  'pets.give.treat': { request: { petId: number; points: number }; answer: Ignored; refusal: { pet: PetRecord } };
  /** Answers with all points that the pet has then. */
  'pets.claim.treats': { request: { petId: number }; answer: { points: number } };
  'pets.levelup.request': {
    request: { petId: number };
    answer: { petPoints: number; petLevel: PetLevelRecord };
    refusal: { pet: PetRecord };
  };
  'pet.game.buyout': {
    request: { petId: number; clientPrice: number };
    answer: Ignored;
    refusal: { pet: PetRecord };
  };
  'pet.game.get.owned': { request: Nothing; answer: { ownedGames: OwnedPetGame[] } };
  /** `pplay`: a power play, whose points count three times. */
  'pet.game.start': { request: { petId: number; gameId: number; pplay: boolean }; answer: Ignored };
  'pet.game.play': {
    request: { score: number; petId: number; gameId: number; pplay: boolean };
    answer: Ignored;
  };
}

export interface PetPushes {
  /** Somebody has given one of the player's pets a treat. */
  'pets.push.treat': { petId: number; treatPoints: number };
  'pet.received': { pet: PetRecord };
}

/** How long a pet rests after a power play, in seconds. */
export const POWER_PLAY_REST = 57_600;

/** How much of its rest a pet has left, in whole per cent, rounded up. */
export const restLeft = (lastPlayed: number, now: number): number =>
  Math.max(0, Math.ceil(100 - ((now - lastPlayed) * 100) / POWER_PLAY_REST));

/** What it costs to wake a pet now: the price sinks while it sleeps. */
export const wakingPrice = (lastPlayed: number, now: number, fullPrice: number): number =>
  Math.ceil((restLeft(lastPlayed, now) * fullPrice) / 100);

/** The level that so many points are worth, in a table that rises. */
export function petLevelOf<Level extends { requiredPoints: number }>(
  levels: readonly Level[],
  points: number,
  isNewbiePet: boolean,
): Level | undefined {
  const reachable = isNewbiePet ? levels.slice(0, NEWBIE_LAST_LEVEL) : levels;
  return reachable.findLast(({ requiredPoints }) => points >= requiredPoints) ?? levels[0];
}

/** A pet's size in life. */
export function petAgeOf(level: number): PetAge {
  if (level >= 10) return 2;
  return level >= 5 ? 1 : 0;
}
