/*
 * Runs one set of six pet offers through different wishes and compares the ids that are left, in
 * order.
 */
import { beforeEach, expect, it } from 'vitest';
import { PetCategory } from '../../../../contract/codes/pets.ts';
import type { PetRecord } from '../../../../contract/pets.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { logIn } from '../../../testing/logIn.ts';
import { bringPets, petRecord } from '../../pets/testing/bringPets.ts';
import { choosePetOffers } from './choosePetOffers.ts';

const { ALL, CATS, DOGS } = PetCategory;

beforeEach(async () => {
  await logIn();
  // The player owns a pet of type 2, which is why offer 2 drops out when owned kinds are not
  // wanted.
  bringPets([petRecord(9, { petTypeId: 2 })]);
});

/**
 * The id doubles as the time of listing, so a higher id is newer. An offer runs for 60 more
 * seconds unless `more` says otherwise.
 */
const offer = (petId: number, petTypeId: number, more: Partial<PetRecord>) => {
  const now = RealmUtil.get().getServerTimeSecs();
  const record = petRecord(petId, { petTypeId, isForSale: true, inTs: petId, toTs: now + 60, ...more });
  return { ...record, said: 5, uiid: petId };
};

// By price the order is 1 (3000), 3 (20 × 300 = 6000), 2 (6100) and 4 (3000 + 6000 = 9000).
it.each([
  ['the newest first', [true, true, true, 1, ALL], [4, 3, 2, 1]],
  ['the cheapest first: a sapphire counts as 300 diamonds', [true, true, true, 3, ALL], [1, 3, 2, 4]],
  ['only for sapphires', [false, true, true, 1, ALL], [3]],
  ['only for diamonds', [true, false, true, 1, ALL], [2, 1]],
  ['no kind that the player has', [true, true, false, 1, DOGS], [4, 3, 1]],
  ['another group', [true, true, true, 1, CATS], []],
] as const)('shows %s', (_name, wishes, expected) => {
  const offers = [
    offer(1, 1, { diamonds: 3000 }),
    offer(2, 2, { diamonds: 6100 }),
    offer(3, 3, { sapphires: 20 }),
    offer(4, 4, { diamonds: 3000, sapphires: 20 }),
    offer(5, 1, { diamonds: 3000, toTs: 1 }), // has run out
    offer(6, 99, { diamonds: 3000 }), // of a kind that this client doesn't know
  ];
  expect(choosePetOffers(offers, [...wishes]).map((pet) => pet.getPetId())).toEqual(expected);
});
