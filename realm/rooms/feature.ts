/*
 * Answers what clients ask about rooms and furniture: looking at a room, saving it, finding a
 * random one, deleting a thing. Handlers that change something work on the caller's own room and
 * things, and saving also tells whoever follows the room. The feature lists the creation of its
 * tables ahead of settling in and opening the shop, which come after it in the steps.
 */
import { Achievements } from '../../contract/codes/accounts.ts';
import { ThingType } from '../../contract/market.ts';
import { readRoomString, type RoomLayout } from '../../contract/roomString.ts';
import type { RoomMessages } from '../../contract/rooms.ts';
import { accountRecord, findAccount } from '../accounts/accounts.ts';
import { countOnce } from '../badges/badges.ts';
import { isHidden } from '../consent/withdrawn.ts';
import { fields, orNull, stringUpTo, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import { addKind } from '../market/kinds.ts';
import { endOffer } from '../market/offers.ts';
import { chunk } from './catalogue.ts';
import { heardBy, offerWayBack, tellOfFurnishing } from './chat/happenings.ts';
import {
  anySavedRoom,
  clearRoom,
  homeOf,
  ownerOfRoom,
  roomTable,
  roomTopic,
  saveRoom,
  storedRoom,
} from './savedRooms.ts';
import { sendFurniture } from './sendFurniture.ts';
import { settleIn } from './settleIn.ts';
import { shopHandlers } from './shop/handlers.ts';
import { openShop } from './shop/openShop.ts';
import { sellFurniture } from './shop/sellFurniture.ts';
import { furnitureKind } from './thingKind.ts';
import { markHeard, roomThing, thing, thingsOf, thingTables } from './things.ts';

const GONE_LUMT = 6530;

/** A full room has some hundred things, of thirty characters at most. */
const LONGEST_ROOM = 20_000;

const handlers: Handlers<RoomMessages> = {
  'room.items.get': {
    takes: { ceparams: fields({ id: whole }) },
    withoutLogin: true,
    isKept: true,
    // Depends on the id alone and on no player, which is why it can be answered without a login.
    answer: ({ ceparams: { id } }) => chunk(id),
  },
  'rooms.get': {
    takes: {},
    answer(_request, call) {
      const { store, player } = call;
      const room = storedRoom(homeOf(call, player));
      // The things are read before they are marked as heard, so the answer shows them as they were
      // until now.
      const ri = thingsOf(store, player).map((row) => roomThing(store, row));
      markHeard(store, player);
      return { ri, rooms: room ? [room] : [] };
    },
  },
  'room.get': {
    takes: { rid: orNull(whole), aid: orNull(whole) },
    answer({ rid, aid }, call) {
      const { store, realm, player } = call;
      // A room id goes before an account id, which only helps out when the room has no owner. With
      // both null it is the caller; an unknown room without an account leaves null, which is
      // refused below.
      const owner = rid === null ? (aid ?? player) : (ownerOfRoom(store, rid) ?? aid);
      const account = owner === null ? undefined : findAccount(store, owner);
      // A hidden account gets the same refusal as one that doesn't exist, so the answer doesn't
      // give away which it is.
      if (!account || isHidden(store, player, account.id)) throw refusal({ errorText: text(GONE_LUMT) });
      call.follow(roomTopic(account.id), (leaving) => offerWayBack(leaving, account.id));
      const room = storedRoom(homeOf(call, account.id));
      return { account: accountRecord(realm, account), ...(room && { room }), ...heardBy(call, account.id) };
    },
  },
  'room.save': {
    takes: { rid: whole, data: stringUpTo(LONGEST_ROOM) },
    answer({ data }, call) {
      // A save that a later one has overtaken is answered with the room's id but neither read nor
      // stored, so it can't overwrite the newer layout.
      if (!call.isLatest('room')) return { rid: homeOf(call, call.player).id };
      // The data is read before saveRoom is called, so a malformed layout is refused with nothing
      // changed. The room is the caller's, whatever id was sent.
      const { id } = saveRoom(call, call.player, read(data));
      countOnce(call, call.player, Achievements.SAVED_ROOM);
      tellOfFurnishing(call, call.player);
      return { rid: id };
    },
  },
  'room.get.random': {
    takes: { c: whole },
    answer({ c }, { store, player }) {
      const room = anySavedRoom(store, player, c);
      return room ? { a: room.owner, b: room.id } : {};
    },
  },
  'room.item.delete': {
    takes: { uriid: whole },
    answer({ uriid }, call) {
      const { store, player } = call;
      // A thing that doesn't exist has no owner and is refused like somebody else's.
      if (thing(store, uriid)?.owner !== player) throw refusal();
      // An offer for the thing ends before its row goes, so none is left for something that is
      // gone.
      endOffer(call, ThingType.FURNITURE, uriid);
      store.run('delete from room_things where uriid = ?', uriid);
      clearRoom(call, player);
    },
  },
};

/**
 * Turns whatever the parser throws into a refusal.
 */
function read(data: string): RoomLayout {
  try {
    return readRoomString(data);
  } catch {
    throw refusal();
  }
}

/** Everything that can stand in a room, and the rooms themselves. */
export const rooms = {
  name: 'rooms',
  steps: [(store) => store.exec(`${thingTables}; ${roomTable}`), settleIn, openShop],
  handlers: { ...handlers, ...shopHandlers },
  addresses: { '/ri/': { get: sendFurniture } },
  life: sellFurniture,
} satisfies Feature;

addKind(furnitureKind);
