import type { ClientData } from '../../players/accounts/ClientData.ts';

/** How many points lie between the player's level and the next; null on the highest one. */
export function pointsToNextLevel(player: ClientData): number | null {
  const level = player.getCurrentLevel();
  const number = level.getLevelNumber();
  if (number === player.getMaxLevelNumber()) return null;
  return player.getLevelByNumber(number + 1).getRequiredPoints() - level.getRequiredPoints();
}

/** In whole px. On the highest level any points fill the meter. */
export function meterWidth(points: number, needed: number | null, fullWidth: number): number {
  if (points <= 0) return 0;
  return needed === null ? fullWidth : Math.min(Math.floor((points / needed) * fullWidth), fullWidth);
}
