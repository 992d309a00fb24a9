/*
 * Shows the player's notifications in a dialog and loads them page by page. The list is made only
 * when the opening transition is over; it asks `#fetch` for records and has each one turned into a
 * row by `decorateNotificationItem`. A click on a row clears overlays away before it follows the
 * notification, and keeps the handle of what opens. Closing the dialog by whatever way ends in
 * `#cleanUp`, which makes the next opening start afresh.
 */
import { DimmingMode } from '../../../contract/codes/interface.ts';
import { AccountThumbnailView } from '../../players/accounts/AccountThumbnailView.ts';
import { tellRefusal } from '../../framework/dialogs/tellRefusal.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { insertInertMarkup } from '../../framework/dom/insertInertMarkup.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import type { ListItem } from '../../framework/lists/ListItem.ts';
import type { OnPage } from '../../framework/lists/Pages.ts';
import { StreamingList } from '../../framework/lists/StreamingList.ts';
import { CenteredOverlay } from '../../framework/overlays/CenteredOverlay.ts';
import { OverlayController, type OverlayHdl } from '../../framework/overlays/OverlayController.ts';
import { part, template } from '../../framework/pages/template.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { formatUnixTimestampSinceMoreThanAMinute } from '../../framework/util/timeTexts.ts';
import { addNotificationPicture } from './addNotificationPicture.ts';
import { Notification } from './Notification.ts';
import { goWhereItLeads } from './notificationGoals.ts';

export const getNotificationOverlayTemplate$ = template('.notificationOverlay-wrapper');
export const getNotificationOverlayElementTemplate$ = template('.notificationElement-wrapper');

/**
 * Also the measure for the end of the list: a page with fewer records than were asked for is the
 * last.
 */
const PAGE = 8;

/** The list behind the bell. What came after the last look is marked, and each row leads to what it tells of. */
export class NotificationOverlayController {
  /** Unix seconds. */
  #lastSeen = 0;
  /**
   * Set only while the dialog is open; its handle tells a second call that there is nothing to
   * build.
   */
  #overlay: CenteredOverlay | undefined;
  #list: StreamingList<Notification> | undefined;
  /**
   * Not cleared with the dialog, so that a row clicked at a later opening can still lead back to
   * the post beneath it.
   */
  #openedPost: OverlayHdl | null = null;
  readonly #portraits: AccountThumbnailView[] = [];

  /**
   * If the dialog is already open it just comes to the front, and the `lastSeen` and `onClose` of
   * the first call stay in force.
   */
  openNotifications(lastSeen: number, onClose: () => void): void {
    const hdl = this.#overlay?.getHdl();
    if (hdl) {
      OverlayController.get().moveToFront(hdl);
      return;
    }
    this.#lastSeen = lastSeen;
    const $overlay = getNotificationOverlayTemplate$();
    this.#overlay = new CenteredOverlay($overlay, DimmingMode.ALL, {
      shouldCenterBelowTopBar: true,
      // The first request goes out when the dialog stands.
      onOpenTransitionCompleted: () => this.#fill(part($overlay, '.notificationOverlay-slist')),
      onClose: () => {
        // Comes before the caller's `onClose`, so a caller that opens the dialog again from there
        // gets a new one.
        this.#cleanUp();
        onClose();
      },
    });
    part($overlay, '.buttons-greenClose').on('click', () => this.#overlay?.closeAllAboveIncludingThis());
    this.#overlay.open();
  }

  #fill($list: ElementSet): void {
    this.#list = new StreamingList<Notification>($list, {
      preloadCount: PAGE,
      loadCount: PAGE,
      produce: (index, amount, onSuccess) => this.#fetch(index, amount, onSuccess),
      decorate: (notification) => this.decorateNotificationItem(notification),
    });
  }

  #fetch(index: number, amount: number, onSuccess: OnPage<ListItem<Notification>>): void {
    pavrin.getGlobalPage().pipeRequest(
      'notifications.get',
      { index, amount },
      (_handle, { notifications }) => {
        // The record's id becomes the id of the list item.
        const items = notifications.map((record) =>
          StreamingList.makeListItem<Notification, unknown>(record.id, Notification.newFromJso(record)),
        );
        // With 8 asked for, 8 records mean that more may follow, 3 end the list, and none ends it
        // with this closing line. The list is gone if the dialog was closed before the answer
        // came.
        if (items.length === 0) this.#list?.appendAfterTail($new('p', 'notificationOverlay-end', Lumt.get(3132)));
        onSuccess(items, items.length < amount);
      },
      (_handle, error) => {
        tellRefusal(error);
        // A refusal is passed on as an empty last page, so the list gets an answer in this case
        // too.
        onSuccess([], true);
      },
    );
  }

  decorateNotificationItem(notification: Notification): ElementSet {
    const $row = getNotificationOverlayElementTemplate$();
    const portrait = new AccountThumbnailView(notification.getOtherAccountId(), '', true);
    // Kept because a view has to be closed by hand when the dialog goes.
    this.#portraits.push(portrait);
    part($row, '.notificationElement-avatarThumbnail').append(portrait.getThumbnail$());
    // The text is markup, so `text()` would show its tags as letters.
    insertInertMarkup(part($row, '.notificationElement-text'), notification.getText());
    const age = formatUnixTimestampSinceMoreThanAMinute(notification.getTimestamp());
    part($row, '.notificationElement-timestamp').text(age);
    // Strictly later: with a last look at 1000, a row from 1000 is plain and one from 1001 is
    // marked.
    $row.toggleClass('unseen', notification.getTimestamp() > this.#lastSeen);
    if (!LayoutTarget.w320.isActive()) addNotificationPicture(part($row, '.notificationElement'), notification);
    return $row.on('click', () => this.#go(notification));
  }

  #go(notification: Notification): void {
    // With a post open, everything above it goes, this dialog included if it lies there, and the
    // post stays. Otherwise the dialog closes together with what is above it.
    if (this.#openedPost) OverlayController.get().closeAllAbove(this.#openedPost, true);
    else this.#overlay?.closeAllAboveIncludingThis();
    goWhereItLeads(notification, (hdl) => {
      this.#openedPost = hdl;
    });
  }

  #cleanUp(): void {
    // `splice(0)` empties the array while handing over its views, so none is closed twice.
    for (const portrait of this.#portraits.splice(0)) portrait.closeView();
    this.#overlay = undefined;
    // There is no list yet if the dialog closes before its opening transition has ended.
    this.#list?.destroy();
    this.#list = undefined;
  }
}
