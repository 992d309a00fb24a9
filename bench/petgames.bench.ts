import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { chromium, type Page } from 'playwright';
import { LevelRewardId } from '../contract/codes/levelRewards.ts';
import { SETTINGS } from '../realm/realmData/feature.ts';
import { readSettings } from '../realm/settings.ts';
import { startRealm } from '../realm/startRealm.ts';
import { PASSWORD } from '../realm/testing/password.ts';
import { launchOptions } from '../scripts/chromium.ts';
import { heapOf, logIn } from './inBrowser.ts';
import type { Comparison } from './main.ts';

const GAMES = 30;
const FEW = 3;
/** Two presses within half a second count once. */
const PAUSE = 650;
/** As far as memory goes, short games are as good as long ones. */
const SHORT = { game1mech: [2000, 1500, 0, 5, -1, -5], game2mech: [1000, 2] };

/** From the pet to the game, through it, and back past the results. */
async function play(tab: Page, game: number): Promise<void> {
  const press = async (selector: string) => {
    await tab.waitForTimeout(PAUSE);
    await tab.locator(`#overlayContainer ${selector}`).first().click();
  };
  await press('.pet-overlay-play-button');
  await press(`:nth-child(${game}) > * > .pet-game-selector-play`);
  await press('.pet-game-intermission-button');
  if (game === 2) for (const mole of ['1', '2']) await press(`.mole${mole}`);
  const close = tab.locator('#overlayContainer .pet-game-resultboard-close');
  await tab.locator('#overlayContainer .pet-game-resultboard').waitFor();
  if (await close.isHidden()) await press('.pet-game-resultboard-ok');
  await tab.waitForTimeout(6000); // until the points have arrived
  await close.click();
}

/** What games with a pet leave behind, in the client as it is built. */
export async function compare(): Promise<Comparison> {
  const data = await mkdtemp(path.join(tmpdir(), 'bench-'));
  const usual = { ...SETTINGS };
  Object.assign(SETTINGS, SHORT);
  const { realm, port, close } = await startRealm({ ...readSettings({}), port: 0, data, password: PASSWORD });
  realm.isLively = false; // what others write would count, too
  const [fox] = realm.store.numbers("select id from accounts where name = 'Teal Fox'");
  realm.store.insert('owned_rewards', { player: fox ?? 0, reward: LevelRewardId.REWARD_SECOND_FENBY_GAME });
  const browser = await chromium.launch(launchOptions);
  try {
    const tab = await browser.newPage({ viewport: { width: 1366, height: 768 } });
    const devtools = await tab.context().newCDPSession(tab);
    await tab.addInitScript('console.log = () => undefined'); // browsers keep the last thousand notes, with all that they name
    await tab.goto(`http://127.0.0.1:${port}/`);
    await logIn(tab, 'Teal Fox');
    await tab.locator('.friendlist .friendlist-polaroid-wrapper', { hasText: 'Pocket Owl' }).click();
    await tab.locator('.one2one-myAvatar .avatar_pet_click_box').last().click();
    const results: Comparison['results'] = {};
    for (let game = 1; game <= GAMES; game++) {
      await play(tab, 1 + (game % 2));
      if (game !== FEW && game !== GAMES) continue;
      const heap = `${(await heapOf(devtools)).toFixed(0)} kB`;
      const { nodes, jsEventListeners } = await devtools.send('Memory.getDOMCounters');
      results[`after ${game} games`] = { heap, nodes: String(nodes), listeners: String(jsEventListeners) };
    }
    return { title: 'Thirty games with a Fenby', results };
  } finally {
    Object.assign(SETTINGS, usual);
    await browser.close();
    await close();
    await rm(data, { recursive: true });
  }
}
