import { type BrowserContext, expect, type Locator, type Page, test as base } from '@playwright/test';
import { PASSWORD } from '../realm/testing/password.ts';
import { control, label } from './control.ts';
import { type OwnRealm, ownRealm } from './ownRealm.ts';

export type Layout = 'w320' | 'w768' | 'browser';

const SCREENS: Record<Layout, { width: number; height: number }> = {
  w320: { width: 320, height: 568 },
  w768: { width: 768, height: 1024 },
  browser: { width: 1366, height: 768 },
};

/** Windows of phones and tablets, which take fingers. */
const touched = new WeakSet<BrowserContext>();
const isTouched = (target: Locator): boolean => touched.has(target.page().context());

/** A second press so soon, in ms, and so near, in px, is the second half of a double one. */
const NEXT_PRESS = 500;
const SAME_PLACE = 30;
const lastPress = new WeakMap<BrowserContext, { x: number; y: number; at: number }>();

/** Nobody presses what has only just appeared beneath their finger. */
async function takeTime(target: Locator, { timeout }: { timeout?: number }): Promise<void> {
  const context = target.page().context();
  // This also waits until it stands still. What is drawn anew meanwhile is looked for once more by the press.
  await target.scrollIntoViewIfNeeded(timeout === undefined ? {} : { timeout }).catch((error: unknown) => {
    if (!String(error).includes('not attached')) throw error;
  });
  // It may have gone by now: then the press says so.
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox({ timeout: 1000 }).catch(() => null)) ?? {};
  const last = lastPress.get(context);
  const [middle, centre] = [x + width / 2, y + height / 2];
  if (last && Math.hypot(last.x - middle, last.y - centre) < SAME_PLACE)
    await target.page().waitForTimeout(Math.max(0, last.at + NEXT_PRESS - Date.now()));
  lastPress.set(context, { x: middle, y: centre, at: 0 });
}

/** Presses as one does in front of this window: with a finger, or with the mouse. */
export async function press(target: Locator, options: Parameters<Locator['tap']>[0] = {}): Promise<void> {
  await takeTime(target, options);
  if (isTouched(target)) await target.tap(options);
  else await target.click(options);
  const last = lastPress.get(target.page().context());
  if (last) last.at = Date.now();
}

/** Presses twice in quick succession, whatever the first press has changed. */
export async function pressTwice(target: Locator): Promise<void> {
  if (!isTouched(target)) {
    await target.dblclick();
    return;
  }
  await target.tap({ trial: true });
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  for (const _ of ['once', 'twice']) await target.page().touchscreen.tap(x + width / 2, y + height / 2);
}

/** Somebody in front of the client. */
export class Player {
  /** Another one from the moment on when they sit down before a phone or a tablet. */
  page: Page;
  /** By this name the control door finds the browser, logged in or not. */
  readonly who: string;
  readonly origin: string;
  /** What the client has told of itself at each start. */
  readonly sessions: Record<string, unknown>[] = [];

  constructor(page: Page, who: string, origin: string) {
    this.page = page;
    this.who = who;
    this.origin = origin;
    this.#watch();
  }

  get context(): BrowserContext {
    return this.page.context();
  }

  #watch(): void {
    this.page.on('request', (request) => {
      if (!request.url().includes('/session?')) return;
      this.sessions.push(JSON.parse(request.postData() ?? '{}') as Record<string, unknown>);
    });
  }

  /** In front of a phone, a tablet or a computer: from now on `page` is the one that this returns. */
  async sitDown(layout: Layout): Promise<Page> {
    if (layout !== 'browser') await this.#takeTouchScreen();
    await this.page.setViewportSize(SCREENS[layout]);
    await this.page.addInitScript((name) => sessionStorage.setItem('LayoutTargetName', name), layout);
    return this.page;
  }

  /** Whether a window is touched is settled when it opens. */
  async #takeTouchScreen(): Promise<void> {
    const before = this.page;
    const context = await before.context().browser()?.newContext({ baseURL: this.origin, hasTouch: true });
    if (!context) throw new Error('There is no browser to open a window');
    touched.add(context);
    await label(context, this.origin, this.who);
    this.page = await context.newPage();
    this.#watch();
    await before.context().close();
  }

  async logIn(name: string, password = PASSWORD): Promise<void> {
    await press(this.page.getByRole('button', { name: 'Log in' }));
    await this.fillIn(name, password);
  }

  async enter(layout: Layout, name: string): Promise<void> {
    await this.sitDown(layout);
    await this.page.goto(this.origin);
    // A guide may have something to say at any time.
    const guide = this.page.locator('#overlayContainer .special-char-overlay-container');
    await this.page.addLocatorHandler(guide, () => this.page.keyboard.press('Escape'));
    await this.logIn(name);
    await this.expectToBeIn();
  }

  /** Somebody else enters, at a browser of their own. */
  async invite(layout: Layout, name: string): Promise<Player> {
    const context = await this.context.browser()?.newContext({ baseURL: this.origin });
    if (!context) throw new Error('There is no browser to open a second window');
    const who = `${this.who}-${name}`;
    await label(context, this.origin, who);
    const friend = new Player(await context.newPage(), who, this.origin);
    await friend.enter(layout, name);
    return friend;
  }

  async fillIn(name: string, password: string): Promise<void> {
    const form = this.page.locator('.loginpage');
    await form.getByLabel('Name').fill(name);
    await form.getByLabel('Password').fill(password);
    await press(form.getByRole('button', { name: 'Log in' }));
  }

  async expectToBeIn(): Promise<void> {
    await expect(this.page.locator('#contentarea')).toBeVisible({ timeout: 15_000 });
    await expect(this.page.locator('.landingpage')).toBeHidden({ timeout: 15_000 });
  }

  async expectChoice(): Promise<void> {
    await expect(this.page.getByRole('button', { name: 'Log in' })).toBeVisible({ timeout: 15_000 });
  }

  /** Waits until the client has started again, and told the server why. */
  async expectReload(reason: string): Promise<void> {
    await expect.poll(() => this.sessions.at(-1)?.['reload_app_reason'], { timeout: 10_000 }).toBe(reason);
  }
}

export const test = base.extend<{ player: Player }, { realm: OwnRealm }>({
  realm: [
    // oxlint-disable-next-line no-empty-pattern -- Playwright reads from the pattern what a fixture needs
    async ({}, use) => {
      const realm = await ownRealm();
      await use(realm);
      await realm.close();
    },
    { scope: 'worker', timeout: 60_000 },
  ],
  baseURL: ({ realm }, use) => use(realm.origin),
  player: async ({ page, baseURL }, use, { testId }) => {
    if (!baseURL) throw new Error('The realm has no address');
    const who = `test-${testId}`;
    await label(page.context(), baseURL, who);
    await use(new Player(page, who, baseURL));
    await control(baseURL, 'calm', { who });
  },
});

export { expect };
