import type { PiluType } from '../../contract/pilus.ts';

const HOUR = 3600;

/** The creatures in the order in which levels bring them: the later ones are worth more and sleep longer. */
const CREATURES: [levelRewardId: number, hours: number, cost: number, points: number][] = [
  [1, 0.5, 10, 10],
  [2, 1, 15, 15],
  [3, 1.5, 20, 20],
  [4, 2, 25, 25],
  [5, 3, 30, 35],
  [6, 4, 35, 45],
  [7, 5, 40, 55],
  [8, 6, 45, 65],
  [9, 7, 50, 75],
  [10, 8, 55, 85],
  [11, 10, 60, 100],
  [12, 12, 65, 115],
  [55, 14, 70, 130],
  [56, 16, 75, 145],
  [57, 20, 80, 165],
];

export const PILU_TYPES: PiluType[] = CREATURES.map(([levelRewardId, hours, cooldownCost, points], place) => ({
  id: place + 1,
  cooldown: hours * HOUR,
  cooldownCost,
  points,
  levelRewardId,
}));

/** What whoever sends a creature gains. */
export const senderPoints = ({ points }: PiluType): number => Math.round(points * 0.4);
