/*
 * Runs the page with the friends' posts: the constructor sets up the page, the buttons to the
 * other walls, the writing field, the feed and the listeners in one pass. WallFeed then drives the
 * reading and calls askForPosts when it wants more, which turns a server answer into a chunk and a
 * refusal into null. Publishing a post resets the feed, so that the posts are loaded anew from the
 * server.
 */
import { NewbieWelcomePage } from '../../../../contract/codes/accounts.ts';
import { MainMenuPage, TopbarType } from '../../../../contract/codes/chat.ts';
import { TrackableFeature } from '../../../../contract/codes/startUp.ts';
import { VideoViewLocation, WallContext } from '../../../../contract/codes/walls.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { $ } from '../../../framework/dom/ElementSet.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { chunkOf, type PostSource } from '../feed/PostSource.ts';
import { WallFeed } from '../feed/WallFeed.ts';
import { publishWallPost } from '../publishWallPost.ts';
import type { WallController } from '../WallController.ts';
import { followBlocks, followWall } from './followWall.ts';
import { initTopbarButton } from './initTopbarButton.ts';
import { openWallPage } from './openWallPage.ts';
import { rollCounters } from './rollCounters.ts';
import { WritingPlace } from './WritingPlace.ts';

/** What friends have written and shared. */
export class FriendWall implements WallController {
  readonly clipLocation = VideoViewLocation.WALL_POST_FRIEND;
  readonly #feed: WallFeed;

  constructor() {
    openWallPage(MainMenuPage.WALLFG, TrackableFeature.WALLF, NewbieWelcomePage.WALLF);
    const $list = $('#wallf_slist');
    initTopbarButton($list.find('.globalWallSelector'), '/walls/wallg.fjor', NewbieWelcomePage.WALLG);
    initTopbarButton($list.find('.discoWallSelector'), '/walls/walld.fjor', NewbieWelcomePage.WALLD);
    new WritingPlace().open(WallContext.FRIEND_WALL, (content, composer) => {
      // The callback reads #feed when it runs, not here, where the feed has yet to be made.
      publishWallPost(content, { isGlobal: false }, composer, () => this.#feed.reset());
    });
    this.#feed = new WallFeed($list, askForPosts, this);
    followWall(this.#feed, 'walls.global.newpost');
    followBlocks(this.#feed);
    rollCounters($list);
    // Whole seconds: 1700000000999 ms becomes 1700000000.
    const timestamp = Math.floor(Date.now() / 1000);
    pavrin.getGlobalPage().pipeRequest('topbar.unseen.setLastSeen', { type: TopbarType.FRIEND_WALL, timestamp });
  }

  getFeed(): WallFeed {
    return this.#feed;
  }
}

const askForPosts: PostSource = (index, amount, onChunk) => {
  pavrin.getPage().pipeRequest(
    'walls.friend.view',
    { index, amount },
    (_handle, answer) => onChunk(chunkOf(answer, index, amount)),
    (_handle, error) => {
      tellRefusal(error);
      // WallFeed needs an answer even on failure: null hides the loading sign and leaves the feed
      // marked as loading, so that it asks for no more until a reset.
      onChunk(null);
    },
  );
};
