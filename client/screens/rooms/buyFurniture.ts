/*
 * Buys through buyFromPlayer and keeps the room item cache in step with the answer. On success the
 * bought thing enters the cache before its offer is taken out, and only then does the caller hear
 * of it. A refusal that names a uiid takes the offer out too.
 */
import type { RoomItemCategory } from '../../../contract/codes/items.ts';
import type { Offered } from '../../../contract/market.ts';
import type { Question } from '../../players/accounts/purchase.ts';
import { buyFromPlayer } from '../../players/market/buyFromPlayer.ts';
import { RoomItemCache } from './RoomItemCache.ts';

interface Outcome {
  onBought: () => void;
  /** Somebody else was faster. */
  onGone?: () => void;
  /** However it ends. */
  onEnd?: () => void;
}

/** Buys a thing for the room that another player sells. */
export function buyFurniture(
  { uiid, diamonds, sapphires }: Pick<Offered, 'uiid' | 'diamonds' | 'sapphires'>,
  category: RoomItemCategory,
  { onBought, onGone, onEnd = () => undefined }: Outcome,
  question?: Question,
): void {
  // A cache that is not ready is passed over, here as in onDone, so the callbacks run with or
  // without it.
  const removeOffer = () => {
    if (RoomItemCache.isReady()) RoomItemCache.get().removeFromSale(uiid, category);
  };
  buyFromPlayer({
    name: 'room.2ndhand.item.buy',
    price: { diamonds, sapphires },
    ...(question && { question }),
    request: (price, paysFee) => ({ i: uiid, d: price.diamonds, s: price.sapphires, f: paysFee }),
    onDone({ i: thing }) {
      if (RoomItemCache.isReady()) RoomItemCache.get().createOrUpdateOwnedRoomItemData(thing);
      removeOffer();
      onBought();
    },
    onRefused({ uiid: gone }) {
      // Without a uiid the refusal says nothing about the offer, which therefore stays.
      if (gone === undefined) return;
      removeOffer();
      onGone?.();
    },
    onEnd,
  });
}
