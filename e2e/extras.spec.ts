/*
 * Follows diamonds as they are spent and won: in swaps, by a code, on a gift and in the egg games.
 * Where a sum matters, countDiamonds reads the top bar first, and later steps compare the bar with
 * a figure worked out from that. Control commands refuse or hold single packets, move the realm's
 * clock and hand out its log, which shows how often something was really asked for. The hooks
 * quiet the realm before a test and set life and clock back after it.
 */
import { control } from './control.ts';
import { openChat } from './openChat.ts';
import { expect, type Layout, type Player, press, pressTwice, test } from './player.ts';

const overlay = ({ page }: Player) => page.locator('#overlayContainer');
const diamonds = ({ page }: Player) => page.locator('.topbarContainer .currencyBar-currency');

/** The figure stands at 0 until the log-in has brought it. */
async function countDiamonds(player: Player): Promise<number> {
  // Asks for a digit from 1 to 9 and so waits past the 0. A player who really owns nothing would
  // run into the timeout here.
  await expect(diamonds(player)).toHaveText(/[1-9]/);
  return Number(await diamonds(player).innerText());
}

test.slow(); // what is won takes its time to fly

// Nobody writes, and nobody buys anything from the player, whose diamonds are counted.
test.beforeEach(({ player }) => control(player.origin, 'life', { isLively: false }));
test.afterEach(async ({ player }) => {
  await control(player.origin, 'life', { isLively: true });
  await control(player.origin, 'clock', { time: null });
});

for (const [layout, name] of [
  ['w320', 'Acorn Pilot'],
  ['w768', 'Jelly Lamp'],
  ['browser', 'Velvet Frog'],
] satisfies [Layout, string][]) {
  test(`on ${layout} diamonds lead to Extras; a swap stays, a refused one costs nothing, and a code brings things`, async ({
    player,
  }) => {
    await player.enter(layout, name);
    const { page } = player;
    const before = await countDiamonds(player);
    await press(page.getByRole('button', { name: 'Diamonds and sapphires' }));
    const swap = overlay(player).locator('.item3').getByRole('button', { name: '100' });
    // The refusal is in place before the press. Afterwards the figure must be the old one and the
    // button enabled, as the same button is pressed again for the real swap.
    await control(player.origin, 'refuse', { who: player.who, name: 'billing.refresh.items', fields: {} });
    await press(swap);
    await press(overlay(player).getByRole('button', { name: 'Yes' }));
    await expect(diamonds(player)).toHaveText(String(before));
    await expect(swap).toBeEnabled();
    await pressTwice(swap);
    // Two quick presses cost one price: from 500 the bar must come to 400, not 300.
    await expect(diamonds(player)).toHaveText(String(before - 100));

    await overlay(player).getByLabel('Code').fill('kite-2407');
    await press(overlay(player).getByRole('button', { name: 'Send' }));
    await expect(overlay(player).locator('.reward-things > *')).toHaveCount(3);
    // The code brings 50 back: 500 - 100 + 50 = 450, which is before - 50. The reload then shows
    // that the sum is more than a figure on the page.
    await expect(diamonds(player)).toHaveText(String(before - 50), { timeout: 10_000 });
    await page.reload();
    await expect(diamonds(player)).toHaveText(String(before - 50), { timeout: 20_000 });
  });
}

test('a gift is bought with one press in the chat, and hangs in the wardrobe once the friend has unwrapped it', async ({
  player: fox,
}) => {
  await fox.enter('browser', 'Teal Fox');
  const owl = await fox.invite('w320', 'Pocket Owl');
  await openChat(fox, 'Pocket Owl');
  await openChat(owl, 'Teal Fox');
  const before = await countDiamonds(fox);
  await press(overlay(fox).getByRole('button', { name: 'Give something' }));
  // The diamond icon picks a gift paid for in the currency that was counted above, so that its
  // price can be taken from that figure.
  const gift = overlay(fox)
    .locator('.giftItem', { has: fox.page.locator('.icon-diamond') })
    .first();
  const price = Number(await gift.locator('.giftItem-price').innerText());
  await pressTwice(gift.getByRole('button', { name: 'Buy' }));
  await expect(diamonds(fox)).toHaveText(String(before - price));

  const parcel = overlay(owl).getByRole('button', { name: 'A gift! Tap to open' });
  await press(parcel);
  await press(overlay(owl).getByRole('button', { name: 'My wardrobe' }));
  await expect(owl.page).toHaveURL(/wardrobe\.fjor/);
  await openChat(owl, 'Teal Fox');
  await expect(overlay(owl).getByRole('button', { name: 'Your gift: tap to see it' })).toBeVisible();
  await owl.context.close();
});

test('the third egg in a row opens the game; what was caught before a reload is paid afterwards', async ({
  player,
}) => {
  await player.enter('w768', 'Teal Fox');
  const { page } = player;
  await press(page.getByRole('button', { name: 'Daily egg' }));
  await press(overlay(player).locator('.dailyGift-egg').first());
  await press(overlay(player).getByRole('button', { name: 'The golden egg' }));
  const score = overlay(player).locator('.pet-game-score-text');
  await expect(score).toHaveText('0');
  await press(overlay(player).locator('.dailyGiftGame-mole', { has: page.locator('.mole1') }));
  // One hit counts 2 here, the same amount that is named after the reload and claimed below.
  await expect(score).toHaveText('2');
  await page.reload();
  await expect(overlay(player)).toContainText('You had caught 2 diamonds', { timeout: 20_000 });
  await press(overlay(player).getByRole('button', { name: 'OK' }));
  // A second start gives the client the chance to claim again, which would make the list of claims
  // below longer than the one request and its answer.
  await page.reload();
  await expect(diamonds(player)).toHaveText(/\d/, { timeout: 20_000 });
  const { packets } = await control(player.origin, 'log', { who: 'Teal Fox' });
  const claims = packets.filter(({ packet }) => packet._.h === 'dailygift.claim.game.prize');
  expect(claims.map(({ packet }) => packet['daily_gift_game_prize'])).toEqual([2, undefined]); // and its answer
});

test('a game with the birds is paid once, also when the client starts anew before the answer', async ({ player }) => {
  const { page, origin, who } = player;
  // Installed before the client loads, so that its timers run on the clock that fastForward moves
  // later.
  await page.clock.install();
  await player.enter('browser', 'Ribbon Seal');
  // A day has 86,400,000 milliseconds. The first 16 characters of the ISO form keep date, hour and
  // minute and drop the seconds and the zone.
  const dayAfter = (days: number) =>
    control(origin, 'clock', { time: new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 16) });
  for (const day of [10, 11, 12]) {
    await dayAfter(day);
    // Plays three days in a row without the windows. Each promise takes end for both callbacks, so
    // a failed request resolves as well and cannot leave the loop hanging; the state is asked for
    // before the egg is clicked.
    await page.evaluate(`(async () => {
      const ask = (name, fields) => new Promise((end) => pavrin.getGlobalPage().pipeRequest(name, fields, end, end));
      await ask('dailygift.get.state', {});
      await ask('dailygift.click.egg', { egg_jso: '{"d1":"a","d2":"a","d3":"a"}' });
    })()`);
  }
  await dayAfter(13);
  await page.reload();
  await press(page.getByRole('button', { name: 'Daily egg' }));
  await press(overlay(player).getByRole('button', { name: 'Play' }));
  const before = await countDiamonds(player);
  await press(overlay(player).locator('.dailyGiftGame-mole', { has: page.locator('.mole1') }));
  await press(overlay(player).locator('.dailyGiftGame-mole', { has: page.locator('.mole2') }));
  await expect(overlay(player).locator('.pet-game-clock-text')).toHaveText('1:17');
  // 1:17 is 77 seconds, so a jump of 80 runs the game's clock out.
  await page.clock.fastForward(80_000);
  await control(origin, 'hold', { who, name: 'dailygift.claim.game.prize' });
  await press(overlay(player).getByRole('button', { name: 'OK' }));
  // The claim is still held, so the bar shows the sum before the client has its answer.
  await expect(diamonds(player)).toHaveText(String(before + 2));
  const asked = async (name: string) => {
    const { packets } = await control(origin, 'log', { who });
    // The log also has the answers, which bear the same name as the request; the way "in" leaves
    // the requests.
    return packets.filter(({ way, packet }) => way === 'in' && packet._.h === name).length;
  };
  const starts = await asked('dailygift.get.state');
  await page.reload();
  // One more request for the state proves that the client has started anew. Only then does the
  // count of claims tell anything, and it must still be 1.
  await expect.poll(() => asked('dailygift.get.state'), { timeout: 20_000 }).toBe(starts + 1);
  expect(await asked('dailygift.claim.game.prize')).toBe(1);
});
