/*
 * Plays the market with real clients in a fresh realm: one sells, the other buys, and the tests
 * compare accounts, wardrobes, pushes and notifications. Most of them start from `market()`, whose
 * helpers share that realm and its two players. Hours and days pass by moving the realm's clock
 * ahead, so no test has to wait for them.
 */
import { expect, test } from 'vitest';
import { ConsentType } from '../../contract/codes/accounts.ts';
import { NotificationType } from '../../contract/codes/chat.ts';
import { ThingType } from '../../contract/market.ts';
import { accountOf } from '../accounts/accounts.ts';
import { give } from '../accounts/purse.ts';
import { deleteAccount } from '../createaccount/deletedAccounts.ts';
import type { Refusal } from '../framework/Refusal.ts';
import type { Turn } from '../framework/Turn.ts';
import { text } from '../framework/text.ts';
import { clothesOf, wornBy } from '../items/clothes.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { live } from '../testing/live.ts';
import { TestClient } from '../testing/TestClient.ts';
import { buy, type Purchase } from './buy.ts';
import { giveThing } from './giveThing.ts';
import { offer, offersFor } from './offers.ts';
import { fairPrice, nextSeller } from './sellers.ts';

const { CLOTHES } = ThingType;
const JUMPER = 5000;

async function market() {
  const { port, realm } = await freshRealm();
  const [fox, owl] = [await TestClient.play(port, 'Teal Fox'), await TestClient.play(port, 'Pocket Owl')];
  // The result leaves the turn through a variable, so the turn has to have run by the time
  // `realm.act` returns.
  const act = <Result>(what: (turn: Turn) => Result): Result => {
    let result: Result | undefined;
    realm.act((turn) => (result = what(turn)));
    return result as Result;
  };
  // Makes a new jumper on each call and offers it at once; a currency that is left out counts as
  // 0.
  const sell = (price: Partial<Purchase['shown']>) =>
    act((turn) => {
      const { uiid } = giveThing(turn, fox.player, CLOTHES, JUMPER);
      offer(turn, fox.player, CLOTHES, uiid, { diamonds: 0, sapphires: 0, ...price });
      return uiid;
    });
  // Gives back the body of a refusal instead of throwing it, so that tests can match both outcomes
  // alike. `more` is spread last and can replace the fields before it.
  const purchase = (things: number[], shown: Partial<Purchase['shown']>, more: Partial<Purchase> = {}): object => {
    try {
      act((turn) =>
        buy(turn, owl.player, {
          things: things.map((thing) => ({ type: CLOTHES, thing, seller: fox.player })),
          shown: { diamonds: 0, sapphires: 0, ...shown },
          paysFee: false,
          ...more,
        }),
      );
      return { done: true };
    } catch (refusal) {
      return (refusal as Refusal).body;
    }
  };
  const { store } = realm;
  const has = (player: number) => accountOf(store, player);
  return { realm, store, fox, owl, act, sell, purchase, has };
}

test('what is sold moves once, with its number, and the seller hears who has paid what', async () => {
  const { store, fox, owl, act, sell, purchase, has } = await market();
  const jumper = sell({ diamonds: 120 });
  act((turn) => give(turn.store, owl.player, { diamonds: 500 }));
  const [seller, buyer] = [has(fox.player).diamonds, has(owl.player).diamonds];

  // The buyer was shown 100 where 120 is asked, so the price check stops the purchase before
  // anything is paid.
  expect(purchase([jumper], { diamonds: 100 })).toMatchObject({ errorText: text(5944) });
  // Twice the same jumper adds up to 240, as shown, so this gets past the price check and fails at
  // the second change of hands. The purchase after it can succeed only because the first change
  // was undone with it.
  expect(purchase([jumper, jumper], { diamonds: 240 })).toMatchObject({ uiid: jumper, msg: 5730 });
  expect(purchase([jumper], { diamonds: 120 })).toEqual({ done: true });
  expect(purchase([jumper], { diamonds: 120 })).toMatchObject({ uiid: jumper, msg: 5730 });

  // Of the 120 that the buyer pays, 108 reach the seller: a tenth is kept back.
  expect(has(fox.player).diamonds - seller).toBe(108);
  expect(buyer - has(owl.player).diamonds).toBe(120);
  expect(clothesOf(store, owl.player)[0]).toMatchObject({ uiid: jumper, aiid: JUMPER, visible: 0 });
  expect(clothesOf(store, fox.player).map(({ uiid }) => uiid)).not.toContain(jumper);
  const sold = await fox.until(() => fox.pushes('wardrobe.push.item')[0]);
  expect(sold).toMatchObject({ action: 'sold', diamonds: 108, itemData: { uiid: jumper } });
  const { notifications } = await fox.ask('notifications.get', { index: 0, amount: 5 }); // somebody may have a birthday
  expect(notifications.map((news) => news.text)).toContain(
    'Pocket Owl has bought something from your wardrobe. You got 108 diamonds.',
  );
});

test('who sells what they wear is seen without it once it is bought, and not before', async () => {
  const { store, fox, owl, act, purchase } = await market();
  const worn = wornBy(store, fox.player);
  // The last thing worn is sold, so that `worn.slice(0, -1)` is what has to remain.
  const coat = worn.at(-1) ?? 0;
  act((turn) => offer(turn, fox.player, CLOTHES, coat, { diamonds: 10, sapphires: 0 }));
  // An offer alone takes nothing off; that happens when the thing moves to its buyer.
  expect(wornBy(store, fox.player)).toEqual(worn);
  purchase([coat], { diamonds: 10 });
  expect(wornBy(store, fox.player)).toEqual(worn.slice(0, -1));
  const seen = await owl.until(() =>
    owl.pushes('account.update').find(({ account }) => account.accountId === fox.player),
  );
  expect(JSON.parse(seen.account.avatar)).toHaveProperty('avatarString');
});

test('the eleventh thing of an hour costs half as much again, or some patience', async () => {
  const { realm, store, owl, act, sell, purchase, has } = await market();
  act((turn) => give(turn.store, owl.player, { diamonds: 5000, shopVouchers: 100 }));
  const things = Array.from({ length: 11 }, () => sell({ diamonds: 15 }));
  // Ten go at the normal price, which is all that an hour allows; the one set aside is the
  // eleventh.
  const [last = 0, ...first] = things;
  expect(purchase(first, { diamonds: 150 })).toEqual({ done: true });
  // The clock counts milliseconds here. After 42 minutes the oldest of the ten purchases is in the
  // way for 18 more.
  realm.clock.ahead += 42 * 60_000;
  // Shown are 100 for the new thing and 15 for the jumper. The fee falls on the jumper alone: 15 *
  // 1.5 = 22.5, rounded up to 23, and 100 + 23 = 123.
  const refused = purchase([last], { diamonds: 115 }, { fresh: { diamonds: 100 }, vouchers: 'shopVouchers' });
  expect(refused).toMatchObject({ feeDiamonds: 123, feeSapphires: 0, timeleft: '18 min' });

  const { diamonds, shop_vouchers: vouchers } = has(owl.player);
  // The 1 that is shown here doesn't matter: with `paysFee` the price is compared with the 123
  // that the refusal quoted.
  const agree = () =>
    purchase([last], { diamonds: 1 }, { fresh: { diamonds: 100 }, vouchers: 'shopVouchers', paysFee: true });
  // Writes straight into the table, so the price changes while the offer itself stays the same.
  const ask = (price: number) => store.run('update offers set diamonds = ? where thing = ?', price, last);
  ask(999); // the seller has had another idea meanwhile
  expect(agree()).toMatchObject({ errorText: text(5944) });
  ask(15);
  agree();
  expect(diamonds - has(owl.player).diamonds).toBe(123);
  // Vouchers are named in the request, yet stay untouched, as a purchase with the fee is paid
  // without them.
  expect(has(owl.player).shop_vouchers).toBe(vouchers);
});

test('an offer that nobody wants ends after a week, and the thing stays', async () => {
  const { realm, store, fox, owl, act, sell } = await market();
  const jumper = sell({ sapphires: 2 });
  const offered = act((turn) => offersFor(turn, owl.player, CLOTHES));
  expect(offered[0]?.thing).toBe(jumper); // the newest first
  // Eight days, one more than an offer lasts.
  realm.clock.ahead += 8 * 86_400_000;
  expect(act((turn) => offersFor(turn, owl.player, CLOTHES))).toEqual([]);
  await owl.until(() => owl.pushes('shop.push.item').find((push) => push.action === 'secondhand.remove'));
  expect(clothesOf(store, fox.player).map(({ uiid }) => uiid)).toContain(jumper);
});

test('nobody is shown what somebody sells who is hidden, nor what a deleted account has sold', async () => {
  const { fox, owl, act, sell } = await market();
  const jumper = sell({ diamonds: 20 });
  const news = () =>
    owl.pushes('shop.push.item').map((push) => [push.action, 'item' in push ? push.item.said : jumper]);
  // The first jumper was offered before this and the second comes after it, so the buyer may hear
  // of the first alone.
  await fox.ask('account.change.consent', { nct: ConsentType.CONSENT_WITHDRAWN });
  sell({ diamonds: 30 });
  act((turn) => deleteAccount(turn, fox.player));
  // Waiting for the removal gives a push about the second jumper the time to arrive before they
  // are counted.
  await owl.until(() => news().find(([action]) => action === 'secondhand.remove'));
  expect(news().filter(([, seller]) => seller === fox.player)).toHaveLength(1);
});

test('while nobody plays her, nothing is sold of what a visitor has', async () => {
  const { realm } = await freshRealm();
  const [fox] = realm.store.numbers("select id from accounts where name = 'Teal Fox'");
  // So many draws with more than twenty different sellers among them show that the visitor's
  // absence is no accident of a short list.
  const sellers = realm.act((turn) => Array.from({ length: 500 }, () => nextSeller(turn, CLOTHES, 1000)));
  expect(new Set(sellers).size).toBeGreaterThan(20);
  expect(sellers).not.toContain(fox);
});

test('of a single sapphire nothing is left to the seller: the bell says so, and nobody here asks for one', async () => {
  const { fox, owl, act, sell, purchase } = await market();
  act((turn) => give(turn.store, owl.player, { sapphires: 1 }));
  // The seller's share of one sapphire is 0, and the news still has to name sapphires rather than
  // fall back to diamonds.
  expect(purchase([sell({ sapphires: 1 })], { sapphires: 1 })).toEqual({ done: true });
  const { notifications } = await fox.ask('notifications.get', { index: 0, amount: 5 });
  expect(notifications.map((news) => news.text)).toContainEqual(expect.stringMatching(/ You got 0 sapphires\.$/));
  // The function passed in gives limit - 1 each time, which makes the prices predictable: one
  // sapphire becomes 45 diamonds, while two and three both end at two sapphires.
  expect([1, 2, 3].map((sapphires) => fairPrice({ sapphires }, (limit) => limit - 1))).toEqual([
    { diamonds: 45, sapphires: 0 },
    { diamonds: 0, sapphires: 2 },
    { diamonds: 0, sapphires: 2 },
  ]);
});

test('who offers much at once has one customer after the other', async () => {
  const { realm, store, fox, sell } = await market();
  for (const diamonds of [20, 20, 20, 20]) sell({ diamonds });
  live(realm, 240);
  const bell = 'select made from notifications where player = ? and type = ? order by id';
  const times = store.numbers(bell, fox.player, NotificationType.BOUGHT_2ND_HAND_ITEM);
  // The gaps between neighbouring sales: times of 100, 160 and 230 would give 60 and 70.
  const pauses = times.slice(1).map((time, place) => time - (times[place] ?? 0));
  // Without a gap the check below would pass by itself, as the minimum of nothing is Infinity.
  expect(pauses.length).toBeGreaterThan(0);
  // The same 60 seconds as `PAUSE` in customers.ts.
  expect(Math.min(...pauses)).toBeGreaterThanOrEqual(60);
});
