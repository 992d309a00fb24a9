import { type KnownType, ThingType } from '../../../contract/market.ts';
import { late } from '../../framework/start/late.ts';

const open = late(
  () => import('./trades/TradesOverlay.ts'),
  ({ TradesOverlay }, accountId: number, type: KnownType) => {
    new TradesOverlay(accountId, type);
  },
);

/** Shows what a player sells; the player's own offers can be taken back there. */
export const openTradeOverview = (accountId: number, type: KnownType = ThingType.CLOTHES): void =>
  open(accountId, type);
