import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { Friend } from '../../../contract/friendbar.ts';
import type { Group, Msg } from '../../../contract/one2one.ts';
import { ChatMessageType, FriendbarTab } from '../../../contract/codes/chat.ts';
import { DimmingMode } from '../../../contract/codes/interface.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import { $, $new } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { parseFJOR } from '../../framework/pages/fjorTagFactory.ts';
import { startPageHasOpened } from '../../framework/start/startPage.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import '../../framework/lists/StreamingList.css';
import frame from '../../framework/framewithfriendbar.fjor?raw';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { SpecialCharOverlay } from '../../players/guides/SpecialCharOverlay.ts';
import { celebrations } from '../../players/levels/CelebrationQueue.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';
import { ChatGroupDataStore } from '../one2one/ChatGroupDataStore.ts';
import { chats, type Chats } from '../one2one/slot.ts';
import { logIn } from '../../testing/logIn.ts';
import { accountRecord, groupRecord, messageRecord } from '../../testing/records.ts';
import { topbar } from '../topbar/slot.ts';
import { ChatMessageDataStore } from '../one2one/ChatMessageDataStore.ts';
import templates from './Friendbar.template.fjor?raw';
import { FriendbarController } from './FriendbarController.ts';
import { friendbar, friends } from './slot.ts';

const { FRIENDS, CAFE } = FriendbarTab;

const friend = (id: number, lastMessageReceived = 1000 - id): Friend => ({
  account: accountRecord(id, { name: `Ann${id}` }),
  lastMessageReceived,
});
const many = (count: number) => Array.from({ length: count }, (_, i) => friend(i + 5));
const wait = (ms = 2000) => vi.advanceTimersByTime(ms);
/** Answers what the store reports meanwhile: a server that is silent for too long is called anew. */
const later = (ms: number) => {
  for (let left = ms; left > 0; left -= 5000) {
    wait(5000);
    const reports = FakeSocket.last.names().filter((name) => name.startsWith('friendbar.markSeen'));
    for (const name of new Set(reports)) FakeSocket.last.answer(name, {});
  }
};
const rows = () => $('#friendbar-wrapper .friendlist-polaroid-wrapper');
const names = () => [...rows().find('.friendlist-polaroid-name')].map((name) => name.textContent);
const bubble = (name: string) => {
  const row = [...rows()].find((one) => one.textContent.includes(name));
  const $bubble = $(row).find('.friendlist-bubble:not(.shrink)');
  if ($bubble.length === 0) return '';
  const size = $bubble.hasClass('small') ? 'small' : 'large';
  return [size, $bubble.attr('data-kind'), $bubble.text()].join(' ').trim();
};
const count = (tab: string) => ($(`.${tab}-counter`).hasClass('hidden') ? '' : $(`.${tab}-counter`).text());
const select = (tab: FriendbarTab) => {
  FriendbarController.get().selectList(tab);
  wait();
};
const push = (message: Partial<Msg>) => {
  FakeSocket.last.push('friendbar.messages.newMessage', { message: messageRecord(message) });
  wait();
};
const relate = (accountRelation: number, id: number) => {
  const account = accountRecord(id, { name: `Ann${id}` });
  FakeSocket.last.push('friendbar.friends.relationChange', { accountRelation, account, blockMask: 0 });
  wait();
};
const cafe = (...ids: number[]) => {
  const accounts = ids.map((id) => accountRecord(id, { name: `Cem${id}` }));
  FakeSocket.last.answer('friendbar.cafe.get', { accounts });
  wait();
};
const type = (words: string) => $('#friendbar-wrapper input').val(words).trigger('input');

async function start(list: Friend[], groups: Group[] = [], unread: Msg[] = [], layout = 'w768'): Promise<void> {
  vi.spyOn(LayoutTarget.w320, 'isActive').mockReturnValue(layout === 'w320');
  await logIn();
  useTemplates(templates);
  $('#frame').html(parseFJOR(frame.replace(/<fjor:include[^>]*>/, '')));
  const heights =
    '.friendlist, .slist-content { position: relative } .friendlist { overflow: auto; height: 500px } .friendlist-polaroid-wrapper { height: 100px }';
  $new('style', '', heights).appendTo('#frame');
  LevelRewardController.init([], '', false);
  ChatGroupDataStore.init();
  ChatMessageDataStore.init(() => undefined);
  const onSuccess = vi.fn();
  FriendbarController.init(onSuccess, vi.fn());
  FakeSocket.last.answer('friendbar.list.get', { friends: list, chatgroups: groups, unread });
  expect(onSuccess).toHaveBeenCalledOnce();
  startPageHasOpened();
  wait();
}

beforeEach(() => () => {
  chats.current = friends.current = friendbar.current = topbar.current = undefined;
});

describe('the list of friends', () => {
  it('has the newest conversation on top, and a new message lifts its card', async () => {
    await start([friend(5, 30), friend(6, 20)], [groupRecord(7, [], { lastMessageReceived: 20 })]);
    expect(names()).toEqual(['Ann5', 'Ann6', 'Group 7']);
    push({ chatGroupId: 7, fromAccountId: 6, text: 'Who <b>is</b> there?' });
    expect(names()).toEqual(['Group 7', 'Ann5', 'Ann6']);
    expect(bubble('Group 7')).toBe('large text Who <b>is</b> there?');
    select(CAFE);
    push({ fromAccountId: 6 });
    select(FRIENDS);
    expect(names()).toEqual(['Ann6', 'Group 7', 'Ann5']);
  });

  it('gives everybody a card, whoever goes, comes or writes between two pages', async () => {
    await start(many(30));
    relate(0, 6);
    push({ fromAccountId: 33 });
    push({ type: 5, fromAccountId: 50 });
    FakeSocket.last.answer('account.get', { accounts: [accountRecord(50, { name: 'Ann50' })] });
    const list = $('#friendbar-wrapper .friendlist').get();
    const seen = new Set(names());
    for (let i = 0; i < 8; i++) {
      list?.scrollTo(0, 1e6);
      list?.dispatchEvent(new Event('scroll'));
      wait();
      for (const name of names()) seen.add(name);
    }
    const rest = many(30).map(({ account }) => account.name);
    const expected = ['Ann50', 'Ann33', ...rest.filter((name) => name !== 'Ann33' && name !== 'Ann6')];
    expect(seen).toEqual(new Set(expected));
    expect(friends.current?.getFriendAccounts().map((account) => account.getName())).toEqual(expected);
  });

  it('finds names by their beginning, and asks nobody for it', async () => {
    await start([friend(5), friend(14), friend(12)], [groupRecord(7, [1], { name: 'Chess' })]);
    const asked = FakeSocket.last.names().length;
    type('ann1');
    wait();
    expect(names()).toEqual(['Ann12', 'Ann14']);
    type('nn');
    wait();
    expect($('#friendbar-wrapper .friendlist-no-search-result').text()).toBe('[1084]');
    select(FRIENDS);
    expect(names()).toEqual(['Ann5', 'Ann12', 'Ann14', 'Chess']);
    expect(FakeSocket.last.names().slice(asked)).toEqual([]);
  });

  it('lets go of the players whose cards it has dropped', async () => {
    await start(many(3));
    const account = AccountDataStore.get().getAccountIfInStore(5);
    expect(account?.hasViews()).toBe(true);
    type('Ann6');
    wait();
    expect(account?.hasViews()).toBe(false);
  });

  it('makes one group of a double press, and opens it', async () => {
    await start([friend(5)]);
    const openOneToMany = vi.fn();
    chats.current = { openOneToMany, getCurrentRecepient: () => null } as unknown as Chats;
    for (let i = 0; i < 2; i++) $('#friendbar-wrapper .friendbar-createGroup').trigger('click');
    FakeSocket.last.answer('chat.chatgroup.create', { group: groupRecord(9, [1]) });
    wait();
    expect(FakeSocket.last.names().filter((name) => name === 'chat.chatgroup.create')).toHaveLength(1);
    expect(openOneToMany).toHaveBeenCalledExactlyOnceWith(9);
    expect(names()).toEqual(['Group 9', 'Ann5']);
  });
});

describe('unseen messages', () => {
  it('count on their tab until it is selected; their bubble turns small later, and goes with the reading', async () => {
    await start([friend(5)], [], [messageRecord({ type: 11, fromAccountId: 8 })]);
    select(CAFE);
    cafe(8);
    push({ text: 'Hi' });
    push({ text: 'You?' });
    expect([count('friendListBtn'), count('friendCafeBtn')]).toEqual(['2', '']);
    select(FRIENDS);
    expect([count('friendListBtn'), bubble('Ann5')]).toEqual(['', 'large text You?2']);
    later(30_000);
    expect(bubble('Ann5')).toContain('small');
    push({ type: 14, contentId: 1 });
    expect(bubble('Ann5')).toBe('large poke [1119]3');
    ChatMessageDataStore.get().markMessagesRead(5);
    wait();
    expect(bubble('Ann5')).toBe('');
  });

  it('of an open chat are its own affair, but not those of a group with the same number', async () => {
    await start([friend(5), friend(6)], [groupRecord(6, [])]);
    ChatMessageDataStore.get().addNotifyOnNewMessage(vi.fn(), 6, true);
    push({ fromAccountId: 5, chatGroupId: 6 });
    expect(names()).toEqual(['Ann5', 'Ann6', 'Group 6']);
    push({ fromAccountId: 6, text: 'Hey' });
    expect([names()[0], bubble('Ann6')]).toEqual(['Ann6', 'large text Hey']);
  });

  it('of somebody behind a block are gone, those of others in the same group stay', async () => {
    const inGroup = { chatGroupId: 9 };
    const unread = [
      messageRecord({ id: 703, fromAccountId: 5, text: 'Boo', ...inGroup }),
      messageRecord({ id: 702, fromAccountId: 6, text: 'Cake', ...inGroup }),
    ];
    await start([friend(5), friend(6)], [groupRecord(9, [1, 5, 6])], unread);
    expect(bubble('Group 9')).toBe('large text Boo2');
    relate(2, 5);
    expect(bubble('Group 9')).toBe('small text Cake');
  });

  it('stay unseen while a dialog covers the column, and count in the top bar', async () => {
    await start([friend(5)]);
    const bar = FriendbarController.get();
    bar.pauseMarkMessagesSeen();
    const $buttons = $(bar.getButtons$());
    push({});
    expect([count('friendListBtn'), $buttons.find('.overlay-friendBar-friendCounter').text()]).toEqual(['1', '1']);
    bar.closeButtons();
    bar.resumeMarkMessagesSeen();
    wait();
    expect(count('friendListBtn')).toBe('');
    push({});
    expect($buttons.find('.overlay-friendBar-friendCounter').text()).toBe('1');
  });
});

describe('the cafe', () => {
  it('opens where somebody has no friends, and loses whoever becomes one', async () => {
    await start([]);
    cafe(8, 1, 9);
    expect(names()).toEqual(['Cem8', 'Cem9']);
    push({ type: 5, fromAccountId: 1, toAccountId: 8 });
    expect(names()).toEqual(['Cem9']);
    select(FRIENDS);
    expect(names()).toEqual(['Cem8']);
  });

  it('keeps to the newest search, however late the answer to an older one', async () => {
    await start([]);
    cafe(8);
    type('ce');
    wait(400);
    const old = FakeSocket.last.packet('friendbar.account.search')._.s;
    type('cem9');
    wait(400);
    FakeSocket.last.answer('friendbar.account.search', { search: 'cem9', accounts: [accountRecord(9)] });
    FakeSocket.last.receive({
      search: 'ce',
      accounts: [accountRecord(8)],
      _: { h: 'friendbar.account.search', r: old, s: 99, p: 0 },
    });
    wait();
    expect(names()).toEqual(['Player 9']);
  });

  it('forgets a search when one looks at the friends', async () => {
    await start([]);
    cafe(8);
    type('x');
    wait(400);
    FakeSocket.last.answer('friendbar.account.search', { search: 'x', accounts: [] });
    wait();
    expect($('#friendbar-wrapper .friendlist-no-search-result').text()).toBe('[1084]');
    select(FRIENDS);
    select(CAFE);
    cafe(8, 9);
    expect([$('#friendbar-wrapper input').val(), names()]).toEqual(['', ['Cem8', 'Cem9']]);
  });

  it('shows a stranger who writes, and is fetched anew after a minute', async () => {
    await start([]);
    cafe(8);
    push({ fromAccountId: 20, type: 4 });
    FakeSocket.last.answer('account.get', { accounts: [accountRecord(20)] });
    wait();
    expect([names(), bubble('Player 20')]).toEqual([['Player 20', 'Cem8'], 'large friendRequest [1042]']);
    const asked = () => FakeSocket.last.names().filter((name) => name === 'friendbar.cafe.get').length;
    const before = asked();
    select(FRIENDS);
    select(CAFE);
    expect(asked()).toBe(before);
    select(FRIENDS);
    later(60_000);
    select(CAFE);
    expect(asked()).toBe(before + 1);
  });
});

it('tells at the foot who is online, one after the other', async () => {
  await start([friend(5), friend(6)]);
  for (const id of [5, 6]) {
    FakeSocket.last.push('friendbar.user.onlineStatus', { online: true, account: friend(id).account });
  }
  const shown = () => $('.friendbar-notificationArea .friendlist-polaroid-name').text();
  expect(shown()).toBe('Ann5');
  wait(6000);
  expect(shown()).toBe('Ann6');
  wait(6000);
  expect(shown()).toBe('');
});

it('on phones slides in and out, and marks as seen only what was on top', async () => {
  await start([friend(5)], [], [messageRecord({ text: 'Hi' })], 'w320');
  const bar = FriendbarController.get();
  const unseen = () => {
    let messages = 0;
    ChatMessageDataStore.get().getAllUnseenMessages((all) => (messages = all.length));
    return messages;
  };
  const updateUnseenMsgCounter = vi.fn(() => {
    const tab = bar.getFriendbarState();
    if (!bar.isMarkMessageSeenPaused() && tab) ChatMessageDataStore.get().markMessagesSeen(tab as FriendbarTab);
  });
  topbar.current = { updateUnseenMsgCounter } as unknown as typeof topbar.current;
  bar.openAsOverlay(FRIENDS);
  wait();
  const card = () => $('#overlayContainer .friendlist-bubble');
  expect([unseen(), card().hasClass('large')]).toEqual([0, true]);
  document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
  bar.openAsOverlay(CAFE); // while it slides out
  wait();
  expect($('#overlayContainer .friendlist-cafe').length).toBe(1);
  document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
  wait();
  expect($('#overlayContainer .friendlist').length).toBe(0);
  push({ text: 'Still there?' });
  expect(unseen()).toBe(1);
});

it('on phones the guide who has sent a creature waits until nothing covers the page', async () => {
  await start([friend(5)], [], [], 'w320');
  vi.spyOn(RealmUtil.get(), 'getMarelAccountId').mockReturnValue(5);
  const speak = vi.spyOn(SpecialCharOverlay, 'openOverlay').mockReturnValue();
  const writing = OverlayController.get().openOverlay($new('div'), DimmingMode.ALL);
  push({ type: ChatMessageType.PILU });
  expect(speak).not.toHaveBeenCalled();
  OverlayController.get().closeOverlay(writing);
  const celebrating = vi.spyOn(celebrations, 'isUnderWay').mockReturnValue(true); // above all overlays
  wait();
  expect(speak).not.toHaveBeenCalled();
  celebrating.mockReturnValue(false);
  wait();
  expect(speak).toHaveBeenCalledOnce();
});
