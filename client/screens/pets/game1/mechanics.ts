/** What the realm decides, by its place in the table, for each round. */
export const Mechanic = {
  /** Of the whole game, in ms. */
  GAME_TIME: 0,
  /** How long one can look behind the doors, in ms. */
  REVEAL_TIME: 1,
  /** For a cleared board, in ms. */
  TIME_BONUS: 2,
  /** For each door of a pair. */
  POINTS_PER_CORRECT: 3,
  /** For each of two doors that are none, and for the bomb: in seconds, below 0. */
  TIME_PER_WRONG: 4,
  TIME_PER_BOMB: 5,
} as const;
export type Mechanic = (typeof Mechanic)[keyof typeof Mechanic];
