import { Achievements } from './codes/accounts.ts';

/** Id, grade and Unix seconds. */
export type Badge = [id: number, grade: number, since: number];

/** How much it takes for each grade. The badges that are not here have one grade and take one. */
export const GRADES: Readonly<Record<number, readonly number[]>> = {
  [Achievements.SENT_PILUS]: [10, 50, 500, 1000, 5000],
  [Achievements.SENT_GIFTS]: [5, 25, 100, 500, 1000],
  [Achievements.GAVE_TREATS]: [10, 50, 500, 1000, 5000],
  [Achievements.RAISED_FENBYS]: [1, 5, 10, 25, 50],
  [Achievements.CLICKED_EGGS]: [7, 14, 30, 90, 180],
  [Achievements.CAUGHT_KIVOS]: [5, 25, 250, 500, 2500],
  [Achievements.FENBY_GAMES]: [1, 5, 50, 100, 500],
  [Achievements.GOT_BADGES]: [10, 20, 30, 40, 50],
  [Achievements.WARDROBE_ITEMS]: [10, 50, 500, 1000, 5000],
  [Achievements.ROOM_ITEMS]: [5, 25, 250, 500, 2500],
  [Achievements.FENBYS]: [2, 10, 20, 50, 100],
};
