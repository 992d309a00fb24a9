/*
 * Holds the phrases of the realm's own players and the patterns that choose among them. For a
 * private answer, wordsFor takes ANSWERS by message type, EMOJI for emoji alone, or the first
 * match in TO_WORDS, with the TEXT answers as the last resort; inKind may then replace that
 * choice. Order in TO_WORDS therefore matters: "Hi, how are you?" fits the greeting pattern first,
 * because no more than 20 characters follow the "Hi". The function fresh prefers phrases missing
 * from the last 40 messages to the same receiver or group, so longer lists repeat less.
 */
import { ChatMessageType } from '../../../contract/codes/chat.ts';

/**
 * The types used as keys in ANSWERS also decide who gets an answer at all: answerMessages marks a
 * message of another type as read but says nothing to it. The PILU phrases are for when no
 * creature could be sent back, and the LOOK phrases for when chance chose words.
 */
const { TEXT, IMAGE, LOOK, PILU, GIFT, USERVIDEO, FRIEND_ACCEPTED } = ChatMessageType;

/** What the realm's own players say to whom has written, by what was written. Words can mean anything: see below. */
export const ANSWERS: Partial<Record<ChatMessageType, string[]>> = {
  [TEXT]: [
    'Oh, I see.',
    'Wait, I have to think about that.',
    'I think so too.',
    "I didn't know that.",
    'Tell me more 🙂',
    'OK! I am just drawing. A fox with a hat.',
    'Good to know. I am in my room, moving chairs.',
    'Hmm, yes.',
    'That is interesting.',
    'OK. I tell my cat, too.',
  ],
  [IMAGE]: [
    'Wow, did you make this?',
    'I like the colours.',
    'That is a good one. Can I show you one of mine tomorrow?',
    'Ha, look at the corner! 😄',
  ],
  [LOOK]: [
    'The shoes! I want those shoes.',
    'That looks really good on you.',
    'I would never have thought of that. Nice.',
  ],
  [USERVIDEO]: ['I have watched it twice 😄', 'How did you do the middle part?', 'That was short and good.'],
  [FRIEND_ACCEPTED]: ['Hi! Nice to meet you 🙂', 'Hello, new friend! What do you like to do here?', 'Yay 🎉 Hi!'],
  [GIFT]: [
    'For me? Thank you! I have put it on at once 😊',
    'Oh! Thank you. How did you know my size?',
    'Thank you so much! I will wear it on Sunday.',
    'That is so nice of you. It still smells of paper 🎁',
    'Thank you! My cat has got the ribbon.',
  ],
  [PILU]: ['Thank you! Mine are all asleep, or you would get one back.', 'Aww, it has such small feet.'],
};

/** Whoever writes this gets comfort, from everybody and before anything else. */
export const WORRIES =
  /\b(?:sad|cry(?:ing)?|died|dead|scared|afraid|hurts?|lonely|bull(?:y|ied|ying)|mean to me|hate|sick|ill|help me)\b/i;
export const COMFORT = [
  'Oh no, I am sorry. Is there a grown-up you can talk to?',
  'That sounds hard. It is not your fault. Please tell somebody you trust.',
  'I am sorry. A hug from here. Maybe a grown-up can help?',
];
export const COMFORT_IN_EMOJI = ['🤗❤️', '❤️', '🤗'];

/** What was written decides; the first that fits. */
export const TO_WORDS: [words: RegExp, answers: string[]][] = [
  [
    /^\W*(?:hi|hey|hello|hallo|good morning)\b.{0,20}$/i,
    ['Hi! 🙂', 'Hey! Nice to read you.', 'Hello hello', 'Hi you!'],
  ],
  [/\bhow are you\b/i, ['I am fine, thank you 🙂 And you?', 'Good! I had pancakes. And you?']],
  [
    /\b(?:what are you doing|what's up|wyd)\b/i,
    ['I am drawing a map. And you?', 'I am putting my chairs in a circle. And you?', 'Nothing much. It is nice.'],
  ],
  [/\bthank(?:s| you)\b/i, ['No problem 🙂', "You're welcome!", 'Any time.']],
  [/\b(?:bye|good night|see you|cu)\b/i, ['Bye! 👋', 'See you!', 'Sleep well 🌙']],
  [
    /\b(?:what|which|who|where|when|why|how)\b.*\?/i,
    ["Good question. I don't know yet.", 'Hmm. What would you say?', 'I have to think. Ask me again tomorrow 🙂'],
  ],
  [
    /\?/,
    [
      'I think yes.',
      'Maybe! Let me think.',
      "I'm not sure. What do you think?",
      'Yes 🙂',
      'Not today, but maybe tomorrow.',
    ],
  ],
];

/** Players in Tesku Lite write like this, and so does everybody to somebody who writes with emoji alone. */
export const EMOJI = ['😄👍', '🦊❤️', '😂😂', '🌈✨', '🐸🎩', '👋🙂', '🍕😋', '🎈🎉'];

/** What friends begin with. */
export const FIRST_WORDS = [
  'Hi! I have moved my sofa to the window. Now I can see the hills.',
  'What do you think: orange socks with a green skirt?',
  "I have found a button under my carpet. It isn't mine 😄",
  'It is raining here, so I am sorting my wardrobe.',
  'Do you know a good name for a Fenby that only sleeps?',
  'Today we baked bread at school. Mine looks like a shoe.',
  'I have a new hat. It is a bit too big, and I like it.',
  'My sister says that a cloud can be a whale. I saw it too 🐋',
  'Which colour would you paint a door?',
  'I can whistle now! Only one note, but a good one.',
  'There was a bee in our kitchen. It liked the jam.',
  'I am reading a book about lighthouses. Would you live in one?',
  'We have a new plant. I call it Kevin 🌱',
  'I wanted to draw a horse. It is a very nice table now.',
  'What is the best sandwich? I need it for a list.',
  'My pencil is so short that I have to hold it with two fingers.',
  'Guess what I have found in my winter coat. A biscuit!',
  'I have counted the stairs at home: 43. And you?',
  'Today I was the goalkeeper. The ball was faster 😄',
  'If you had a shop, what would it sell?',
  'Our cat sits on my homework. Now it is warm homework.',
  'I have learnt to say hello in Finnish: moi!',
  'Do you like thunder? I do, when I am inside.',
  'I am making a map of our garden. The snails get a street.',
];

/** What members of a group say to each other. */
export const IN_GROUPS = [
  'Count me in 🙂',
  'I can bring the paper hats.',
  'Good idea!',
  'Sunday is fine for me.',
  "I can't on Friday, but go on without me.",
  'Who has the list?',
  'Ha 😄',
  "I'll ask my cat.",
];
