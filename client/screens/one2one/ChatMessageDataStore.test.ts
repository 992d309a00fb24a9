import { beforeEach, describe, expect, it, vi } from 'vitest';
import { FriendbarTab } from '../../../contract/codes/chat.ts';
import type { Msg } from '../../../contract/one2one.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import type { ChatMsg } from './ChatMsg.ts';
import { logIn } from '../../testing/logIn.ts';
import { accountRecord, messageRecord } from '../../testing/records.ts';
import { ChatMessageDataStore } from './ChatMessageDataStore.ts';
import { friends, type Friends } from '../friendbar/slot.ts';

const { FRIENDS, CAFE } = FriendbarTab;

let store: ChatMessageDataStore;

beforeEach(async () => {
  await logIn();
  friends.current = { isFriend: (id) => ['5', '6', 'g12'].includes(String(id)) } as Friends;
  ChatMessageDataStore.init(() => undefined);
  store = ChatMessageDataStore.get();
  return () => (friends.current = undefined);
});

const push = (message: Partial<Msg>) =>
  FakeSocket.last.push('friendbar.messages.newMessage', { message: messageRecord(message) });
const idsOf = (messages: readonly ChatMsg[]) => messages.map((message) => message.getId());

function ask(tab?: FriendbarTab): { unread: unknown; unseen: unknown } {
  const answer = { unread: undefined as unknown, unseen: undefined as unknown };
  store.getAllUnreadMessages((messages) => (answer.unread = idsOf(messages)), tab);
  store.getAllUnseenMessages((messages) => (answer.unseen = idsOf(messages)), tab);
  return answer;
}

const reported = () =>
  FakeSocket.last.sent
    .flat()
    .filter(({ _ }) => _.h === 'one2one.chatMsg.markAllRead')
    .map((packet) => packet.fromAccountId);

describe('unread messages', () => {
  it('belong to the tab of their writer, and are answered once they are there', () => {
    const early = ask(FRIENDS);
    push({ id: 1 }); // told of, but the server's list decides
    expect(early.unread).toBeUndefined();
    store.fillCaches([
      messageRecord({ id: 24, fromAccountId: 9 }),
      messageRecord({ id: 23, status: 1 }),
      messageRecord({ id: 22, chatGroupId: 12, fromAccountId: 9 }),
      messageRecord({ id: 21 }),
      messageRecord({ id: 20, chatGroupId: 13 }), // a group that is not listed
      messageRecord({ id: 19, fromAccountId: 1 }),
    ]);
    expect(early).toEqual({ unread: [23, 21, 22], unseen: [21, 22] });
    push({ id: 25 });
    store.getUnreadMessagesForReceiver(5, false, (messages) => expect(idsOf(messages)).toEqual([25, 23, 21]));
    expect(ask(CAFE)).toEqual({ unread: [20, 24], unseen: [24] });
    friends.current = undefined;
    expect(ask(CAFE).unread).toEqual([]);
  });

  it('are told of in turn: everybody, the open chat, and only then what was looked at counts as seen', () => {
    store.fillCaches();
    const sender = AccountDataStore.get().createAccount(accountRecord(5));
    const heard: string[] = [];
    store.addNotifyOnMessagesSeen((listId) => heard.push(`seen ${listId}`));
    store.addNotifyOnNewMessage((message) => {
      heard.push(`all ${message.isUnseen()} ${sender.isOnline()}`);
      store.markMessagesSeen(FRIENDS);
    });
    const onChat = (message: ChatMsg) => heard.push(`chat ${message.isUnseen()}`);
    store.addNotifyOnNewMessage(onChat, 5);
    push({});
    expect(heard.splice(0)).toEqual(['all true true', 'chat true', 'seen 5']);

    push({ id: 701, fromAccountId: 1, toAccountId: 5, status: 2 }); // written on another device
    expect(heard.splice(0)).toEqual(['all false true', 'chat false']);
    expect(ask().unread).toEqual([700]);
    store.removeNotifyOnNewMessage(onChat, 5);
    push({ id: 702, chatGroupId: 5 });
    expect(heard).toEqual(['all true true']);
  });

  it('of several partners are all reported as read, each by itself', () => {
    store.fillCaches([messageRecord(), messageRecord({ id: 701, fromAccountId: 6 })]);
    const onRead = vi.fn();
    store.addNotifyOnMessagesRead(onRead);
    store.markMessagesRead(5);
    vi.advanceTimersByTime(6000);
    store.markMessagesRead(6);
    store.markMessagesRead(12, false, undefined, true);
    expect(onRead.mock.calls.flat()).toEqual(['5', '6', 'g12']);
    expect([ask().unread, reported()]).toEqual([[], []]);
    vi.advanceTimersByTime(4000);
    expect(reported()).toEqual([5]);
    pavrin.getPage().doUnload();
    expect(reported()).toEqual([5, 6]);
    vi.advanceTimersByTime(20_000);
    expect(reported()).toEqual([5, 6]);
  });

  it('are reported as seen and read before the app goes', () => {
    store.fillCaches([messageRecord(), messageRecord({ id: 701, fromAccountId: 6 })]);
    store.markMessagesSeen(FRIENDS);
    store.markMessagesRead(5);
    window.dispatchEvent(new Event('pagehide'));
    expect(FakeSocket.last.names().slice(-2)).toEqual(['friendbar.markSeen.friends', 'one2one.chatMsg.markAllRead']);
  });

  it('that come after a chat was closed stay unread for the server too', () => {
    store.fillCaches([messageRecord()]);
    store.markMessagesRead(5);
    push({ id: 701 });
    vi.advanceTimersByTime(10_000);
    expect(reported()).toEqual([]);
    store.markMessagesRead(5, true);
    expect(reported()).toEqual([5]);
  });

  it('tell whoever had to know when the server did not take it', () => {
    store.fillCaches();
    const onError = vi.fn();
    store.markMessagesRead(5, true, onError);
    FakeSocket.last.answer('one2one.chatMsg.markAllRead', { errorType: 1, isCustom: true });
    expect(onError).toHaveBeenCalledOnce();
  });
});
