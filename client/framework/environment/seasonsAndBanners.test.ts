/*
 * Checks that a seasonal theme dresses the page and leaves it again, and that banner markup with
 * scripts in it is inserted step by step. The theme tests answer the search for pictures
 * themselves, and the banner test moves the clock and reports scripts as loaded by hand. Both
 * controllers leave their traces in the document, so the hooks after each test clear the body
 * class, the user, the replaced write methods and the inserted elements.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { startPageHasOpened } from '../start/startPage.ts';
import { user } from '../start/user.ts';
import { startPipe } from '../testing/startPipe.ts';
import { BannerController } from './BannerController.ts';
import { type FindPicture, ThemeController } from './ThemeController.ts';

describe('ThemeController', () => {
  afterEach(() => {
    document.body.className = '';
  });

  it.each([
    ['summer', 'theme_summer'],
    ['xmas', ''],
  ])('at start-up shows %s only with pictures that ship with the client', (theme, bodyClass) => {
    localStorage.setItem('lastTheme', theme);
    ThemeController.setThemeFromLocalStorage();
    expect(document.body.className).toBe(bodyClass);
  });

  it('dresses the page with the pictures that a server has, and undresses it after the season', () => {
    vi.spyOn(console, 'log').mockImplementation(() => undefined);
    const asked: string[] = [];
    // Answers at once and finds only the cafe picture. Of the ten pictures asked for, a single one
    // may therefore end up as a rule.
    const findPicture: FindPicture = (_servers, path, onAnswer) => {
      asked.push(path);
      onAnswer(path.includes('cafe'), `http://pictures${path}`);
    };
    const rules = () => document.getElementById('themegfx')?.textContent;
    ThemeController.setThemeFromServer({ realm: { name: 'xmas', assetServers: [] } });
    // The realm alone brings no rules yet: they appear once there is a way to find pictures.
    expect(rules()).toBeUndefined();
    ThemeController.setThemeFromServer({ findPicture });
    const year = new Date().getFullYear();
    expect(asked).toHaveLength(10);
    // The folder depends on the layout the test runs in, so all three are accepted.
    expect(asked[0]).toMatch(new RegExp(`^/assets/themes/xmas/(w320|w768|browser)/loading_bg_theme.jpg\\?y${year}$`));
    expect(rules()).toBe(
      `.friendlist-cafe{background-image:url("http://pictures/assets/themes/xmas/cafe_pattern_theme.png?y${year}")}`,
    );
    ThemeController.setThemeFromServer({ realm: { name: '', assetServers: [] } });
    expect([rules(), ThemeController.getThemeString()]).toEqual([undefined, '']);
  });
});

describe('BannerController', () => {
  beforeEach(() => {
    startPipe();
    user.current = { id: 1, gender: 'GIRL' };
  });
  afterEach(() => {
    user.current = undefined;
    // Deleting the document's own properties uncovers the browser's `write` and `writeln` on the
    // prototype again.
    for (const name of ['write', 'writeln']) Reflect.deleteProperty(document, name);
    for (const element of document.querySelectorAll('.banner, script[src*=banner]')) element.remove();
  });

  it('inserts what foreign scripts write behind what stood there before, one script at a time', () => {
    const script = (name: string) => `<script src="/banner-${name}.js"></script>`;
    const part = (name: string) => `<i class="banner">${name}</i>`;
    // The banner is due after 30 seconds, and its [CacheBuster] mark is expected to become the
    // time of that moment in ms. At 29,999 ms nothing may show yet.
    const time = Date.now() + 30_000;
    BannerController.init([[30, `${part('[CacheBuster]')}${script('a')}${part('2')}${script('b')}${part('3')}`]]);
    startPageHasOpened();

    const shown = () => [...document.querySelectorAll('.banner')].map((element) => element.textContent);
    const loaded = (name: string) =>
      document.querySelector(`script[src*=banner-${name}]`)?.dispatchEvent(new Event('load'));
    vi.advanceTimersByTime(29_999);
    expect(shown()).toEqual([]);
    vi.advanceTimersByTime(1000);
    expect(shown()).toEqual([String(time)]);
    // Written while script a is still awaited, yet it lands behind part 3, which was queued before
    // it. Part 2 has to wait for a, and part 3 for b.
    document.write(part('written by a'));
    loaded('a');
    vi.advanceTimersByTime(100);
    expect(shown()).toEqual([String(time), '2']);
    loaded('b');
    vi.advanceTimersByTime(100);
    expect(shown()).toEqual([String(time), '2', '3', 'written by a']);
  });
});
