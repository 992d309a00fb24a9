/*
 * Leads one Fenby through its whole life with two players: bought, named, treated by a friend,
 * raised by a game, sold and bought by that friend. Each stage needs the one before, and the name
 * given early on is how the Fenby is recognised to the end. Presses go through a helper that
 * pauses after each, since the client drops the second of two quick ones.
 */
import type { Locator } from '@playwright/test';
import { control } from './control.ts';
import { expect, type Player, press, test } from './player.ts';

const PAUSE = 600; // of two quick presses one counts
const over = ({ page }: Player) => page.locator('#overlayContainer');
/**
 * The last match is the button in the overlay opened most recently. That is why the same name can
 * be pressed twice in a row, once to ask and once to confirm.
 */
const button = (player: Player, name: string) => over(player).getByRole('button', { name, exact: true }).last();

/**
 * Each locator is resolved when its turn comes, so a later one may name a button that appears
 * through an earlier press.
 */
async function pressInTurn(...targets: Locator[]): Promise<void> {
  for (const target of targets) {
    await press(target);
    await target.page().waitForTimeout(PAUSE);
  }
}

/** The player's Fenbys in the menu of their room, or those that can be had. */
async function openFenbys({ page }: Player, tab: 'fenbys' | 'fenbyshop'): Promise<Locator> {
  await page.evaluate(`pavrin.navigateTo('/rooms/room.fjor&${tab}')`);
  return page.locator('.room-tab-content .pet-item');
}

/** Finds all pairs, and then opens the bomb's door until the time is up. */
async function playMemoryDoors(player: Player): Promise<void> {
  const doors = over(player).locator('.game1-sprite');
  const find = over(player).getByText('Find the pairs');
  await press(button(player, 'Start'));
  await expect(find).toBeVisible({ timeout: 30_000 });
  // The pictures behind the doors are read from the page's styles, so the pairs are known without
  // opening anything.
  const faces = await doors.locator('.game1-pet').evaluateAll((all) => all.map((pet) => pet.style.backgroundImage));
  // Doors without a picture are left out. With faces a, b, a, b the doors are pressed in the order
  // 0, 2, 1, 3, so both of a pair always follow each other.
  for (const face of new Set(faces.filter(Boolean))) {
    for (const [place, other] of faces.entries()) if (other === face) await press(doors.nth(place));
  }
  await press(button(player, 'Round 2'));
  await expect(find).toBeVisible({ timeout: 30_000 });
  const results = over(player).locator('.pet-game-resultboard');
  while (await results.isHidden()) {
    // The door may be shut away or covered when the time runs out. A press that fails within two
    // seconds is therefore ignored, and the loop ends when the results are shown.
    await press(over(player).locator('.game1-sprite.bomb'), { timeout: 2000 }).catch(() => undefined);
    await player.page.waitForTimeout(1000); // until the door is shut
  }
}

test('a Fenby moves in, walks along, gets a treat, grows with a game, and moves to a friend', async ({
  player: fox,
}) => {
  test.setTimeout(240_000);
  await fox.enter('w320', 'Teal Fox');
  const owl = await fox.invite('browser', 'Pocket Owl');
  // Both get diamonds, because the fox buys from the shop and the owl later buys from the fox.
  for (const who of ['Teal Fox', 'Pocket Owl']) await control(fox.origin, 'give', { who, diamonds: 5000 });

  const shop = await openFenbys(fox, 'fenbyshop');
  // Leaves out those whose price is marked as sapphire, since diamonds are what the players were
  // given.
  const cheap = shop.filter({ has: fox.page.locator('.pet-item-price:not(.sapphire)') });
  await pressInTurn(cheap.first().locator('.pet-item-picture'), button(fox, 'Buy'), button(fox, 'Buy'));
  await expect(over(fox).locator('.pet-overlay')).toHaveCount(0);

  const own = await openFenbys(fox, 'fenbys');
  await pressInTurn(own.first().locator('.pet-item-picture'));
  const name = over(fox).getByRole('textbox', { name: 'Name' });
  // The tags must be shown as typed wherever the name appears: in the menu, in the friend's view
  // and in the offers.
  await name.fill('Mr <b>Bun</b>');
  await pressInTurn(button(fox, 'Walk together'));
  await expect(own.first()).toContainText('Mr <b>Bun</b>');

  await press(owl.page.locator('.friendlist .friendlist-polaroid-wrapper', { hasText: 'Teal Fox' }));
  await press(over(owl).locator('.one2one-herAvatar .avatar_pet_click_box'));
  await expect(over(owl).getByRole('textbox', { name: 'Name' })).toHaveValue('Mr <b>Bun</b>');
  await press(button(owl, 'Give a treat'));
  const points = over(fox).locator('.pet-overlay-item-pointBar-points');
  // The treat is given in the owl's browser, but the points are read in the fox's, so the change
  // has to arrive there without a reload.
  await expect(points).not.toHaveText('0', { timeout: 15_000 });

  await pressInTurn(button(fox, 'Play'), button(fox, 'Play: Memory doors'));
  await playMemoryDoors(fox);
  await pressInTurn(button(fox, 'OK'));
  const level = over(fox).locator('.pet-game-resultboard .pet-overlay-item-pointBar-level');
  await expect(level).toHaveText('3', { timeout: 30_000 });
  await pressInTurn(button(fox, 'Close'));

  await pressInTurn(button(fox, 'Sell this'), button(fox, 'Sell'), button(fox, 'Yes'));
  const offers = await openFenbys(owl, 'fenbyshop');
  await press(owl.page.getByRole('button', { name: 'From other players' }));
  await press(offers.filter({ hasText: 'Mr <b>Bun</b>' }).locator('.pet-item-picture'));
  await pressInTurn(button(owl, 'Buy'), button(owl, 'Buy'));
  await expect((await openFenbys(owl, 'fenbys')).first()).toContainText('Mr <b>Bun</b>');
  // The sale must move the Fenby and not copy it, so the seller is checked as well.
  await expect((await openFenbys(fox, 'fenbys')).filter({ hasText: 'Mr <b>Bun</b>' })).toHaveCount(0);
});
