const PET_LEVELS = 30;
const ACCOUNT_LEVELS = 100;

/** A treat is worth more from a player of a high level, and to a pet that needs many. */
export const treatPoints = (accountLevel: number, petLevel: number): number =>
  5 + Math.floor(accountLevel / 5) + Math.floor(petLevel / 3);

/** The same as clients read it: by the pet's level, then by the player's. */
export const petTreatPoints = Array.from({ length: PET_LEVELS + 1 }, (_row, petLevel) =>
  Array.from({ length: ACCOUNT_LEVELS + 1 }, (_cell, level) => treatPoints(level, petLevel)),
);
