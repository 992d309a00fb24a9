/*
 * Checks the furniture shop at three levels: the stock worked out from a date, buying through a
 * connected client, and the second-hand market after a month. The first test needs no realm, while
 * the others each start a fresh one.
 */
import { expect, test } from 'vitest';
import { RoomItemCategory } from '../../../contract/codes/items.ts';
import { ThingType } from '../../../contract/market.ts';
import { accountOf } from '../../accounts/accounts.ts';
import { text } from '../../framework/text.ts';
import { startOf, weekOf } from '../../items/collections.ts';
import { offersFor } from '../../market/offers.ts';
import { freshRealm } from '../../testing/freshRealm.ts';
import { live } from '../../testing/live.ts';
import { TestClient } from '../../testing/TestClient.ts';
import { stockOf } from './stock.ts';

test('at any hour there is something for each corner of a room, and never the same twice', () => {
  // A fixed date keeps the result independent of the day on which the test runs. Date.UTC counts
  // milliseconds, the shop seconds.
  const week = weekOf(Date.UTC(2027, 0, 20) / 1000);
  const stock = stockOf(week);
  expect(new Set(stock.map(({ a }) => a)).size).toBe(stock.length);
  // The first hour of the week, one in between, and the last of its 168.
  for (const hour of [0, 60, 167]) {
    const now = startOf(week) + hour * 3600;
    // An end of 0 or none means that the offer stays; otherwise the end itself no longer belongs
    // to it.
    const there = stock.filter(({ inTs, toTs }) => inTs <= now && (!toTs || toTs > now));
    expect(new Set(there.map(({ b }) => b))).toEqual(new Set(Object.values(RoomItemCategory)));
    expect(there.filter(({ diamonds, sapphires }) => diamonds + sapphires === 0)).toEqual([]);
  }
});

test('vouchers for rooms pay first, and only what is in the shop is sold, at its price', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  const purse = () => accountOf(realm.store, fox.player);
  const { srItems } = await fox.ask('room.shop.items.get', {});
  const now = realm.clock.seconds();
  const isThere = ({ inTs, toTs = 0 }: (typeof srItems)[number]) => inTs <= now && (!toTs || toTs > now);
  // The sum at the end expects no voucher to be left, so the price must be at least as high as the
  // player's vouchers. With 25 vouchers, a lamp for 40 takes them all and 15 diamonds.
  const lamp = srItems.find((offer) => isThere(offer) && offer.diamonds > 25);
  if (!lamp) throw new Error('The shop has nothing for diamonds');
  // Taken before the refused attempts, so the final sum also shows that those cost nothing.
  const before = purse();
  const wanted = { i: lamp.a, d: lamp.diamonds, s: 0 };
  const hasChanged = { errorText: text(5944) };
  expect(await fox.ask('room.shop.item.buy', { ...wanted, d: 1 })).toMatchObject(hasChanged);
  // Number 352 is a starter below FIRST_SOLD, so it is in no week's stock.
  expect(await fox.ask('room.shop.item.buy', { ...wanted, i: 352, d: 0 })).toMatchObject(hasChanged);

  const { i: bought } = await fox.ask('room.shop.item.buy', wanted);
  // The list of one's own things opens with what came last, which is the lamp just bought.
  expect((await fox.ask('rooms.get', {})).ri[0]).toEqual(bought);
  const { diamonds, room_vouchers: vouchers } = purse();
  expect([diamonds, vouchers]).toEqual([before.diamonds + before.room_vouchers - lamp.diamonds, 0]);
});

test('there is always furniture to find among the things of others', async () => {
  const { realm } = await freshRealm();
  const count = () => {
    let offers = 0;
    // Offers can only be read within a turn, so the count is carried out through a variable.
    realm.act((turn) => (offers = offersFor(turn, 0, ThingType.FURNITURE).length));
    return offers;
  };
  // The opening aims at 120 offers; the lower bound leaves room for some that don't show.
  expect(count()).toBeGreaterThan(80);
  // The clock is moved in milliseconds: 30 days of 86,400,000 each.
  realm.clock.ahead += 30 * 86_400_000;
  live(realm, 90);
  expect(count()).toBeGreaterThan(50);
});
