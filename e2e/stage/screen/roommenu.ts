/*
 * Shows things for a room as a page of cells and, one at a time, as overlays. The helpers own and
 * offer build item data from a category plus a few overrides, and find supplies a real catalogue
 * id for it. The stage and the furniture must be ready before that, since find searches the loaded
 * ids. The scenes build their items when they are opened, so a change such as setInUse in one
 * scene doesn't reach the next.
 */
import { $, $new } from '../../../client/framework/dom/ElementSet.ts';
import { ItemCollectionController } from '../../../client/players/items/ItemCollectionController.ts';
import { ShopRoomItemData } from '../../../client/players/items/ShopRoomItemData.ts';
import { RoomItemOverlay } from '../../../client/screens/rooms/menu/RoomItemOverlay.ts';
import { RoomItemView } from '../../../client/screens/rooms/menu/RoomItemView.ts';
import type { RoomMenuController } from '../../../client/screens/rooms/menu/RoomMenuController.ts';
import type { Thing } from '../../../client/screens/rooms/menu/ThingShelf.ts';
import { OwnedRoomItemData } from '../../../client/screens/rooms/OwnedRoomItemData.ts';
import { RoomItemFactory } from '../../../client/screens/rooms/RoomItemFactory.ts';
import { accountRecord } from '../../../client/testing/records.ts';
import { RoomItemCategory } from '../../../contract/codes/items.ts';
import type { RoomShopOffer } from '../../../contract/roomShop.ts';
import type { RoomThing } from '../../../contract/rooms.ts';
import { openInTurn } from './openInTurn.ts';
import { setStage } from './standIns.ts';
import { bringFurniture } from './withFurniture.ts';

/** Every state of a thing for the room, in lists and from near. */
const RONJA = 60;
const LIGHTHOUSE = 6;
const HOME = 7;
const DAY = 86_400;
/**
 * In whole seconds, like DAY, so the two can be added to make the time stamps of the offers.
 */
const now = Math.floor(Date.now() / 1000);

// The account answer replaces the stage's own, so whatever ids are asked for, Ronja comes back.
// Her name contains markup to show how it is displayed.
await setStage({
  'item.collections.get': () => ({ itemCollections: [{ id: LIGHTHOUSE, type: 3, iconId: -LIGHTHOUSE }] }),
  'account.get': () => ({ accounts: [accountRecord(RONJA, { name: '<b>Ronja</b>' })] }),
});
const ids = await bringFurniture();
ItemCollectionController.init(() => undefined);

/** One of its category: of different categories different ones. */
function find(category: RoomItemCategory): number {
  // Ids below 1000 are passed over, as are ids the factory doesn't know.
  const found = ids.filter((riid) => riid >= 1000 && RoomItemFactory.get().getItem(riid)?.getCategory() === category);
  // The category number is also the index among the matches: category 3 takes the fourth one. With
  // too few matches the result is 0.
  return found[category] ?? 0;
}

/**
 * The category also serves as a and f, so two things of one category get the same a unless more
 * overrides it.
 */
const own = (category: RoomItemCategory, more: Partial<RoomThing> = {}): OwnedRoomItemData =>
  new OwnedRoomItemData({ a: category, b: find(category), f: category, ...more });

function inRoom(thing: OwnedRoomItemData): OwnedRoomItemData {
  // HOME is also what menu gives as the current room, so the thing counts as used in the very room
  // the menu belongs to. The object is changed in place.
  thing.setInUse(HOME);
  return thing;
}

/**
 * By default a week old and priced at 45 diamonds. Overrides are spread last, so a price in
 * sapphires has to set diamonds to 0 as well.
 */
const offer = (category: RoomItemCategory, more: Partial<RoomShopOffer> = {}): ShopRoomItemData =>
  new ShopRoomItemData({
    a: find(category),
    b: category,
    colId: 0,
    diamonds: 45,
    sapphires: 0,
    inTs: now - 7 * DAY,
    sid: 1,
    ...more,
  });
const sold = { said: RONJA, uiid: 9, toTs: now + 2 * DAY };

/**
 * Just these two methods exist behind the cast. If the views come to call another one, it has to
 * be added here.
 */
const menu = {
  isInEditMode: () => false,
  getCurrentRoomId: () => HOME,
} as Partial<RoomMenuController> as RoomMenuController;

const { TABLES, CHAIRS, COUCHES, BEDS, STORAGE, ACCESSORIES, WALLPAPERS, FLOORS, CARPETS } = RoomItemCategory;
const { WINDOWS_AND_DOORS, WALL_DECORATION, MEDIA } = RoomItemCategory;

function showCells(): void {
  const rows: Thing[][] = [
    [
      own(TABLES),
      own(CHAIRS, { g: true }),
      inRoom(own(COUCHES)),
      own(BEDS, { c: true }),
      own(STORAGE, { e: LIGHTHOUSE }),
      inRoom(own(WALLPAPERS)),
      own(FLOORS),
    ],
    [
      offer(ACCESSORIES),
      offer(CARPETS, { diamonds: 0, sapphires: 3 }),
      offer(WINDOWS_AND_DOORS, { inTs: now - DAY }),
      offer(WALL_DECORATION, { toTs: now + 3 * DAY }),
      offer(MEDIA, { ...sold, inTs: now }),
      offer(WALLPAPERS),
    ],
  ];
  const $page = $('#frame').empty();
  // Each inner list becomes one flex row of its own, with the cells in the order given.
  for (const things of rows) {
    const $row = $new('div').css({ display: 'flex', 'flex-wrap': 'wrap', gap: 12, padding: 12 }).appendTo($page);
    for (const thing of things) $row.append(new RoomItemView(thing, menu).getHtml$());
  }
}

openInTurn({
  cells: showCells,
  own: () => new RoomItemOverlay(own(COUCHES), menu),
  selling: () => new RoomItemOverlay(own(BEDS, { c: true, isForSale: true }), menu),
  inroom: () => new RoomItemOverlay(inRoom(own(WINDOWS_AND_DOORS)), menu),
  wallpaper: () => new RoomItemOverlay(inRoom(own(WALLPAPERS)), menu),
  offer: () => new RoomItemOverlay(offer(ACCESSORIES), menu),
  sapphires: () => new RoomItemOverlay(offer(CARPETS, { diamonds: 0, sapphires: 3 }), menu),
  seller: () => new RoomItemOverlay(offer(MEDIA, sold), menu),
});
