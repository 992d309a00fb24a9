/*
 * Builds the head of a film list: two tabs, and tools that are made afresh whenever a tab opens.
 * The filters record belongs to the caller and is changed in place by the search field and the
 * filter dialog; afterwards the caller's load is called with the current section and reads the
 * record again. Nothing is loaded by the constructor, so the caller has to call open once to
 * begin.
 */
import { LevelRewardId } from '../../../../contract/codes/levelRewards.ts';
import { MediaPageSection } from '../../../../contract/codes/walls.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';
import { openFilterSettings } from './openFilterSettings.ts';
import type { VideoFilters } from './filters.ts';

export const getMediaPageTemplate$ = template('.mediapage');
const getSearchTemplate$ = template('.video-search');

const { REWARD_UPLOAD_VIDEO, TESKU_LITE_LOCKED } = LevelRewardId;

const isLite = () => ClientContext.get().getAccount().isTeskuLite();

/** Whether somebody has films of their own. */
export const mayHaveFilms = (): boolean => LevelRewardController.get().hasLevelReward(REWARD_UPLOAD_VIDEO) && !isLite();

/**
 * What the caller lends: a record shared by reference, and callbacks that run on each opening or
 * change.
 */
interface Sections {
  filters: VideoFilters;
  /** What stands over one's own films, before the button for filters; without it there are no tools. */
  $ownTools?: (() => ElementSet) | undefined;
  /** Shows the list anew. */
  load: (section: MediaPageSection) => void;
}

/** The two tabs of the media page and of the film picker, and the tools that each of them has. */
export class FilmSections {
  readonly $element = getMediaPageTemplate$();
  readonly #sections: Sections;
  readonly #$tools = part(this.$element, '.mediapage-tools');
  readonly #$own = part(this.$element, '.mypage');
  readonly #$all = part(this.$element, '.browse');
  /**
   * Kept for #reload and the filter button, which act on whichever tab is open when they run.
   */
  #section: MediaPageSection = MediaPageSection.BrowseVideos;

  constructor(sections: Sections) {
    this.#sections = sections;
    const rewards = LevelRewardController.get();
    rewards.decorateElement(this.#$own, isLite() ? TESKU_LITE_LOCKED : REWARD_UPLOAD_VIDEO);
    this.#$own.on('click', () => {
      // The order matters: a repeated click ends here, then a missing level is dealt with, and the
      // lock for lite accounts comes last.
      if (EventUtil.clickSpam() || rewards.eatsClick(this.#$own, REWARD_UPLOAD_VIDEO)) return;
      if (!rewards.eatsClick(this.#$own, TESKU_LITE_LOCKED)) this.open(MediaPageSection.MyPage);
    });
    this.#$all.on('click', () => {
      if (!EventUtil.clickSpam()) this.open(MediaPageSection.BrowseVideos);
    });
  }

  getContent$(): ElementSet {
    return part(this.$element, '.mediapage-content');
  }

  /** Opens a section, also the one that is open, with everything anew. */
  open(section: MediaPageSection): void {
    this.#section = section;
    const isOwn = section === MediaPageSection.MyPage;
    this.#$own.attr('aria-selected', String(isOwn));
    this.#$all.attr('aria-selected', String(!isOwn));
    const { filters, $ownTools, load } = this.#sections;
    this.#$tools.empty();
    if (isOwn) {
      // Without $ownTools the tab stays bare, and the filter button is left out too.
      if ($ownTools) this.#$tools.append($ownTools()).append(this.#filterButton());
    } else {
      // The search field is built anew and empty, so an old word would go on narrowing the list
      // unseen. The other filters stay as they were.
      filters.searchterm = null;
      this.#$tools.append(this.#search());
    }
    load(section);
  }

  #reload(): void {
    this.#sections.load(this.#section);
  }

  #filterButton(): ElementSet {
    return $new('button', 'filters button button-quiet button-icon')
      .attr('aria-label', Lumt.get(3535))
      .append($new('i', 'icon icon-filter'))
      .on('click', () => {
        if (EventUtil.clickSpam()) return;
        openFilterSettings(this.#section, this.#sections.filters, () => this.#reload());
      });
  }

  #search(): ElementSet {
    const { filters } = this.#sections;
    const $search = getSearchTemplate$();
    const $field = part($search, '#videosearch');
    part($search, '.write-row').append(this.#filterButton());
    // Trims, drops one leading # and turns nothing into null: " #cat " becomes "cat", and "#"
    // alone becomes null, which ends the search. The same term again doesn't reload the list.
    const look = (words: string) => {
      const term = words.trim().replace(/^#/, '') || null;
      if (term === filters.searchterm) return;
      filters.searchterm = term;
      this.#reload();
    };
    $search.on('submit', (event) => {
      // Otherwise the browser would send the form and leave the page.
      event.preventDefault();
      if (!EventUtil.clickSpam()) look($field.val());
    });
    part($search, '.video-search-clear').on('click', () => {
      if (EventUtil.clickSpam()) return;
      $field.val('');
      look('');
    });
    // Whatever isn't 'user' ticks 'tags', so the 'tag' of a new record shows there as well.
    const chosen = filters.searchtermtype === 'user' ? 'user' : 'tags';
    for (const type of ['tags', 'user'] as const) {
      part($search, `[value="${type}"]`)
        .attr('checked', type === chosen ? '' : null)
        .on('change', () => {
          filters.searchtermtype = type;
          // Without a word the type isn't part of the request, so the list would come out the
          // same.
          if (filters.searchterm) this.#reload();
        });
    }
    return $search;
  }
}
