import type { Group, GroupChange } from '../../../contract/one2one.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { makeErrorMsgWithStackTrace } from '../../framework/util/ErrorUtils.ts';
import { ViewList } from '../../framework/util/Views.ts';
import { ChatGroupItemData } from './ChatGroupItemData.ts';

/** Shows all groups, and is told when one comes or goes. */
export interface ChatGroupStoreView {
  updateAdded(group: ChatGroupItemData): void;
  updateRemoved(group: ChatGroupItemData): void;
}

/** Every chat group that the client has heard of, one object for each, kept current by what the server sends. */
export class ChatGroupDataStore {
  static #instance: ChatGroupDataStore | undefined;

  readonly #groups = new Map<number, ChatGroupItemData>();
  readonly #views = new ViewList<ChatGroupStoreView>();

  static init(onSuccess?: () => void): void {
    ChatGroupDataStore.#instance = new ChatGroupDataStore();
    onSuccess?.();
  }

  static get(): ChatGroupDataStore {
    if (!ChatGroupDataStore.#instance) throw new Error('ChatGroupDataStore called before initialized');
    return ChatGroupDataStore.#instance;
  }

  private constructor() {
    pavrin.getGlobalPage().addPipeListener('friendbar.chatgroup.change', (_handle, change) => this.#onChange(change));
  }

  /** The one object for the record's group; a group that is known takes the record over. */
  createChatGroup(record: Group | undefined): ChatGroupItemData {
    if (!record?.id) {
      throw new Error(makeErrorMsgWithStackTrace('jso must be defined when creating a ChatGroupItemData'));
    }
    const known = this.#groups.get(record.id);
    if (!known) return this.#keep(record.id, record);
    known.updateDataJso(record);
    return known;
  }

  getChatGroup(groupId: number): ChatGroupItemData | undefined {
    return this.#groups.get(groupId);
  }

  /** In the order of their ids. */
  getChatGroups(): ChatGroupItemData[] {
    return [...this.#groups.values()].toSorted((one, other) => one.getGroupId() - other.getGroupId());
  }

  removeChatGroup(groupId: number): void {
    const group = this.#groups.get(groupId);
    if (!group) return;
    this.#views.tell((view) => view.updateRemoved(group));
    this.#groups.delete(groupId);
  }

  addView(view: ChatGroupStoreView): void {
    this.#views.add(view);
  }

  removeView(view: ChatGroupStoreView): void {
    this.#views.remove(view);
  }

  #onChange(change: GroupChange): void {
    if (change.action === 'add') {
      const group = this.#keep(change.groupId, change.chatGroupJso);
      this.#views.tell((view) => view.updateAdded(group));
    } else if (change.action === 'remove') {
      this.removeChatGroup(change.groupId);
    } else if (change.action === 'modify') {
      this.#groups.get(change.groupId)?.update(change.update);
    }
  }

  #keep(groupId: number, record: Group): ChatGroupItemData {
    const group = new ChatGroupItemData(record);
    this.#groups.set(groupId, group);
    return group;
  }
}
