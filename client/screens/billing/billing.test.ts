/*
 * Plays Extras through its real dialog, with a fake socket for the server and a clock that the
 * tests move by hand. begin() logs a player in, loads the templates, answers the request for the
 * data of Extras and opens the dialog; a test then presses buttons, answers what was sent, and
 * looks at the page and the player's purse. The order matters: a request has to be sent before it
 * can be answered. Texts appear as their number in brackets, such as "[1073]".
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { ExtrasRecord, WeekItem } from '../../../contract/billing.ts';
import { type ThingRef, ThingType } from '../../../contract/market.ts';
import dialogs from '../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { $, $new } from '../../framework/dom/ElementSet.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import type { ClientData } from '../../players/accounts/ClientData.ts';
import { LinkButtonUtil } from '../../players/links/LinkButtonUtil.ts';
import { addThingKind } from '../../players/market/kinds.ts';
import { logIn } from '../../testing/logIn.ts';
import { AdStart } from '../ads/AdStart.ts';
import { BillingController } from './BillingController.ts';
import extras from './extras/Extras.overlayTemplate.fjor?raw';
import { _getTimeLeft } from './extras/timeLeft.ts';
import reward from './reward/Reward.overlayTemplate.fjor?raw';

/**
 * Place and id differ by one: place 0 holds item 1, and place 4 holds item 5.
 */
const WEEK: WeekItem[] = [1, 2, 3, 4, 5, 6].map((id) => [id, 1, 0]);
/**
 * pool(1) holds the ids 1 to 10 and pool(21) holds 21 to 30, so a thing from the second can't be
 * mistaken for one of the week's.
 */
const pool = (first: number): ThingRef[] => Array.from({ length: 10 }, (_, i) => [first + i, 1]);
let player: ClientData;
let received: number[];

const on = (selector: string) => $(`#overlayContainer ${selector}`);
const wait = (ms: number) => vi.advanceTimersByTime(ms);
/**
 * The kind of thing that beforeEach adds paints an id as plain text, so the pictures can be read
 * as ids.
 */
const shown = () => [...on('.pricepoint .image')].map((picture) => picture.textContent);
const sent = (name: string) => FakeSocket.last.names().filter((one) => one === name).length;
const answer = (name: string, body: object) => FakeSocket.last.answer(name, body);
/**
 * A body may still bring data along with the refusal, such as changed items.
 */
const refuse = (name: string, body: object = {}) => answer(name, { errorType: 1, isCustom: true, ...body });
const say = (words: string) =>
  on('button')
    .elements.find((button) => button.textContent === words)
    ?.click();

async function open(section?: number, openInfo?: boolean): Promise<void> {
  // BillingController ignores an opening less than 1000 ms after the last; at exactly 1000 it
  // accepts one again.
  wait(1000);
  BillingController.get().open(section, openInfo);
  // The overlay's module is imported on demand, so the dialog isn't there as soon as open()
  // returns.
  await vi.waitFor(() => expect(on('.billing-overlay').length).toBe(1));
}

async function begin(more: Partial<ExtrasRecord> = {}, diamonds = 150): Promise<void> {
  player = await logIn({ currency: diamonds });
  useTemplates(extras + reward + dialogs);
  BillingController.init(vi.fn(), vi.fn());
  const offers = [{ id: 7, browser_title: 'One item', diamonds: 0, sapphires: 0, itemProduct: true }];
  // Fields in `more` come last and so replace the defaults, as bvs, e or productCategoryOrder do
  // in the tests below.
  answer('billing.getServerData2', { e: pool(1), r: pool(21), c: WEEK, pricePoints: offers, ...more });
  await open();
}

beforeEach(() => {
  received = [];
  addThingKind({
    type: ThingType.CLOTHES,
    owns: () => false,
    paint: (id) => $new('i', '', String(id)),
    receive: ({ uiid }) => void received.push(uiid),
    fly: vi.fn(),
  });
  vi.spyOn(window, 'alert').mockReturnValue();
});

describe('a swap', () => {
  it('asks first, takes the price at once, and lets two others flash by; two presses pay once', async () => {
    await begin();
    on('.item4 .refresh').trigger('click');
    on('.item4 .refresh').trigger('click');
    expect(sent('billing.refresh.items')).toBe(0);
    say('[1073]');
    on('.item4 .refresh').trigger('click');
    // The price of 100 is gone from the 150 before any answer has come, and the press after
    // agreeing has sent nothing more.
    expect([player.getCurrency(), sent('billing.refresh.items')]).toEqual([50, 1]);
    expect(FakeSocket.last.packet('billing.refresh.items')).toMatchObject({ fromIdx: 4, items: 1 });
    pavrin.getPage().doUnload(); // "Back" leaves the dialog open
    // with() makes a copy, so WEEK stays as it is for the other tests.
    answer('billing.refresh.items', { c: WEEK.with(4, [99, 1, 0]) });
    const seen = [300, 300, 300].map((ms) => {
      wait(ms);
      return Number(shown()[4]);
    });
    expect(seen[2]).toBe(99);
    // Six different values mean that the two that flash by differ from each other, from 99, and
    // from items 4, 5 and 6.
    expect(new Set([...seen, 4, 5, 6]).size).toBe(6);
    // Only 50 diamonds are left, too few for another swap at 100.
    on('.item4 .refresh').trigger('click');
    expect(window.alert).toHaveBeenCalledWith('[1113]');
  });

  it('that is refused costs nothing, and shows what else has changed', async () => {
    await begin();
    on('.item0 .refresh').trigger('click');
    say('[1073]');
    refuse('billing.refresh.items', { errorText: 'No', c: WEEK.with(2, [44, 1, 0]) });
    // The 100 are back, and place 2 shows 44 although the swap was meant for place 0.
    expect([player.getCurrency(), shown()]).toEqual([150, ['1', '2', '44', '4', '5', '6']]);
    on('.item0 .refresh').trigger('click'); // has agreed already
    expect(sent('billing.refresh.items')).toBe(2);
  });

  it('shows also where Extras was opened anew meanwhile, and nothing flashes by where nothing could', async () => {
    // Places below 3 draw from `e`, which here holds just the item that is in place 0 already. So
    // there is nothing else to flash by.
    await begin({ e: [[1, 1]] });
    on('.item0 .refresh').trigger('click');
    say('[1073]');
    await open();
    wait(1000);
    answer('billing.refresh.items', { c: WEEK.with(0, [99, 1, 0]) });
    expect(shown()[0]).toBe('99');
  });
});

describe('the free item', () => {
  it('is taken once, and handed out to whoever has closed everything by then', async () => {
    await begin({ bvs: 10 });
    expect([...on('.pricepoint .price')].map((price) => price.textContent)).toEqual(WEEK.map(() => '[3274]'));
    on('.item2 .image').trigger('click');
    // Place 2 holds item 3, so that is the picture on the stage.
    expect(on('.billing-stage').text()).toBe('3');
    on('.claim').trigger('click').trigger('click');
    expect(sent('billing.free.item')).toBe(1);
    answer('billing.free.item', { c: WEEK.with(2, [50, 1, 0]), productId: 7, contentId1: 3, contentId2: 800 });
    expect(on('.reward-item .image-background').text()).toBe('3');
    on('.reward-thanks').trigger('click');
    // The thanks and the end of the page come before the purchase is sent, and neither may lose
    // it.
    pavrin.getPage().doUnload();
    wait(1500);
    expect(FakeSocket.last.packet('billing.appStore.receivePurchase')).toMatchObject({ c: 3, c2: 800 });
    answer('billing.appStore.receivePurchase', { items: [{ uiid: 800 }], treats: 3 });
    expect([received, player.getTreatsAvailable()]).toEqual([[800], 8]);
    await open();
    // The new dialog reads the same Extras, which has kept item 50 and no longer counts films.
    expect([on('.billing-films').length, shown()[2]]).toEqual([0, '50']);
  });

  it('waits for ten films: until then a tile does nothing', async () => {
    await begin({ bvs: 9 });
    on('.item2').trigger('click');
    // With nine films the tenth mark is the one still unwatched, and the button for another film
    // is still there.
    expect([on('.billing-checkout').length, on('.video-view.unwatched').length, on('.video').length]).toEqual([
      0, 1, 1,
    ]);
  });
});

it('a film is fetched for whoever presses for one in the first seconds', async () => {
  const play = vi.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
  await begin({ bvs: 0 });
  // Without consent the press would open the question about cookies instead of looking for a film.
  player.setCookieConsent(true);
  AdStart.init(vi.fn(), vi.fn());
  answer('videos.get.sponsored', { videoList: [{ campaignId: 7, displaymask: 1, tabletVidUrl: '/film.mp4' }] });
  answer('adkivo.v4d.get', { viewStats: { a: 5, t: 1, s: true } });
  answer('adkivo.get.affiliatePriority', {});
  on('.video').trigger('click');
  // The button is busy at once, while the film is still being looked for.
  expect(on('.video').attr('aria-busy')).toBe('true');
  await vi.waitFor(() => expect(play).toHaveBeenCalled(), 4000);
});

it('a code is sent once; what it brings counts, and takes the place of Extras', async () => {
  await begin();
  on('#promocode-input').val(' Kite-2407');
  on('#claimpromo').trigger('click').trigger('click');
  // The field is emptied by the first press, but the code goes out as typed, with its leading
  // space.
  expect([sent('promocodes.findByValue'), on('#promocode-input').val()]).toEqual([1, '']);
  expect(FakeSocket.last.packet('promocodes.findByValue')).toMatchObject({ code: ' Kite-2407' });
  pavrin.getPage().doUnload();
  answer('promocodes.findByValue', { diamondsAmount: 50, avatarItems: [{ uiid: 5, aiid: 12 }] });
  // 150 + 50 diamonds make 200. What is received goes by uiid 5, while the picture below shows
  // aiid 12.
  expect([player.getCurrency(), received]).toEqual([200, [5]]);
  await vi.waitFor(() => expect(on('.reward-things').text()).toBe('12'));
  wait(1000);
  expect(on('.billing-overlay').length).toBe(0);
});

it('a link to the fan shop goes there; one to the items presses nothing', async () => {
  const go = vi.spyOn(LinkButtonUtil, 'openUrl').mockReturnValue();
  await begin({ productCategoryOrder: [9, 3, 6], bvs: 3 });
  expect([...on('.billing-section')].map(({ classList }) => classList[2])).toEqual(['promocodes', 'merc', 'items']);
  await open(5, true);
  // Longer than the 500 ms before scrolling and the 300 ms before pressing together, so a press
  // would have happened by now.
  wait(2000);
  expect([go.mock.calls.length, on('.simpleText-overlay-container').length]).toEqual([0, 0]);
  await open(4, true);
  wait(2000);
  expect(go).toHaveBeenCalledOnce();
});

// Hours are rounded down, so 3599 seconds read as 0 and 86,399 as 23, and a time that has passed
// also reads as 0. From 86,400 seconds on days are counted, with a text of its own for a single
// day.
it.each([
  [-3 * 3600, '0 [1211]'],
  [3599, '0 [1211]'],
  [86_399, '23 [1211]'],
  [86_400, '1 [1061]'],
  [172_800, '2 [1060]'],
])('%i seconds before the end one reads "%s"', async (seconds, words) => {
  await logIn();
  vi.spyOn(RealmUtil.get(), 'getServerTimeSecs').mockReturnValue(1000);
  expect(_getTimeLeft(1000 + seconds)).toBe(words);
});
