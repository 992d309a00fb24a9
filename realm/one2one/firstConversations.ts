/*
 * Fills a world with past conversations for one visitor, from tables that give each line an age in
 * days, a writer and its words. `writeFirstConversations` looks up the accounts by name, makes the
 * groups and puts the lines of all chats into one list, oldest first, before it saves any. That
 * order matters because the read marks of groups are message ids, which have to rise with time.
 * Some lines also leave a trace elsewhere, such as diamonds in the purse or an open friend
 * request. Without the visitor or the museum nothing is written.
 */
import { ChatMessageState, ChatMessageType } from '../../contract/codes/chat.ts';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import { GUIDES } from '../accounts/guides.ts';
import { give } from '../accounts/purse.ts';
import { outfits } from '../items/catalogue.ts';
import { text } from '../framework/text.ts';
import { PILU_TYPES } from '../pilus/types.ts';
import type { Store } from '../store.ts';
import type { ClipId } from '../videoplayer/clips.ts';
import { addMember } from './groups.ts';
import { keepMessage, type NewMessage } from './messages.ts';
import { museumAd } from './museumAd.ts';

const {
  TEXT,
  LOOK,
  PILU,
  FRIEND_ACCEPTED,
  FRIEND_REQUEST,
  LEVEL_REWARD,
  PAYOUT_CURRENCY_DIAMONDS,
  PAYOUT_CURRENCY_SAPPHIRES,
  RULES,
  TERMS_AND_CONDITIONS,
  VERIFICATION,
  VIDEO,
} = ChatMessageType;

const { UNSEEN, READ } = ChatMessageState;
const DAY = 86_400;
/** Who is invited to be a visitor's first player, and finds all this. */
const VISITOR = 'Teal Fox';

type Words = Omit<NewMessage, 'from' | 'to'>;
/** How many days ago, who, and what; and whether the visitor still has to read it. */
type Line = [days: number, from: string, what: string | Words, isNew?: true];

/**
 * The points are copied from `PILU_TYPES` into the message, 0 for a type that isn't listed there.
 */
const pilu = (type: number): Words => ({
  type: PILU,
  contentId: type,
  piluPoints: PILU_TYPES.find(({ id }) => id === type)?.points ?? 0,
});
/**
 * The avatar is wrapped as JSON inside `contentString`, the field that the picture query for LOOK
 * messages in `feature.ts` reads.
 */
const look = (avatarString = ''): Words => ({ type: LOOK, contentString: JSON.stringify({ avatarString }) });
const reward = (contentId: number): Words => ({ type: LEVEL_REWARD, contentId });

/**
 * What is new comes from several friends, one thing each, and most of all this was read. Whoever adds something new
 * gives it to a friend who has nothing new here yet.
 */
const CHATS: Record<string, Line[]> = {
  'Pocket Owl': [
    [24.2, 'Pocket Owl', 'Hi Fox! I have a new lamp. It looks like a mushroom.'],
    [24.19, VISITOR, 'A mushroom lamp! Where do you put it?'],
    [24.18, 'Pocket Owl', 'Next to my bed. Now I can read until the owl in me wakes up 🦉'],
    [24.1, 'Pocket Owl', pilu(1)],
    [24.05, VISITOR, pilu(1)],
    [19.3, VISITOR, 'What do you think of this? I wear it to the party.'],
    [19.29, VISITOR, look(outfits.girls[1])],
    [19.2, 'Pocket Owl', 'The boots are great. Is it warm enough?'],
    [19.19, VISITOR, 'I have a scarf. It is longer than me 😄'],
    [11.4, 'Pocket Owl', 'I am building a castle out of egg boxes. Tower three fell down.'],
    [11.38, VISITOR, 'Oh no. Do you have more egg boxes?'],
    [11.37, 'Pocket Owl', 'We eat a lot of pancakes now 🥞'],
    [4.5, VISITOR, "Today I drew a fox that can't find its tail."],
    [4.48, 'Pocket Owl', 'Did you look behind it?'],
    [4.47, VISITOR, "That's what the fox said 😂"],
    [0.11, 'Pocket Owl', 'Tower four stands! 🏰 Do you think a castle needs a slide?', true],
  ],
  'Lemon Sock': [
    [15.2, 'Lemon Sock', '🍋🧦'],
    [15.1, VISITOR, 'Hello Lemon 🙂 Is that your flag?'],
    [15.09, 'Lemon Sock', 'yes!! i made it'],
    [6.2, VISITOR, pilu(2)],
    [6.1, 'Lemon Sock', 'it has a hat 😍'],
    [0.2, 'Lemon Sock', pilu(1), true],
  ],
  'Paper Fish': [
    [21.5, 'Paper Fish', 'Do you know how to fold a frog?'],
    [21.4, VISITOR, 'I can fold a boat. If you press it, it is nearly a frog.'],
    [21.3, 'Paper Fish', 'It jumped! Into the soup.'],
    [8.6, 'Paper Fish', look(outfits.boys[2])],
    [8.5, VISITOR, 'You look like a captain.'],
    [8.4, 'Paper Fish', 'Captain of the soup 😄'],
    [2.3, VISITOR, 'I have folded three boats. One for you.'],
  ],
  'Sunday Hat': [
    [28.2, VISITOR, { type: FRIEND_REQUEST, isUsed: true }],
    [28.1, 'Sunday Hat', { type: FRIEND_ACCEPTED }],
    [28, 'Sunday Hat', 'Hi! I liked your post about the three scarves.'],
    [27.9, VISITOR, 'Thank you! Is it really always Sunday with you?'],
    [27.8, 'Sunday Hat', 'Only on my head 🎩'],
    [9.2, VISITOR, 'Which hat is best for rain?'],
    [9.1, 'Sunday Hat', 'A pot. But you hear every drop.'],
  ],
  'Violet Ant': [
    [13.3, 'Violet Ant', 'I have learnt a card trick. Think of a card.'],
    [13.2, VISITOR, 'OK.'],
    [13.1, 'Violet Ant', 'Was it a red one?'],
    [13, VISITOR, 'Yes! How?'],
    [12.9, 'Violet Ant', 'Half of them are 😄'],
    [5.7, 'Violet Ant', { type: VIDEO, youtubeId: 'clip--socks' satisfies ClipId, text: 'You have to see this.' }],
    [5.6, VISITOR, "The sock on the left doesn't know its words 😂"],
  ],
  'Domino Duck': [[0.3, 'Domino Duck', pilu(2)]],
  'Inky Otter': [[0.25, 'Inky Otter', { type: FRIEND_REQUEST }, true]],
  Marel: [
    [30, 'Marel', { type: TEXT, text: text(5750).replace('$AVATAR$', VISITOR) }],
    [29.5, 'Marel', { type: RULES, text: text(5756) }],
    [26, 'Marel', reward(LevelRewardId.REWARD_PILU1)],
    [25, 'Marel', { type: PAYOUT_CURRENCY_SAPPHIRES, text: text(5761).replace('$CURRENCY$', '2'), payoutCurrency: 2 }],
    [20, 'Marel', { type: VERIFICATION, text: text(5751) }],
    [16, 'Marel', reward(2)],
    [10, 'Marel', { type: TERMS_AND_CONDITIONS, text: text(5757) }],
    [5, 'Marel', reward(3)],
    [4.99, 'Marel', reward(LevelRewardId.REWARD_USE_ROOMCHAT)],
    [
      0.45,
      'Marel',
      { type: PAYOUT_CURRENCY_DIAMONDS, text: text(5760).replace('$CURRENCY$', '150'), payoutCurrency: 150 },
    ],
  ],
};

/**
 * The order of `members` counts: the first with an account becomes owner, and places are given in
 * this order. So the visitor owns 'Pillow fort' and Pocket Owl owns 'Hat party'. No line here is
 * marked as new, because what is read in a group is kept in `read_up_to` of each member.
 */
const GROUPS: { name: string; members: string[]; lines: Line[] }[] = [
  {
    name: 'Pillow fort',
    members: [VISITOR, 'Pocket Owl', 'Lemon Sock', 'Sunday Hat'],
    lines: [
      [7.2, VISITOR, 'Who helps me to build a pillow fort in my room on Saturday?'],
      [7.1, 'Pocket Owl', 'Me! I can bring egg boxes.'],
      [7.05, 'Lemon Sock', 'me too 🧦🧦'],
      [7, 'Sunday Hat', "I'll be the roof. My hat is big enough."],
      [3.2, VISITOR, 'It stood for two hours 😄 Thank you!'],
      [3.1, 'Lemon Sock', 'and then i sneezed'],
    ],
  },
  {
    name: 'Hat party',
    members: ['Pocket Owl', VISITOR, 'Zigzag', 'Plum Comet'],
    lines: [
      [5.3, 'Pocket Owl', 'Hat party next week! Every hat counts, also pots.'],
      [5.2, VISITOR, 'I know somebody with a pot.'],
      [5.1, 'Zigzag', 'I make a hat out of newspaper. With a weather report on it.'],
      [0.22, 'Plum Comet', 'Mine has lights now ✨'],
      [0.21, 'Zigzag', 'Mine says rain. Bring the pot.'],
    ],
  },
];

/** Some weeks of conversations for the visitor, in the order in which they were written. */
export function writeFirstConversations(store: Store, now: number): void {
  const idOf = (name: string) => store.row<{ id: number }>('select id from accounts where name = ?', name)?.id;
  const visitor = idOf(VISITOR);
  const museum = idOf('Button Museum');
  if (visitor === undefined || museum === undefined) return; // a world with other people in it

  // A chat whose name has no account falls to the guide `GUIDES.marel`.
  const chats: { lines: Line[]; partner: number; group?: number }[] = Object.entries(CHATS).map(([name, lines]) => ({
    lines,
    partner: idOf(name) ?? GUIDES.marel,
  }));
  // Stands apart from `CHATS` because the ad is made from the museum's account id, known only now.
  chats.push({ lines: [[0.4, 'Button Museum', museumAd(museum)]], partner: museum });
  for (const { name, members, lines } of GROUPS) {
    // Names without an account drop out. Nothing has been written in the new group yet, so
    // `addMember` stores 0 as `since` and the members can read the lines that follow. Adding them
    // after the messages would hide every line.
    const ids = members.flatMap((member) => idOf(member) ?? []);
    const group = store.insert('chat_groups', { name, owner: ids[0] ?? visitor });
    for (const member of ids) addMember(store, group, member, now);
    chats.push({ lines, partner: 0, group });
  }

  // Each line takes its chat along, without the other lines, since sorting mixes the chats.
  const all = chats.flatMap(({ lines, ...chat }) => lines.map((line) => ({ line, chat })));
  // More days ago comes first: from Marel's greeting at 30 down to Pocket Owl's tower at 0.11.
  for (const { line, chat } of all.sort((one, other) => other.line[0] - one.line[0])) {
    const [days, name, what, isNew] = line;
    const words: Words = typeof what === 'string' ? { type: TEXT, text: what } : { ...what };
    const writer: number = idOf(name) ?? visitor;
    // Rounded to whole seconds, as floating point may leave a product such as 24.19 × 86,400 a
    // hair beside 2,090,016.
    const sent = now - Math.round(days * DAY);
    const { partner, ...place } = chat;
    // In a chat of two, the visitor's lines go to the partner and the partner's lines to the
    // visitor.
    const message = { from: writer, to: writer === visitor ? partner : visitor, ...place, ...words };
    const id = keepMessage(store, sent, message, isNew ? UNSEEN : READ);
    // The message speaks of 150 diamonds, so the purse gets the same 150.
    if (words.type === PAYOUT_CURRENCY_DIAMONDS) {
      give(store, visitor, { diamonds: words.payoutCurrency ?? 0 });
    }
    // Only a request that is still open gets a row: Inky Otter's is new, while the visitor's own
    // to Sunday Hat is used and has been accepted.
    if (words.type === FRIEND_REQUEST && isNew) {
      store.run('insert or ignore into friend_requests values (?, ?, ?)', writer, visitor, sent);
    }
    if (place.group !== undefined) {
      // Each line moves the mark of every member to its id. As the ids rise, it ends at the last
      // line, and the groups start out read by everyone.
      store.run('update group_members set read_up_to = ? where chat_group = ?', id, place.group);
    }
  }
  // Overwrites the `now` that `addMember` has set, in every row of the table.
  store.run('update group_members set seen_until = 0');
  // One row for each topic, each dated a day ago, whatever the age of Marel's messages above.
  for (const topic of ['hello', 'pilu', 'diamonds', 'rules', 'sapphires', 'e-mail', 'terms']) {
    store.insert('marel_told', { player: visitor, topic, told: now - DAY });
  }
}
