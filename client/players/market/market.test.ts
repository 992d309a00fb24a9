/*
 * Plays through the market as a player would: a price is set, filters are pressed, offers are
 * bought and taken back. Each test builds a real dialog from its template, presses buttons found
 * by selector and text number, and lets `FakeSocket` answer or push in place of the server. What
 * was sent, what is on the page and what the player owns are then compared. Before each test there
 * is a new log-in, and clothes are the kind of thing that is registered.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ThingType } from '../../../contract/market.ts';
import { $, $new } from '../../framework/dom/ElementSet.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { logIn } from '../../testing/logIn.ts';
import type { ClientData } from '../accounts/ClientData.ts';
import { AvatarPaintCanvas } from '../avatars/AvatarPaintCanvas.ts';
import { clothesThing } from '../items/clothesThing.ts';
import { bringClothes, now, offerRecord, thingRecord } from '../items/testing/clothes.ts';
import dialogs from '../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { FilterOverlay } from './filters/FilterOverlay.ts';
import filters from './filters/Filters.overlayTemplate.fjor?raw';
import { addThingKind } from './kinds.ts';
import { PriceDialog } from './price/PriceDialog.ts';
import price from './price/PriceDialog.overlayTemplate.fjor?raw';
import { offerToPlayers } from './price/sales.ts';
import trades from './trades/Trades.overlayTemplate.fjor?raw';
import { TradesOverlay } from './trades/TradesOverlay.ts';

let clientData: ClientData;
beforeEach(async () => {
  clientData = await logIn();
  useTemplates(dialogs + filters + price + trades);
  // `TradesOverlay` makes its tabs from the registered kinds, so without this there would be no
  // tab and no request to answer.
  addThingKind(clothesThing);
  vi.spyOn(EventUtil, 'clickSpam').mockReturnValue(false); // time begins anew with each test
  vi.spyOn(AvatarPaintCanvas.prototype, 'paint').mockReturnValue(true);
});

/** Presses something, well after the press before. */
function press(selector: string, words = ''): void {
  vi.advanceTimersByTime(1000);
  // The last match counts, so of several rows or boxes the lowest one is pressed. Empty `words`
  // fit any text.
  const $found = $(selector).elements.findLast((element) => element.textContent.includes(words));
  if (!$found) throw new Error(`There is no ${selector} with '${words}'`);
  $found.click();
  vi.advanceTimersByTime(1000);
}

const ONE = { diamonds: 1, sapphires: 1 };

// In each row: the currency, what is typed, the price and share shown, and the sum sold. Nothing
// typed counts as 0 and is raised to the least price, 1. 2.5 is shown as it is, but sold as 2,
// because `#ask` rounds down. 150 sapphires are cut to 99.
test.each([
  ['diamonds', '0', [1, 0], { diamonds: 1, sapphires: 0 }],
  ['diamonds', '', [1, 0], { diamonds: 1, sapphires: 0 }],
  ['diamonds', '19', [19, 18], { diamonds: 19, sapphires: 0 }],
  ['diamonds', '2.5', [2.5, 1.5], { diamonds: 2, sapphires: 0 }],
  ['diamonds', '123456', [99_999, 90_000], { diamonds: 99_999, sapphires: 0 }],
  ['sapphires', '150', [99, 90], { diamonds: 0, sapphires: 99 }],
])('a price in %s of "%s" is kept within its limits', (currency, typed, shown, sold) => {
  const sell = vi.fn();
  new PriceDialog({ picture: $new('i'), least: ONE, start: 10, sell });
  press(`.sell-item-${currency}`);
  // Only `input` is triggered, not `change`, so the limits must already hold while somebody types.
  $('.sell-item-field').val(typed).trigger('input');
  expect(['price', 'share'].map((name) => Number($(`.sell-item-${name}`).text()))).toEqual(shown);
  press('.framed-ribbon button', '[3381]');
  press('#overlayContainer button', '[1073]');
  expect(sell).toHaveBeenCalledExactlyOnceWith(sold, expect.anything());
});

test('on a slow line a thing is offered once, and can be offered again when the realm has refused', () => {
  const onSold = vi.fn();
  const open = () => offerToPlayers('wardrobe.item.sell', 7, { picture: $new('i'), least: ONE, start: 10 }, onSold);
  const requests = () => FakeSocket.last.names().filter((name) => name === 'wardrobe.item.sell').length;
  const sell = () => press('.framed-ribbon button', '[3381]');
  const agree = () => press('#overlayContainer button', '[1073]');
  open();
  sell();
  agree();
  expect($('.framed-ribbon .button-main').attr('aria-busy')).toBe('true');
  // The dialog still waits for its answer, so this press may not even lead to the question.
  sell();
  press('.close-disc');
  open();
  // The dialog was closed, but the offer is still in `underWay`: opening does nothing, and one
  // request has been sent.
  expect([$('.sell-item-overlay').length, requests()]).toEqual([0, 1]);
  // The dialog that asked is gone, yet its refusal must still take the offer out of `underWay`, or
  // the next `open` would show nothing.
  FakeSocket.last.answer('wardrobe.item.sell', { errorType: 1 });

  open();
  // A refusal keeps the dialog open and its button free, so the second round sells from the same
  // dialog, and only then is `onSold` called.
  for (const answer of [{ errorType: 1 }, {}]) {
    expect(onSold).not.toHaveBeenCalled();
    sell();
    agree();
    FakeSocket.last.answer('wardrobe.item.sell', answer);
    vi.advanceTimersByTime(1000);
  }
  expect([$('.sell-item-overlay').length, onSold.mock.calls]).toEqual([0, [[{ diamonds: 10, sapphires: 0 }]]]);
});

test('the list is built anew only when a filter was pressed, and by what it says then', () => {
  const wishes: [boolean, boolean, boolean, number, number] = [true, true, true, 1, -1];
  const onChanged = vi.fn();
  const groups = [-1, 3].map((value) => ({ value, icon: 'paw', name: 1054 as const }));
  const open = () => new FilterOverlay({ wishes, groups, onChanged });
  open();
  press('.shopFilter-close');
  expect(onChanged).not.toHaveBeenCalled();
  open();
  // This is the last box, index 2: owned things are no longer shown.
  press('.shopFilterOverlay [type=checkbox]');
  press('.shopFilterOverlay [value="4"]');
  // The last group has the value 3, which goes to index 4.
  press('.shopFilter-groups button');
  press('.shopFilter-close');
  expect(wishes).toEqual([true, true, false, 4, 3]);
  // Three presses, but one call, after closing.
  expect(onChanged).toHaveBeenCalledOnce();
});

/**
 * The id in the catalogue is 500 more than that of the thing: thing 1 is a 501.
 */
const sold = (uiid: number, diamonds: number, secondsLeft = 1000) =>
  offerRecord(500 + uiid, { said: 5, uiid, diamonds, toTs: now() + secondsLeft });

function showTrades(accountId: number, offers: object[]): void {
  new TradesOverlay(accountId, ThingType.CLOTHES);
  vi.advanceTimersByTime(100);
  FakeSocket.last.answer('shop.2ndhand.get.from', { aid: accountId, n: '<b>Noah</b>', t: offers });
}

test('what another player sells is bought once, and paid when it has come', async () => {
  const store = await bringClothes();
  // The offer for 60 ends at this very second and is left out, so two rows remain of three.
  showTrades(5, [sold(1, 40), sold(2, 60, 0), sold(3, 200)]);
  expect([$('.trades-overlay .title').text(), $('.trades-offer').length]).toEqual(['[3472]', 2]);
  // Clicked directly, so that no time passes before the presses that follow.
  $('.trades-offer .button').get()?.click();
  // The selector means the first row, still the one for 40; `.trades-offer .button` alone would
  // press the last. As `clickSpam` is switched off here, it is `aria-busy` that holds these
  // presses back.
  for (const _ of ['again', 'and again']) press('.trades-empty + .trades-offer .button');
  expect(FakeSocket.last.names().filter((name) => name === 'shop.items.buy')).toHaveLength(1);
  expect(FakeSocket.last.packet('shop.items.buy')).toMatchObject({
    items: [],
    moreItems: [[5, 1, 40, 0]],
    diamondPrice: 40,
    payFee: false,
  });
  // Nothing is paid before the answer; after it, 100 - 40 = 60 are left.
  expect(clientData.getCurrency()).toBe(100);
  FakeSocket.last.answer('shop.items.buy', { wItems: [thingRecord(1, 501, { visibleTs: 0 })] });
  expect([clientData.getCurrency(), $('.trades-offer').length, store.owns(501)]).toEqual([60, 1, true]);

  press('.trades-offer .button'); // for 200 diamonds
  expect(window.alert).toHaveBeenCalledWith('[1113]');

  // A fenby with the same number, 3, is gone. The tab shows clothes, so the row must stay.
  FakeSocket.last.push('shop.push.item', { action: 'secondhand.fenby.remove', petid: 3 });
  expect($('.trades-offer').length).toBe(1);
  FakeSocket.last.push('shop.push.item', { action: 'secondhand.remove', uiid: 3, cat: 1 }); // to somebody else
  expect($('.trades-offer').length).toBe(0);
});

test('who has bought a lot pays the fee that they were told, or waits', async () => {
  await bringClothes();
  const fee = { errorType: 1, isCustom: true, feeDiamonds: 60, feeSapphires: 0, timeleft: '18 min' };
  const buy = (...words: string[]) => {
    press('.trades-offer .button');
    FakeSocket.last.answer('shop.items.buy', fee);
    for (const word of words) press('#overlayContainer button', word);
  };
  showTrades(5, [sold(1, 40)]);
  // Declines the fee. The button has to be free again afterwards, or the next `buy` could not
  // press it.
  buy('[1035]');
  buy('[2327]');
  // `diamondPrice` is now the 60 from `feeDiamonds`, while the offer itself still says 40.
  expect(FakeSocket.last.packet('shop.items.buy')).toMatchObject({
    moreItems: [[5, 1, 40, 0]],
    diamondPrice: 60,
    payFee: true,
  });
  FakeSocket.last.answer('shop.items.buy', { ...fee, errorText: 'No' }); // and no other fee is offered
  // Exactly once: the two answers before, which named a fee, led to a question and not to an
  // alert.
  expect(window.alert).toHaveBeenCalledExactlyOnceWith('No');
  expect(clientData.getCurrency()).toBe(100);
});

test('an own offer is taken back', async () => {
  const store = await bringClothes([], [thingRecord(1, 501, { isForSale: true })]);
  showTrades(1, [{ ...sold(1, 40), said: 1 }]);
  expect($('.trades-overlay .title').text()).toBe('[3471]');
  press('.trades-offer .button');
  press('#overlayContainer button', '[1073]');
  FakeSocket.last.answer('wardrobe.item.cancelsale', {});
  expect($('.trades-offer').length).toBe(0);
  // The thing is still in the store; only its mark as being for sale has gone.
  store.getDataItemsById([1], ([item]) => expect(item?.isForSale()).toBe(false));
});
