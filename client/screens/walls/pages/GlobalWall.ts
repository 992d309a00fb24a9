/*
 * Shows everybody's posts, narrowed to one hashtag if the page's address has one. The hashtag is
 * read first and then goes with each request that WallFeed makes through #ask. The first answer to
 * a search also decides what the player sees next: a line saying that nothing was found, or a
 * short glide down to the posts, which the player's own input stops. A post written here resets
 * the feed, but during a search it leads to the wall without a hashtag.
 */
import { NewbieWelcomePage } from '../../../../contract/codes/accounts.ts';
import { MainMenuPage } from '../../../../contract/codes/chat.ts';
import { TrackableFeature } from '../../../../contract/codes/startUp.ts';
import { VideoViewLocation, WallContext } from '../../../../contract/codes/walls.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { $, $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { part } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { attempt } from '../../../framework/util/attempt.ts';
import { scrollToAnimation } from '../../../framework/util/scrollAnimation.ts';
import { Utils } from '../../../framework/util/Utils.ts';
import { chunkOf, type PostSource } from '../feed/PostSource.ts';
import { WallFeed } from '../feed/WallFeed.ts';
import { publishWallPost } from '../publishWallPost.ts';
import type { WallController } from '../WallController.ts';
import { followBlocks, followWall } from './followWall.ts';
import { initHashtagSearchField$ } from './initHashtagSearchField.ts';
import { initTopbarButton } from './initTopbarButton.ts';
import { openWallPage } from './openWallPage.ts';
import { rollCounters } from './rollCounters.ts';
import { WritingPlace } from './WritingPlace.ts';

/** After the first answer to a search the wall waits a moment, in ms, and glides to what was found. */
const SCROLL_WAIT = 700;
const SCROLL_TIME = 600;
/** The furthest that it glides, in px. */
const LONGEST_WAY = { phone: 300, other: 550 };

/** The wall of everybody, or what everybody has written with one hashtag. */
export class GlobalWall implements WallController {
  readonly clipLocation = VideoViewLocation.WALL_POST_GLOBAL;
  readonly #$list: ElementSet = $('#wallg_slist');
  readonly #hashtag: string | null;
  readonly #feed: WallFeed;
  /**
   * Turns false with the first answer that succeeds. A reset of the feed doesn't set it back, so
   * the note and the glide come at most once per visit.
   */
  #isFirstAnswer = true;
  /** Whoever has begun to read or press isn't carried away any more. */
  #isInUse = false;

  constructor() {
    openWallPage(MainMenuPage.WALLFG, TrackableFeature.WALLG, NewbieWelcomePage.WALLG);
    const $selector = this.#$list.find('.wallSelectorCloud');
    initTopbarButton($selector.find('.friendWallSelector'), '/walls/wallf.fjor', NewbieWelcomePage.WALLM);
    initTopbarButton($selector.find('.discoWallSelector'), '/walls/walld.fjor', NewbieWelcomePage.WALLD);
    this.#hashtag = hashtagOf(Utils.getQueryObject()?.['hashtag']);
    $selector.after(initHashtagSearchField$(false, this.#hashtag));
    new WritingPlace().open(WallContext.GLOBAL_WALL, (content, composer) => {
      publishWallPost(content, { isGlobal: true }, composer, () => this.#showOwnPost());
    });
    // Must follow the hashtag: WallFeed asks for its first posts within its own constructor, and
    // #ask reads the hashtag then.
    this.#feed = new WallFeed(this.#$list, this.#ask, this);
    followWall(this.#feed, 'walls.global.newpost');
    followBlocks(this.#feed);
    rollCounters(this.#$list);
    // Scroll events aren't listened for, because the glide itself sets scrollTop and would cause
    // them.
    this.#$list.on('pointerdown wheel keydown', () => (this.#isInUse = true));
  }

  getFeed(): WallFeed {
    return this.#feed;
  }

  readonly #ask: PostSource = (index, amount, onChunk) => {
    pavrin.getPage().pipeRequest(
      'walls.global.view',
      { index, amount, hashTag: this.#hashtag },
      (_handle, answer) => {
        // The posts must be in the list before #showFound looks for them.
        onChunk(chunkOf(answer, index, amount));
        if (this.#isFirstAnswer && this.#hashtag) {
          if (answer.posts.length === 0) this.#tellNothingFound(this.#hashtag);
          startTimeout(() => this.#showFound(), SCROLL_WAIT);
        }
        this.#isFirstAnswer = false;
      },
      (_handle, error) => {
        tellRefusal(error);
        onChunk(null);
      },
    );
  };

  /** It may not hold the hashtag that was searched for. */
  #showOwnPost(): void {
    if (this.#hashtag) pavrin.navigateTo('/walls/wallg.fjor');
    else this.#feed.reset();
  }

  #tellNothingFound(hashtag: string): void {
    // The "static" block is spared when WallFeed clears its list, so this line outlasts a reset.
    part(this.#$list, '.static').append(
      $new('p', 'wallHeader on-scenery', `${Lumt.get(2009)} #${hashtag}`).attr('role', 'status'),
    );
  }

  #showFound(): void {
    const list = this.#$list.get();
    const posts = this.#$list.find('.walls-post-container').get();
    if (!list || !posts) return;
    const way = LONGEST_WAY[LayoutTarget.w320.isActive() ? 'phone' : 'other'];
    // Called without a position, it writes back the present one. After the player's first input it
    // just reports where the list stands, so further steps move nothing.
    const scroll = (position = list.scrollTop) => (this.#isInUse ? list.scrollTop : (list.scrollTop = position));
    const bar = Number.parseFloat(getComputedStyle(list).paddingTop);
    // With the posts at 900 px and a top padding of 60 the way is 840, cut to 550, or to 300 on
    // the narrow layout; posts at 260 give 200.
    scrollToAnimation(scroll, Math.min(way, posts.offsetTop - bar), SCROLL_TIME);
  }
}

/** The tag in the page's address. What can't be read, or holds a script, is none. */
function hashtagOf(tag: string | undefined): string | null {
  // decodeURIComponent throws on a broken escape such as "100%"; "caf%C3%A9" becomes "café".
  const decoded = tag === undefined ? undefined : attempt(() => decodeURIComponent(tag));
  // An empty tag counts as none too, and the wall then behaves as it does without a search.
  return decoded && !decoded.includes('<script>') ? decoded : null;
}
