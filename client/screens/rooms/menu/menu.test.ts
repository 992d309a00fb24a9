/*
 * Drives the room menu through its real templates, with clicks on the page and answers or pushes
 * from a fake socket. Before each test a player logs in, a cache with one table and two wallpapers
 * is put in place and a menu is built on a small room object. The tests then look at what the list
 * shows, which packets were sent and what the player has left. Time is moved by hand, so a step
 * that depends on a timer needs a `wait` before its result is checked.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { RoomItemCategory } from '../../../../contract/codes/items.ts';
import type { RoomShopOffer } from '../../../../contract/roomShop.ts';
import dialogs from '../../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { $ } from '../../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import { parseFJOR } from '../../../framework/pages/fjorTagFactory.ts';
import { FakeSocket } from '../../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../../framework/testing/useTemplates.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { AccountDataStore } from '../../../players/accounts/AccountDataStore.ts';
import type { ClientData } from '../../../players/accounts/ClientData.ts';
import { ItemCollectionController } from '../../../players/items/ItemCollectionController.ts';
import { logIn } from '../../../testing/logIn.ts';
import { accountRecord } from '../../../testing/records.ts';
import petCell from '../../pets/cell/PetItemView.template.fjor?raw';
import { PetItemDataStore } from '../../pets/PetItemDataStore.ts';
import { bringPets, petRecord } from '../../pets/testing/bringPets.ts';
import type { ChooseWall } from '../applyCovering.ts';
import page from '../room.fjor?raw';
import { RoomItemCache } from '../RoomItemCache.ts';
import { bringFurniture, riidOf, thingRecord } from '../testing/furniture.ts';
import cell from './RoomItemView.template.fjor?raw';
import overlay from './RoomItemOverlay.overlayTemplate.fjor?raw';
import { RoomMenuController } from './RoomMenuController.ts';

const { TABLES, CHAIRS, WALLPAPERS } = RoomItemCategory;
/**
 * Goes where `loadItemShop` otherwise takes the id of a collection.
 */
const SECOND_HAND = -1;
const DAY = 86_400;
const HOME = 7;

/**
 * The part of a room that the menu is given here. Edit mode and inserting are mocks, so a test can
 * switch the mode or act out the question about the wall.
 */
const room = {
  isMyRoom: () => true,
  isInEditMode: vi.fn(() => false),
  startEdit: vi.fn(),
  getRoomId: () => HOME,
  insertRoomItem: vi.fn<(riid: number, uriid: number, chooseWall?: ChooseWall) => number>(() => HOME),
  insertPetItem: () => HOME,
};
let player: ClientData;
let menu: RoomMenuController;

/**
 * The async form also lets promises settle between timers, which answers from the socket may need.
 */
const wait = (ms: number) => vi.advanceTimersByTimeAsync(ms);
const sent = (name: string) => FakeSocket.last.names().filter((other) => other === name).length;
const now = () => RealmUtil.get().getServerTimeSecs();

/** A table for 40 diamonds. */
const offer = (a: number, more: Partial<RoomShopOffer> = {}): RoomShopOffer => ({
  a,
  b: TABLES,
  colId: 0,
  diamonds: 40,
  sapphires: 0,
  inTs: now() - 7 * DAY,
  sid: 1,
  ...more,
});
const table = riidOf('table');

beforeEach(async () => {
  player = await logIn();
  useTemplates(dialogs + cell + petCell + overlay);
  // Only the markup is wanted, so the script block is cut out first. `[^]` also matches line
  // breaks, and the lazy `*?` isn't needed as long as the page has a single script.
  $('#frame').html(parseFJOR(page.replace(/<script>[^]*<\/script>/, '')));
  bringFurniture();
  ItemCollectionController.init(() => undefined);
  const things = (['table', 'wallpaper', 'otherWallpaper'] as const).map((kind, i) => thingRecord(kind, i + 1));
  // Both spies below lead to this one cache, so a change made by a test reaches the same object
  // that the menu reads.
  const cache = new RoomItemCache(things);
  vi.spyOn(RoomItemCache, 'isReady').mockReturnValue(true);
  vi.spyOn(RoomItemCache, 'get').mockReturnValue(cache);
  // The tests click faster than a person could; without this, presses might be swallowed as spam.
  vi.spyOn(EventUtil, 'clickSpam').mockReturnValue(false);
  room.isInEditMode.mockReturnValue(false);
  // Clears the recorded calls, so that a test counts only its own.
  room.insertRoomItem.mockClear();
  menu = new RoomMenuController(room, AccountDataStore.get().createAccount(accountRecord(1)));
});

afterEach(async () => {
  // Closes what a test left open and lets a second of timers run out, so that nothing reaches into
  // the next test.
  OverlayController.get().closeAll();
  await wait(1000);
});

const cells = () => $('.room-things .room-item-image');
/**
 * Takes the last match, which is the one added latest when several overlays hold such a button.
 * Without a match nothing happens.
 */
const press = (selector: string) => $(selector).elements.at(-1)?.click();
const answerShop = async (srItems: RoomShopOffer[], itemCollections: object[] = []) => {
  await wait(100);
  FakeSocket.last.answer('room.shop.items.get', { srItems });
  // The collections are answered only if the menu has asked for them.
  if (sent('item.collections.get')) FakeSocket.last.answer('item.collections.get', { itemCollections });
  await wait(100);
};
/** The ids of what the shelf shows. */
const shown = () => $('.room-things [sid]').elements.map((element) => element.getAttribute('sid'));

it('a tab opens again where it was, unless another was open; of two quick presses one counts', async () => {
  const pressTab = async (name: string) => {
    $(`.room-menu-tab.${name}`).trigger('click').trigger('click');
    await wait(600);
  };
  const category = () => $('.room-tab-content [aria-pressed="true"]').attr('aria-label');
  // Starts at wallpapers, so that a remembered category can be told from the one that a tab opens
  // with otherwise.
  menu.loadOwnedItems(WALLPAPERS);
  await wait(600);
  const chosen = category();
  await pressTab('items'); // folds and opens it
  expect(category()).toBe(chosen);
  // Another tab in between makes the menu forget the category, unlike folding the same one.
  await pressTab('item-shop');
  await pressTab('items');
  expect(category()).not.toBe(chosen);
});

it('while one furnishes, a press puts a thing into the room, once; a wallpaper first asks for its wall', async () => {
  const inUse = () => $('.room-things .room-item-in-use:not(.notDisplayed)').length;
  room.isInEditMode.mockReturnValue(true);
  menu.loadOwnedItems(TABLES);
  // The first press marks the table as standing in room 7. For the second, `canGoIntoRoom` then
  // says no, as only wallpapers may be used again.
  for (const _ of ['once', 'twice']) cells().get()?.click();
  expect(room.insertRoomItem.mock.calls.map(([riid, uriid]) => [riid, uriid])).toEqual([[table, 1]]);

  menu.loadOwnedItems(WALLPAPERS);
  const onChosen = vi.fn();
  // Asks for the wall as a room would and passes the answer to `onChosen`.
  room.insertRoomItem.mockImplementation((_riid, _uriid, chooseWall) => {
    chooseWall?.(onChosen);
    return HOME;
  });
  cells().get()?.click();
  // Going back answers nothing, so `finish` doesn't run and the wallpaper stays free.
  OverlayController.get().closeTopOnBack();
  await wait(1000);
  expect(inUse()).toBe(0);
  cells().get()?.click();
  press('#overlayContainer .simpleText-button-container button:first-child');
  await wait(1000);
  // The wallpaper is in use by now, but in the room that is shown, so it can be pressed again for
  // the other wall.
  cells().get()?.click();
  await wait(1000);
  press('#overlayContainer .simpleText-button-container button:last-child');
  // The first button stands for the left wall and gives true, the last gives false. Both answers
  // belong to one wallpaper, hence a single mark.
  expect(onChosen.mock.calls.flat()).toEqual([true, false]);
  expect(inUse()).toBe(1);
});

it('what is taken out of the room, or goes with a No, loses its mark in the open list', () => {
  const marked = () => $(':is(.room-item-in-use, .pet-item-in-use):not(.notDisplayed)').length;
  bringPets([petRecord(3)]);
  for (const [open, store, id] of [
    [() => menu.loadOwnedItems(TABLES), RoomItemCache.get(), 1],
    [() => menu.loadPets(), PetItemDataStore.get(), 3],
  ] as const) {
    // The list is opened once; both changes to the mark have to reach it without loading it again.
    open();
    store.setInUse(id, HOME);
    expect(marked()).toBe(1);
    store.setInUse(id, null);
    expect(marked()).toBe(0);
  }
});

it('what comes while one looks lies in the open list, and what is sold is gone, also from before the eyes', () => {
  const names = () => $('.room-tab-content .pet-item-picture').elements.map((pet) => pet.getAttribute('aria-label'));
  bringPets([petRecord(3, { petName: 'Bo' })]);
  menu.loadPets();
  FakeSocket.last.push('pet.received', { pet: petRecord(4, { petName: 'Rex' }) });
  // The newcomer stands before what was there.
  expect(names()).toEqual(['Rex', 'Bo']);
  FakeSocket.last.push('wardrobe.push.item', { action: 'fenby.sold', petid: 3, diamonds: 2700, sapphires: 0 });
  expect(names()).toEqual(['Rex']);

  menu.loadOwnedItems(TABLES);
  RoomItemCache.get().createOrUpdateOwnedRoomItemData(thingRecord('table', 9));
  expect(shown()).toEqual(['9', '1']);
  // Opens the overlay of thing 9, the first in the list. Removing the thing must close it too,
  // which the length of 0 shows.
  cells().get()?.click();
  RoomItemCache.get().doRemoveRoomItemData(9, TABLES);
  expect([shown(), OverlayController.get().getLength()]).toEqual([['1'], 0]);
});

it('a Fenby bought from a host leaves their list, which is asked for anew after each sale', () => {
  // In somebody else's room the pets come from the realm and not from the player's own store.
  vi.spyOn(room, 'isMyRoom').mockReturnValue(false);
  const names = () => $('.room-tab-content .pet-item-picture').elements.map((pet) => pet.getAttribute('aria-label'));
  bringPets([]);
  menu.loadPets();
  const bo = petRecord(3, { petName: 'Bo' });
  FakeSocket.last.answer('pets.get.all', { pets: [bo, petRecord(4, { petName: 'Rex' })] });
  // The player receives the very pet that the host's list shows, so it has to leave that list.
  FakeSocket.last.push('pet.received', { pet: bo });
  expect(names()).toEqual(['Rex']);
  FakeSocket.last.push('shop.push.item', { action: 'secondhand.fenby.remove', petid: 3 });
  // Counted before the list is opened again, so the one request more can only come from that.
  const asked = sent('pets.get.all');
  menu.loadPets();
  expect(sent('pets.get.all')).toBe(asked + 1);
});

it('vouchers pay first, two presses buy once, and what was bought lies new among the own things', async () => {
  // Leaves exactly 25 vouchers and 15 diamonds for a table that costs 40, so both end at 0.
  player.addRoomItemVoucherCurrency(25 - player.getRoomItemVouchers());
  player.subtractDiamonds(player.getCurrency() - 15);
  menu.loadItemShop();
  await answerShop([offer(table)]);
  cells().get()?.click();
  await wait(1000);
  for (const _ of ['once', 'twice']) press('.room-item-overlay-buy-button');
  await wait(100);
  // The packet names the full price of 40, although only 15 of it are paid in diamonds.
  expect([sent('room.shop.item.buy'), FakeSocket.last.packet('room.shop.item.buy')]).toMatchObject([
    1,
    { i: table, d: 40, s: 0 },
  ]);
  FakeSocket.last.answer('room.shop.item.buy', { i: thingRecord('table', 9) });
  expect([player.getRoomItemVouchers(), player.getCurrency()]).toEqual([0, 0]);
  expect($('.room-menu-vouchers').hasClass('hidden')).toBe(true);
  expect(RoomItemCache.get().getUnseenOwnedItemsForCategory(TABLES)).toBe(1);
  expect(OverlayController.get().getLength()).toBe(0);
});

it('a collection opens where it has something; what players sell never comes into another one', async () => {
  menu.loadItemShop(TABLES, 7);
  // Tables are asked for, but collection 7 has only a chair, so the menu must move on to chairs.
  await answerShop([offer(table), offer(riidOf('chair'), { b: CHAIRS, colId: 7 })], [{ id: 7, type: 1 }]);
  expect(shown()).toEqual([`1_${riidOf('chair')}`]);
  expect($('.room-tab-content .category:not(.hidden)').length).toBe(1);

  const [all, secondHand] = $('.room-item-collections > .dressUp-collection-btn').elements;
  secondHand?.click();
  await wait(100);
  // Leaves the second-hand list before its answer is there; the late answer must not change what
  // is shown now.
  all?.click();
  FakeSocket.last.answer('room.shop.2ndhand.get', { u: [offer(table, { said: 9, uiid: 31 })] });
  await wait(100);
  expect([shown(), $('.shopSettingsBtn').hasClass('hidden')]).toEqual([[`1_${riidOf('chair')}`], true]);
});

it('an offer that somebody else was faster to buy leaves the list, and says so', async () => {
  const sold = (uiid: number) => offer(table, { said: 9, uiid, toTs: now() + DAY });
  menu.loadItemShop(TABLES, SECOND_HAND);
  await answerShop([]);
  // Two offers for the same kind of table, so the test can see that only the refused one goes.
  FakeSocket.last.answer('room.shop.2ndhand.get', { u: [sold(3), sold(31)] });
  await wait(100);
  cells().get()?.click();
  await wait(1000);
  press('.room-item-overlay-buy-button');
  await wait(100);
  // The refusal names offer 3. Offer 31 stays, and the 100 diamonds are untouched.
  FakeSocket.last.answer('room.2ndhand.item.buy', { errorType: 'refused', isCustom: true, uiid: 3, msg: 5944 });
  await wait(100);
  expect([shown(), player.getCurrency()]).toEqual([['31'], 100]);
  expect(window.alert).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('5944'));
});
