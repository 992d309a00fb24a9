/*
 * Finds out whether a finger can press whatever shows on phones held sideways. `open` takes a page
 * through a row of `SCREENS` by clicks sent straight to the elements, then `outOfReach` lists what
 * no finger finds, and a soft expectation wants that list empty, so one failure does not hide the
 * next. The way to a new account and the board after a game are checked step by step in the same
 * manner. Pages come from `hold` rather than from the `player` fixture, so each test closes its
 * own.
 */
import { type Browser, devices, type Locator, type Page } from '@playwright/test';
import { control } from './control.ts';
import { ownRealm } from './ownRealm.ts';
import { expect, Player, test } from './player.ts';
import { outOfReach } from './reach.ts';

/** Goes on, so that one run names all that is out of reach. */
const softly = expect.configure({ soft: true });

/** Phones held sideways, with the bars of their browsers. An iPhone's screen is turned with it. */
const PHONES = {
  'a Pixel 5': devices['Pixel 5 landscape'],
  'a small iPhone': {
    ...devices['iPhone SE landscape'],
    viewport: { width: 568, height: 256 },
    screen: { width: 568, height: 320 },
  },
};

/** Of two quicker presses one counts, in ms. */
const BETWEEN_PRESSES = 500;
/**
 * Kept outside `open`, as the last press of one screen and the first of the next need the pause
 * too. 120 ms after a press the next one waits 380 ms; after 500 ms or more it does not wait.
 */
let pressedAt = 0;

/**
 * The presses that lead to a chat with a friend, spread into the rows that begin there.
 */
const FRIEND = ['.topbarContainer .friendBtn', '.friendlist-polaroid-wrapper'];
const ROOM = '/rooms/room.fjor';
const SHOP = '/shop/shop.fjor';
const WARDROBE = '/shop/wardrobe.fjor';
const WALL = '/walls/wallm.fjor';
const WALLS = '/walls/wallg.fjor';
const FILMS = '/media/media.fjor';

/** What is pressed in turn on a page, and last what can be seen then. */
const SCREENS: [page: string, ...presses: string[]][] = [
  [WALL, '.profile-avatar'],
  [WALL, '.pointBar', '.next-level-prizes'],
  [WALL, '.notificationBar', '.notificationElement-text'],
  [WALL, '.currencyBar', '.framed'],
  [WALL, '.pokeBar', '.piluView-buttonArea-button'],
  [WALL, '.mainmenu-egg', '.dailyGift-close'],
  [WALL, '.profile-settings', '.speech-entry'],
  [WALL, '.profile-friends', '.framed'],
  [WALL, '.profile-trades', '.framed'],
  [WALL, '.profile-colours', '.patternPicker'],
  [WALL, '.profile-finder', '.framed'],
  [WALL, '.profile-book', '.badgeBook'],
  [WALL, ...FRIEND, '.phoneChat'],
  [WALL, ...FRIEND, '.chat-giftBtn', '.giftList'],
  [WALL, ...FRIEND, '.chat-pokeBtn', '.phoneChat-flow'],
  [WALL, ...FRIEND, '.chat-mediaBtn', '.phoneChat-flow'],
  [WALL, ...FRIEND, '[aria-label="Emoji keyboard"]', '.smileyKeyboard'],
  [WALLS, '.walls-post-comment-count'],
  [WALLS, '.walls-post-comment-count', '.wallComment'],
  [WALLS, '.walls-post-reportPost', '.report-submitbtn'],
  [WALLS, '.walls-post-sharePost', '.dialog'],
  [WALLS, '.createField-mediaBtn', '.create-content-box'],
  ['/walls/walld.fjor', '.discoverypage-item'],
  [SHOP, 'button.dressUp-item'],
  [SHOP, 'button.dressUp-item', '.checkoutBag', '.checkoutOverlay'],
  [WARDROBE, '.shoppingbag-okBtn'],
  [WARDROBE, '.dressUp-deleteBtn'],
  [WARDROBE, '.dressUp-view-mainArea-saveLookBtn', '.create-look'],
  [WARDROBE, '.dressUp-view-mainArea-lookBookBtn', '.lookbook'],
  [WARDROBE, '.wardrobe-button-sell-item', '.framed'],
  [WARDROBE, '.dressUp-deleteBtn', '.dialog'],
  [ROOM, '.room-chat-create'],
  [ROOM, '.room-menu-start-edit', '.room-menu-stop-edit'],
  [ROOM, '.room-menu-tab.item-shop', '.room-item-image'],
  [ROOM, '.room-menu-tab.item-shop', '.room-item-image', '.room-item-overlay'],
  [ROOM, '.room-menu-tab.pets', '.pet-item-picture', '.pet-overlay'],
  [ROOM, '.room-menu-tab.pets', '.pet-item-picture', '.pet-overlay-play-button', '.pet-game-selector'],
  [FILMS, '.mediapage-tools .button'],
];

/** Opens a screen, whether or not a finger would find the way there: this is asked for by itself. */
async function open(page: Page, [address, ...presses]: (typeof SCREENS)[number]): Promise<void> {
  // Remembers the uppermost overlay before leaving, so that its end can be awaited below. If there
  // is none, that wait is over at once.
  const before = await page.evaluateHandle(() => document.querySelector('#overlayContainer')?.lastElementChild);
  await page.evaluate(`pavrin.navigateTo('${address}')`);
  await page.waitForFunction((overlay) => !overlay?.isConnected, before); // it takes a moment to close
  const found = presses.map((one) => page.locator(`:is(#frame, #overlayContainer) ${one}:visible`).first());
  // The last entry is waited for and not pressed: of '.pointBar', '.next-level-prizes' the first
  // is pressed and the second must show. A row with a single entry presses nothing.
  const goal = found.pop();
  for (const target of found) {
    await page.waitForTimeout(Math.max(0, pressedAt + BETWEEN_PRESSES - Date.now()));
    // Sent to the element itself, so it works even if something covers it or it lies outside the
    // window; a real press would stop the run there instead of letting the check name it.
    await target.dispatchEvent('click');
    pressedAt = Date.now();
  }
  await goal?.waitFor();
}

/** A phone in somebody's hands. */
async function hold(browser: Browser, device: (typeof PHONES)['a Pixel 5'], origin: string): Promise<Page> {
  // `newPage` knows no such option, as the browser is already running.
  const { defaultBrowserType: _, ...hand } = device;
  // A page opened this way has a context of its own, which goes when the page is closed.
  const page = await browser.newPage({ ...hand, baseURL: origin, reducedMotion: 'reduce' });
  // It comes before `goto`, so that the client's timers run on this clock. Time flows on as usual
  // until a test moves it forward.
  await page.clock.install(); // so that nobody waits for the end of a game
  await page.goto('/');
  // The style belongs to the loaded document and would be lost with a reload, so the screens are
  // reached through the client's own navigation.
  await page.addStyleTag({ content: '#aniventContainer { display: none }' }); // birds fly over everything, and go
  return page;
}

/**
 * Asked again for up to 10 s, as a page may still be settling; the message tells which screen a
 * failure belongs to.
 */
const expectInReach = (page: Page, message: string) =>
  softly.poll(() => outOfReach(page), { message, timeout: 10_000 }).toEqual([]);

for (const [phone, device] of Object.entries(PHONES)) {
  test(`on ${phone} held sideways a finger reaches whatever shows`, async ({ browser }) => {
    test.slow();
    const realm = await ownRealm(); // the first egg and the first things that are new wait in a new world
    const page = await hold(browser, device, realm.origin);
    try {
      await control(realm.origin, 'life', { isLively: false });
      // `enter` would put a window of another size in place of the phone, so the player logs in on
      // the page that `hold` has opened.
      const player = new Player(page, phone, realm.origin);
      await player.logIn('Teal Fox');
      await player.expectToBeIn();
      // The rows share one page and run in order, so what one leaves behind, such as things in the
      // basket, is still there for the next.
      for (const screen of SCREENS) {
        await open(page, screen);
        await expectInReach(page, screen.join(' '));
      }
    } finally {
      // `open` throws when a screen does not come, and even then the page and this test's own
      // realm must be closed.
      await page.close();
      await realm.close();
    }
  });
}

test('held sideways, a phone shows the buttons of all questions on the way to an account', async ({
  browser,
  realm: { origin },
}) => {
  const page = await hold(browser, PHONES['a Pixel 5'], origin);
  const dialog = page.getByRole('dialog');
  const form = page.locator('.createaccount-form');
  const next = (step: string) => page.locator(`.createaccount-${step} .createaccount-next`).click();
  // Each pair is what must show and the step that leads to it. A step starts from where the one
  // before has ended, so the order cannot be changed.
  const questions: [shown: Locator, lead: () => Promise<unknown>][] = [
    [page.getByLabel('Girl'), () => page.getByRole('button', { name: 'Create your avatar' }).click()],
    [page.getByRole('tab', { name: 'Tops' }), async () => (await page.getByLabel('Girl').check(), next('gender'))],
    [
      form.getByLabel('Name'),
      async () => {
        for (const shelf of ['Tops', 'Trousers', 'Shoes']) {
          await page.getByRole('tab', { name: shelf }).click();
          await page.getByRole('button', { name: `${shelf} 1`, exact: true }).click();
        }
        await next('dressup');
      },
    ],
    [
      dialog.getByRole('heading', { name: 'Our terms' }),
      async () => {
        await form.getByLabel('Name').fill('Lying Kite');
        await form.getByLabel('Password').fill('paperkite7');
        await form.getByRole('button', { name: 'Done' }).click();
      },
    ],
    [dialog.getByRole('combobox'), () => dialog.getByRole('button', { name: 'Yes' }).click()],
    [
      dialog.getByRole('heading', { name: 'Your yes or no' }),
      async () => {
        await dialog.getByRole('combobox').selectOption('17');
        await dialog.getByRole('button', { name: 'Done' }).click();
      },
    ],
  ];
  for (const [shown, lead] of questions) {
    await lead();
    // Without this wait the check could look at the question before and pass for the wrong one.
    await expect(shown).toBeVisible();
    await expectInReach(page, String(shown));
  }
  await page.close();
});

test('held sideways, a phone shows the way on after a new high score', async ({ browser, realm: { origin } }) => {
  const page = await hold(browser, PHONES['a Pixel 5'], origin);
  const player = new Player(page, 'player', origin);
  await player.logIn('Silk Pirate');
  await player.expectToBeIn();
  const start = ['.pet-item-picture', '.pet-overlay-play-button', '.pet-game-selector-play'];
  await open(page, [`${ROOM}&fenbys`, ...start, '.pet-game-intermission-button', '.game1-sprite']);
  // The faces are read from the doors, so the game must be on show first.
  await page.getByText('Find the pairs').waitFor();
  const doors = page.locator('.game1-sprite');
  const faces = await doors.locator('.game1-pet').evaluateAll((all) => all.map((pet) => pet.style.backgroundImage));
  // The first face that has already been seen further ahead; empty ones are passed over. With
  // faces a, b, a, b the third is a, whose first place is 0 and not 2, so a is the pair and doors
  // 0 and 2 are tapped. This counts on one face for each door, in the same order.
  const pair = faces.find((face, at) => face && faces.indexOf(face) !== at);
  for (const [place, face] of faces.entries()) if (face === pair) await doors.nth(place).tap();
  // Jumps 70 seconds ahead on the clock that `hold` has installed, so the game ends without a real
  // wait.
  await page.clock.fastForward('01:10');
  // Each button is checked before it is pressed, since the press on 'OK' leads on to 'Close'.
  for (const button of ['OK', 'Close']) {
    await expect(page.locator('.pet-game-resultboard').getByRole('button', { name: button })).toBeVisible();
    await expectInReach(page, button);
    await page.locator('.pet-game-resultboard').getByRole('button', { name: button }).click();
  }
  await page.close();
});
