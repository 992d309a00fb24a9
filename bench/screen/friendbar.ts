/// <reference types="vite/client" />
import { AccountDataStore } from '../../client/players/accounts/AccountDataStore.ts';
import { ClientContext } from '../../client/players/accounts/ClientContext.ts';
import { ClientData } from '../../client/players/accounts/ClientData.ts';
import { AvatarPaintController } from '../../client/players/avatars/AvatarPaintController.ts';
import { AssetLoader } from '../../client/framework/assets/AssetLoader.ts';
import { AudioClip } from '../../client/framework/audio/AudioClip.ts';
import { $new } from '../../client/framework/dom/ElementSet.ts';
import frame from '../../client/framework/framewithfriendbar.fjor?raw';
import { LayoutTarget } from '../../client/framework/environment/LayoutTarget.ts';
import { Page } from '../../client/framework/pages/Page.ts';
import { Pavrin } from '../../client/framework/pages/Pavrin.ts';
import { setTemplates } from '../../client/framework/pages/template.ts';
import { installPavrin } from '../../client/framework/pavrin.ts';
import { startPageHasOpened } from '../../client/framework/start/startPage.ts';
import { Lumt } from '../../client/framework/texts/Lumt.ts';
import { RealmUtil } from '../../client/framework/util/RealmUtil.ts';
import { ChatMessageDataStore } from '../../client/screens/one2one/ChatMessageDataStore.ts';
import templates from '../../client/screens/friendbar/Friendbar.template.fjor?raw';
import { FriendbarController } from '../../client/screens/friendbar/FriendbarController.ts';
import { LevelRewardController } from '../../client/players/levels/LevelRewardController.ts';
import { ChatGroupDataStore } from '../../client/screens/one2one/ChatGroupDataStore.ts';
import { accountRecord, messageRecord, playerRecord } from '../../client/testing/records.ts';
import { FriendbarTab } from '../../contract/codes/chat.ts';
import type { Msg } from '../../contract/one2one.ts';

/**
 * The ids of friends run up from here: with 50 friends they are 100 to 149. They stay apart from
 * those of the cafe, which begin at 2000, for up to 1900 friends.
 */
const FIRST = 100;
const CAFE_FIRST = 2000;
/** As long as cards take to turn up, move and go. */
const SETTLED = 1500;

const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));
/**
 * Filled by the addPipeListener that start puts in place, and called by write, which plays the
 * server's part.
 */
const listeners: ((handle: string, body: object) => void)[] = [];
let friends = 0;
/**
 * The count of messages written so far; it gives each message its id and also decides who sends
 * it.
 */
let messages = 0;

/** A friend bar with so many friends, whose server answers at once and whose figures stay unpainted. */
async function start(count: number): Promise<void> {
  // Kept for write, which reckons the sender from it, so start has to come first.
  friends = count;
  const accounts = (first: number, amount: number) =>
    Array.from({ length: amount }, (_, i) => accountRecord(first + i, { name: `Player ${first + i}` }));
  // Answers whatever part of the list is asked for, without an end: index 20 and amount 10 give
  // the accounts 2020 to 2029, each named after its id.
  const offer = ({ index, amount }: { index: number; amount: number }) => ({
    accounts: accounts(CAFE_FIRST + index, amount),
  });
  // One answer for each handle; any other handle is answered with an empty object. The friends
  // come with falling values of lastMessageReceived: of three, account 100 has 3 and account 102
  // has 1.
  const answers: Record<string, (request: { index: number; amount: number }) => object> = {
    'realmData.get': () => ({ realmName: 'EN', serverTime: Date.now() }),
    'friendbar.list.get': () => ({
      friends: accounts(FIRST, count).map((account, i) => ({ account, lastMessageReceived: count - i })),
      chatgroups: [],
      unread: [],
    }),
    'friendbar.cafe.get': offer,
    'friendbar.account.search': offer,
  };
  // Set on the prototype, so that pages which inherit these methods use them instead of a real
  // connection. This has to happen before anything below asks the server.
  Object.assign(Page.prototype, {
    addPipeListener(handle: string, listener: (handle: string, body: object) => void) {
      // Listeners for other handles are dropped, since write sends nothing but new messages.
      if (handle === 'friendbar.messages.newMessage') listeners.push(listener);
    },
    // The answer arrives before pipeRequest returns, so no waiting for a network gets into what is
    // measured.
    pipeRequest(handle: string, request: never, onSuccess?: (handle: string, answer: object) => void) {
      onSuccess?.(handle, answers[handle]?.(request) ?? {});
    },
  });
  Object.assign(Lumt, { get: (id: number) => `Text ${id}` });
  Object.assign(AvatarPaintController, { get: () => ({ paintAvatar: () => undefined }) });
  AudioClip.setMuteStatus(true);
  LayoutTarget.store('w768');
  // The frame's markup is appended to #frame further down, so these elements must exist by then.
  document.body.innerHTML = '<div id="pavrin_content"><div id="frame"></div><div id="overlayContainer"></div></div>';
  installPavrin(new Pavrin());
  // Takes out the tags that begin with "<fjor:", each up to its first ">", and leaves what stands
  // between them.
  const withoutTags = (markup: string) => markup.replaceAll(/<fjor:[^>]*>/g, '');
  setTemplates($new('div').html(withoutTags(templates)));
  $new('div').html(withoutTags(frame)).appendTo('#frame');
  RealmUtil.init(
    () => undefined,
    () => undefined,
  );
  // Goes on only when the loader calls back, so the stores and the friend bar are set up after it.
  await new Promise<void>((resolve) => AssetLoader.init(resolve));
  AccountDataStore.init(() => undefined);
  ClientContext.get().setClientData(new ClientData(playerRecord));
  LevelRewardController.init([], '', false);
  ChatGroupDataStore.init();
  ChatMessageDataStore.init(() => undefined);
  FriendbarController.init(
    () => undefined,
    () => undefined,
  );
  startPageHasOpened();
  await pause(SETTLED);
}

async function select(tab: FriendbarTab, time = SETTLED): Promise<void> {
  FriendbarController.get().selectList(tab);
  await pause(time);
}

/** Whoever is last writes. */
async function write(): Promise<void> {
  // The id is raised first, and the sender is reckoned from the raised count: with 50 friends,
  // message 1 comes from account 149 and message 2 from 148. The sender is a friend for as many
  // calls as there are friends.
  const message: Msg = messageRecord({ id: ++messages, fromAccountId: FIRST + friends - messages, text: 'Hello' });
  for (const listener of listeners) listener('friendbar.messages.newMessage', { message });
  await pause(SETTLED);
}

/** Changes the tab and looks for somebody, over and over. */
async function wander(times: number): Promise<void> {
  for (let i = 0; i < times; i++) {
    // Even rounds show the cafe and odd ones the friends, with a pause of only 20 ms in place of
    // the long one.
    await select(i % 2 ? FriendbarTab.FRIENDS : FriendbarTab.CAFE, 20);
    // Looked up again in each round, so that no field from before the change of tab is held on to.
    const field = document.querySelector<HTMLInputElement>('#friendbar-wrapper input');
    if (!field) throw new Error('There is no search field');
    field.value = `player ${i % 10}`;
    // Setting the value from a script fires no event, so one is sent by hand; it bubbles to reach
    // listeners further up as well.
    field.dispatchEvent(new Event('input', { bubbles: true }));
    await pause(350);
  }
  // Ends on the friends' tab after two full pauses, so that each run leaves the bar on the same
  // tab.
  await select(FriendbarTab.CAFE);
  await select(FriendbarTab.FRIENDS);
}

// What a module declares is not visible outside it, so the functions are hung on the global object
// for whoever runs the measurement.
Object.assign(globalThis, {
  measurements: {
    start,
    wander,
    write,
    showCafe: () => select(FriendbarTab.CAFE),
    showFriends: () => select(FriendbarTab.FRIENDS),
  },
});
