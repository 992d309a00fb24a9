/*
 * Wires the row of buttons under a chat and decides which of them show. The constructor finds the
 * buttons in the frame, hides those that do not fit the partner and binds the clicks; most clicks
 * end in a callback of the owner, while gifts and the question before a friendship ends start
 * here. One flag guards the actions and begins as false, so `setActive(true)` has to come before a
 * button does anything. After a change of friendship `setFriendBtn` must run again, because it
 * works from the state at the time of the call.
 */
import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { gifts } from '../gift/slot.ts';
import { askToEndFriendship, showFriendship } from '../../players/accounts/friendship.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';
import type { LevelRewardDecorateView } from '../../players/levels/LevelRewardDecorateView.ts';
import type { ChatScreen } from './ChatScreen.ts';

export interface ChatActions {
  sendFriendRequest(): void;
  breakFriendship(): void;
  openMedia(): void;
  openPilus(): void;
}

/** The buttons below a chat: friendship, pictures and films, creatures, gifts. Groups have pictures and films alone. */
export class ChatButtons {
  readonly $pilus: ElementSet;
  readonly #$all: ElementSet;
  readonly #$friend: ElementSet;
  readonly #$media: ElementSet;
  readonly #$gift: ElementSet;
  readonly #screen: ChatScreen;
  readonly #actions: ChatActions;
  /**
   * One view for each locked button that the frame has, kept so that `destroy` can close them.
   */
  readonly #locks: LevelRewardDecorateView[] = [];
  #isActive = false;

  constructor($frame: ElementSet, screen: ChatScreen, actions: ChatActions) {
    this.#$friend = $frame.find('.chat-friendBtn');
    this.#$media = $frame.find('.chat-mediaBtn');
    this.$pilus = $frame.find('.chat-pokeBtn');
    this.#$gift = $frame.find('.chat-giftBtn');
    this.#$all = $frame.find('.chat-friendBtn, .chat-mediaBtn, .chat-pokeBtn, .chat-giftBtn');
    this.#screen = screen;
    this.#actions = actions;
    if (screen.isNonInteractable()) this.hide();
    if (screen.recepientIsCommercial()) this.$pilus.addClass('hidden');
    // The slot is looked at once, here: if it is filled later, the gift button of this chat stays
    // hidden.
    if (screen.recepientIsCommercial() || !gifts.current) this.#$gift.addClass('hidden');
    this.#bind();
    this.setFriendBtn();
  }

  /** They answer once the chat is open. */
  setActive(isActive: boolean): void {
    this.#isActive = isActive;
  }

  /** Nothing can be done here. */
  hide(): void {
    this.#$all.addClass('hidden');
  }

  /**
   * Brings the friend and media buttons in line with the friendship. While a request can still be
   * sent, `canAsk` is true and media are hidden; once it is false they show again. Where media are
   * forced on, or the partner is non-interactable, the media button is left as it was, so this
   * call does not undo the hiding done in the constructor.
   */
  setFriendBtn(): void {
    const canAsk = this.#screen.isFriendApplicationAllowed();
    const partner = this.#screen.getOtherModelAccount();
    if (partner) showFriendship(this.#$friend, partner, !canAsk);
    if (!this.#screen.forceAllowMedia() && !this.#screen.isNonInteractable())
      this.#$media.toggleClass('hidden', canAsk);
  }

  destroy(): void {
    // `splice(0)` empties the list as it hands the locks out, so a second call finds nothing to
    // close twice.
    for (const lock of this.#locks.splice(0)) lock.closeView();
  }

  #bind(): void {
    const actions = this.#actions;
    this.#$friend.on('click', () => this.#whenActive(() => this.#changeFriendship()));
    this.#$media.on('click', () => this.#whenActive(() => actions.openMedia()));
    this.#bindLocked(this.$pilus, LevelRewardId.REWARD_PILU1, () => actions.openPilus());
    this.#bindLocked(this.#$gift, LevelRewardId.REWARD_BUY_GIFTS, () => {
      const partner = this.#screen.getOtherModelAccount();
      if (partner) gifts.current?.openGiftListOverlay(partner);
    });
  }

  /** A level opens it. */
  #bindLocked($button: ElementSet, rewardId: number, action: () => void): void {
    // Without such a button in the frame no lock is made, and `destroy` has none to close for it.
    if ($button.length === 0) return;
    const rewards = LevelRewardController.get();
    this.#locks.push(rewards.decorateElementView($button, rewardId));
    $button.on('click', () => {
      // The level is asked first, even while the chat is not active yet. A click that it eats goes
      // no further.
      if (!rewards.eatsClick($button, rewardId)) this.#whenActive(action);
    });
  }

  #whenActive(action: () => void): void {
    if (this.#isActive) action();
  }

  /**
   * Decides at the moment of the click, not when it was bound. A request goes out at once, but a
   * friendship is broken only when `askToEndFriendship` calls back; without a partner account
   * nothing happens.
   */
  #changeFriendship(): void {
    const partner = this.#screen.getOtherModelAccount();
    if (this.#screen.isFriendApplicationAllowed()) this.#actions.sendFriendRequest();
    else if (partner) askToEndFriendship(partner, () => this.#actions.breakFriendship());
  }
}
