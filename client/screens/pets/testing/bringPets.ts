/*
 * Builds pet records for tests and brings the pets feature to its loaded state without a server.
 * The feature's parts are initialised first, so that their requests are out when the fake socket
 * answers with the levels, the kinds and the player's own pets.
 */
import { PetCategory } from '../../../../contract/codes/pets.ts';
import type { PetRecord, PetTypeRecord } from '../../../../contract/pets.ts';
import { FakeSocket } from '../../../framework/testing/FakeSocket.ts';
import { pets } from '../feature.ts';

export const petRecord = (petId: number, more: Partial<PetRecord> = {}): PetRecord => ({
  petId,
  petName: '',
  ownerAccountId: 1,
  petTypeId: 1,
  petPoints: 0,
  unclaimedPoints: 0,
  lastPlayedTS: 0,
  isForSale: false,
  diamonds: 0,
  sapphires: 0,
  inTs: 0,
  toTs: 0,
  ...more,
});

const PLACE = { sx: -96, sy: -150, sw: 192, sh: 192, dx: 0, dy: 0 };

/** Its pictures can't be had. */
const petType = (typeId: number): PetTypeRecord => ({
  typeId,
  petCategory: PetCategory.DOGS,
  defaultNameLumt: 5600,
  treatSoundId: 0,
  priceDiamonds: 80,
  isBuyable: true,
  isNew: false,
  petVisuals: [0, 1, 2].map((age) => ({ assetPath: `/no/${typeId}-${age}.png`, ...PLACE })),
});

/** Five kinds, levels of 15, 20, 30 and 40 points, and the pets of the player whom the test has logged in. */
export function bringPets(own: PetRecord[] = []): void {
  const { beforeLogin, afterLogin } = pets;
  const fail = () => {
    throw new Error('The pets did not come');
  };
  // A part that reports a failure throws, so the test stops here instead of going on without pets.
  for (const part of Object.values({ ...beforeLogin, ...afterLogin })) part.init(() => undefined, fail);
  const socket = FakeSocket.last;
  // The thresholds are totals, not steps: level 3 starts at 35 points, which is 15 + 20.
  const petLevels = [0, 15, 35, 65, 105].map((requiredPoints, i) => {
    return { level: i + 1, requiredPoints, avatarPointsGained: 10 * i };
  });
  socket.answer('petsystem.get', { petLevels, petTypes: [1, 2, 3, 4, 5].map(petType) });
  socket.answer('pets.get.treated.pets', { treatedPetIds: [], buyoutPrice: 50 });
  socket.answer('pets.get.all', { pets: own });
}
