import { late } from '../../framework/start/late.ts';
import type { RewardBundle } from './RewardBundle.ts';

const waiting: RewardBundle[] = [];

const openAll = late(
  () => import('./reward/PromoCodeRewardOverlay.ts'),
  ({ PromoCodeRewardOverlay }) => {
    for (const reward of waiting.splice(0)) new PromoCodeRewardOverlay(reward).open();
  },
);

/** Lists what was won, and has been handed out already. On a slow line each list still comes. */
export function openPromoRewardOverlay(reward: RewardBundle): void {
  waiting.push(reward);
  openAll();
}
