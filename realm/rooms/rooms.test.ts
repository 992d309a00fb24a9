/*
 * Plays the room requests through test clients against a fresh realm for each test. A room is
 * saved by its owner, and what comes back, or is pushed to a visitor who has it open, shows what
 * the realm has kept of it. The tests cover the first furniture, the sorting out of what may not
 * stand in a room, the sale of a piece between two players, and visits by chance. A visitor has to
 * open a room before the change that it should hear of.
 */
import { expect, test } from 'vitest';
import { type PlacedPart, readRoomString } from '../../contract/roomString.ts';
import { text } from '../framework/text.ts';
import { give } from '../accounts/purse.ts';
import { CAST } from '../players/cast.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';
import { HOMES } from './furnished/homes.ts';

const HOME = { rid: null, aid: null };
/**
 * In ascending order, as the comparison below sorts what it finds; 65 is there twice because
 * everybody gets two of it.
 */
const STARTERS = [28, 46, 53, 58, 65, 65, 351, 352, 353];
const TABLE = 1185;

/**
 * The list of furniture is read once, at the start, so uriidOf finds nothing that is acquired
 * later. It gives the first piece of a kind, or 0 where there is none.
 */
async function atHome(name = 'Teal Fox') {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port, name);
  const { ri, rooms } = await fox.ask('rooms.get', {});
  const uriidOf = (riid: number) => ri.find(({ b }) => b === riid)?.a ?? 0;
  const save = (things: PlacedPart[], coverings: (PlacedPart | null)[] = [], size = [14, 14, 8]) =>
    fox.ask('room.save', { rid: 0, data: JSON.stringify({ i: things, p: coverings, d: size }) });
  return { port, realm, fox, ri, rooms, uriidOf, save };
}

test('everybody owns what a first room is made of, and once it is saved all who have it open see it', async () => {
  const { port, fox, ri, rooms, uriidOf, save } = await atHome();
  expect(rooms).toEqual([]);
  expect(ri.flatMap(({ b, g }) => (g ? [] : [b])).toSorted((a, b) => a - b)).toEqual([...STARTERS, TABLE]);
  const owl = await TestClient.play(port, 'Pocket Owl');
  // Asked by account, as the room was never saved. Opening it also makes the owl a follower,
  // without which no push would reach it below.
  expect(await owl.ask('room.get', { rid: null, aid: fox.player })).toMatchObject({ account: { name: 'Teal Fox' } });

  const sofa: PlacedPart = [352, uriidOf(352), 1, 6];
  const { rid } = await save([sofa]);
  expect((await save([sofa])).rid).toBe(rid);
  // Two saves make two pushes, and the second is awaited. The fox, who saved, gets none.
  const seen = await owl.until(() => owl.pushes('room.update')[1]);
  expect([seen.id, readRoomString(seen.d).things]).toEqual([rid, [sofa]]);
  expect(fox.pushes('room.update')).toEqual([]);
  const { id, d } = seen;
  expect((await owl.ask('room.get', { rid, aid: null })).room).toEqual({ id, d });
  expect((await fox.ask('rooms.get', {})).rooms).toEqual([{ id, d }]);
});

test('only what is the own stands in a room, once, and where it belongs', async () => {
  const { fox, uriidOf, save } = await atHome();
  const [sofa, paper, floor, clock] = [uriidOf(352), uriidOf(46), uriidOf(28), uriidOf(53)];
  const { pets } = await fox.ask('pets.get.all', { accountId: fox.player });
  // The pet is sent below with age 0, but the realm puts in the age that its points have brought
  // it to.
  const grownUp = pets.find(({ petTypeId }) => petTypeId === 8)?.petId ?? 0;
  // Only the first sofa and the first pet may stay. The others fail in turn: the same sofa again,
  // a sofa's id under another kind, a place far outside, an id that the fox doesn't own, wallpaper
  // standing on the floor, and a pet under the wrong kind.
  const things: PlacedPart[] = [
    [352, sofa, 1, 6],
    [352, sofa, 5, 6],
    [353, sofa, 9, 9],
    [351, uriidOf(351), Number.MAX_SAFE_INTEGER, 2],
    [1000, 99_999, 2, 2],
    [46, paper, 3, 3],
    [[8, 0], grownUp, 4, 4],
    [[9, 0], grownUp, 5, 4],
  ];
  await save(
    things,
    [
      [46, paper],
      [46, paper],
      [46, paper],
    ],
    [60, 60, 60],
  );
  const stored = async () => readRoomString((await fox.ask('room.get', HOME)).room?.d ?? '');
  // The wallpaper is kept for both walls but not for the floor, which takes floors alone, and the
  // size of 60 gives way to the realm's own.
  expect(await stored()).toEqual({
    things: [things[0], [[8, 2], grownUp, 4, 4]],
    coverings: [
      [46, paper],
      [46, paper],
    ],
    size: [14, 14, 8],
  });

  // The empty place in the middle has to stay, or the floor would move up to a wall.
  await save([[53, clock, 1, 3, 1]], [[28, floor], null, [28, floor]]);
  expect((await stored()).coverings).toEqual([null, null, [28, floor]]);
  expect(await fox.ask('room.save', { rid: 0, data: '<b>' })).toMatchObject({ isCustom: true });
  // Deleting the clock takes it out of the saved room as well, without another save. A second
  // attempt fails, since the clock is gone.
  await fox.ask('room.item.delete', { uriid: clock });
  expect((await stored()).things).toEqual([]);
  expect(await fox.ask('room.item.delete', { uriid: clock })).toMatchObject({ isCustom: true });
});

test('what is sold leaves the room of its seller, who hears so, and comes to the buyer as new', async () => {
  const { port, realm, fox, uriidOf, save } = await atHome();
  const owl = await TestClient.play(port, 'Pocket Owl');
  const sofa = uriidOf(352);
  await save([[352, sofa, 1, 6]]);
  // Opened after the save, so that the first push the owl gets is the one about the sofa leaving.
  await owl.ask('room.get', { rid: null, aid: fox.player });
  realm.act((turn) => give(turn.store, owl.player, { diamonds: 100 }));
  await fox.ask('room.item.sell', { uiid: sofa, d: 100, s: 0 });
  expect((await fox.ask('rooms.get', {})).ri.find(({ a }) => a === sofa)).toMatchObject({ isForSale: true });
  const { t } = await owl.ask('room.shop.2ndhand.get.from', { aid: fox.player });
  expect(t).toMatchObject([{ a: 352, b: 3, said: fox.player, uiid: sofa, diamonds: 100 }]);
  const { i: bought } = await owl.ask('room.2ndhand.item.buy', { i: sofa, d: 100, s: 0, f: false });
  expect(bought).toMatchObject({ a: sofa, b: 352, g: true, isForSale: false });

  const { d } = await owl.until(() => owl.pushes('room.update')[0]);
  expect(readRoomString(d).things).toEqual([]);
  // Of the 100 diamonds paid, the seller is told of 90.
  const sold = { action: 'roomitem.sold', uriid: sofa, categoryId: 3, diamonds: 90 };
  expect(await fox.until(() => fox.pushes('wardrobe.push.item')[0])).toMatchObject(sold);
  expect((await owl.ask('rooms.get', {})).ri[0]?.a).toBe(sofa);
});

test('chance leads to others who have furnished their rooms, and nobody looks into rooms that are gone', async () => {
  const { fox } = await atHome();
  const names = new Set(CAST.map(([name]) => name));
  // Each resident in HOMES must be in the cast under exactly the same name, or nobody would live
  // in that room.
  expect(
    Object.values(HOMES)
      .flatMap((people) => people.map(([name]) => name))
      .filter((name) => !names.has(name)),
  ).toEqual([]);
  // The answer names both owner and room, and opening the room by its id alone has to lead to the
  // same two.
  const { a, b } = await fox.ask('room.get.random', { c: 0 });
  const { account, room } = await fox.ask('room.get', { rid: b ?? 0, aid: null });
  expect([account.accountId, room?.id]).toEqual([a, b]);
  expect(await fox.ask('room.get', { rid: 9999, aid: null })).toMatchObject({ errorText: text(6530) });
});
