/*
 * Runs a group chat beside the list of its members. The constructor builds the list, the chat and
 * the side panel from one frame; ready switches on the panel's buttons and the chat, and
 * closingOverlay takes all of them down. The list and the map of row views have to stay in step:
 * members who come or go alter single entries, while a change of the group's data rebuilds the
 * whole list.
 */
import { ChatGroupUpdateType } from '../../../contract/codes/chat.ts';
import type { Account } from '../../players/accounts/Account.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import { AccountListView } from '../../players/accounts/AccountListView.ts';
import { AccountListViewConfig } from '../../players/accounts/AccountListViewConfig.ts';
import { $, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { StreamingList } from '../../framework/lists/StreamingList.ts';
import { part } from '../../framework/pages/template.ts';
import { ChatController } from './ChatController.ts';
import type { ChatMsg } from './ChatMsg.ts';
import { CONFIGS } from './ChatOverlayConfig.ts';
import { closesBeside } from './closesBeside.ts';
import { ContentWindowController, type PanelScreen } from './ContentWindowController.ts';
import { GroupScreen } from './GroupScreen.ts';

/** A group chat on tablets and in browsers, beside the list of who is in it. */
export class OneToManyOverlayController extends GroupScreen implements PanelScreen {
  readonly #$frame: ElementSet;
  /**
   * Row views by account id, filled as the list decorates its items. They are kept because each
   * has to be closed by hand when its row goes.
   */
  readonly #rows = new Map<number, AccountListView>();
  readonly #chat: ChatController;
  readonly #panel: ContentWindowController;
  #members: StreamingList<Account>;

  constructor($frame: ElementSet, groupId: number) {
    super($frame, groupId);
    this.#$frame = $frame;
    this.#members = this.#listMembers();
    this.#chat = new ChatController(part($frame, '.one2many-chatArea'), this, CONFIGS.tabletGroup);
    this.#panel = new ContentWindowController($frame, this);
    closesBeside($frame);
  }

  /** The chat has slid in. */
  ready(): void {
    this.#panel.activateActionButtons();
    this.#chat.onReady();
  }

  closingOverlay(): void {
    this.#panel.deactivateActionButtons();
    this.#chat.closingOverlay();
    this.#panel.closingOverlay();
    this.closeViews();
    this.#closeMembers();
  }

  getChatCtrl(): ChatController {
    return this.#chat;
  }

  endChoosing(): void {
    this.#panel.endChoosing();
  }

  viewVideo(message: ChatMsg): void {
    this.#panel.viewVideo(message);
  }

  isPiluWindowOpen(): boolean {
    return false;
  }

  getChatMenuPiluButton$(): ElementSet {
    return this.#panel.getPiluButton$();
  }

  getPayoutStart$(): ElementSet {
    return part(this.#$frame, '.one2many-chatArea');
  }

  getLastOnlineContainer$(): ElementSet {
    return $(null);
  }

  transitContentWindow(isIn: boolean): void {
    part(this.#$frame, '.chat-stage').toggleClass('hasPanel', isIn);
    // While the panel is in, inert keeps clicks and focus out of the chat area.
    part(this.#$frame, '.one2many-chatArea').attr('inert', isIn ? '' : null);
  }

  override updateView(kind: ChatGroupUpdateType, accountIds: readonly number[] = []): void {
    super.updateView(kind);
    if (kind === ChatGroupUpdateType.MEMBER_ADDED) {
      AccountDataStore.get().getAccounts(accountIds, (accounts) => {
        // #members is read when the accounts arrive, so they go into the list that is current
        // then, even if it was rebuilt meanwhile. Missing accounts add nothing.
        for (const account of accounts ?? []) this.#members.addItemAndFlushQueue(account.getAccountId(), account);
      });
    } else if (kind === ChatGroupUpdateType.MEMBER_REMOVED) {
      for (const id of accountIds) {
        this.#members.removeItem(id);
        // A member whose row was never made has no view in the map, hence the `?.`.
        this.#rows.get(id)?.closeView();
        this.#rows.delete(id);
      }
    } else if (kind === ChatGroupUpdateType.DATAJSO_UPDATED) {
      // The old rows and list must go before new ones are made, as both use the same map and the
      // same element.
      this.#closeMembers();
      this.#members = this.#listMembers();
    }
  }

  #listMembers(): StreamingList<Account> {
    const config = new AccountListViewConfig();
    config.showGroupOwnerTags = true;
    config.thumbnailViewStopPropagation = true;
    return new StreamingList<Account>(part(this.#$frame, '.one2many-list > .slist'), {
      newItemsAtTail: true,
      // The group comes as one page, so the range asked for is ignored. If the accounts are
      // missing, the page is empty.
      produce: (_from, _count, onPage) =>
        this.group.loadAccounts((accounts) => {
          const items = (accounts ?? []).map((one) => StreamingList.makeListItem(one.getAccountId(), one));
          onPage(items, true);
        }),
      decorate: (account) => {
        const id = account.getAccountId();
        // Ownership is compared when the row is made, so a new owner is marked only once the row
        // is made again.
        const row = new AccountListView(account, config, id === this.group.getOwnerAccountId());
        this.#rows.set(id, row);
        return row.getListViewItem$();
      },
    });
  }

  #closeMembers(): void {
    for (const row of this.#rows.values()) row.closeView();
    this.#rows.clear();
    this.#members.destroy();
  }
}
