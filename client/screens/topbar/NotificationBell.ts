import { TopbarType } from '../../../contract/codes/chat.ts';
import { AudioClip } from '../../framework/audio/AudioClip.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { DelayedDataChangeTrigger } from '../../framework/pages/DelayedDataChangeTrigger.ts';
import { part } from '../../framework/pages/template.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { wiggleElement } from '../../framework/util/UiUtil.ts';
import { NotificationOverlayController } from '../notifications/NotificationOverlayController.ts';

const HIGHEST = 99;
/** The server hears of a look at the list so many ms later. */
const SEEN_DELAY = 10_000;

/** Rings when others have done something that concerns the player, and opens the list of it. */
export class NotificationBell {
  readonly #$counter: ElementSet;
  /** As the server counts them. */
  #counted = 0;
  /** So many of them the player has seen, and the server is yet to hear of that. */
  #looked = 0;
  /** Unix seconds, by the server's clock: what came later is new. */
  #lastSeen = 0;
  /** While it is open. */
  #list: NotificationOverlayController | undefined;
  readonly #seen = new DelayedDataChangeTrigger<number>(SEEN_DELAY, (timestamp) => {
    const looked = this.#looked;
    const look = { type: TopbarType.NOTIFICATION, timestamp };
    pavrin.getGlobalPage().pipeRequest('topbar.unseen.setLastSeen', look, () => {
      this.#counted -= looked;
      this.#looked -= looked;
    });
  });

  constructor($bell: ElementSet) {
    this.#$counter = part($bell, '.notificationBar-unseen');
    pavrin.getGlobalPage().addPipeListener('notification.newnotifcation', (_handle, { notificationCount }) => {
      this.#counted = notificationCount;
      if (notificationCount < this.#looked) this.#looked = 0; // it has heard of the look by another way
      if (this.#list || this.#unseen <= 0) return;
      AudioClip.AUDIOCLIP_NOTIFICATION.play(() => this.#show());
    });
  }

  start(unseen: number, lastSeen: number): void {
    this.#counted = unseen;
    this.#lastSeen = lastSeen;
    this.#show();
  }

  openList(): void {
    const isOpen = this.#list !== undefined;
    this.#list ??= new NotificationOverlayController();
    this.#list.openNotifications(this.#lastSeen, () => {
      this.#list = undefined;
      this.#show(); // what has come meanwhile
    });
    if (isOpen) return; // it has only come to the front
    this.#looked = this.#counted;
    this.#$counter.addClass('hidden').text(0);
    this.#lastSeen = RealmUtil.get().getServerTimeSecs();
    this.#seen.updateData(this.#lastSeen);
  }

  get #unseen(): number {
    return this.#counted - this.#looked;
  }

  #show(): void {
    if (this.#unseen <= 0) return;
    this.#$counter.text(Math.min(this.#unseen, HIGHEST)).removeClass('hidden');
    wiggleElement(this.#$counter);
  }
}
