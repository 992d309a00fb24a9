import { type BrowserContext, expect, type Page, test as base } from '@playwright/test';
import { PASSWORD } from '../realm/testing/password.ts';
import { control, label } from './control.ts';
import { type OwnRealm, ownRealm } from './ownRealm.ts';

export type Layout = 'w320' | 'w768' | 'browser';

const SCREENS: Record<Layout, { width: number; height: number }> = {
  w320: { width: 320, height: 568 },
  w768: { width: 768, height: 1024 },
  browser: { width: 1366, height: 768 },
};

/** Somebody in front of the client. */
export class Player {
  readonly page: Page;
  readonly context: BrowserContext;
  /** By this name the control door finds the browser, logged in or not. */
  readonly who: string;
  readonly origin: string;
  /** What the client has told of itself at each start. */
  readonly sessions: Record<string, unknown>[] = [];

  constructor(page: Page, who: string, origin: string) {
    this.page = page;
    this.context = page.context();
    this.who = who;
    this.origin = origin;
    page.on('request', (request) => {
      if (!request.url().includes('/session?')) return;
      this.sessions.push(JSON.parse(request.postData() ?? '{}') as Record<string, unknown>);
    });
  }

  async sitDown(layout: Layout): Promise<void> {
    await this.page.setViewportSize(SCREENS[layout]);
    await this.page.addInitScript((name) => sessionStorage.setItem('LayoutTargetName', name), layout);
  }

  async logIn(name: string, password = PASSWORD): Promise<void> {
    await this.page.getByRole('button', { name: 'Log in' }).click();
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
    await form.getByRole('button', { name: 'Log in' }).click();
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
