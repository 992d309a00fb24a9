/*
 * Furnishes and saves a room for each account of the realm's own that HOMES names. The look is
 * worked out first, then the owner gets the starters, and ownThings turns the look's kinds of
 * furniture (riid) into single owned pieces (uriid). The saved room string refers to those pieces,
 * so their rows have to exist before it is written.
 */
import type { RoomLook } from '../../art/furniture/room.ts';
import { ThingType } from '../../contract/market.ts';
import { placedPart, type PlacedPart, type RoomLayout, writeRoomString } from '../../contract/roomString.ts';
import { isForSale } from '../market/offers.ts';
import type { Store } from '../store.ts';
import { furnish } from './furnished/furnished.ts';
import { HOMES } from './furnished/homes.ts';
import { FURNISHED } from './furnished/index.ts';
import { giveStarters, thingsOf } from './things.ts';

/** The realm's own players come home to rooms that suit them. */
export function settleIn(store: Store, now: number): void {
  for (const [room, people] of Object.entries(HOMES)) {
    for (const [name, colours] of people) {
      const [owner] = store.numbers('select id from accounts where name = ? and is_own = 1', name);
      const look = furnish(FURNISHED[room as keyof typeof FURNISHED], colours);
      if (owner !== undefined) moveInto(store, now, owner, look);
    }
  }
}

function moveInto(store: Store, now: number, owner: number, look: RoomLook): void {
  // Must come before ownThings, which then finds the starters among the owner's things and uses
  // them instead of inserting second copies.
  giveStarters(store, now, owner);
  store.insert('rooms', { owner, data: writeRoomString(ownThings(store, now, owner, look)) });
}

/** Gives somebody what they don't have yet of all that stands in a room, and says where. What is for sale stays out. */
export function ownThings(store: Store, now: number, owner: number, { size, coverings, things }: RoomLook): RoomLayout {
  const spare = thingsOf(store, owner).filter(({ uriid }) => !isForSale(store, ThingType.FURNITURE, uriid));
  // Splicing takes a piece out of the spare ones, so no piece stands in two places. With two spare
  // chairs of riid 65, a look with three takes both and inserts one more row.
  const own = (riid: number) => {
    const place = spare.findIndex((thing) => thing.riid === riid);
    const [known] = place < 0 ? [] : spare.splice(place, 1);
    return known?.uriid ?? store.insert('room_things', { owner, riid, gained: now, is_new: 0 });
  };
  // A covering needs just one piece however often it appears: coverings 46, 46, 28 use two pieces,
  // and both 46 entries share a uriid.
  const papers = new Map([...new Set(coverings)].map((riid) => [riid, own(riid)]));
  return {
    things: things.map(({ id, x, y, angle }) => placedPart(id, own(id), x, y, angle)),
    coverings: coverings.map((riid): PlacedPart => [riid, papers.get(riid) ?? 0]),
    size: [...size],
  };
}
