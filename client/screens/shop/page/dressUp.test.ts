/*
 * Plays through shop and wardrobe as a player would, with real pages, a fake socket and a fake
 * clock. The tests press buttons, let time pass and answer requests by hand, so they decide in
 * which order answers and clicks arrive. Nothing is painted: the figure is read from the last call
 * of the mocked `setAvatar`. Item ids follow a pattern: owned things have small ids of their own
 * and 901 upwards as the article, offers start at 500.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { writeAvatarString } from '../../../../contract/avatarString.ts';
import { AvatarItemCategory } from '../../../../contract/codes/items.ts';
import type { ShopOffer } from '../../../../contract/items.ts';
import dialogs from '../../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { $, $new } from '../../../framework/dom/ElementSet.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { FakeSocket } from '../../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../../framework/testing/useTemplates.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import { FeatureUsageTracker } from '../../../framework/util/FeatureUsageTracker.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import type { ClientData } from '../../../players/accounts/ClientData.ts';
import { AvatarPaintCanvas } from '../../../players/avatars/AvatarPaintCanvas.ts';
import { DressUpItemDataStore } from '../../../players/items/DressUpItemDataStore.ts';
import { ShopAvatarItemData } from '../../../players/items/ShopAvatarItemData.ts';
import { ShopItemAvatarItemRef } from '../../../players/items/ShopItemAvatarItemRef.ts';
import { UpdateJob } from '../../../players/items/UpdateJob.ts';
import { bringClothes, now, offerRecord, thingRecord } from '../../../players/items/testing/clothes.ts';
import { logIn } from '../../../testing/logIn.ts';
import watchAd from '../../ads/WatchAd.overlayTemplate.fjor?raw';
import { RoomItemFactory } from '../../rooms/RoomItemFactory.ts';
import { dressUpPage } from '../slot.ts';
import checkout from './Checkout.overlayTemplate.fjor?raw';
import { split } from './CheckoutOverlay.ts';
import view from './DressUp.template.fjor?raw';
import { start as startShop } from './startShop.ts';
import { start as startWardrobe } from './startWardrobe.ts';

const { DRESSES, SHOES, HAIR, BODIES, EYES } = AvatarItemCategory;

let clientData: ClientData;
// Each test starts with 500 diamonds, 10 sapphires and 30 vouchers. The sums further down are
// worked out from these.
beforeEach(async () => {
  clientData = await logIn({ shop_voucher_currency: 30, currency: 500 });
  FeatureUsageTracker.init(() => undefined);
  RoomItemFactory.init(() => undefined);
  useTemplates(dialogs + checkout + view + watchAd);
  // Otherwise a click in one test could count as a repetition of a click in the test before.
  vi.spyOn(EventUtil, 'clickSpam').mockReturnValue(false); // time begins anew with each test
  vi.spyOn(AvatarPaintCanvas.prototype, 'paint').mockReturnValue(true);
  vi.spyOn(AvatarPaintCanvas.prototype, 'setAvatar').mockReturnThis();
});

/** What the figure before the mirror wears, by its items. */
const shown = (): readonly number[] =>
  vi.mocked(AvatarPaintCanvas.prototype.setAvatar).mock.lastCall?.[0].getItemIds() ?? [];

/** The player wears hair and a top, and owns a dress and shoes. */
const CLOTHES = [
  thingRecord(1, 901, { category: HAIR }),
  thingRecord(2, 902, { category: BODIES }),
  thingRecord(3, 903, { category: EYES }),
  thingRecord(4, 904),
  thingRecord(5, 905, { category: DRESSES }),
  thingRecord(6, 906, { category: SHOES }),
];
/**
 * Written with the ids of the owned things, not of the articles: 2, 3, 1, 4 appears on the figure
 * as 902, 903, 901, 904.
 */
const WORN = writeAvatarString({ gender: 1, poseId: 3, itemIds: [2, 3, 1, 4] });

/**
 * Sets up an empty page in place of the former one, starts it and answers the request for the worn
 * things. The clock moves before the answer so that the request is out, and after it so that the
 * page can react.
 */
function open(start: () => void): void {
  $('#dressUp').remove();
  $('#contentarea').append($new('div').attr('id', 'dressUp').append($new('div', 'dressUp-content')));
  start();
  vi.advanceTimersByTime(100);
  const slots = { totalLookSlots: 3, availableLookSlots: 3 };
  FakeSocket.last.answer('wardrobe.data.get', { uiidAvatarString: WORN, ...slots });
  vi.advanceTimersByTime(100);
}

/**
 * Presses the n-th match, counted from 0, and fails loudly when there is none. The second that
 * passes afterwards is enough for delayed changes, such as the 10 ms of a tile.
 */
function press(selector: string, n = 0): void {
  const $found = $(selector).elements[n];
  if (!$found) throw new Error(`There is no ${selector}`);
  $found.click();
  vi.advanceTimersByTime(1000);
}

const leave = (): void => {
  pavrin.getPage().doUnload();
  vi.advanceTimersByTime(1000);
};

/**
 * Counts the requests sent over the current socket, so a test can prove that something was sent
 * once or not at all.
 */
const countOf = (name: string): number => FakeSocket.last.names().filter((one) => one === name).length;
const purse = (): number[] => [
  clientData.getCurrency(),
  clientData.getSapphires(),
  clientData.getShopVoucherCurrency(),
];

// The shop

async function openShop(offers: ShopOffer[]): Promise<void> {
  await bringClothes(offers, CLOTHES);
  open(startShop);
}

/**
 * An offer of another player: uiid 1 becomes article 501. What is given in `more` overrides the
 * rest.
 */
const sold = (uiid: number, more: Partial<ShopOffer> = {}): ShopOffer =>
  offerRecord(500 + uiid, { said: 5, uiid, toTs: now() + 1000, ...more });

// In the first row new things cost 50 and 30 vouchers leave 20 diamonds to pay. In the second,
// vouchers cover the new thing for 20; the other 10 stay unused, because the 80 go to a player. In
// the third there is nothing new, so no voucher is spent.
test.each([
  [[20, 30], [], 30, [20, 0, 30]],
  [[20], [80], 30, [80, 0, 20]],
  [[], [80], 30, [80, 0, 0]],
])('vouchers pay first, but only for what is new: %j and %j of players', (fresh, used, vouchers, [d, s, v]) => {
  const offers = [
    ...fresh.map((diamonds) => offerRecord(500, { diamonds })),
    ...used.map((diamonds) => sold(1, { diamonds })),
  ];
  const items = offers.map((offer) => {
    const colour = new ShopItemAvatarItemRef({ aiid: offer.gid, hex: '#ffffff' });
    return new ShopAvatarItemData(offer, colour, new UpdateJob());
  });
  expect(split(items, vouchers)).toEqual({ diamonds: d, sapphires: s, shopVouchers: v });
});

test('what is tried on takes the place of its like and gives it back; it costs nothing', async () => {
  await openShop([offerRecord(500, { category: HAIR }), offerRecord(501, { category: HAIR }), offerRecord(502)]);
  // The top 904 is missing: in the shop the figure starts with body, eyes and hair.
  expect(shown()).toEqual([902, 903, 901]); // nothing but the figure
  press('.category[aria-label="[6246]"]');
  press('.dressUp-item');
  press('.dressUp-item', 1);
  // The second hair has replaced the first on the figure and in the basket, hence 501 and a count
  // of 1.
  expect([shown(), $('.checkoutBag .counter').text()]).toEqual([[902, 903, 501], '1']);
  // Pressing the same thing again takes it off, and the player's own hair 901 returns.
  press('.dressUp-item', 1);
  expect([shown(), purse()]).toEqual([
    [902, 903, 901],
    [500, 10, 30],
  ]);
});

test('who presses twice buys once; after a refusal everything is as before', async () => {
  await openShop([offerRecord(500), offerRecord(501, { category: SHOES, diamonds: 50, sapphires: 2 })]);
  const fill = () => {
    press('.category[aria-label="[6247]"]');
    press('.dressUp-item');
    press('.category[aria-label="[6249]"]');
    press('.dressUp-item');
    press('.checkoutBag');
  };
  fill();
  // Price and label run together once the spaces are gone: 150 diamonds, 2 sapphires, then the
  // text of the button.
  expect($('#overlayContainer .checkoutOverlay-footer').text().replaceAll(/\s/g, '')).toBe('1502[1054]');
  // A bare click lets no time pass, so the press that follows hits the button at the same moment.
  $('#overlayContainer .checkoutOverlay-footer-buyBtn').get()?.click();
  press('#overlayContainer .checkoutOverlay-footer-buyBtn');
  // The price is taken off before any answer: 30 vouchers pay part of the 150, the other 120 bring
  // 500 down to 380, and 10 sapphires become 8.
  expect([countOf('shop.items.buy'), purse()]).toEqual([1, [380, 8, 0]]);
  expect(FakeSocket.last.packet('shop.items.buy')).toMatchObject({
    items: [500, 501],
    moreItems: [],
    diamondPrice: 150,
    sapphirePrice: 2,
  });
  // The refusal has to give back all three currencies, take the things off the figure and empty
  // the basket.
  FakeSocket.last.answer('shop.items.buy', { errorType: 1, isCustom: true, errorText: 'No' });
  vi.advanceTimersByTime(100);
  expect([purse(), shown(), $('.checkoutBag').hasClass('hidden')]).toEqual([[500, 10, 30], [902, 903, 901], true]);

  fill();
  press('#overlayContainer .checkoutOverlay-footer-buyBtn');
  // The page is gone before the answer arrives, yet the article has to end up among the player's
  // things and the money stays spent.
  leave(); // what was paid for comes all the same
  FakeSocket.last.answer('shop.items.buy', { wItems: [thingRecord(7, 500, { visibleTs: 0 })] });
  expect([purse(), DressUpItemDataStore.get().owns(500)]).toEqual([[380, 8, 0], true]);
});

test('what is tried on before the answer is not lost, and whoever is in the wardrobe by then sees the new thing', async () => {
  await openShop([offerRecord(500), offerRecord(501, { category: SHOES })]);
  const buy = () => {
    press('.dressUp-item');
    press('.checkoutBag');
    press('#overlayContainer .checkoutOverlay-footer-buyBtn');
  };
  press('.category[aria-label="[6247]"]');
  buy();
  // What is being paid for no longer counts as lying in the basket.
  expect(dressUpPage.current?.purchaseBoxContainsItems()).toBe(false); // nothing that would be lost
  press('.category[aria-label="[6249]"]');
  press('.dressUp-item');
  press('.checkoutBag');
  // While the first purchase is under way no second checkout opens, although something new has
  // been tried on.
  expect($('.checkoutOverlay').length).toBe(0);
  FakeSocket.last.answer('shop.items.buy', { wItems: [thingRecord(7, 500, { visibleTs: 0 })] });
  vi.advanceTimersByTime(100);
  // The answer removes the bought 500 from figure and basket; the shoes 501, tried on meanwhile,
  // stay in both.
  expect([shown(), $('.checkoutBag .counter').text()]).toEqual([[902, 903, 901, 501], '1']);

  press('.checkoutBag');
  press('#overlayContainer .checkoutOverlay-footer-buyBtn');
  leave();
  open(startWardrobe);
  // Closes the bag before its request is answered, so the hand-over has to happen with the answer.
  press('#overlayContainer .shoppingbag-closebtn'); // with the first one
  FakeSocket.last.answer('wardrobe.bag.open', {});
  FakeSocket.last.answer('shop.items.buy', { wItems: [thingRecord(8, 501, { visibleTs: 0 })] });
  // One request for the first thing, and a second because the other purchase arrives when the bag
  // is closed again.
  expect(countOf('wardrobe.bag.open')).toBe(2);
});

test('what somebody else buys leaves list, basket and checkout, and the sum falls', async () => {
  await openShop([offerRecord(500), offerRecord(600, { category: SHOES })]);
  press('.category[aria-label="[6249]"]');
  press('.dressUp-item');
  press('.dressUp-collection-btn:not(.in-wardrobe)', 1);
  press('.dressUp-collection-btn:not(.in-wardrobe)', 0); // the offers of players come too late
  // The player has already gone back to the first list, so this answer must not put any offers on
  // view.
  FakeSocket.last.answer('shop.2ndhand.get', { u: [sold(1)] });
  expect($('.seller-account').length).toBe(0);
  press('.dressUp-collection-btn:not(.in-wardrobe)', 1);
  FakeSocket.last.answer('shop.2ndhand.get', { u: [sold(1), sold(2)] });
  vi.advanceTimersByTime(1000);
  press('.dressUp-shopItemView .dressUp-item');
  press('.dressUp-collection-btn:not(.in-wardrobe)', 0);
  // Switching away and back asks for the offers again; what lies in the basket has to survive
  // that.
  press('.dressUp-collection-btn:not(.in-wardrobe)', 1); // everything comes anew
  FakeSocket.last.answer('shop.2ndhand.get', { u: [sold(1), sold(2)] });
  vi.advanceTimersByTime(1000);
  press('.checkoutBag');
  // The shoes and the dearer or cheaper offer of a player add up here: 100 each.
  expect($('.checkoutOverlay-footer-diamondPrice .number').text()).toBe('200');
  // Somebody else has bought offer 1. It has to vanish from three places, which the next checks
  // look at: the open checkout, the list behind it and the basket.
  FakeSocket.last.push('shop.push.item', { action: 'secondhand.remove', uiid: 1, cat: 2 });
  vi.advanceTimersByTime(1000);
  expect($('#overlayContainer .dressUp-item').length).toBe(1);
  expect($('.checkoutOverlay-footer-diamondPrice .number').text()).toBe('100');
  expect([$('#dressUp .dressUp-item').length, $('.checkoutBag .counter').text()]).toEqual([1, '1']);
  // Removes the last thing from the checkout, after which the buy button must not send a request.
  press('#overlayContainer .dressUp-removeBtn');
  const bought = countOf('shop.items.buy');
  press('#overlayContainer .checkoutOverlay-footer-buyBtn');
  expect(countOf('shop.items.buy')).toBe(bought);
});

// The wardrobe

async function openWardrobe(): Promise<void> {
  await bringClothes([], CLOTHES);
  open(startWardrobe);
}

test('who leaves goes out as the figure stands there, and is sent once', async () => {
  await openWardrobe();
  leave();
  // Nothing was changed, so nothing is saved.
  expect(countOf('wardrobe.avatar.save')).toBe(0);

  open(startWardrobe);
  press('.dressUp-item-press'); // the dress
  // What is put on last comes last in the list, which is the front.
  expect(shown()).toEqual([902, 903, 901, 904, 905]);
  press('.dressUp-view-mainArea-layerBackBtn');
  // One step back swaps the dress 905 with the top 904.
  expect(shown()).toEqual([902, 903, 901, 905, 904]);
  leave();
  // The request carries the ids of the owned things in layer order: 5 before 4, just as 905 stands
  // before 904.
  expect(FakeSocket.last.packet('wardrobe.avatar.save')).toMatchObject({ uiids: [2, 3, 1, 5, 4], poseId: 3 });
  const account = ClientContext.get().getAccount();
  // The account shows the new outfit before the server has answered.
  expect(account.getAvatar().getItemIds()).toEqual([902, 903, 901, 905, 904]);
  vi.spyOn(console, 'error').mockReturnValue();
  const avatar = JSON.stringify({ avatarString: writeAvatarString({ gender: 1, poseId: 3, itemIds: [902, 903] }) });
  const refusal = { errorType: 1, isCustom: true, errorText: 'No', avatar, uiidAvatarString: WORN };
  FakeSocket.last.answer('wardrobe.avatar.save', refusal);
  // A refusal brings along the outfit that the server knows, and this replaces the one shown in
  // advance.
  expect(account.getAvatar().getItemIds()).toEqual([902, 903]);
});

test('undressing leaves the figure with its hair; what is sold comes off', async () => {
  await openWardrobe();
  press('.dressUp-item-press');
  FakeSocket.last.push('wardrobe.push.item', {
    action: 'sold',
    itemData: thingRecord(5, 905),
    diamonds: 9,
    sapphires: 0,
  });
  vi.advanceTimersByTime(100);
  // The dress is gone from the figure, and as it was the only one, its category is empty too.
  expect([shown(), $('.dressUp-item').length]).toEqual([[902, 903, 901, 904], 0]);
  press('.dressUp-view-mainArea-undressbtn');
  // The top 904 comes off, while body, eyes and hair remain.
  expect(shown()).toEqual([902, 903, 901]);
});

test('new things lie in the shop bag first, and are counted until somebody has looked', async () => {
  // With `visibleTs` 0 the second pair of shoes still lies in the bag.
  await bringClothes([], [...CLOTHES, thingRecord(7, 907, { category: SHOES, visibleTs: 0 })]);
  open(startWardrobe);
  FakeSocket.last.answer('wardrobe.lastseen.get', {
    lastSeen: { timestamps: [{ categoryId: SHOES, timestamp: 1000 }] },
  });
  const shoes = '.category[aria-label="[6249]"]';
  // What lies in the bag is not counted yet, but the bag has already asked to be opened.
  expect([$(`${shoes} .counter`).text(), countOf('wardrobe.bag.open')]).toEqual(['', 1]);
  FakeSocket.last.answer('wardrobe.bag.open', {});
  vi.advanceTimersByTime(1000);
  expect($('#overlayContainer .dressUp-item').length).toBe(1);
  press('#overlayContainer .shoppingbag-okBtn');
  // Closing the bag hangs the pair up, and now the counter shows it.
  expect($(`${shoes} .counter`).text()).toBe('1');
  press(shoes);
  // Looking into the category clears the counter at once, while the ribbon stays so that the
  // player can find the new pair.
  expect([$(`${shoes} .counter`).hasClass('hidden'), $('#dressUp .new-ribbon').length]).toEqual([true, 1]);
  FakeSocket.last.answer('wardrobe.lastseen.update', { ts: now() });
  // The tiles are built anew after the server has confirmed the time of the last look, so the
  // ribbon is gone.
  press(shoes);
  expect($('#dressUp .new-ribbon').length).toBe(0);
  expect(dressUpPage.current?.purchaseBoxContainsItems()).toBe(false);
});
