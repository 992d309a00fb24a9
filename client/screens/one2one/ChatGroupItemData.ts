import { ChatGroupUpdateType } from '../../../contract/codes/chat.ts';
import type { Group, GroupUpdate } from '../../../contract/one2one.ts';
import type { Account } from '../../players/accounts/Account.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import { filterHTML } from '../../framework/dom/safeText.ts';
import { ArrayList } from '../../framework/util/ArrayList.ts';
import { ViewList } from '../../framework/util/Views.ts';

/** So many members are on the group's picture. */
const PICTURED = 4;

/** Shows a group, and is told of every change. */
export interface ChatGroupView {
  /** `accountIds`: who has come or gone. */
  updateView(kind: ChatGroupUpdateType, accountIds?: readonly number[]): void;
}

/** A group that chats together: its name, who owns it, who is in it and who of them is on its picture. */
export class ChatGroupItemData {
  #record: Group;
  readonly #pictured = new ArrayList<Account>();
  readonly #views = new ViewList<ChatGroupView>();
  /** Counts changes of the picture's members: an answer for earlier ones is late. */
  #refills = 0;

  constructor(record: Group) {
    this.#record = { ...record, accountIds: [...record.accountIds] };
    this.#fillPicture(record);
  }

  getGroupId(): number {
    return this.#record.id;
  }

  getGroupName(): string {
    return this.#record.name;
  }

  /** For places that show markup. */
  getGroupNameFiltered(): string {
    return filterHTML(this.#record.name);
  }

  getOwnerAccountId(): number {
    return this.#record.ownerAccountId;
  }

  /** Unix seconds. */
  getLastMessageReceivedTimestamp(): number {
    return this.#record.lastMessageReceived;
  }

  /** The group's own array, not a copy. */
  getAccountIds(): number[] {
    return this.#record.accountIds;
  }

  getAccountsForPolaroid(): ArrayList<Account> {
    return this.#pictured;
  }

  getGroupMemberCount(): number {
    return this.#record.accountIds.length;
  }

  /** Groups show no such mark. */
  isOnline(): boolean {
    return false;
  }

  isPartOfGroup(accountId: number | string): boolean {
    return this.#record.accountIds.includes(Number(accountId));
  }

  /** All members, or null when they cannot be had. */
  loadAccounts(onAccounts: (accounts: Account[] | null) => void): void {
    AccountDataStore.get().getAccounts(this.#record.accountIds, onAccounts);
  }

  addView(view: ChatGroupView): void {
    this.#views.add(view);
  }

  removeView(view: ChatGroupView): void {
    this.#views.remove(view);
  }

  // Changes

  update(change: GroupUpdate): void {
    if (change.action === 'groupRenamed') {
      this.#record.name = change.name;
      this.#tell(ChatGroupUpdateType.NAME_CHANGE);
    } else if (change.action === 'accountAdded') {
      this.#add(change.accountIds);
    } else if (change.action === 'accountRemoved') {
      this.#remove(change.accountIds);
    }
  }

  updateDataJso(record: Group): void {
    this.#record = { ...record, accountIds: [...record.accountIds] };
    this.#fillPicture(record);
    this.#tell(ChatGroupUpdateType.DATAJSO_UPDATED);
  }

  #add(accountIds: readonly number[]): void {
    this.#record.accountIds.push(...accountIds);
    const tell = () => this.#tell(ChatGroupUpdateType.MEMBER_ADDED, accountIds);
    if (this.#pictured.size() < PICTURED) this.#refill(tell);
    else tell();
  }

  #remove(accountIds: readonly number[]): void {
    for (const id of accountIds) {
      const at = this.#record.accountIds.indexOf(id);
      if (at >= 0) this.#record.accountIds.splice(at, 1);
    }
    const tell = () => this.#tell(ChatGroupUpdateType.MEMBER_REMOVED, accountIds);
    if (this.#pictured.getArray().some((account) => accountIds.includes(account.getAccountId()))) this.#refill(tell);
    else tell();
  }

  #fillPicture({ accounts }: Group): void {
    this.#refills++;
    this.#pictured.reset();
    this.#pictured.addAll(accounts.map((account) => AccountDataStore.get().createAccount(account)));
  }

  /** Puts the first members on the picture. Where they cannot be had, those who are on it stay. */
  #refill(onDone: () => void): void {
    const refill = ++this.#refills;
    const first = [...new Set(this.#record.accountIds)].slice(0, PICTURED);
    AccountDataStore.get().getAccounts(first, (accounts) => {
      if (accounts && refill === this.#refills) {
        this.#pictured.reset();
        this.#pictured.addAll(accounts);
        this.#tell(ChatGroupUpdateType.POLAROID_REARRANGED);
      }
      onDone();
    });
  }

  #tell(kind: ChatGroupUpdateType, accountIds?: readonly number[]): void {
    this.#views.tell((view) => view.updateView(kind, accountIds));
  }
}
