/*
 * Trades and dresses up in real browsers: one player sells to another, and a third fills a basket
 * and leaves without paying. Helpers look up buttons, tiles, the uppermost dialog and the purse
 * afresh for whichever player they are given. Counts and diamonds are read before an action and
 * compared after it, so the realm's own life is stopped around each test.
 */
import { control } from './control.ts';
import { expect, type Player, press, pressTwice, test } from './player.ts';

test.setTimeout(180_000); // two browsers log in

// Nobody else buys what is counted here.
test.beforeEach(({ player }) => control(player.origin, 'life', { isLively: false }));
// The realm serves all tests of a worker, so the next one would otherwise find it still.
test.afterEach(({ player }) => control(player.origin, 'life', { isLively: true }));

const go = ({ page }: Player, address: string) => page.evaluate(`pavrin.navigateTo('/${address}.fjor')`);
/**
 * A string matches any part of a name, whatever its case, while a pattern with ^ holds on to the
 * beginning.
 */
const button = ({ page }: Player, name: string | RegExp) => page.locator('#dressUp').getByRole('button', { name });
const tiles = ({ page }: Player) => page.locator('#dressUp .dressUp-item');
const dialog = ({ page }: Player) => page.getByRole('dialog').last();
const diamonds = async ({ page }: Player) => Number(await page.locator('.currencyBar-currency:visible').innerText());

test('what somebody sells hangs at once in the open shop of another, who buys it and wears it', async ({ player }) => {
  // The buyer's shop stands open before the seller even enters, so the offer must appear there
  // without a reload. The seller's `enter` closes the first window, but the buyer has a context of
  // their own.
  const buyer = await player.invite('browser', 'Star Noodle');
  await go(buyer, 'shop/shop');
  await press(button(buyer, 'From other players'));
  await press(button(buyer, /^Tops/));

  const seller = player;
  await seller.enter('w320', 'Honey Spoon');
  await go(seller, 'shop/wardrobe');
  await press(button(seller, /^Tops/));
  await expect(tiles(seller).first()).toBeVisible();
  const before = [await tiles(seller).count(), await diamonds(seller)];
  const offered = tiles(seller).getByRole('button', { name: 'Stop selling' });
  const onMarket = await offered.count();
  // Without `exact`, 'Sell' would also match 'Stop selling'.
  await press(tiles(seller).getByRole('button', { name: 'Sell', exact: true }).first());
  await dialog(seller).getByRole('spinbutton').fill('41');
  // Of a price of 41 the seller gets 37, so a purse of 100 must hold at least 137 after the sale.
  await expect(dialog(seller)).toContainText('37');
  await press(dialog(seller).getByRole('button', { name: 'Sell', exact: true }));
  await press(dialog(seller).getByRole('button', { name: 'Yes' }));
  await expect(offered).toHaveCount(onMarket + 1);

  const offer = buyer.page.locator('.dressUp-shopItemView', { hasText: /^41.*Honey Spoon$/ }); // she sells more
  await press(offer.getByRole('button'));
  await press(button(buyer, /^Your basket/));
  // A hasty double press must still buy once: the seller loses exactly one tile.
  await pressTwice(dialog(buyer).getByRole('button', { name: 'Buy' }));
  await expect(offer).toHaveCount(0);
  await expect(tiles(seller)).toHaveCount(before[0]! - 1);
  await expect.poll(() => diamonds(seller)).toBeGreaterThanOrEqual(before[1]! + 37);

  await press(button(buyer, 'My wardrobe'));
  await press(dialog(buyer).getByRole('button', { name: 'OK' }));
  await press(button(buyer, 'Take everything off'));
  await press(button(buyer, /^Tops/));
  // The mark picks out what was just bought, and the second press must not take it off again.
  await pressTwice(tiles(buyer).filter({ hasText: 'New' }).first().getByRole('button', { name: 'Tops' }));
  // Going away and back shows that the clothes are kept, not merely drawn.
  await go(buyer, 'walls/wallm');
  await go(buyer, 'shop/wardrobe');
  await press(button(buyer, /^Tops/));
  await expect(tiles(buyer).getByRole('button', { name: 'Tops', pressed: true })).toHaveCount(1);
  await buyer.context.close();
});

test('on a phone everything can be tried on, and whoever leaves with a full basket is asked once', async ({
  player,
}) => {
  await player.enter('w320', 'Coral Scarf');
  const menu = player.page.getByRole('navigation', { name: 'Menu' });
  const leave = async () => {
    await press(menu.getByRole('button', { name: 'Shop' }));
    await player.page.waitForTimeout(600); // until the cloud stands open, a press means nothing
    await press(menu.getByRole('button', { name: 'My wardrobe' }));
  };
  const basket = button(player, 'Your basket');
  const before = await diamonds(player);
  await go(player, 'shop/shop');
  for (const category of [/^Tops/, /^Shoes/, /^Hats/]) {
    await press(button(player, category));
    await press(tiles(player).first());
  }
  // One thing from each of the three shelves.
  await expect(basket).toContainText('3');
  await leave();
  await press(dialog(player).getByRole('button', { name: 'Cancel' }));
  await expect(basket).toBeVisible();
  // This time no dialog is answered, and the wardrobe must open all the same.
  await leave();
  await expect(button(player, 'Take everything off')).toBeVisible();
  await go(player, 'shop/shop');
  await expect(tiles(player).first()).toBeVisible();
  await expect(basket).toBeHidden();
  expect(await diamonds(player)).toBeGreaterThanOrEqual(before);
});
