/*
 * Plays weekly items, swaps, films, the free item and codes through a test client. Each test gets
 * a fresh realm from visit() and moves its clock ahead instead of waiting, then compares the
 * answers with each other and with the account in the store.
 */
import { expect, test } from 'vitest';
import { StoreType } from '../../contract/billing.ts';
import { accountOf } from '../accounts/accounts.ts';
import { text } from '../framework/text.ts';
import { fits } from '../items/catalogue.ts';
import { isInShop } from '../items/stock.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';

async function visit() {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  const extras = () => fox.ask('billing.getServerData2', { storeType: StoreType.BROWSER });
  const has = () => accountOf(realm.store, fox.player);
  // The clock runs ahead in milliseconds: pass(0.01) is 36 seconds, pass(0.1) six minutes.
  const pass = (hours: number) => (realm.clock.ahead += hours * 3_600_000);
  return { realm, fox, extras, has, pass };
}

test('each week brings six items that fit and that no shop has, with enough others to swap them for', async () => {
  const { realm, extras, pass, has } = await visit();
  const first = await extras();
  // The first three types come from the only_here list, the last three from hard_to_find.
  expect(first.c.map(([, type]) => type)).toEqual([1, 2, 3, 1, 2, 1]);
  // Asking again in the same week reads the stored items and draws nothing new.
  expect((await extras()).c).toEqual(first.c);
  const { gender } = has();
  for (const [id, type] of [...first.e, ...first.r]) {
    if (type === 1) expect([fits(id, gender), isInShop(realm.clock.seconds(), id, gender)]).toEqual([true, false]);
  }
  // The lists hold eleven and ten things. Ids are counted as sets, so one that came twice would
  // bring the smaller below ten.
  const ids = [first.e, first.r].map((pool) => new Set(pool.map(([id]) => id)).size);
  expect(Math.min(...ids)).toBeGreaterThanOrEqual(10);
  pass(7 * 24);
  // Weeks end on a common boundary, so seven days later the end has moved by exactly one week.
  expect((await extras()).c[0]?.[2]).toBe((first.c[0]?.[2] ?? 0) + 7 * 86_400);
});

test('a swap costs a hundred diamonds for each item, and never brings what was there', async () => {
  const { realm, fox, extras, has } = await visit();
  const { c: before } = await extras();
  const had = has().diamonds;
  const { c: one = [] } = await fox.ask('billing.refresh.items', { fromIdx: 4, items: 1 });
  expect(one.filter((item, place) => item[0] !== before[place]?.[0])).toHaveLength(1);
  const { c: row = [] } = await fox.ask('billing.refresh.items', { fromIdx: 0, items: 3 });
  // Six from before, one from the single swap and three from the row make ten: nothing came back.
  expect(new Set([...before, ...row].map(([id]) => id)).size).toBe(10);
  // One item and then three, at a hundred each.
  expect(had - has().diamonds).toBe(400);
  // Place 6 is past the last one, a row cannot begin at 4, and two items are neither one nor a
  // row.
  for (const [fromIdx, items] of [
    [6, 1],
    [4, 3],
    [0, 2],
  ] as const) {
    expect(await fox.ask('billing.refresh.items', { fromIdx, items })).not.toHaveProperty('c');
  }
  // One diamond too few for a single swap.
  realm.store.run('update accounts set diamonds = 99 where id = ?', fox.player);
  expect(await fox.ask('billing.refresh.items', { fromIdx: 0, items: 1 })).toMatchObject({ errorText: text(1113) });
});

test('ten films bring one item, and the next count begins on another day', async () => {
  const { fox, extras, pass } = await visit();
  expect((await extras()).bvs).toBe(7);
  const watch = () => fox.ask('billing.video.view', { vid: 1, afv: false });
  const take = (place: number) => fox.ask('billing.free.item', { c: place });
  expect(await watch()).toEqual({ bvs: 8 });
  expect(await watch()).not.toHaveProperty('bvs'); // nobody is so quick
  // Eight films are not enough yet.
  expect(await take(2)).not.toHaveProperty('productId');
  for (const bvs of [9, 10]) {
    pass(0.01);
    expect(await watch()).toEqual({ bvs });
  }
  // Read before taking, since another item then stands in place 2.
  const { c: week, pricePoints } = await extras();
  const taken = await take(2);
  expect(taken).toMatchObject({ productId: pricePoints[0]?.id, contentId1: (week[2]?.[0] ?? 0) + 20_000_000 });
  expect(await take(3)).not.toHaveProperty('productId');
  const fetch = () =>
    fox.ask('billing.appStore.receivePurchase', {
      transactionId: 'Free item',
      c: taken.contentId1,
      c2: taken.contentId2,
    });
  const received = await fetch();
  expect(received.pets).toMatchObject([{ petId: taken.contentId2, petTypeId: week[2]?.[0] }]);
  // Asking again brings the same record, not a second pet.
  expect(await fetch()).toEqual(received);
  // The count is left out for the rest of the day on which an item was taken.
  expect(await extras()).not.toHaveProperty('bvs');
  pass(24);
  expect((await extras()).bvs).toBe(0);
});

test('a code works once, however it is written; whoever guesses has to wait', async () => {
  const { fox, pass, has } = await visit();
  const use = (code: string) => fox.ask('promocodes.findByValue', { code });
  const had = has().diamonds;
  const found = await use(' kite - 2407 ');
  expect([found.avatarItems, found.roomItems, found.fenbys].map((things) => things?.length)).toEqual([1, 1, 1]);
  expect(has().diamonds - had).toBe(found.diamondsAmount);
  expect(await use('KITE-2407')).toMatchObject({ errorText: text(5939) });
  expect(await use('snow-0601')).toMatchObject({ errorText: text(5940) });
  // Ten unknown codes use up the allowance, so even a good code is refused next. That refusal
  // comes before the code is marked as used, which is why it still works later.
  for (let i = 0; i < 10; i++) expect(await use('constructor')).toMatchObject({ errorText: text(5938) });
  expect(await use('SOCK-1212')).toMatchObject({ errorText: text(5941) });
  pass(0.1);
  expect(await use('SOCK-1212')).toMatchObject({ sapphiresAmount: 1 });
});
