/*
 * Lets the market handle furniture through the same set of operations as its other goods. A piece
 * is one row of room_things: make inserts it, move changes its owner, and the rest read it or send
 * news about it. Kind, category and price follow from the row's riid, so they stay the same
 * through every sale.
 */
import { Achievements } from '../../contract/codes/accounts.ts';
import { NotificationType } from '../../contract/codes/chat.ts';
import { ThingType } from '../../contract/market.ts';
import { countForBadge } from '../badges/badges.ts';
import { tellEveryPlayer } from '../framework/tellAll.ts';
import type { Kind } from '../market/kinds.ts';
import type { Store } from '../store.ts';
import { furnitureRecord } from './catalogue.ts';
import { priceOf } from './prices.ts';
import { clearRoom, homeOf } from './savedRooms.ts';
import { roomThing, thing, type ThingRow } from './things.ts';

/**
 * For callers that need the row to exist; a missing one throws. Where a missing piece is a normal
 * answer, as in ownerOf, thing is used directly.
 */
function rowOf(store: Store, uriid: number): ThingRow {
  const row = thing(store, uriid);
  if (!row) throw new Error(`There is no furniture ${uriid}`);
  return row;
}

const categoryOf = (store: Store, uriid: number): number => furnitureRecord(rowOf(store, uriid).riid)?.category ?? 0;

/** Furniture as the market knows it. */
export const furnitureKind: Kind<typeof ThingType.FURNITURE> = {
  type: ThingType.FURNITURE,
  make(turn, owner, riid) {
    // Checked before anything is written, so an unknown riid leaves neither a row nor a badge
    // count.
    if (!furnitureRecord(riid)) throw new Error(`There is no furniture ${riid}`);
    homeOf(turn, owner);
    countForBadge(turn, owner, Achievements.ROOM_ITEMS);
    return turn.store.insert('room_things', { owner, riid, gained: turn.now });
  },
  recordOf: (store, uriid) => roomThing(store, rowOf(store, uriid)),
  ownerOf: (store, uriid) => thing(store, uriid)?.owner,
  move(turn, uriid, owner) {
    // Read before the update, because afterwards the row names only the buyer, and clearRoom still
    // needs the seller.
    const { owner: seller } = rowOf(turn.store, uriid);
    homeOf(turn, owner);
    // The new date puts the piece first among the buyer's things, and is_new has their client told
    // of it, even if the seller's had long known it.
    const sql = 'update room_things set owner = ?, gained = ?, is_new = 1 where uriid = ?';
    turn.store.run(sql, owner, turn.now, uriid);
    countForBadge(turn, owner, Achievements.ROOM_ITEMS);
    clearRoom(turn, seller);
  },
  priceAsNew: (store, uriid) => priceOf(rowOf(store, uriid).riid),
  // Goes to every player, since anyone may have the offer on their screen; tellSold below reaches
  // the seller alone.
  tellGone(turn, { thing: uriid }) {
    const action = 'secondhand.roomitem.remove';
    tellEveryPlayer(turn, 'shop.push.item', { action, uriid, cat: categoryOf(turn.store, uriid) });
  },
  tellSold(turn, { seller, thing: uriid }, gain) {
    const categoryId = categoryOf(turn.store, uriid);
    turn.tell(seller, 'wardrobe.push.item', { action: 'roomitem.sold', uriid, categoryId, ...gain });
  },
  soldNews: NotificationType.BOUGHT_2ND_HAND_ROOM_ITEM,
  pictureOf: (store, uriid) => rowOf(store, uriid).riid,
};
