/*
 * Shows one player's wall and settles from the page's address whose it is. The feed starts at once
 * in either case, and then the ways part: at home the header and the menu are set straight away,
 * but for somebody else the account must come first, and the name, the menu, the tracking and the
 * writing field follow from it. After that a listener opens and closes the field as the friendship
 * changes, and publishing a post resets the feed.
 */
import { AccountRelation, AccountViewUpdateType, NewbieWelcomePage } from '../../../../contract/codes/accounts.ts';
import { MainMenuPage } from '../../../../contract/codes/chat.ts';
import { TrackableFeature } from '../../../../contract/codes/startUp.ts';
import { VideoViewLocation, WallContext } from '../../../../contract/codes/walls.ts';
import type { Account, AccountView } from '../../../players/accounts/Account.ts';
import { AccountDataStore } from '../../../players/accounts/AccountDataStore.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import type { OnPost } from '../../composer/Composer.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { $ } from '../../../framework/dom/ElementSet.ts';
import type { Page } from '../../../framework/pages/Page.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { FeatureUsageTracker } from '../../../framework/util/FeatureUsageTracker.ts';
import { Utils } from '../../../framework/util/Utils.ts';
import { mainMenu } from '../../mainmenu/slot.ts';
import { ProfileController } from '../../profile/ProfileController.ts';
import { chunkOf, type PostSource } from '../feed/PostSource.ts';
import { WallFeed } from '../feed/WallFeed.ts';
import { publishWallPost } from '../publishWallPost.ts';
import type { WallController } from '../WallController.ts';
import { followBlocks, followWall } from './followWall.ts';
import { loadHelpDesk } from './loadHelpDesk.ts';
import { openWallPage } from './openWallPage.ts';
import { rollCounters } from './rollCounters.ts';
import { WritingPlace } from './WritingPlace.ts';

/** The wall of one player, below that player's profile. */
export class ProfileWall implements WallController {
  readonly clipLocation = VideoViewLocation.WALL_POST_PROFILE;
  readonly #page: Page = pavrin.getPage();
  readonly #accountId: number;
  readonly #feed: WallFeed;
  readonly #writing = new WritingPlace();

  constructor() {
    // No feature is given yet: #comeHome and #greet start the tracking, once it is known whether
    // the wall is the player's own, a friend's or a stranger's.
    openWallPage(MainMenuPage.WALLM, null, NewbieWelcomePage.WALLM);
    const own = ClientContext.get().getAccountId();
    // A missing or unreadable id gives NaN and "0" gives 0; both fall back to the player's own
    // wall. "12" gives 12.
    this.#accountId = Number.parseInt(Utils.getQueryObject()?.['accountId'] ?? '', 10) || own;
    new ProfileController(this.#accountId);
    const $list = $('#wallm_slist');
    // Needs #accountId, which the first request reads while the feed is still being constructed.
    this.#feed = new WallFeed($list, this.#ask, this);
    rollCounters($list, { stay: true });
    if (this.#accountId === own) this.#comeHome();
    else this.#visit();
    followWall(this.#feed, 'walls.profile.newpost');
  }

  getFeed(): WallFeed {
    return this.#feed;
  }

  readonly #ask: PostSource = (index, amount, onChunk) => {
    pavrin.getPage().pipeRequest(
      'walls.profile.view',
      { index, amount, profileOwner: this.#accountId },
      (_handle, answer) => onChunk(chunkOf(answer, index, amount)),
      (_handle, error) => {
        tellRefusal(error);
        onChunk(null);
      },
    );
  };

  #comeHome(): void {
    FeatureUsageTracker.get().startTracking(TrackableFeature.WALLM);
    $('.wallHeader').text(Lumt.get(1270));
    if (mainMenu.current?.getOtherWallIsSet()) mainMenu.current.resetOtherMyWall();
    loadHelpDesk();
  }

  /** Whoever has gone on to another page meanwhile sees nothing of this one. */
  #visit(): void {
    AccountDataStore.get().getAccount(this.#accountId, (account) => {
      // Without an account nothing more is set up: the posts stand there with no writing field and
      // no listener for blocks.
      if (account && this.#page === pavrin.getPage()) this.#greet(account);
    });
  }

  #greet(account: Account): void {
    this.#showName(account);
    mainMenu.current?.setOtherMyWall(account, true);
    const { WALLM_AS_FRIEND, WALLM_AS_STRANGER } = TrackableFeature;
    FeatureUsageTracker.get().startTracking(account.isFriend() ? WALLM_AS_FRIEND : WALLM_AS_STRANGER);
    if (account.isNonInteractable()) loadHelpDesk();
    followBlocks(this.#feed);
    this.#followFriendship(account);
  }

  #showName(account: Account): void {
    const $header = $('.wallHeader');
    const view: AccountView = {
      // A function as the replacement keeps "$" signs in a name literal. Given as a plain string,
      // a name with "$&" would bring "$AVATAR$" back into the header.
      updateView: () => void $header.text(Lumt.get(1269).replace('$AVATAR$', () => account.getName())),
      $getInactiveView: () => ($header.isInDom() ? null : $header),
    };
    view.updateView(AccountViewUpdateType.DATA_UPDATE);
    account.addView(view);
    // The account comes from the AccountDataStore and not from this page, so the view has to be
    // taken off it when the page closes.
    this.#page.addOnCloseFunction(() => account.removeView(view));
  }

  /** Friends write on each other's walls; the field comes and goes with the friendship. */
  #followFriendship(account: Account): void {
    if (account.isCommercialCharacter()) return;
    // WritingPlace closes an earlier field first, so a repeated change to FRIEND doesn't leave two
    // of them.
    const open = () => {
      if (!account.isNonInteractable()) this.#writing.open(WallContext.FRIEND_WALL, this.#publish, account);
    };
    if (account.isFriend()) open();
    this.#page.addPipeListener('friendbar.friends.relationChange', (_handle, change) => {
      // Compared as objects, which works only as long as the store hands out the same Account for
      // the same player.
      if (AccountDataStore.get().createAccount(change.account) !== account) return;
      if (ClientContext.get().isOwnAccount(account.getAccountId())) return;
      if (change.accountRelation === AccountRelation.FRIEND) open();
      else this.#writing.close();
    });
  }

  /**
   * An arrow function in a field keeps `this` when it is handed on, and it is set before the
   * constructor's body runs.
   */
  readonly #publish: OnPost = (content, composer) => {
    const place = { isGlobal: false, wallAccountId: this.#accountId };
    publishWallPost(content, place, composer, () => this.#feed.reset());
  };
}
