import { NEWBIE_PET, petLevelOf, type PetLevelRecord } from '../../contract/pets.ts';

/** Points from one level to the next: the second comes with the first game, the fifth within an evening. */
const STEPS = [
  15, 20, 30, 40, 50, 60, 70, 85, 95, 110, 120, 140, 160, 180, 200, 220, 240, 260, 280, 300, 320, 340, 360, 380, 400,
  430, 460, 490, 520,
];
/** What each level brings the owner, for each level that it is high. */
const OWNERS_POINTS = 10;

export const PET_LEVELS: PetLevelRecord[] = [0, ...STEPS].map((_step, index) => ({
  level: index + 1,
  requiredPoints: STEPS.slice(0, index).reduce((sum, step) => sum + step, 0),
  avatarPointsGained: index && OWNERS_POINTS * (index + 1),
}));

/** The level of a pet of this kind with so many points. */
export function levelOf(kind: number, points: number): PetLevelRecord {
  const level = petLevelOf(PET_LEVELS, points, kind === NEWBIE_PET);
  if (!level) throw new Error('Pets have no levels');
  return level;
}
