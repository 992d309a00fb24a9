/*
 * Tests the shop and the wardrobe: the weekly stock, first wardrobes, buying with vouchers, locked
 * categories, outfits and second-hand trade. Most tests start from one helper that opens a fresh
 * realm, lets a player in and collects what hangs in the shop. They act through messages as a
 * client would, and look into the store where an answer alone proves too little. The stock test
 * needs no realm, as it works on the functions behind the shop.
 */
import { expect, test } from 'vitest';
import { readAvatarString } from '../../contract/avatarString.ts';
import { AvatarItemCategoryLevelRewardIds } from '../../contract/codes/AvatarItemCategoryLevelRewardIds.ts';
import { AvatarGender, AvatarItemCategory } from '../../contract/codes/items.ts';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import type { ShopOffer } from '../../contract/items.ts';
import { ThingType } from '../../contract/market.ts';
import { accountOf } from '../accounts/accounts.ts';
import { text } from '../framework/text.ts';
import { categoryOf, fits, runs } from '../items/catalogue.ts';
import { startOf, weekOf } from '../items/collections.ts';
import { stockOf } from '../items/stock.ts';
import { offersFor } from '../market/offers.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { live } from '../testing/live.ts';
import { TestClient } from '../testing/TestClient.ts';

const { BODIES } = AvatarItemCategory;
/** Clients mark a category with something that came within so many seconds. */
const NEW = 4 * 86_400;

/**
 * Prices and things come from the running shop, so the tests don't depend on what the present week
 * happens to sell.
 */
async function shopping() {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  const { store, clock } = realm;
  // Reads the account afresh at each call, so that purses from before and after a purchase can be
  // compared.
  const purse = () => {
    const { diamonds, sapphires, shop_vouchers: vouchers } = accountOf(store, fox.player);
    return { diamonds, sapphires, vouchers };
  };
  const { sItems } = await fox.ask('shop.items_girl.get', {});
  // The stock also lists what is over and what is still to come. An end of 0 means that a thing
  // stays.
  const hanging = sItems.filter(({ inTs, toTs }) => inTs <= clock.seconds() && (!toTs || toTs > clock.seconds()));
  // Leaves out categories that need a level, which would be refused for another reason than the
  // one under test.
  const isOpen = ({ category }: ShopOffer) => !(category in AvatarItemCategoryLevelRewardIds);
  const forDiamonds = (place: number) =>
    hanging.filter((offer) => isOpen(offer) && offer.diamonds > 0)[place] as ShopOffer;
  // An empty basket. Tests spread it and fill in just the fields they are about.
  const nothing = { items: [], moreItems: [], diamondPrice: 0, sapphirePrice: 0 };
  const owned = async () => (await fox.ask('dressup.items.get', {})).wItems;
  return { port, realm, store, fox, purse, sItems, hanging, forDiamonds, nothing, owned };
}

test('a week has one stock, some of it in each category but new in a few; what comes next was not there before', () => {
  // A fixed moment gives the same week on every run.
  const week = weekOf(Date.UTC(2027, 0, 20) / 1000);
  for (const gender of [AvatarGender.GIRL, AvatarGender.BOY]) {
    const stock = stockOf(week, gender);
    // Things for diamonds come first and those for sapphires behind them. This is where the second
    // part begins.
    const firstForSapphires = stock.findIndex(({ sapphires }) => sapphires > 0);
    // Both parts are sorted by themselves with the newest first, so times like 30, 20, 20 pass and
    // 20, 30 doesn't.
    for (const offers of [stock.slice(0, firstForSapphires), stock.slice(firstForSapphires)]) {
      const times = offers.map(({ inTs }) => inTs);
      expect(times).toEqual(times.toSorted((one, other) => other - one));
    }
    expect(stock.slice(firstForSapphires).every(({ sapphires }) => sapphires > 0)).toBe(true);
    // No design hangs there twice in the same week.
    expect(new Set(stock.map(({ gid }) => gid)).size).toBe(stock.length);
    // A week has 168 hours, so these are its first hour, one near the middle, and its last.
    for (const hour of [0, 60, 167]) {
      const now = startOf(week) + hour * 3600;
      const hanging = stock.filter(({ inTs, toTs }) => inTs <= now && (!toTs || toTs > now));
      // The first design of a run stands for all its colours, so it is enough to ask that one for
      // gender and category.
      const categories = new Set(runs.filter(([first]) => fits(first, gender)).map(([first]) => categoryOf(first)));
      // At no hour tried may a category be empty, nor one appear that has nothing for this gender.
      expect(new Set(hanging.map(({ category }) => category))).toEqual(categories);
      const fresh = hanging.filter(({ inTs }) => inTs > now - NEW).map(({ category }) => category);
      expect(new Set(fresh).size).toBeGreaterThan(1);
      // If new things were everywhere, the marks in the shop would tell nobody where to look.
      expect(new Set(fresh).size).toBeLessThan(categories.size / 2);
    }
    // Things that stay over from the week before are left out by their start. What remains is new
    // next week and must not have hung in this one.
    const next = stockOf(week + 1, gender).filter(({ inTs }) => inTs >= startOf(week + 1));
    expect(next.filter(({ gid }) => stock.some((offer) => offer.gid === gid))).toEqual([]);
  }
});

test('a first wardrobe holds what its player wears, and nothing in it is new', async () => {
  const { port, realm } = await freshRealm();
  const owl = await TestClient.play(port, 'Pocket Owl');
  const { uiidAvatarString } = await owl.ask('wardrobe.data.get', {});
  const { wItems } = await owl.ask('dressup.items.get', {});
  // The wardrobe names single things, while the account's avatar names designs. Going through the
  // owned things turns one into the other, and both must agree in order, too.
  const worn = readAvatarString(uiidAvatarString).itemIds.map((uiid) => wItems.find((thing) => thing.uiid === uiid));
  const { avatarString } = JSON.parse(accountOf(realm.store, owl.player).avatar) as { avatarString: string };
  expect(worn.map((thing) => thing?.aiid)).toEqual(readAvatarString(avatarString).itemIds);
  const { timestamps } = (await owl.ask('wardrobe.lastseen.get', {})).lastSeen;
  // The same comparison a client makes: visible later than the last look into the category.
  const isNew = ({ category, visibleTs }: (typeof wItems)[number]) =>
    visibleTs > (timestamps.find(({ categoryId }) => categoryId === category)?.timestamp ?? 0);
  expect(wItems.filter(isNew)).toEqual([]);
  expect(wItems.filter(({ category }) => category === BODIES).length).toBeGreaterThan(2);
});

test('vouchers pay first, and what is bought waits in the bag until it is opened', async () => {
  const { fox, purse, forDiamonds, nothing, owned } = await shopping();
  const [dress, coat] = [forDiamonds(0), forDiamonds(1)];
  const before = purse();
  const diamondPrice = dress.diamonds + coat.diamonds;
  const items = [dress.gid, coat.gid];
  // A shown price of 1 doesn't match the real one, so nothing is sold and the purse stays whole.
  expect(await fox.ask('shop.items.buy', { ...nothing, items, diamondPrice: 1 })).toMatchObject({
    errorText: text(5944),
  });
  expect(purse()).toEqual(before);

  const { wItems } = await fox.ask('shop.items.buy', { ...nothing, items, diamondPrice });
  // Bought things come back with a visible time of 0, which means that they are still in the bag.
  expect(wItems.map(({ aiid, visibleTs }) => [aiid, visibleTs])).toEqual(items.map((aiid) => [aiid, 0]));
  // A voucher stands for one diamond. With 12 vouchers and a price of 500, 488 diamonds are taken.
  expect(purse()).toEqual({ ...before, vouchers: 0, diamonds: before.diamonds - diamondPrice + before.vouchers });
  expect(fox.pushes('badges.unlocked').flatMap(({ badges }) => badges.map(([badge]) => badge))).toContain(37);

  const inBag = async () => (await owned()).filter(({ visibleTs, isGift }) => visibleTs === 0 && !isGift);
  // Two things were just bought, and two lay in the bag from the beginning.
  expect(await inBag()).toHaveLength(4);
  await fox.ask('wardrobe.bag.open', {});
  expect(await inBag()).toEqual([]);
});

test('what is not in the shop can not be bought new', async () => {
  const { realm, fox, sItems, nothing } = await shopping();
  const now = realm.clock.seconds();
  // An end of 0 has to be left out here, as it belongs to things that never go.
  const gone = sItems.find(({ toTs }) => toTs > 0 && toTs <= now);
  const coming = sItems.find(({ inTs }) => inTs > now);
  // The fox shops for girls. The stock for boys may hold things for both, so one made for boys
  // alone is picked.
  const boys = stockOf(weekOf(now), AvatarGender.BOY).find(({ gender }) => gender === AvatarGender.BOY);
  for (const offer of [gone, coming, boys]) {
    if (!offer) continue; // on a Monday nothing has gone, on a Sunday nothing more comes
    const { diamonds: diamondPrice, sapphires: sapphirePrice } = offer;
    const wanted = { ...nothing, items: [offer.gid], diamondPrice, sapphirePrice };
    // The prices sent are the right ones, so the refusal comes from the thing and not from the
    // sum.
    expect(await fox.ask('shop.items.buy', wanted)).toMatchObject({ errorText: text(5944) });
  }
});

test('what hangs behind a padlock is sold from its level on', async () => {
  const { store, fox, hanging, nothing } = await shopping();
  const ring = hanging.find(({ category }) => category === AvatarItemCategory.PIERCING) as ShopOffer;
  // Enough sapphires for the ring, so that a lack of money can't be what stops the purchase.
  store.run('update accounts set sapphires = 10 where id = ?', fox.player);
  const basket = { ...nothing, items: [ring.gid], diamondPrice: ring.diamonds, sapphirePrice: ring.sapphires };
  // A padlock is answered by a refusal without a text of its own.
  expect(await fox.ask('shop.items.buy', basket)).toHaveProperty('errorType');
  // The reward is put straight into the store, which saves playing up to the level that gives it.
  store.insert('owned_rewards', { player: fox.player, reward: LevelRewardId.REWARD_SHOP_CATEGORY_PIERCING });
  expect(await fox.ask('shop.items.buy', basket)).toHaveProperty('wItems');
});

test('an outfit stays in the order in which it is worn, without what belongs to others', async () => {
  const { port, fox, store } = await shopping();
  const owl = await TestClient.play(port, 'Pocket Owl');
  const wornBy = async (client: TestClient) =>
    readAvatarString((await client.ask('wardrobe.data.get', {})).uiidAvatarString);
  const [{ itemIds, poseId }, others] = [await wornBy(fox), await wornBy(owl)];
  // Turned round, the list holds the same things in an order that differs from the stored one, so
  // a lost order would show.
  const turned = itemIds.toReversed();

  await fox.ask('wardrobe.avatar.save', { uiids: turned, poseId });
  // All things are the fox's own and the pose is unchanged, so the client gets no word about its
  // account.
  expect(fox.pushes('account.update').filter(({ account }) => account.accountId === fox.player)).toEqual([]);
  // With the owl's things in the list fewer are kept than were sent, and that is what brings the
  // update.
  await fox.ask('wardrobe.avatar.save', { uiids: [...turned, ...others.itemIds], poseId });
  expect((await wornBy(fox)).itemIds).toEqual(turned);
  // Updates about other accounts may arrive as well, so the wait is for the fox's own.
  const told = await fox.until(() =>
    fox.pushes('account.update').find(({ account }) => account.accountId === fox.player),
  );
  expect(told.account.avatar).toBe(accountOf(store, fox.player).avatar);

  const { uiidAvatarString } = await fox.ask('wardrobe.data.get', {});
  // One thing can't be both body and eyes, so this outfit is incomplete. The answer returns the
  // look from before.
  const refused = await fox.ask('wardrobe.avatar.save', { uiids: turned.slice(0, 1), poseId });
  expect(refused).toMatchObject({ isCustom: true, uiidAvatarString, avatar: told.account.avatar });
});

test('what is on offer is not thrown away, and can be bought from oneself', async () => {
  const { fox, store, purse, nothing, owned } = await shopping();
  // Something still in the bag is surely not worn, and may be sold or thrown away.
  const uiid = (await owned()).find(({ isForSale, visibleTs }) => !isForSale && visibleTs === 0)?.uiid ?? 0;
  const isThere = async () => (await owned()).find((thing) => thing.uiid === uiid);
  await fox.ask('wardrobe.item.sell', { uiid, d: 100, s: 0 });
  // The answer is not looked at. That the thing is still there, and still for sale, shows that the
  // deletion was refused.
  await fox.ask('wardrobe.item.delete', { uiid });
  expect(await isThere()).toMatchObject({ isForSale: true });

  const { t } = await fox.ask('shop.2ndhand.get.from', { aid: fox.player });
  expect(t).toContainEqual(expect.objectContaining({ uiid, said: fox.player, diamonds: 100 }));
  const before = purse();
  // Seller, thing, and the price at which it was offered: 100 diamonds and no sapphires.
  const moreItems: [number, number, number, number][] = [[fox.player, uiid, 100, 0]];
  const { wItems } = await fox.ask('shop.items.buy', { ...nothing, moreItems, diamondPrice: 100 });
  expect(wItems).toMatchObject([{ uiid, isForSale: false }]);
  // The fox pays 100 and gets 90 back as the seller, so 10 are gone. The vouchers are untouched,
  // as they don't pay for things of other players.
  expect(purse()).toEqual({ ...before, diamonds: before.diamonds - 10 });
  expect(await fox.until(() => fox.pushes('receive.currency')[0])).toMatchObject({ amount: 90 });

  // The thing is off the market now, so the same message that failed above goes through.
  await fox.ask('wardrobe.item.delete', { uiid });
  expect(await isThere()).toBeUndefined();
  // The row itself is gone, and not merely hidden from the list.
  expect(store.row('select 1 from clothes where uiid = ?', uiid)).toBeUndefined();
});

test('there is always something to find among the things of others', async () => {
  const { realm } = await freshRealm();
  // Counts inside a turn of the realm, because offersFor needs one. The viewer 0 stands for no
  // player.
  const count = () => {
    let offers = 0;
    realm.act((turn) => (offers = offersFor(turn, 0, ThingType.CLOTHES).length));
    return offers;
  };
  expect(count()).toBeGreaterThan(100);
  // The clock is moved in milliseconds, 30 days ahead. By then the offers from the beginning have
  // run out, and nobody has acted yet to bring new ones.
  realm.clock.ahead += 30 * 86_400_000;
  expect(count()).toBe(0);
  live(realm, 120);
  // The realm's own players have put things up again. The bound lies well below the 180 offers
  // they aim for, which leaves room for chance.
  expect(count()).toBeGreaterThan(80);
});
