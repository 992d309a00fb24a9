/*
 * Fills a wall, a chat and a shelf with made-up rows, and works them through buttons and scenes.
 * Each row is made from its id alone when a list asks for a page, so nothing is stored. Pushed
 * rows take their ids from one shared counter that runs down from -1.
 */
import { $, $new, type ElementSet } from '../../../client/framework/dom/ElementSet.ts';
import { SimpleListItem } from '../../../client/framework/lists/SimpleListItem.ts';
import { SimpleStreamingList } from '../../../client/framework/lists/SimpleStreamingList.ts';
import { StreamingList } from '../../../client/framework/lists/StreamingList.ts';
import { RNG } from '../../../client/framework/util/RNG.ts';
import { pause, prepare } from './prepare.ts';

const ROWS = 10_000;
const NAMES = ['Ronja', 'Alva', 'Emil', 'Mille', 'Noah', 'Signe'];
const WORDS = 'I sewed a hat for my dog, it looks like a mushroom and he knows where the blue spool house is'.split(
  ' ',
);
const ICONS = ['gift', 'paw', 'camera', 'bell', 'egg', 'star', 'book', 'basket'];

await prepare();

interface Post {
  id: number;
  words: string;
  icon: string;
  /** Height of its picture, which takes a while to come; 0 without one. */
  picture: number;
}

/**
 * Seeds the generator with the id, so a row looks the same whenever it is made again. Ids 1 and -1
 * share the seed 8 and differ in nothing but the id. The order of the draws matters: one more or
 * one fewer, even the unused first one, changes what follows.
 */
function post(id: number): Post {
  const random = new RNG(Math.abs(id) + 7);
  random.nextInt();
  const words = Array.from({ length: random.nextRange(3, 40) }, () => WORDS[random.nextRange(0, WORDS.length)]).join(
    ' ',
  );
  // The height is drawn only when the first draw is 0, so a row with a picture uses up one more
  // number before its icon is picked.
  const picture = random.nextRange(0, 3) === 0 ? random.nextRange(90, 260) : 0;
  return { id, words, icon: ICONS[random.nextRange(0, ICONS.length)] ?? 'gift', picture };
}

/**
 * Without Math.abs a negative id would give a negative index and no name; -8 gives 8 % 6 = 2, so
 * "Emil -8".
 */
const nameOf = (id: number) => `${NAMES[Math.abs(id) % NAMES.length]} ${id}`;

const pages = (from: number, count: number, answer: (items: ReturnType<typeof item>[], isLast: boolean) => void) => {
  // Cuts the last page short: from 9990 with a count of 20 leaves 10 rows and isLast true.
  const length = Math.min(count, ROWS - from);
  setTimeout(
    () =>
      answer(
        Array.from({ length }, (_, index) => item(from + index)),
        from + count >= ROWS,
      ),
    60,
  );
};
const item = (id: number) => StreamingList.makeListItem<Post, string>(id, post(id));

function showPost({ id, words, icon, picture }: Post): ElementSet {
  const $picture = $new('div', 'stage-picture').css('--height', '0px');
  // The picture starts flat and grows after 400 ms, so the row changes its height when the list
  // may already have placed it.
  if (picture > 0) setTimeout(() => $picture.css('--height', `${picture}px`), 400);
  return $new('div', 'card stage-post').append([
    ...$new('div', 'portrait').append($new('i', `icon icon-${icon}`).css('--size', '54px')),
    ...$new('b', 'mediumText boldText', nameOf(id)),
    ...$new('div', 'mediumText', words),
    ...(picture > 0 ? $picture : []),
  ]);
}

const $wall = $new('div', 'slist').append($new('div', 'static card card-honey stage-post', 'What are you up to?'));
const wall = new StreamingList<Post, string>($wall.appendTo('#wall'), {
  produce: pages,
  decorate: showPost,
  update: ($row, words) => $row.append($new('div', 'mediumText boldText', words)),
});

const chat = new StreamingList<Post, string>($new('div', 'slist').appendTo('#chat'), {
  produce: pages,
  decorate: ({ id, words }) => {
    // Ids divisible by 3 are the own messages: 6 goes right, 7 left. Pushed ids follow suit, as -3
    // % 3 is -0 and falsy too.
    const looks = id % 3 ? 'bubble-left' : 'bubble-own bubble-right';
    return $new('div', `bubble stage-message ${looks}`, `${id}: ${words}`);
  },
  reversed: true,
  scrollFollowsPxHeight: 25,
});

const shelf = new SimpleStreamingList<string>('#shelf', {
  itemSize: 118,
  // Answers within the call, while pages waits 60 ms. The icon follows the place in the batch, not
  // the id.
  produce: (from, count, answer) =>
    answer(
      Array.from({ length: count }, (_, index) => new SimpleListItem(from + index, ICONS[index % ICONS.length] ?? '')),
      from + count >= ROWS,
    ),
  decorate$: (one) => {
    const $icon = $new('i', `icon icon-${one.getItemData()}`).css('--size', '64px');
    return $new('div', 'stage-item').append(
      $new('div', 'card').append([...$icon, ...$new('b', '', `${one.getSid()}`)]),
    );
  },
});
shelf.enableItemLoading();

let next = -1;
/**
 * Wall and chat get the same id. The shelf button draws on this counter too, so an id used there
 * is skipped here.
 */
const push = () => {
  for (const list of [wall, chat]) list.addItem(next, post(next));
  next -= 1;
};
const actions: Record<string, () => void> = {
  'Push a row': push,
  'Show it at once': () => {
    for (const list of [wall, chat]) list.addItemAndFlushQueue(next, post(next), null, true);
    next -= 1;
  },
  'Change row 3': () => wall.addItemUpdateImmediate(3, 'Knitted a scarf for a lamp post today.'),
  'Move row 5 to the head': () => wall.moveItemToHead(5, 'shrink'),
  'Remove row 4': () => wall.removeItem(4),
  'Go to row 120': () => wall.scrollToSid(120),
  'To the newest': () => [wall, chat].forEach((list) => list.scrollToNewest()),
  'Push to the shelf': () => shelf.addItemHead(new SimpleListItem(next--, 'heart')),
};
for (const [words, action] of Object.entries(actions)) {
  $('.stage-buttons').append($new('button', 'button button-small', words).on('click', action));
}

/**
 * Scrolls by the same amount both ways; a list that can move in one direction ignores the other.
 */
const scroll = (selector: string, by: number) => $(selector).each((list) => list.scrollBy(by, by));
window.scenes = {
  start: () => pause(1500),
  pushed: async () => {
    scroll('#wall .slist', 900);
    scroll('#chat .slist', -700);
    scroll('#shelf', 430);
    // The lists are scrolled away first, so that the three pushes meet readers who are not at the
    // newest row.
    await pause(900);
    push();
    push();
    push();
    await pause(1200);
  },
  chat: async () => {
    document.documentElement.classList.add('chat');
    chat.scrollToNewest();
    await pause(1200);
  },
};
