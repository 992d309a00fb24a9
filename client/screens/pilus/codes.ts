/**
 * Number codes for the kinds of creature update and of creature category, each with a type of its
 * values.
 */
export const PokeViewUpdateType = {
  TIMEJOB_UPDATE: 1,
  DATA_UPDATE: 2,
} as const;
export type PokeViewUpdateType = (typeof PokeViewUpdateType)[keyof typeof PokeViewUpdateType];

export const PiluCategory = {
  NORMAL: 1,
  LIMITED: 2,
  BRANDED: 3,
} as const;
export type PiluCategory = (typeof PiluCategory)[keyof typeof PiluCategory];
