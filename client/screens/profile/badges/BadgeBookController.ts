/*
 * Fills a book of badges page by page and opens it as an overlay shortly after construction. The
 * current category is the state that the tabs and the page share: a tab changes it, and #turn then
 * rebuilds the list from the table of categories. Each box joins an id from that table with what
 * the person has earned and, if progress was given, with a bar. Badges that are in no category
 * therefore never appear, even when somebody has them.
 */
import type { Badge } from '../../../../contract/badges.ts';
import { AchievementCategory } from '../../../../contract/codes/accounts.ts';
import { DimmingMode } from '../../../../contract/codes/interface.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { OverlayController, type OverlayHdl } from '../../../framework/overlays/OverlayController.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { formatUnixTimestampSinceMoreThanAMinute } from '../../../framework/util/timeTexts.ts';
import { getCategoryFromId, getTextForBadge } from './badgeTexts.ts';
import { createBadge$ } from './createBadge.ts';
import { openCardOverlay } from './openCardOverlay.ts';
import { calcProgress } from './progress.ts';

export const getBadgeBookTemplate$ = template('.badgeBook');
export const getBadgeBoxTemplate$ = template('.badgeBox');

const { HIDDEN, TUTORIAL, PLAY, COLLECT } = AchievementCategory;

/**
 * The name ends up in class names and in data-category, so styles depend on it. The icon serves
 * the tab and also each box of its page.
 */
interface Category {
  name: string;
  title: TextId;
  icon: string;
  badges: readonly number[];
}

/** In the order of the tabs. */
const CATEGORIES = new Map<AchievementCategory, Category>([
  [TUTORIAL, { name: 'tutorial', title: 6225, icon: 'plant', badges: [31, 32, 33, 34, 35, 36, 37, 38] }],
  [PLAY, { name: 'play', title: 6226, icon: 'kite', badges: [61, 62, 63, 64, 65, 66, 67, 68] }],
  [COLLECT, { name: 'collect', title: 6227, icon: 'basket', badges: [91, 92, 93] }],
  [HIDDEN, { name: 'hidden', title: 6228, icon: 'moon', badges: [1, 2, 3, 4, 5, 6, 7, 8] }],
]);

/** Schools can't be looked for in these communities, so nobody can earn the badge for it. */
const WITHOUT_SCHOOLS = ['en', 'kr'];
/**
 * In the tutorial category, which shows seven boxes instead of eight where it is left out.
 */
const SCHOOL_BADGE = 32;

/** The page below must be still before the book opens, in ms. */
const OPENING_DELAY = 100;
/** The bars of a page fill one after the other, in ms. */
const BAR_DELAY = 50;

/** All badges, in four tabs: those that somebody has, and how far they are with the others. It opens by itself. */
export class BadgeBookController {
  readonly #badges: readonly Badge[];
  readonly #progress: Record<string, number> | null;
  readonly #$book = getBadgeBookTemplate$();
  /**
   * Set this before calling #turn, which reads it for the page and for matching the earned badges.
   */
  #category: AchievementCategory;
  /**
   * Undefined until the opening delay is over.
   */
  #hdl: OverlayHdl | undefined;

  /** Without progress there are no bars. */
  constructor(
    badges: readonly Badge[],
    category: AchievementCategory = TUTORIAL,
    progress: Record<string, number> | null = null,
  ) {
    this.#badges = badges;
    this.#category = category;
    this.#progress = progress;
    // The tabs must exist before the first #turn, since that marks the selected one.
    this.#initTabs();
    part(this.#$book, '.badgeBook-close').on('click', () => this.#hdl?.close());
    this.#turn();
    const open = () => {
      this.#hdl = OverlayController.get().openOverlay(this.#$book, DimmingMode.ALL_AND_TOPBAR, { closesOnBack: true });
    };
    // The first page is complete by now, so the delay holds back only the showing.
    startTimeout(open, OPENING_DELAY);
  }

  #initTabs(): void {
    const $tabs = part(this.#$book, '.badgeBook-tabs');
    for (const [category, { name, title, icon }] of CATEGORIES) {
      const $tab = $new('button', `tab badgeBook-tab badgeBook-tab-${name}`).attr('role', 'tab');
      $tab.attr('aria-label', Lumt.get(title)).append($new('i', `icon icon-${icon}`));
      $tab.on('click', () => {
        if (category === this.#category || EventUtil.clickSpam()) return;
        this.#category = category;
        this.#turn();
      });
      $tabs.append($tab.data('category', category));
    }
  }

  /** Shows the page of the current category. */
  #turn(): void {
    const category = CATEGORIES.get(this.#category);
    // A category without an entry in the table leaves the page as it was.
    if (!category) return;
    this.#$book.attr('data-category', category.name);
    // Goes through all tabs, so the one selected before is unmarked in the same pass.
    part(this.#$book, '.badgeBook-tab').each((tab) => {
      tab.ariaSelected = String(tab.classList.contains(`badgeBook-tab-${category.name}`));
    });
    const $list = part(this.#$book, '.badgeBook-list').empty();
    const hasSchools = !WITHOUT_SCHOOLS.includes(RealmUtil.get().getRealmNameLowerCase());
    for (const id of category.badges) {
      if (id !== SCHOOL_BADGE || hasSchools) $list.append(this.#makeBox$(id, category.icon));
    }
    // The list element is the same for all pages and would otherwise keep the scroll position of
    // the last one.
    $list.get()?.scrollTo(0, 0);
  }

  #makeBox$(id: number, icon: string): ElementSet {
    const $box = getBadgeBoxTemplate$();
    // The first match wins when an id occurs twice: with [61, 2, …] before [61, 1, …] the box
    // shows grade 2.
    const earned = this.#badges.find((badge) => badge[0] === id && getCategoryFromId(id) === this.#category);
    // Grade 0 stands for not earned: a hidden badge then gets no description, and a graded one
    // names what its first grade needs.
    const [title, description] = getTextForBadge(id, earned?.[1] ?? 0);
    part($box, '.badgeBox-title').text(title);
    part($box, '.badgeBox-text').text(description);
    part($box, '.badgeBox-kind').addClass(`icon-${icon}`);
    // Passes undefined rather than 0 for a missing badge, because only undefined makes the pin
    // grey.
    part($box, '.badgeBox-pin').append(createBadge$(id, earned?.[1]));
    if (earned) this.#markEarned($box, earned, title);
    else $box.addClass('card-linen');
    const $bar = part($box, '.bar');
    // Counts are keyed by the id with an a in front, such as a61. A missing key counts as zero
    // progress.
    if (this.#progress) this.#fill($bar, id, calcProgress(id, this.#progress[`a${id}`]));
    else $bar.remove();
    return $box;
  }

  /**
   * Turns a plain box into one that opens its badge as a card. That card waits for a press, as it
   * is not opened as an unlock.
   */
  #markEarned($box: ElementSet, badge: Badge, title: string): void {
    part($box, '.badgeBox-date').text(formatUnixTimestampSinceMoreThanAMinute(badge[2]));
    const open = () => {
      if (!EventUtil.clickSpam()) openCardOverlay([badge], false);
    };
    const $button = part($box, '.badgeBox-pin').attr('disabled', null).attr('aria-label', title);
    // The listener sits on the whole box, and a press on the pin button bubbles up to it, so the
    // button needs none of its own.
    $box.addClass('isEarned').on('click', open);
    $button.attr('aria-haspopup', 'dialog');
  }

  /**
   * Takes a share from 0 to 1. The value for screen readers is set at once, while the visible
   * width may follow later.
   */
  #fill($bar: ElementSet, id: number, share: number): void {
    $bar.attr('aria-valuenow', Math.round(share * 100));
    const $fill = part($bar, '.bar-fill');
    if (share === 0) $fill.attr('hidden', '');
    else if (share === 1) $fill.css('width', '100%');
    else startTimeout(() => $fill.css('width', `${share * 100}%`), (id % 10) * BAR_DELAY);
  }
}
