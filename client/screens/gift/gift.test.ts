/*
 * Drives the gift list and the controller together, from a press on a button to the request on a
 * fake socket and the player's money. The login gives 100 diamonds and 10 sapphires, from which
 * the sums below start.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { GiftRecord } from '../../../contract/gifts.ts';
import { $ } from '../../framework/dom/ElementSet.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import type { ClientData } from '../../players/accounts/ClientData.ts';
import { AvatarPaintCanvas } from '../../players/avatars/AvatarPaintCanvas.ts';
import { bringClothes, thingRecord } from '../../players/items/testing/clothes.ts';
import { logIn } from '../../testing/logIn.ts';
import { accountRecord, messageRecord } from '../../testing/records.ts';
import { ChatMsg } from '../one2one/ChatMsg.ts';
import { chats, type Chats } from '../one2one/slot.ts';
import { GiftController } from './GiftController.ts';
import templates from './list/GiftList.overlayTemplate.fjor?raw';
import { GiftListOverlay } from './list/GiftListOverlay.ts';

const OWL = 5;
const gift = (aiid: number, more: Partial<GiftRecord> = {}): GiftRecord => ({
  aiid,
  buyable: true,
  diamondPrice: 40,
  sapphirePrice: 0,
  ...more,
});
let player: ClientData;
const money = () => [player.getCurrency(), player.getSapphires()];
const sent = (name: string) => FakeSocket.last.names().filter((one) => one === name).length;

/** A list with these gifts in it, from which one buys in earnest. */
function open(...items: GiftRecord[]): void {
  const owl = AccountDataStore.get().createAccount(accountRecord(OWL));
  new GiftListOverlay(owl, (item) => GiftController.get().purchaseGift(item, OWL)).open();
  // The list asks for its items only once the overlay has finished opening, so this time must pass
  // before there is a request to answer.
  vi.advanceTimersByTime(1000);
  FakeSocket.last.answer('gift.items.get', { nameLumt: 5710, items });
  vi.advanceTimersByTime(100);
}
const buttons = () => $('#overlayContainer .giftItem-buy');

beforeEach(async () => {
  player = await logIn();
  useTemplates(templates);
  vi.spyOn(AvatarPaintCanvas.prototype, 'paint').mockReturnValue(true);
  vi.spyOn(window, 'alert').mockReturnValue();
  // Vitest runs a returned function after the test: a fake chat left in the slot would draw later
  // purchases away from `gift.item.buy`.
  return () => (chats.current = undefined);
});

it('two presses buy one gift, which flies off at once and costs one currency', () => {
  const sendChatMsg = vi.fn<Chats['sendChatMsg']>();
  chats.current = { getCurrentRecepient: () => ({ id: OWL, isGroup: false }), sendChatMsg } as unknown as Chats;
  open(gift(12, { sapphirePrice: 4 }), gift(13, { buyable: false }), gift(14));
  expect($('.giftList-items').hasClass('three-items')).toBe(true);
  expect([...$('#overlayContainer .giftItem-price')].map((price) => price.textContent)).toEqual(['4', '', '40']);
  // Gift 13 has no button, so both means 12 and 14. The first press sets the list's bought flag
  // and the second finds it set: 10 - 4 = 6 sapphires, and neither gift's 40 diamonds are touched.
  buttons().trigger('click'); // both
  expect(money()).toEqual([100, 6]);
  expect(sendChatMsg).toHaveBeenCalledOnce();
  expect(sendChatMsg.mock.calls[0]?.[0].getPipeParams()).toMatchObject({ contentId: 12, clientSapphirePrice: 4 });
});

it('whoever has too little for a gift keeps the list, and what they have', () => {
  // With 100 diamonds, 101 is one too many and 100 is just enough. The first press must leave the
  // list open, or the second would buy nothing.
  open(gift(12, { diamondPrice: 101 }), gift(13, { diamondPrice: 100 }));
  buttons().eq(0).trigger('click');
  expect([money(), sent('gift.item.buy')]).toEqual([[100, 10], 0]);
  buttons().eq(1).trigger('click');
  expect([money(), sent('gift.item.buy')]).toEqual([[0, 10], 1]);
});

it('a refused gift costs nothing, wherever the player has gone meanwhile', () => {
  open(gift(12));
  buttons().trigger('click');
  expect(money()).toEqual([60, 10]);
  // The page goes before the refusal comes: the 40 diamonds must return all the same, 60 + 40 =
  // 100.
  pavrin.getPage().doUnload();
  FakeSocket.last.answer('gift.item.buy', { errorType: 1, isCustom: true, errorText: 'Not now' });
  expect(money()).toEqual([100, 10]);
  expect(window.alert).toHaveBeenCalledWith('Not now');
});

it('an unwrapped gift hangs in the wardrobe, also after its chat has closed', async () => {
  // Thing 70 is an unopened gift of item 12, so it isn't counted until the answer makes it
  // visible; the message carries both numbers.
  const clothes = await bringClothes([], [thingRecord(70, 12, { isGift: true, visibleTs: 0 })]);
  const hanging = () => {
    let found = 0;
    clothes.getDataItems({ category: 2, itemType: 2 }, (items) => (found = items.length));
    return found;
  };
  expect(hanging()).toBe(0);
  const message = ChatMsg.createFromItemData(messageRecord({ type: 11, contentId: 12, contentId2: 70 }));
  GiftController.get().giftOpenedFromOne2One(message);
  pavrin.getPage().doUnload();
  FakeSocket.last.answer('gift.item.open', {});
  expect(hanging()).toBe(1);
});
