/*
 * Fills the discovery wall with sections of tiles, fetched piece by piece as the reader scrolls.
 * The list asks for sections by index and amount, `#ask` turns the server's answer into list
 * items, and `showSection` draws each of them. The hashtag and the fresh mark go into every
 * request, so a reload changes both before it resets the list. Closing the page destroys the list.
 */
import { NewbieWelcomePage } from '../../../../contract/codes/accounts.ts';
import { MainMenuPage } from '../../../../contract/codes/chat.ts';
import { TrackableFeature } from '../../../../contract/codes/startUp.ts';
import type { SectionRecord } from '../../../../contract/walls.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { $, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import type { OnPage } from '../../../framework/lists/Pages.ts';
import type { ListItem } from '../../../framework/lists/ListItem.ts';
import { StreamingList } from '../../../framework/lists/StreamingList.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Utils } from '../../../framework/util/Utils.ts';
import { initHashtagSearchField$ } from '../pages/initHashtagSearchField.ts';
import { initTopbarButton } from '../pages/initTopbarButton.ts';
import { openWallPage } from '../pages/openWallPage.ts';
import { rollCounters } from '../pages/rollCounters.ts';
import { showSection } from './showSection.ts';

/** Sections that are asked for at first, and then. */
const FIRST_SECTIONS = 5;
const MORE_SECTIONS = 3;
/** In heights of the screen. */
const READ_AHEAD = 3;
/** Between two reloads, in ms. */
const RELOAD_PAUSE = 5000;

export const start = (): unknown => new DiscoveryPage();

/** Tiles of what there is to see, or of what carries one hashtag. */
class DiscoveryPage {
  readonly #$list: ElementSet = $('#walld_slist');
  readonly #list: StreamingList<SectionRecord>;
  #hashtag = hashtagOf(Utils.getQueryObject()?.['hashtag']);
  /**
   * Lets the first reload pass at any time, even when the page is younger than the pause.
   */
  #lastReload = -Infinity;
  /** The server chooses anew what it shows. */
  #isFresh = true;

  constructor() {
    openWallPage(MainMenuPage.WALLFG, TrackableFeature.WALLD, NewbieWelcomePage.WALLD);
    const $selector = this.#$list.find('.wallSelectorCloud');
    initTopbarButton($selector.find('.globalWallSelector'), '/walls/wallg.fjor', NewbieWelcomePage.WALLM);
    initTopbarButton($selector.find('.friendWallSelector'), '/walls/wallf.fjor', NewbieWelcomePage.WALLM);
    // The list doesn't exist yet at this point; the handler reaches it through `this` when it is
    // pressed.
    $selector.find('.discoWallSelector').on('click', () => this.reload());
    $selector.after(initHashtagSearchField$(true, this.#hashtag));
    this.#list = new StreamingList<SectionRecord>(this.#$list, {
      preloadCount: FIRST_SECTIONS,
      loadCount: MORE_SECTIONS,
      triggerDistance: READ_AHEAD,
      // Both callbacks read the fields when they are called, so after a reload the same list asks
      // and draws without the hashtag.
      produce: (index, amount, onSections) => this.#ask(index, amount, onSections),
      decorate: (section) => showSection(section, this.#hashtag),
    });
    rollCounters(this.#$list);
    pavrin.getPage().addOnCloseFunction(() => this.#list.destroy());
  }

  /** Starts anew, without the hashtag. */
  reload(): void {
    const now = performance.now();
    // A press within the pause is dropped, not put off, and doesn't lengthen the pause: after a
    // reload at 10000, one at 15000 is ignored and one at 15001 works.
    if (now - this.#lastReload <= RELOAD_PAUSE) return;
    this.#lastReload = now;
    this.#hashtag = null;
    this.#isFresh = true;
    this.#list.reset();
  }

  #ask(index: number, amount: number, onSections: OnPage<ListItem<SectionRecord>>): void {
    pavrin.getPage().pipeRequest(
      'walls.disco.view',
      { index, amount, hashTag: this.#hashtag, reload: this.#isFresh },
      (_handle, { sections }) => {
        // An empty or failed answer leaves the mark set, so the next request still asks for a new
        // choice.
        if (sections.length > 0) this.#isFresh = false;
        const items = sections.map((section) =>
          StreamingList.makeListItem<SectionRecord, unknown>(section.id, section),
        );
        // An answer shorter than asked for doesn't end the list, only an empty one does.
        onSections(items, sections.length === 0);
      },
      (_handle, error) => {
        // The list gets its answer after a failure too: no items, and the same end mark as for an
        // empty answer.
        tellRefusal(error);
        onSections([], true);
      },
    );
  }
}

/** The tag in the page's address. What can't be read, or could do harm in an address or in markup, is none. */
function hashtagOf(tag = ''): string | null {
  // Decoding throws on a broken escape, such as a lone percent sign.
  try {
    const decoded = decodeURIComponent(tag);
    // A percent sign left after decoding is refused: "100%25" becomes "100%" and counts as none.
    // Empty text becomes null, so a missing tag and an empty one both mean no search.
    return /<script>|%/.test(decoded) ? null : decoded || null;
  } catch {
    return null;
  }
}
