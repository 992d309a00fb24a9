import { ClientContext } from '../../client/players/accounts/ClientContext.ts';
import type { ClientData } from '../../client/players/accounts/ClientData.ts';
import { $new, type ElementSet } from '../../client/framework/dom/ElementSet.ts';
import { StreamingList } from '../../client/framework/lists/StreamingList.ts';
import { Lumt } from '../../client/framework/texts/Lumt.ts';
import type { BubbleChat } from '../../client/screens/one2one/bubbles/Bubble.ts';
import { ChatMsg } from '../../client/screens/one2one/ChatMsg.ts';
import { ChatMsgController } from '../../client/screens/one2one/ChatMsgController.ts';
import { CONFIGS } from '../../client/screens/one2one/ChatOverlayConfig.ts';

const ME = 1;
const FRIEND = 5;
const TEXTS = [
  'Yes!!',
  'Hi! Did you see the new kite in the shop?',
  'Shall we go to your room and build the tower there?',
];

ClientContext.get().setClientData({ getAccountId: () => ME, getGender: () => 1 } as unknown as ClientData);
Lumt.get = () => 'Report';

const chat: BubbleChat = {
  config: CONFIGS.tabletOneToOne,
  getAccountThumbnail$: () => $new('div', 'accountThumbnail'),
  recepientIsCommercial: () => false,
  isNonInteractable: () => false,
  viewMsgVideo: () => undefined,
  addScrollListener: () => undefined,
  removeScrollListener: () => undefined,
  msgFriendshipRequestResponse: () => undefined,
};

/**
 * Everything follows from the id, so runs are alike. Id 7 takes the second text, as 7 % 3 is 1,
 * and being odd it goes from `ME` to `FRIEND`.
 */
const newMessage = (id: number): ChatMsg =>
  ChatMsg.createFromItemData({
    id,
    type: 0,
    text: TEXTS[id % TEXTS.length] ?? '',
    fromAccountId: id % 2 ? ME : FRIEND,
    toAccountId: id % 2 ? FRIEND : ME,
    created: 1_700_000_000 + id,
    status: 2,
  });

const build = (message: ChatMsg): ElementSet => new ChatMsgController(message, chat).getDecoratedMsg$();
const painted = () =>
  new Promise<void>((resolve) => {
    // This callback runs before the browser paints, so resolving here would be too early. The
    // message is handled as a task of its own later.
    requestAnimationFrame(() => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => resolve();
      port2.postMessage(null); // after the frame
    });
  });
const rest = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));
const $newFrame = () => $new('div', 'frame').appendTo('body');

/** From sending a message into a chat of so many until it is painted, in ms. */
async function send(size: number): Promise<number[]> {
  const $frame = $newFrame();
  // The highest id comes first: a size of 3 gives 3, 2, 1.
  const messages = Array.from({ length: size }, (_, i) => newMessage(size - i));
  const list = new StreamingList<ChatMsg>($new('div', 'slist').appendTo($frame), {
    reversed: true,
    // The whole history is handed over at once, whatever range the list asks for.
    produce: (_from, _count, onPage) => {
      onPage(
        messages.map((message) => StreamingList.makeListItem(message.getSListId(), message)),
        true,
      );
    },
    decorate: build,
  });
  await rest(300);
  const times: number[] = [];
  for (let i = 1; i <= 15; i++) {
    // Starts the clock just after a frame, so that each message has about the same wait for the
    // next one.
    await painted();
    const start = performance.now();
    // Ids run from 10,003 to 10,031 in steps of two: all odd, thus all sent by `ME`, and clear of
    // the history as long as `size` stays below 10,003.
    const message = newMessage(10_000 + i * 2 + 1);
    list.addItemAndFlushQueue(message.getSListId(), message, message.getGroup(), true);
    await painted();
    times.push(performance.now() - start);
    await rest(700); // it has scrolled there
  }
  list.destroy();
  $frame.remove();
  return times;
}

/** Fills a frame with 100 bubbles and lays them out, in ms. */
function fill(make: (i: number) => Element | undefined): number {
  const $frame = $newFrame();
  const start = performance.now();
  for (let i = 0; i < 100; i++) $frame.append(make(i));
  // Asking for the box forces the layout now, within the measured time, instead of at the next
  // frame.
  $frame.get()?.getBoundingClientRect();
  const time = performance.now() - start;
  $frame.remove();
  return time;
}

const messages = Array.from({ length: 100 }, (_, i) => newMessage(i));
/**
 * Built once, outside the timing. A clone takes over the elements but no listeners added by
 * script, so `copied` shows the cost of the DOM alone.
 */
const finished = messages.map((message) => build(message).get());

// `send` gives fifteen times, one for each message; the other two give a single time for all
// hundred bubbles.
Object.assign(globalThis, {
  measurements: {
    send,
    built: () => fill((i) => build(messages[i] as ChatMsg).get()),
    copied: () => fill((i) => finished[i]?.cloneNode(true) as Element),
  },
});
