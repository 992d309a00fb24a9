/*
 * Offers scenes for the shop overlay, a reward bundle, the gift list, the daily eggs and the egg
 * game. The setup above them has to finish first: it installs the answers, brings the pets and
 * adds the kinds of things that the overlays show. THINGS feeds three places, the weekly offers,
 * the bundle and the gift answer. The egg scenes share day and pick, while result plays the game
 * to its end by pressing holes and moving the clock.
 */
import { AudioClip } from '../../../client/framework/audio/AudioClip.ts';
import { type PageBar, pageBar } from '../../../client/framework/bars.ts';
import { $, $new } from '../../../client/framework/dom/ElementSet.ts';
import { FeatureUsageTracker } from '../../../client/framework/util/FeatureUsageTracker.ts';
import { AccountDataStore } from '../../../client/players/accounts/AccountDataStore.ts';
import { ClientContext } from '../../../client/players/accounts/ClientContext.ts';
import { clothesThing } from '../../../client/players/items/clothesThing.ts';
import { addThingKind } from '../../../client/players/market/kinds.ts';
import { Extras } from '../../../client/screens/billing/Extras.ts';
import { ExtrasOverlay } from '../../../client/screens/billing/extras/ExtrasOverlay.ts';
import { PromoCodeRewardOverlay } from '../../../client/screens/billing/reward/PromoCodeRewardOverlay.ts';
import { DailyGiftOverlay } from '../../../client/screens/dailygift/eggs/DailyGiftOverlay.ts';
import { EggDay } from '../../../client/screens/dailygift/EggDay.ts';
import { DailyGiftGame } from '../../../client/screens/dailygift/game/DailyGiftGame.ts';
import { GiftListOverlay } from '../../../client/screens/gift/list/GiftListOverlay.ts';
import { petThing } from '../../../client/screens/pets/petThing.ts';
import { topbar } from '../../../client/screens/topbar/slot.ts';
import { accountRecord } from '../../../client/testing/records.ts';
import type { WeekItem } from '../../../contract/billing.ts';
import type { ThingRef } from '../../../contract/market.ts';
import { openInTurn } from './openInTurn.ts';
import { pause } from './prepare.ts';
import { setStage } from './standIns.ts';
import { bringPets, petAnswers } from './withPets.ts';

/** What is rarely seen of Extras, gifts and eggs. */
const THINGS: ThingRef[] = [
  [5000, 1],
  [11, 3],
  [7200, 1],
  [9100, 1],
  [12, 3],
  [3300, 1],
];

// Pages through THINGS from index and keeps only type 1, but place counts the dropped ones too.
// From index 0 that gives 5000 with a sapphire price of 4, then 7200 (place 2, not buyable), 9100
// and 3300. From index 2, 7200 comes first and has the sapphire price, and place 2 falls on a
// dropped entry, so all three can be bought.
await setStage({
  ...(await petAnswers()),
  'gift.items.get': ({ index }: { index: number }) => ({
    nameLumt: 5710,
    items: THINGS.slice(index).flatMap(([aiid, type], place) =>
      type === 1 ? [{ aiid, buyable: place !== 2, diamondPrice: 85, sapphirePrice: place === 0 ? 4 : 0 }] : [],
    ),
  }),
});
await bringPets();
// Both kinds are added before any scene runs, since THINGS mixes two types.
addThingKind(clothesThing);
addThingKind(petThing);
FeatureUsageTracker.init(() => undefined);
AudioClip.setMuteStatus(true);
// Takes over the top bar as it is at this moment, so it has to come after setStage; a bar assigned
// to topbar.current later would not reach pageBar.
pageBar.current = topbar.current as unknown as PageBar;

/**
 * Builds the record of one day, in which only the streak differs between the scenes. Fields passed
 * in more would replace the defaults.
 */
const day = (streak: number, more = {}) =>
  new EggDay({ streak_count: streak, week_day: 1, bonus_balance: 0, egg_jso: '{"d1":"d","d2":"a","d3":""}', ...more });
/**
 * Opens the eggs, gives the overlay 900 ms to appear and then clicks the second one. It does not
 * wait for what the click brings.
 */
const pick = async (streak: number) => {
  DailyGiftOverlay.open(day(streak));
  await pause(900);
  $('#overlayContainer .dailyGift-egg').eq(1).trigger('click');
};
/**
 * Hits every hole at once, so it does not matter where a mole is up. The void keeps the boolean of
 * dispatchEvent from being returned to each.
 */
const press = () =>
  $('#overlayContainer .dailyGiftGame-mole').each(
    (hole) => void hole.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true })),
  );

openInTurn({
  async rows() {
    // Overrides isEmployee on the shared account object, so it stays true for the scenes that
    // follow as well.
    Object.assign(ClientContext.get().getAccount(), { isEmployee: () => true });
    // Each offer ends 300,000 seconds from now, roughly three and a half days, so none runs out
    // while it is being looked at.
    const c = THINGS.map(([id, type]): WeekItem => [id, type, Date.now() / 1000 + 300_000]);
    const pricePoints = [{ id: 1, browser_title: 'One item', diamonds: 0, sapphires: 0, itemProduct: true }];
    new ExtrasOverlay(new Extras({ productCategoryOrder: [6], e: [], r: [], c, pricePoints })).open(0, false);
    await pause(500);
    $('#overlayContainer .section-header').trigger('click');
  },
  // The first four things hold both types: three of type 1 and one of type 3.
  bundle: () =>
    new PromoCodeRewardOverlay({ items: THINGS.slice(0, 4), d: 300, s: 5, v: 1, r: 1, t: 3, l: true }).open(),
  gifts: () => new GiftListOverlay(AccountDataStore.get().createAccount(accountRecord(60)), () => true).open(),
  today: () => DailyGiftOverlay.open(day(0)),
  locked: () => pick(1),
  golden: () => pick(2),
  // Draws the bare egg icons without any overlay. The last, empty name gives an egg with no colour
  // class, which shows the plain style.
  eggs() {
    const colours = ['orange', 'blue', 'red', 'green', 'peach', ''];
    const $eggs = $new('div', 'stage-buttons').append(
      colours.flatMap((colour) => [...$new('i', `dailyGift-dayEgg ${colour}`)]),
    );
    $('#frame').empty().append($eggs);
  },
  async result() {
    $('#frame').empty();
    DailyGiftGame.open(true);
    // Three rounds of waiting 1.8 seconds and pressing, so the game has run for over five seconds
    // and can have counted some hits before the clock moves.
    for (let i = 0; i < 3; i++) {
      await pause(1800);
      press();
    }
    // The clock is as good as run out
    const now = performance.now.bind(performance);
    // The original is bound first, since it cannot be called without its performance object, and
    // kept under another name so that the new function does not call itself. The shift of 80
    // seconds stays after the scene; running it again adds 80 more.
    performance.now = () => now() + 80_000;
    await pause(2600);
  },
});
