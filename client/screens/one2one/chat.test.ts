/*
 * Plays whole chats through from the outside: a manager opens a chat, the test speaks for the
 * server through a fake socket, and what counts is the words on the page, the packets sent and the
 * player's balance. Time is moved by hand: `answer()` and `push()` go on by 50 ms and `settle()`
 * by two seconds, so the order of lines in a test is the order of events, and leaving out a
 * `settle()` catches a chat while it still slides. Texts appear as their number in brackets.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { AccountRelation } from '../../../contract/codes/accounts.ts';
import { ChatMessageType } from '../../../contract/codes/chat.ts';
import { DimmingMode } from '../../../contract/codes/interface.ts';
import type { Msg } from '../../../contract/one2one.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import type { ClientData } from '../../players/accounts/ClientData.ts';
import { AvatarPaintCanvas } from '../../players/avatars/AvatarPaintCanvas.ts';
import { $, $new } from '../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import dialogs from '../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { pavrin } from '../../framework/pavrin.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { FeatureUsageTracker } from '../../framework/util/FeatureUsageTracker.ts';
import { ChatMessageDataStore } from './ChatMessageDataStore.ts';
import { friends } from '../friendbar/slot.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';
import { PiluController } from '../pilus/PiluController.ts';
import type { PiluTile } from '../pilus/PiluTile.ts';
import rows from '../../players/accounts/AccountListView.template.fjor?raw';
import { logIn } from '../../testing/logIn.ts';
import { accountRecord, groupRecord, messageRecord } from '../../testing/records.ts';
import templates from './chat.overlayTemplate.fjor?raw';
import { BegunWords } from './BegunWords.ts';
import { ChatGroupDataStore } from './ChatGroupDataStore.ts';
import { ChatMsg } from './ChatMsg.ts';
import { ChatOverlayManager } from './ChatOverlayManager.ts';
import { MobileChatManager } from './MobileChatManager.ts';
import { type Chats, chats } from './slot.ts';

/**
 * Account id of the partner. Some tests use the same number as a group's id, so that only
 * `isGroup` can tell the two apart.
 */
const OWL = 5;
/**
 * Has account id 1, and starts with 100 diamonds and no points: the sums in the tests build on
 * that.
 */
let player: ClientData;
/**
 * The fake friend list below looks here at each call, so a test ends or begins a friendship by
 * setting this before it pushes the change.
 */
let friendIds: number[];

beforeEach(async () => {
  player = await logIn();
  useTemplates(templates + rows + dialogs);
  const tracker = { pushTracking: vi.fn(), popTracking: vi.fn() };
  vi.spyOn(FeatureUsageTracker, 'get').mockReturnValue(tracker as unknown as FeatureUsageTracker);
  // Scrolling needs real heights. Four messages of 90 px fit into the 400 px of the history, and a
  // fifth makes it overflow.
  $new(
    'style',
    '',
    '.chatHistory { height: 400px; } .slist { position: relative; overflow: auto; height: 100%; } .one2one-chatMsg { height: 90px; }',
  ).appendTo('#pavrin_content');
  vi.spyOn(AvatarPaintCanvas.prototype, 'paint').mockReturnValue(true);
  vi.spyOn(AvatarPaintCanvas.prototype, 'setAvatar').mockReturnThis();
  // With true, a click would be taken as used up by a locked reward and wouldn't reach what the
  // test presses.
  vi.spyOn(LevelRewardController.get(), 'eatsClick').mockReturnValue(false);
  ChatGroupDataStore.init();
  ChatMessageDataStore.init(() => undefined);
  friendIds = [OWL];
  // Begun words are kept by partner and outlive their chat, so those of one test would stand in
  // the field of the next.
  BegunWords.of({ id: OWL, isGroup: false }).text = '';
  friends.current = {
    isFriend: (id) => friendIds.includes(Number(id)),
    getFriendAccounts: () => [],
    reloadFriends: () => undefined,
  };
  // Vitest runs the returned function after each test.
  return () => {
    chats.current?.closeCurrentChatOverlay(); // at once: one that slides away would be marked as read in the next test
    OverlayController.get().closeAll();
    friends.current = chats.current = undefined;
  };
});

/**
 * Long enough for a chat to slide in or out, and well below the ten seconds that a report of read
 * messages may wait.
 */
const settle = () => vi.advanceTimersByTime(2000);
/**
 * Leaves out the field `_`, so that `toEqual` compares just what the request itself carries.
 */
const packet = (name: string) => {
  const { _, ...fields } = FakeSocket.last.packet(name);
  return fields;
};
const answer = (name: string, body: object) => {
  FakeSocket.last.answer(name, body);
  vi.advanceTimersByTime(50);
};
const push = (name: string, body: object) => {
  FakeSocket.last.push(name, body);
  vi.advanceTimersByTime(50);
};
const receive = (message: Partial<Msg>) => push('friendbar.messages.newMessage', { message: messageRecord(message) });
const owl = () => AccountDataStore.get().createAccount(accountRecord(OWL, { name: 'Owl' }));
/**
 * An answer with a partner's messages, newest first as the tests list them; the page shows them
 * the other way round. The status of 2 can be overridden, since the message's own fields are
 * spread after it.
 */
const history = (...messages: Partial<Msg>[]) => ({
  blocked: false,
  deleted: false,
  account: accountRecord(OWL, { name: 'Owl' }),
  messages: messages.map((message) => messageRecord({ status: 2, ...message })),
});

/**
 * Looked up anew at each call, because chats open, close and replace one another during a test.
 */
const chat = () => $('#overlayContainer .phoneChat, #overlayContainer .one2many.open');
/**
 * A message without a text area, such as a creature, gives an empty string, so the list also tells
 * how many messages there are.
 */
const words = () => [...chat().find('.one2one-chatMsg')].map((one) => $(one).find('.one2one-chatMsg-textArea').text());
const last = () =>
  chat()
    .find('.one2one-chatMsg')
    .eq(words().length - 1);
/**
 * Gives undefined where the chat has no field, in spite of the cast; one test below relies on
 * that.
 */
const field = () => chat().find('.chatTextArea').get() as HTMLTextAreaElement;
/**
 * Setting a value by script fires no event, so the chat would never hear of the words without the
 * second line.
 */
function type(text: string): void {
  field().value = text;
  field().dispatchEvent(new InputEvent('input'));
}

/**
 * Opens the chat with the owl and lets it slide in. The caches are filled first, even with
 * nothing, so that the unread messages are known when the chat opens. They are given newest first.
 */
function openPhone(unread: Partial<Msg>[] = []): Chats {
  const manager = new MobileChatManager();
  chats.current = manager;
  ChatMessageDataStore.get().fillCaches(unread.map((message) => messageRecord(message)));
  manager.openOneToOne(owl());
  settle();
  return manager;
}

describe('reading', () => {
  it('shows what is unread first, counts what it brings once, and goes on behind it', () => {
    const unread = [
      { id: 3, type: ChatMessageType.PAYOUT_CURRENCY_DIAMONDS, text: 'For you', payoutCurrency: 50 },
      { id: 2, type: ChatMessageType.PILU, contentId: 1, piluPoints: 8 },
      { id: 1, text: 'Hi' },
    ];
    openPhone(unread);
    // Newest first in the cache, oldest first on the page; the creature in the middle has no
    // words. The balance goes from 100 to 150, and the points from 0 to 8.
    expect(words()).toEqual(['Hi', '', 'For you']);
    expect([player.getCurrency(), player.getPoints()]).toEqual([150, 8]);
    expect(packet('one2one.chatMsg.markAllRead')).toEqual({ fromAccountId: OWL });
    // The history is asked for from index 3, behind the three unread messages that already stand
    // there.
    expect(packet('one2one.chatmsg.get')).toEqual({ recepientId: OWL, index: 3, amount: 7, reinit: true });
    // The older message carries 50 diamonds too, but comes from the history: the balance has to
    // stay at 150 and not become 200.
    answer('one2one.chatmsg.get', history({ id: 0.5, type: 8, text: 'Older', payoutCurrency: 50 }));
    settle();
    expect(words()).toEqual(['Older', 'Hi', '', 'For you']);
    expect(player.getCurrency()).toBe(150);
  });

  it('what the player has sent from elsewhere stands between the unread messages, in order of time', () => {
    const [hello, pilu, hey, reply] = [
      { id: 2, text: 'Hello?', created: 20 },
      { id: 3, text: 'Pilu', created: 30, fromAccountId: 1, toAccountId: OWL },
      { id: 4, text: 'Hey', created: 40 },
      { id: 5, text: 'Reply', created: 50, fromAccountId: 1, toAccountId: OWL },
    ];
    const older = { id: 1, text: 'Older', created: 10 };
    openPhone([hey, hello]);
    // The answer holds messages of the player from 30 and 50, while the unread ones are from 20
    // and 40. Put in front as a block, they would break the order of time, so the chat leaves them
    // out and asks again from index 0.
    answer('one2one.chatmsg.get', history(reply, pilu, older));
    expect([words(), packet('one2one.chatmsg.get')]).toMatchObject([['Hello?', 'Hey'], { index: 0, reinit: false }]);
    // Now all five come in one answer, and the page can show them from 10 to 50.
    answer('one2one.chatmsg.get', history(reply, hey, pilu, hello, older));
    settle();
    expect(words()).toEqual(['Older', 'Hello?', 'Pilu', 'Hey', 'Reply']);
  });

  it('so does what they have sent when the unread messages fill the screen', () => {
    // Nine messages make 810 px, more than twice the height of the history. `Hey 0` is the newest
    // of them, from 200, and the reply from 210 belongs behind it.
    const unread = Array.from({ length: 9 }, (_, at) => ({ id: 20 - at, text: `Hey ${at}`, created: 200 - at }));
    const reply = { id: 21, text: 'Reply', created: 210, fromAccountId: 1, toAccountId: OWL };
    openPhone(unread);
    answer('one2one.chatmsg.get', history(reply));
    answer('one2one.chatmsg.get', history(reply, ...unread));
    settle();
    expect(words().slice(-2)).toEqual(['Hey 0', 'Reply']);
  });

  it('what is on its way still comes when "Back" has changed the page below the chat', () => {
    openPhone();
    // Unloads the page below while the request is still open: the answer must reach the chat all
    // the same.
    pavrin.getPage().doUnload();
    answer('one2one.chatmsg.get', history({ id: 1, text: 'Hi' }));
    expect(words()).toEqual(['Hi']);
  });

  it('a chat that closes before it has shown anything leaves everything unread', () => {
    const manager = new MobileChatManager();
    ChatMessageDataStore.get().fillCaches([messageRecord({ type: 8, payoutCurrency: 50 })]);
    manager.openOneToOne(owl());
    // No `settle()` before this, so the chat closes while it still slides in. Neither may the
    // server hear that anything was read, nor may the message leave the unread ones.
    manager.closeCurrentChatOverlay();
    settle();
    expect(FakeSocket.last.names()).not.toContain('one2one.chatMsg.markAllRead');
    ChatMessageDataStore.get().getUnreadMessagesForReceiver(OWL, false, (unread) => expect(unread).toHaveLength(1));
  });

  it('where one of both has blocked the other there is nothing to read or to write', () => {
    openPhone();
    // The answer brings a message along with the block, to show that the block wins.
    answer('one2one.chatmsg.get', { ...history({ text: 'Hidden' }), blocked: true });
    expect(words()).toEqual([]);
    expect(chat().find('.blocked').text()).toContain('[5946]');
    expect(chat().find('.chat-buttons').length).toBe(0);
    expect(chat().find('.write-row').css('display')).toBe('none');
  });
});

describe('writing', () => {
  it('shows the message on its way, then when it was sent, and lets its writer delete it', () => {
    openPhone();
    answer('one2one.chatmsg.get', history());
    type('<b>Hi</b> :)');
    field().dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter' }));
    // A key that is held down repeats: the second event must not send anything, so one message is
    // expected below.
    field().dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', repeat: true }));
    settle();
    // Tags stay visible as plain text, and the smiley turns into its picture sign. The field is
    // empty again before the server has answered.
    expect([words(), field().value, last().find('.loading').length]).toEqual([['<b>Hi</b> 😃'], '', 1]);
    // The server counts in seconds, hence the division.
    answer('one2one.chatmsg.send', { msgId: 81, action: 'msg.sent.success', created: Date.now() / 1000 });
    expect(last().find('.loading').length).toBe(0);
    last().find('.one2one-chatMsg-deleteBtn').trigger('click');
    // The second button of the dialog is the one that confirms.
    $('#overlayContainer .simpleText-button-container .button').eq(1).trigger('click');
    expect(packet('one2one.chatmsg.delete')).toEqual({ recepientId: OWL, msgId: 81, type: 0, contentId: null });
    answer('one2one.chatmsg.delete', {});
    // A deleted message keeps its place, with a text instead of its words and without a button.
    expect([last().find('.one2one-chatMsg-textArea').text(), last().find('button').length]).toEqual(['[1204]', 0]);
  });

  it.each([
    ['with a soft keyboard, which makes room for the answer', true],
    ['with keys, and one writes on', false],
  ])('ends %s', (_how, hasTouch) => {
    // Set before the chat opens, so that it holds whenever the chat asks for it.
    vi.spyOn(BrowserSupport.get(), 'hasTouch').mockReturnValue(hasTouch);
    openPhone();
    answer('one2one.chatmsg.get', history());
    field().focus();
    type('Hi');
    field().dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter' }));
    // With touch the field loses the focus after sending, which sends the soft keyboard away; with
    // keys it keeps it.
    expect(document.activeElement === field()).toBe(!hasTouch);
  });

  it('what was refused says so, and a block closes the chat with everything above it', () => {
    openPhone();
    answer('one2one.chatmsg.get', history());
    type('Hi');
    chat().find('.sendBtn').trigger('click');
    settle();
    answer('one2one.chatmsg.send', { errorType: 'x', isCustom: true, errorText: 'Not now' });
    expect(last().find('.errorSending').text()).toBe('[2741]');
    expect(window.alert).toHaveBeenCalledWith('Not now');
    // Something on top of the chat, so that the length of 0 at the end proves that the block
    // closes this as well.
    OverlayController.get().openOverlay($new('div'), DimmingMode.NO_DIM);
    const { BLOCKED } = AccountRelation;
    // A block of account 9 comes first and must leave the chat with the owl open.
    push('friendbar.friends.relationChange', { account: accountRecord(9), accountRelation: BLOCKED });
    settle();
    expect(chats.current?.isChatOverlayOpen()).toBe(true); // that is between others
    push('friendbar.friends.relationChange', { account: accountRecord(OWL), accountRelation: BLOCKED });
    settle();
    expect([chats.current?.isChatOverlayOpen(), OverlayController.get().getLength()]).toEqual([false, 0]);
  });

  it.each([
    ['nothing new stands there', '', 'Call 0171'],
    ['something new stands there', 'Next', 'Next'],
  ])('refused words come back where %s, and wait for the next time', (_what, next, left) => {
    const manager = openPhone();
    answer('one2one.chatmsg.get', history());
    type('Call 0171');
    chat().find('.sendBtn').trigger('click');
    // Typed while the first message is still on its way. When that is refused, `Call 0171` goes
    // back into an empty field, but never over `Next`.
    type(next);
    answer('one2one.chatmsg.send', { errorType: 'x', isCustom: true });
    expect([field().value, chat().find('.sendBtn.hidden').length]).toEqual([left, 0]);
    OverlayController.get().closeTop();
    settle();
    // Opened a second time to show that the words outlive the chat. While it slides in, the button
    // for sending is still hidden.
    manager.openOneToOne(owl());
    expect(chat().find('.sendBtn.hidden').length).toBe(1); // nothing can be sent yet
    settle();
    expect([field().value, chat().find('.sendBtn.hidden').length]).toEqual([left, 0]);
  });

  it('what was refused is still there when the reader goes back to the newest message', () => {
    openPhone();
    // Seven messages make 630 px, so there is something to scroll; with fewer than five the reader
    // couldn't leave the newest message.
    const old = Array.from({ length: 7 }, (_, i) => ({ id: 60 - i, text: 'Long ago' }));
    answer('one2one.chatmsg.get', history(...old));
    type('Lost?');
    chat().find('.sendBtn').trigger('click');
    settle();
    answer('one2one.chatmsg.send', { errorType: 'x', isCustom: true, errorText: 'No' });
    chat().find('.slist').get()?.scrollTo({ top: 0 });
    settle();
    // The reader is at the top, so the new message isn't put on the page; the button below leads
    // to it.
    receive({ id: 70, text: 'News' });
    expect(words()).not.toContain('News');
    $('.scrollToNewContainer-button').trigger('click');
    settle();
    expect(packet('one2one.chatmsg.get')).toMatchObject({ index: 0, reinit: false });
    // The server has never taken `Lost?`, so its answer can't contain it: the chat itself has to
    // put it back behind the news, with its mark.
    answer('one2one.chatmsg.get', history({ id: 70, text: 'News' }, ...old.slice(0, 6)));
    settle();
    expect([words().slice(-2), last().find('.errorSending').length]).toEqual([['News', 'Lost?'], 1]);
  });

  it('a changed friendship leaves an open field alone, and one that ends closes it until it begins again', () => {
    openPhone();
    type('Half a sen');
    // A change with somebody else must not build the field anew, or the half sentence would be
    // gone.
    push('friendbar.friends.relationChange', { account: accountRecord(9), accountRelation: AccountRelation.FRIEND });
    expect(field().value).toBe('Half a sen');
    // Both lines are needed, and in this order: the push makes the chat look, and the fake list
    // then has to say that the friendship is over.
    friendIds = [];
    push('friendbar.friends.relationChange', { account: accountRecord(OWL), accountRelation: AccountRelation.NONE });
    expect(chat().find('.one2one-chat-not-available').text()).toBe('[1672]');
    // Enter in a closed field sends nothing, and the words stay for when the friendship begins
    // again.
    field().dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter' }));
    expect([field().value, field().readOnly]).toEqual(['Half a sen', true]);
    friendIds = [OWL];
    push('friendbar.friends.relationChange', { account: accountRecord(OWL), accountRelation: AccountRelation.FRIEND });
    expect([field().value, field().readOnly]).toEqual(['Half a sen', false]);
    expect(chat().find('.one2one-chat-not-available').length).toBe(0);
  });

  // The third value tells whether the chat closes before the answer. The refund can't hang on an
  // open chat, so both cases with a price expect the same sum.
  it.each<[what: string, price: number | null, closes: boolean, diamonds: number]>([
    ['that was woken', 12, false, 112],
    ['that was woken, after the chat has closed', 12, true, 112],
    ['that was awake', null, false, 100],
  ])('a refused creature %s is free again, and its price is back', (_what, price, closes, diamonds) => {
    const notifyOfServerResponse = vi.fn();
    const pilu = { getContentId: () => 1, getPiluType: () => ({ getTypeId: () => 1 }), notifyOfServerResponse };
    // Just the methods that sending a creature needs, hence the cast.
    const tile = { getPiluItemData: () => pilu, getHtml$: () => $(null) } as unknown as PiluTile;
    vi.spyOn(PiluController.get(), 'updateTopbarWithPilusReady').mockReturnValue();
    const manager = openPhone();
    manager.sendChatMsg(ChatMsg.createFromPiluItemData(OWL, tile, price));
    settle();
    if (closes) manager.closeCurrentChatOverlay();
    // Nothing was taken from the balance beforehand in this test, so a price of 12 that is given
    // back shows as 100 + 12 = 112, and no price leaves 100. The creature hears the time of its
    // last use from the server, here 77.
    answer('one2one.chatmsg.send', { errorType: 'x', isCustom: true, errorText: 'No', lastUsedTimestamp: 77 });
    expect([player.getCurrency(), notifyOfServerResponse.mock.calls]).toEqual([diamonds, [[77]]]);
  });
});

it('whoever is removed from a group and comes back goes on writing', () => {
  // The owner is the owl, so the player is a plain member who can be removed.
  const group = groupRecord(4, [1, OWL], { ownerAccountId: OWL });
  ChatMessageDataStore.get().fillCaches();
  ChatGroupDataStore.get().createChatGroup(group);
  chats.current = new MobileChatManager();
  chats.current.openOneToMany(4);
  settle();
  answer('one2many.chatmsg.get', history({ text: 'Hi' }));
  type('Wait for me');
  push('friendbar.chatgroup.change', { groupId: 4, action: 'remove' });
  expect(field().readOnly).toBe(true);
  push('friendbar.chatgroup.change', { groupId: 4, action: 'add', chatGroupJso: group });
  // The group comes back under the same id, and the chat that is still open takes it up again,
  // with the words that were begun.
  expect([field().readOnly, field().value]).toEqual([false, 'Wait for me']);
  // A change of name arrives as an update of its own, without the whole group.
  push('friendbar.chatgroup.change', {
    groupId: 4,
    action: 'modify',
    update: { action: 'groupRenamed', name: 'Kite club' },
  });
  expect(chat().find('.chat-groupName').text()).toBe('Kite club');
});

it('a refused answer to a friend request can be given again, and earlier requests stay answered', () => {
  // The two aren't friends yet, so there is a field only once a request has been accepted.
  friendIds = [];
  openPhone();
  const request = { type: ChatMessageType.FRIEND_REQUEST };
  const answered = () => chat().find('.isAnswered').length;
  const accept = () => {
    last().find('.one2one-chat-friendYes').trigger('click');
    vi.advanceTimersByTime(50);
  };
  answer('one2one.chatmsg.get', history({ ...request, id: 8 }));
  accept();
  answer('friendship.request.respond', {});
  // The second request comes after the first was answered for good, so the refusal below can be
  // seen to touch the second alone.
  receive({ ...request, id: 9 });
  accept();
  expect(packet('friendship.request.respond')).toEqual({ requestId: OWL, accepted: true, msgId: 9 });
  // Both already count as answered and the field is there, although the server hasn't replied to
  // the second yet.
  expect([answered(), field() instanceof HTMLTextAreaElement]).toEqual([2, true]);
  // The refusal takes back what was shown early: request 9 is open again, request 8 stays
  // answered, and the field goes.
  answer('friendship.request.respond', { errorType: 'x', isCustom: true });
  expect([answered(), field()]).toEqual([1, undefined]);
});

it('leaves unread what comes while it slides away on a phone', () => {
  openPhone();
  receive({ id: 8, text: 'Read' });
  // No `settle()` follows, so the next message arrives while the chat is still visible but already
  // closing. Nobody can be said to have read it.
  OverlayController.get().closeTop();
  receive({ id: 9, text: 'Wait!' });
  settle();
  const unread: string[] = [];
  ChatMessageDataStore.get().getAllUnreadMessages((messages) => unread.push(...messages.map((one) => one.getText())));
  expect(unread).toEqual(['Wait!']);
});

describe('one chat at a time', () => {
  // The group has the id 5 as well, the same as the owl.
  const group = () => ChatGroupDataStore.get().createChatGroup(groupRecord(OWL, [1, 5], { name: 'Kites' }));

  it('on tablets a group gives way to a player, and a player to nobody', () => {
    const manager = new ChatOverlayManager();
    chats.current = manager;
    ChatMessageDataStore.get().fillCaches();
    manager.openOneToMany(group().getGroupId());
    settle();
    expect(manager.getCurrentRecepient()).toEqual({ id: OWL, isGroup: true });
    manager.openOneToOne(owl());
    settle();
    // With a player's chat open, neither the group nor another player gets in: the owl is still
    // there below.
    manager.openOneToMany(OWL);
    manager.openOneToOne(AccountDataStore.get().createAccount(accountRecord(8)));
    settle();
    expect(manager.getCurrentRecepient()).toEqual({ id: OWL, isGroup: false });
    expect($('#overlayContainer').find('.one2one, .one2many').length).toBe(1);
  });

  it('on phones one that still slides away ends only itself', () => {
    const manager = openPhone();
    // The first chat is still sliding when the group opens. When it is done, it must not clear the
    // recipient that the group has set meanwhile.
    OverlayController.get().closeTop();
    manager.openOneToMany(group().getGroupId());
    settle();
    expect(manager.getCurrentRecepient()).toEqual({ id: OWL, isGroup: true });
    // A message for the group shows that the new chat really listens, and not merely that it is
    // named as the current one.
    receive({ id: 9, chatGroupId: OWL, toAccountId: OWL, text: 'To the group' });
    expect(words()).toContain('To the group');
  });

  it('in a group a block hides what was written, and the group goes on', () => {
    const manager = openPhone();
    OverlayController.get().closeTop();
    manager.openOneToMany(group().getGroupId());
    settle();
    const [hers, his] = [
      { id: 8, chatGroupId: OWL, toAccountId: OWL, fromAccountId: 7, text: 'Hers' },
      { id: 9, chatGroupId: OWL, toAccountId: OWL, fromAccountId: 8, text: 'His' },
    ];
    answer('one2many.chatmsg.get', history(his, hers));
    expect(words()).toEqual(['Hers', 'His']);
    // A block inside a group doesn't close it, unlike one between two players: the chat asks for
    // its history again, and the new answer no longer holds what account 7 has written.
    push('friendbar.friends.relationChange', { account: accountRecord(7), accountRelation: AccountRelation.BLOCKED });
    answer('one2many.chatmsg.get', history(his));
    settle();
    expect(words()).toEqual(['His']);
  });
});
