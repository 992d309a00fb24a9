/*
 * Follows birds, presents and film ads from their appearance to the prize. The tests order birds
 * and refusals from the realm through control, act in the page as a player would, and then compare
 * the diamonds on show with the number read beforehand. Claims are counted in the realm's log.
 * Nearly everything arrives with a delay, so the checks poll instead of reading once.
 */
import type { Locator } from '@playwright/test';
import { control } from './control.ts';
import { expect, type Player, press, test } from './player.ts';
import { tapInFlight } from './tapInFlight.ts';

// Single waits in here run up to 60 seconds, and some tests have several of them in a row.
test.describe.configure({ timeout: 150_000 });

const air = ({ page }: Player): Locator => page.locator('#aniventContainer');
const overlay = ({ page }: Player): Locator => page.locator('#overlayContainer');
/**
 * Takes the last entry of the currency bar, whose text has to be a bare number: "1,200" would give
 * NaN, and nothing is greater than that.
 */
const diamonds = async ({ page }: Player): Promise<number> =>
  Number(await page.locator('.currencyBar-currency').last().textContent());

/** Birds start some seconds after the log-in: one that comes earlier flies past. */
async function expectBird(player: Player, name: string, brings: 'diamonds' | 'present'): Promise<Locator> {
  const bird = air(player).locator('.anivent').first();
  // Order and look are repeated together: a bird not seen within 5 seconds is ordered anew, and so
  // is one whose order was rejected, until 60 seconds are over.
  await expect(async () => {
    await control(player.origin, 'bird', { who: name, brings });
    await expect(bird).toBeVisible({ timeout: 5000 });
  }).toPass({ timeout: 60_000 });
  return bird;
}

/**
 * Counts the packets of this name that reached the realm from this player. A claim counts even
 * when it is refused, which the test of the refused prize relies on.
 */
async function claimsOf({ origin, who }: Player, name: string): Promise<number> {
  const { packets } = await control(origin, 'log', { who });
  return packets.filter(({ packet, way }) => way === 'in' && packet._.h === name).length;
}

for (const [layout, name] of [
  ['w320', 'Teal Fox'],
  ['w768', 'Pocket Owl'],
] as const) {
  test(`a bird is caught in flight, pays, and flies on, while what lies below hears nothing: ${layout}`, async ({
    player,
  }) => {
    await player.enter(layout, name);
    const { page } = player;
    const before = await diamonds(player);
    // Kept to compare after the catch: a tap that fell through the bird could follow a link below
    // it.
    const address = page.url();
    const bird = await expectBird(player, name, 'diamonds');
    await tapInFlight(player, bird);
    await expect(bird).toHaveClass(/claimed/);
    await expect.poll(() => claimsOf(player, 'anivent.claim.prize')).toBe(1);
    await expect.poll(() => diamonds(player)).toBeGreaterThan(before);
    expect(page.url()).toBe(address);
    await expect(overlay(player).locator('.dialog')).toHaveCount(0);
  });
}

test('Kivo brings a present, and the way to it leads there', async ({ player }) => {
  await player.enter('w320', 'Marble Bee');
  const { page } = player;
  await tapInFlight(player, await expectBird(player, 'Marble Bee', 'present'));
  const card = overlay(player).locator('.present');
  await expect(card.locator('.present-names')).toContainText('Marble Bee');
  await expect(card.getByRole('button', { name: 'Close' })).toBeVisible();
  // The present may belong to the wardrobe or to the room, so both the button and the address
  // allow either.
  await press(card.getByRole('button', { name: /^My (wardrobe|room)$/ }));
  await expect(page).toHaveURL(/shop\/wardrobe|rooms\/room/);
  await expect(card).toHaveCount(0);
  // A present can be had once: ordering another for the same player is now rejected.
  await expect(control(player.origin, 'bird', { who: 'Marble Bee', brings: 'present' })).rejects.toThrow('has fetched');
});

/**
 * Hands out the film only when its time has moved past 0, so it is known to play and not merely to
 * stand in the page.
 */
async function expectFilm(player: Player): Promise<Locator> {
  const film = overlay(player).locator('video');
  const time = () => film.evaluate((video: HTMLVideoElement) => video.currentTime);
  await expect.poll(time, { timeout: 60_000 }).toBeGreaterThan(0); // it may have to be drawn first
  return film;
}

test('from Kivo to the prize: he asks, a film plays, its sponsor has a page, and diamonds come', async ({ player }) => {
  await player.enter('w768', 'Thread Cat');
  const { page } = player;
  const before = await diamonds(player);
  const kivo = air(player).locator('.kivo-ad');
  await expect(kivo).toBeVisible({ timeout: 60_000 });
  await tapInFlight(player, kivo);
  const watch = overlay(player).getByRole('button', { name: 'Watch ad' });
  await press(watch);
  await press(overlay(player).getByRole('button', { name: 'Yes' }));
  await expectFilm(player);
  // Nothing is skipped here: the film runs to its own end, hence the longer wait.
  await expect(overlay(player).locator('.payoff-title')).toBeVisible({ timeout: 30_000 });
  await press(overlay(player).getByRole('button', { name: 'Close' }));
  await expect.poll(() => diamonds(player), { timeout: 15_000 }).toBeGreaterThan(before);
  await press(overlay(player).getByRole('button', { name: 'Close' })); // or the next film would start
  // Gives another film the time to start, so that finding none afterwards means something.
  await page.waitForTimeout(6000);
  await expect(overlay(player).locator('video')).toHaveCount(0);
  expect(await diamonds(player)).toBeGreaterThan(before); // the realm has agreed
});

/** From the button in the phone's bar to the sponsor's page. The realm pays nobody who has skipped everything. */
async function watchToEnd(player: Player): Promise<void> {
  const button = player.page.locator('.adKivo-videoOnDemandBtn-innerWrapper.open');
  await expect(button).toBeVisible({ timeout: 60_000 });
  await press(button);
  await press(overlay(player).getByRole('button', { name: 'Watch ad' }));
  const yes = overlay(player).getByRole('button', { name: 'Yes' });
  const film = overlay(player).locator('video');
  // Waits for whichever of the two comes, because isVisible in the next line answers at once
  // without waiting.
  await expect(yes.or(film)).toBeVisible();
  if (await yes.isVisible()) await press(yes); // to cookies, the first time
  await expect(film).toBeVisible();
  await player.page.goBack(); // leaves the film open
  await expectFilm(player);
  // Some seconds are really watched before the jump. A film of 20 seconds then goes on at 19.5 and
  // reaches its end by playing.
  await player.page.waitForTimeout(2500);
  await film.evaluate((video: HTMLVideoElement) => (video.currentTime = video.duration - 0.5));
  await expect(overlay(player).locator('.payoff-title')).toBeVisible();
}

test('a prize that is refused goes off again; one that is not is paid, also after a reload', async ({ player }) => {
  const { origin, who } = player;
  await player.enter('w320', 'Plum Comet');
  const before = await diamonds(player);
  // Has to be ordered before the film is watched, or the claim could get through first.
  await control(origin, 'refuse', { who, name: 'adkivo.v4d.claim' });
  await watchToEnd(player);
  await press(overlay(player).locator('.payoff-close'));
  await expect.poll(() => claimsOf(player, 'adkivo.v4d.claim')).toBe(1);
  await expect(overlay(player).locator('.dialog')).toHaveCount(0);
  // The number may rise for a moment, but it must come back to exactly what it was.
  await expect.poll(() => diamonds(player), { timeout: 15_000 }).toBe(before);

  await player.page.reload();
  // Nothing is ordered this time, so this round is paid only if the refusal held for a single
  // claim.
  await watchToEnd(player);
  // The sponsor's page is still open at this point. After the reload the number comes from the
  // realm again, so diamonds that only the old page had counted would be missing.
  await player.page.reload();
  await player.expectToBeIn();
  await expect.poll(() => diamonds(player), { timeout: 15_000 }).toBeGreaterThan(before);
});

test('an ad before a clip can be skipped, and then the clip plays', async ({ player }) => {
  await player.enter('browser', 'Zigzag');
  const { page } = player;
  await expect(air(player).locator('.kivo-ad')).toBeVisible({ timeout: 60_000 }); // by then there are films
  // A new world draws them when they are first asked for: the clip wouldn't wait so long for its ad.
  for (const ad of ['museum-rain', 'museum-hall', 'museum-moon', 'museum-dusk'])
    expect((await page.request.get(`/vi/${ad}/film.mp4`, { timeout: 60_000 })).ok()).toBe(true);
  await page.evaluate("pavrin.navigateTo('/walls/wallg.fjor')");
  const clip = page.locator('#contentarea .clip').first();
  await clip.scrollIntoViewIfNeeded();
  await press(clip.getByRole('button', { name: /^Play/ }));
  const skip = clip.getByRole('button', { name: 'Skip' });
  // The button can be there before it may be used, so being visible would not be enough.
  await expect(skip).toBeEnabled({ timeout: 60_000 });
  await press(skip);
  // The clip's own video sits in an iframe. Its time passing 0 shows that it runs once the ad is
  // skipped.
  const film = clip.frameLocator('iframe').locator('video');
  await expect
    .poll(() => film.evaluate((video: HTMLVideoElement) => video.currentTime), { timeout: 60_000 })
    .toBeGreaterThan(0);
});
