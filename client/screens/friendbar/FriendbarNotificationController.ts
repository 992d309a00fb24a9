/*
 * Queues notices and shows them one at a time in a strip that opens and closes by its height. They
 * come from two sources: the server telling that somebody is online, and the lists passing on a
 * message whose card is out of view. A finished notice starts the next one, so the chain runs
 * until the queue is empty and `#add` has to start it again.
 */
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { whenTransitionEnds } from '../../framework/util/motionEnd.ts';
import { Queue } from '../../framework/util/Queue.ts';
import { ChatGroupDataStore } from '../one2one/ChatGroupDataStore.ts';
import type { ChatMsg } from '../one2one/ChatMsg.ts';
import { FriendbarNotification } from './FriendbarNotification.ts';

/** Each stays for so long, in ms. */
const SHOWN = 5000;

/** Shows notices at the foot of the friend bar, one after the other. */
export class FriendbarNotificationController {
  readonly #$area: ElementSet;
  readonly #waiting = new Queue<FriendbarNotification>();
  /**
   * Stays true from the first notice until the queue is found empty, also while a notice is
   * closing. Otherwise a new arrival would replace the one on display.
   */
  #isShowing = false;

  constructor($notificationArea: ElementSet) {
    this.#$area = $notificationArea.attr('role', 'status');
    if (LayoutTarget.w320.isActive()) return; // phones have no room for who comes online
    // Going offline is reported by the same event and brings no notice.
    pavrin.getGlobalPage().addPipeListener('friendbar.user.onlineStatus', (_handle, { online, account }) => {
      if (online) this.#add(new FriendbarNotification(AccountDataStore.get().createAccount(account)));
    });
  }

  /** Somebody has written whose card is out of view. */
  handleNewMessagePush(message: ChatMsg): void {
    if (message.isGroupChatMsg()) {
      const group = ChatGroupDataStore.get().getChatGroup(message.getChatGroupId());
      if (group) this.#add(new FriendbarNotification(group, message));
      return;
    }
    AccountDataStore.get().getAccount(message.getFromRecepientId(), (account) => {
      if (account) this.#add(new FriendbarNotification(account, message));
    });
  }

  #add(notification: FriendbarNotification): void {
    this.#waiting.enqueue(notification);
    if (!this.#isShowing) this.#showNext();
  }

  #showNext(): void {
    let notification = this.#waiting.dequeue();
    // Checked when the turn comes, not on arrival: with three waiting and the second read
    // meanwhile, the third follows the first directly.
    while (notification?.isOutdated()) notification = this.#waiting.dequeue();
    this.#isShowing = notification !== null;
    if (!notification) return;
    const $notification = notification.getNotification$();
    this.#$area.empty().append($notification);
    // The height can be measured only once the notice is in the page. The area needs it as a
    // number to slide open.
    this.#$area.css('height', $notification.get()?.offsetHeight ?? 0);
    const goAway = () => {
      this.#$area.css('height', 0);
      // The notice stays in place until the area has closed, and only then does the next one
      // begin. Two that arrive together therefore start 5 seconds plus the closing time apart.
      whenTransitionEnds(this.#$area, () => {
        $notification.remove();
        this.#showNext();
      });
    };
    startTimeout(goAway, SHOWN, pavrin.getGlobalPage());
  }
}
