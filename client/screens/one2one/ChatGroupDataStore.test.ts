/*
 * Checks how the store of chat groups follows the server: changes are pushed through a fake
 * socket, and the tests look at what the views were told and what the groups then return. Account
 * requests stay open until a test answers them, so the order of pushes and answers is part of what
 * is tested.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { ChatGroupUpdateType } from '../../../contract/codes/chat.ts';
import type { GroupChange } from '../../../contract/one2one.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { logIn } from '../../testing/logIn.ts';
import { accountRecord, groupRecord } from '../../testing/records.ts';
import { ChatGroupDataStore } from './ChatGroupDataStore.ts';
import type { ChatGroupItemData } from './ChatGroupItemData.ts';

const { MEMBER_ADDED, MEMBER_REMOVED, POLAROID_REARRANGED, NAME_CHANGE, DATAJSO_UPDATED } = ChatGroupUpdateType;

let store: ChatGroupDataStore;

beforeEach(async () => {
  await logIn();
  ChatGroupDataStore.init();
  store = ChatGroupDataStore.get();
});

const push = (change: GroupChange) => FakeSocket.last.push('friendbar.chatgroup.change', change);
/**
 * Sorted by number, so the tests fix who is in the picture but not in which order.
 */
const pictured = (group: ChatGroupItemData) =>
  group
    .getAccountsForPolaroid()
    .getArray()
    .map((account) => account.getAccountId())
    .toSorted((one, other) => one - other);

function follow(group: ChatGroupItemData) {
  const view = { updateView: vi.fn() };
  group.addView(view);
  // Hands over the calls so far and empties the record, so each check sees only what came since
  // the one before.
  return () => view.updateView.mock.calls.splice(0);
}

describe('chat groups', () => {
  it('come and go with what the server sends', () => {
    const all = { updateAdded: vi.fn(), updateRemoved: vi.fn() };
    store.addView(all);
    push({ groupId: 9, action: 'add', chatGroupJso: groupRecord(9, [1, 2]) });
    const known = store.createChatGroup(groupRecord(4, [1, 3]));
    // Group 9 came first, yet 4 is expected before it: the list does not follow the order of
    // arrival.
    expect(store.getChatGroups().map((group) => group.getGroupId())).toEqual([4, 9]);
    // Two groups exist by now, but only the pushed one is announced; `createChatGroup` adds its
    // group without telling these views.
    expect(all.updateAdded).toHaveBeenCalledExactlyOnceWith(store.getChatGroup(9));

    const changes = follow(known);
    // A known id gives back the same object with the new data, so views that follow it stay
    // attached.
    expect(store.createChatGroup(groupRecord(4, [1, 3, 5], { name: 'Kites' }))).toBe(known);
    push({ groupId: 4, action: 'modify', update: { action: 'groupRenamed', name: '<b>Kites' } });
    expect(changes().map(([kind]) => kind as number)).toEqual([DATAJSO_UPDATED, NAME_CHANGE]);
    expect([known.getGroupName(), known.getGroupNameFiltered()]).toEqual(['<b>Kites', '&lt;b&gt;Kites']);

    push({ groupId: 4, action: 'remove' });
    // The second removal and the renaming after it meet a group that is gone: neither may throw or
    // announce anything again.
    push({ groupId: 4, action: 'remove' });
    push({ groupId: 4, action: 'modify', update: { action: 'groupRenamed', name: 'Nobody hears this' } });
    expect(all.updateRemoved).toHaveBeenCalledExactlyOnceWith(known);
    expect(store.getChatGroup(4)).toBeUndefined();
  });

  it('show their first four members, and keep the picture that they have when these cannot be fetched', () => {
    const group = store.createChatGroup(groupRecord(4, [1, 2, 3, 5, 6]));
    const changes = follow(group);
    // The picture holds 1, 2, 3 and 5, so losing 6 and gaining 7 leaves it alone. 77 was never a
    // member, yet the view is told the ids just as they were sent.
    push({ groupId: 4, action: 'modify', update: { action: 'accountRemoved', accountIds: [6, 77] } });
    push({ groupId: 4, action: 'modify', update: { action: 'accountAdded', accountIds: [7] } });
    expect(changes()).toEqual([
      [MEMBER_REMOVED, [6, 77]],
      [MEMBER_ADDED, [7]],
    ]);

    // Now 1, 3, 5 and 7 are left, and 7 has to be fetched. Until that is answered, and also after
    // it is refused, the old four stay, and the view hears of the removal alone.
    push({ groupId: 4, action: 'modify', update: { action: 'accountRemoved', accountIds: [2] } });
    expect(pictured(group)).toEqual([1, 2, 3, 5]);
    FakeSocket.last.answer('account.get', { errorType: 1, isCustom: true, reason: 'Busy' });
    expect(changes()).toEqual([[MEMBER_REMOVED, [2]]]);
    expect(pictured(group)).toEqual([1, 2, 3, 5]);

    // Leaves 1, 5 and 7. This time the fetch succeeds, and the new picture is announced before the
    // removal that caused it.
    push({ groupId: 4, action: 'modify', update: { action: 'accountRemoved', accountIds: [3] } });
    FakeSocket.last.answer('account.get', { accounts: [accountRecord(7)] });
    expect(changes()).toEqual([
      [POLAROID_REARRANGED, undefined],
      [MEMBER_REMOVED, [3]],
    ]);
    expect(pictured(group)).toEqual([1, 5, 7]);
  });
});
