import { cssAddress } from '../dom/safeText.ts';
import { BrowserSupport } from './BrowserSupport.ts';
import { LayoutTarget } from './LayoutTarget.ts';

const KEY = 'lastTheme';
const STYLE_ID = 'themegfx';

/** Themes whose pictures come with the client: only these can be there before a server has answered. */
const SHIPPED = ['easter', 'summer'];

/** What a theme dresses; the first four have a picture for each layout. */
const PICTURES: [selector: string, file: string][] = [
  ['.landingpage,.land', 'loading_bg_theme.jpg'],
  ['.landingpage.sleeping', 'sleeping_bg_theme.jpg'],
  ['#pavrin_content.pavrin_bg_sky', 'sky_bg_theme.jpg'],
  ['.phoneChat,.one2one,.one2many,.game-land.game-land', 'sky_bg_theme.jpg'],
  ['.walls-post-avatar-cloud,.one2one-cloud', 'cloud_platform_theme.png'],
  ['.walls-post-avatar-alternate-cloud', 'cloud_platform_2_theme.png'],
  ['.walls-post-avatar-cloud-commercial', 'cloud_platform_commercial_theme.png'],
  ['.one2one::before,.one2many::before', 'one2one_background_v2_theme.png'],
  ['.friendlist-cafe', 'cafe_pattern_theme.png'],
  ['.friendlist-friends', 'friends_pattern_theme.png'],
];
const WITH_LAYOUT = 4;

interface RealmTheme {
  /** Empty where no season is on. */
  name: string;
  assetServers: string[];
}

/** Looks for a picture on several servers; answers once, with the address that works or with false. */
export type FindPicture = (
  servers: string[],
  path: string,
  onAnswer: (found: boolean, address: string) => void,
  width: number,
  height: number,
) => void;

/**
 * A browser window may be tall, and then takes the tablets' pictures. Turned round, it shows the plain ones,
 * which come in both shapes.
 */
function pictureFolder(): { folder: string; shape: string } {
  const folder = LayoutTarget.get().getName();
  if (!LayoutTarget.browser.isActive()) return { folder, shape: 'all' };
  const tall = '(max-aspect-ratio: 6/7)'; // as in the style sheets of the browser layout
  return matchMedia(tall).matches
    ? { folder: LayoutTarget.w768.getName(), shape: tall }
    : { folder, shape: '(min-aspect-ratio: 6/7)' };
}

/** Seasonal looks: the realm names one, and its pictures take the place of some backgrounds. */
class Theme {
  #realm: RealmTheme | undefined;
  #findPicture: FindPicture | undefined;

  /** At start-up, so that the last season shows at once. */
  setThemeFromLocalStorage(): void {
    const last = this.getThemeString();
    if (!last || !SHIPPED.includes(last)) return;
    document.body.classList.add(`theme_${last}`);
    document.body.dataset['season'] = last;
  }

  /**
   * The realm's settings bring the theme, the asset loader the way to find its pictures.
   * Whichever comes second sets the theme.
   */
  setThemeFromServer(known: { realm: RealmTheme } | { findPicture: FindPicture }): void {
    if ('realm' in known) this.#realm = known.realm;
    else this.#findPicture = known.findPicture;
    if (!this.#realm || !this.#findPicture) return;
    const { name } = this.#realm;
    const last = this.getThemeString();
    try {
      localStorage.setItem(KEY, name);
    } catch (error) {
      console.warn('Unable to save theme', error);
    }
    // The last look stays until the next one is there.
    const undress = () => {
      document.body.classList.remove(`theme_${last}`);
      document.getElementById(STYLE_ID)?.remove();
      delete document.body.dataset['season'];
    };
    if (name) this.#dress(this.#realm, this.#findPicture, undress);
    else undress();
  }

  /** The theme that runs; nothing where none does. */
  getThemeString(): string | null {
    return BrowserSupport.get().supportsLocalStorage() ? localStorage.getItem(KEY) : null;
  }

  /** One picture after the other, then all at once: a half-dressed page would flicker. */
  #dress({ name, assetServers }: RealmTheme, findPicture: FindPicture, undress: () => void): void {
    const { folder, shape } = pictureFolder();
    const year = new Date().getFullYear();
    const rules: string[] = [];
    const next = (at: number): void => {
      const [selector, file] = PICTURES[at] ?? [];
      if (!selector) {
        const style = document.createElement('style');
        style.id = STYLE_ID;
        style.textContent = rules.join('\n');
        undress();
        document.head.append(style);
        document.body.dataset['season'] = name; // for style sheets that know more than pictures
        return;
      }
      const path = `/assets/themes/${name}/${at < WITH_LAYOUT ? `${folder}/` : ''}${file}?y${year}`;
      const onAnswer = (found: boolean, address: string) => {
        const rule = `${selector}{background-image:${cssAddress(address)}}`;
        if (found) rules.push(at < WITH_LAYOUT ? `@media ${shape}{${rule}}` : rule);
        else console.log(`The theme has no ${path}`);
        next(at + 1);
      };
      findPicture(assetServers, path, onAnswer, 0, 0);
    };
    next(0);
  }
}

export const ThemeController = new Theme();
