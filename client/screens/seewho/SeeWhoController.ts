import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import { SeeWhoContentType as Kind } from '../../../contract/codes/walls.ts';
import type { AccountListRequest } from '../../../contract/walls.ts';
import type { Account } from '../../players/accounts/Account.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { FixedSizeOverlay } from '../../framework/overlays/FixedSizeOverlay.ts';
import { part, template } from '../../framework/pages/template.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { ToggleSet } from '../../framework/util/ToggleSet.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';
import { chats } from '../one2one/slot.ts';
import { AccountList, type AccountSource } from './AccountList.ts';
import { AccountSearch } from './AccountSearch.ts';
import { accountsAsked, accountsGiven, roomGuests } from './accountSources.ts';
import { KINDS, type ListKind } from './kinds.ts';
import { PRIVACY } from './privacy.ts';
import type { RoomChat } from './RoomChat.ts';

export const getSeeWhoTemplate$ = template('.seeWho');

/** Hands over the account ids that were chosen, in the order in which they were ticked. */
export type OnChosen = (accountIds: number[]) => void;

/** Rows that are asked for at a time; a search shows more, as its rows are soon replaced. */
const PAGE = 15;
const SEARCH_PAGE = 40;

/** The one dialog that lists accounts: who likes, shares, votes, is tagged, is a friend, belongs to a group or a room. */
export class SeeWhoController {
  readonly #kind: ListKind;
  readonly #contentId: number;
  readonly #onClose: (() => void) | null | undefined;
  readonly #$content = getSeeWhoTemplate$();
  #overlay: FixedSizeOverlay | undefined;
  readonly #chosen = new ToggleSet<number>();
  #list: AccountList | undefined;
  #search: AccountSearch | undefined;
  #$button: ElementSet | undefined;

  static openFriendList(accountId: number, friendCount: number, onClose?: () => void): SeeWhoController {
    return new SeeWhoController(accountId, Kind.FRIENDS, friendCount, onClose);
  }

  static openPostLikesList(postId: number, likeCount: number, onClose?: () => void): SeeWhoController {
    return new SeeWhoController(postId, Kind.POST_LIKES, likeCount, onClose);
  }

  static openCommentLikesList(commentId: number, likeCount: number, onClose?: () => void): SeeWhoController {
    return new SeeWhoController(commentId, Kind.COMMENT_LIKES, likeCount, onClose);
  }

  static openPostSharesList(postId: number, shareCount: number, onClose?: () => void): SeeWhoController {
    return new SeeWhoController(postId, Kind.POST_SHARES, shareCount, onClose);
  }

  /** Without a comment those who are tagged in the post itself. */
  static openWallTagList(
    postId: number,
    tagsCount: number,
    onClose?: (() => void) | null,
    commentId: number | null = null,
  ): SeeWhoController {
    return new SeeWhoController(postId, Kind.WALL_TAGS, tagsCount, onClose, commentId);
  }

  /** Without an option all who have voted. */
  static openPollVotersList(
    postId: number,
    optionId: number | null,
    voteCount: number,
    onClose?: () => void,
  ): SeeWhoController {
    return new SeeWhoController(postId, Kind.POLL_OPTION_VOTES, voteCount, onClose, optionId);
  }

  /** Lists that the server fills open at once, but for that of the tags; the others wait for `setAccountList` or `setRoomChatLists`. */
  constructor(
    contentId: number,
    kind: Kind,
    itemCount: number,
    onClose?: (() => void) | null,
    contentId2?: number | null,
  ) {
    this.#kind = KINDS[kind];
    this.#contentId = contentId;
    this.#onClose = onClose;
    part(this.#$content, '.seeWho-title').text(Lumt.get(this.#kind.title));
    this.#writeHeader(itemCount);
    const $search = part(this.#$content, '.seeWho-search');
    if (kind === Kind.TAG_ACCOUNT) {
      this.#search = new AccountSearch($search);
      return;
    }
    $search.remove();
    this.#ask(contentId2 === undefined ? {} : { contentId2 });
  }

  /**
   * Lists these accounts, or in the tag picker ticks them. With a button and its action accounts can be chosen.
   * `altText` stands in place of an empty list.
   */
  setAccountList(accounts: readonly number[], btnText?: string, btnAction?: OnChosen, altText?: string): void {
    if (btnText && btnAction) this.#$button = this.#makeButton(btnText, () => btnAction(this.#chosen.getAll()));
    if (altText && accounts.length === 0) {
      this.#$content.empty().append($new('p', 'seeWho-empty mediumText boldText', altText));
      this.#show();
      return;
    }
    if (!this.#search) {
      this.#open(accountsGiven(accounts));
      return;
    }
    for (const accountId of accounts) this.#chosen.toggle(accountId);
  }

  /** For which post and comment somebody is to be tagged, and on whose wall it will stand. Loads the list. */
  setTagSearchParams(postId: number, commentId: number | null, profileId?: number): void {
    this.#ask({ postId, commentId, ...(profileId && { profileId }) });
    this.#search?.listen(() => this.#list?.reload());
  }

  /** Who is in a room chat now, and who was a moment ago. */
  setRoomChatLists(
    guests: readonly number[],
    guestsRecently: readonly number[],
    roomId: number,
    joined: boolean,
    roomChat: RoomChat | null,
  ): void {
    if (!roomChat) return;
    const { lumt, icon } = PRIVACY[roomChat.getPrivacyType()];
    part(this.#$content, '.seeWho-header span').text(Lumt.get(lumt));
    part(this.#$content, '.seeWho-header .icon').attr('class', `icon icon-${icon}`);
    const own = ClientContext.get().getAccount();
    const canReport = roomChat.hasUserChatted(own.getAccountId()) || own.hasModeratorPermissions();
    this.#open(roomGuests(guests, guestsRecently), canReport ? roomId : undefined);
    if (joined) return;
    const rewards = LevelRewardController.get();
    const $join = $new('button', 'button button-main', Lumt.get(2780)).on('click', () => {
      if (rewards.eatsClick($join, LevelRewardId.REWARD_USE_ROOMCHAT)) return;
      roomChat.tryJoin();
      this.#overlay?.closeOnlyThis();
    });
    rewards.decorateElement($join, LevelRewardId.REWARD_USE_ROOMCHAT);
    this.#overlay?.getHdl()?.setButtons($join);
  }

  #writeHeader(count: number): void {
    const { header, counted, icon } = this.#kind;
    const $header = part(this.#$content, '.seeWho-header');
    if (header) part($header, 'span').text(Lumt.get(header));
    if (counted) part($header, 'span').text(`${count} ${Lumt.get(counted[count === 1 ? 0 : 1])}`);
    if (icon) $header.append($new('i', `icon icon-${icon}`));
  }

  /** Opens a list that the server fills. */
  #ask(about: Partial<AccountListRequest>): void {
    const { message, contentTypeId = null } = this.#kind;
    if (!message) return;
    const source = accountsAsked(message, () => {
      const searchParam = this.#search?.getWords();
      return { contentId: this.#contentId, contentTypeId, ...about, ...(searchParam && { searchParam }) };
    });
    this.#open(source);
  }

  #open(source: AccountSource, reportedRoom?: number): void {
    this.#list?.destroy();
    this.#show();
    this.#list = new AccountList(this.#$content, source, {
      onPress: (account) => this.#press(account),
      isChosen: this.#kind.canChoose && ((accountId) => this.#chosen.has(accountId)),
      reportedRoom,
      pageSize: this.#search ? SEARCH_PAGE : PAGE,
    });
  }

  /** True where the row is ticked now. */
  #press(account: Account): boolean {
    if (!this.#kind.canChoose) {
      this.#overlay?.closeOnlyThis();
      chats.current?.openOneToOne(account);
      return false;
    }
    this.#chosen.toggle(account.getAccountId());
    const isEmpty = this.#chosen.getAll().length === 0;
    // Taking the last tag away is a choice as well; a group that nobody joins or leaves is none.
    const buttons = isEmpty && !this.#search ? [] : [this.#$button];
    this.#overlay?.getHdl()?.setButtons(...buttons);
    return this.#chosen.has(account.getAccountId());
  }

  #show(): void {
    this.#overlay ??= new FixedSizeOverlay(this.#$content, { closesOnBack: true, onClose: () => this.#close() });
    this.#overlay.open();
  }

  #makeButton(words: string, action: () => void): ElementSet {
    return $new('button', 'button button-main', words).on('click', () => {
      action();
      this.#overlay?.closeOnlyThis();
    });
  }

  #close(): void {
    this.#search?.stop();
    this.#list?.destroy();
    this.#onClose?.();
  }
}
