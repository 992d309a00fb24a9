/** What guests of a room chat talk about: they take turns. Nobody says more than fits over a head. */
export const TALKS: readonly (readonly string[])[] = [
  ['Who wants apple cake?', 'Me!', 'Is there cream?', 'There is a spoon. That is a beginning.'],
  ['I have counted the books here.', 'How many?', '31. One of them is a box.', 'What is in the box?', 'A book 😄'],
  ['Shall we all stand on the rug?', 'Why?', 'Because it is an island.', 'Then I am the lighthouse.'],
  ["My socks don't match today.", 'Do they know?', "I haven't told them."],
  ['What would you take to the moon?', 'A blanket.', 'A biscuit. And a second biscuit.', 'My cat. She is curious.'],
  ['I can stand on one leg.', 'For how long?', 'It is over now.', 'That was very good!'],
  ['Does it smell of paint here?', 'That is me. I have painted a door.', 'Which colour?', 'Yellow. And my elbow.'],
  ['Who has the best hat?', 'You have two.', 'One is for rain.', 'And the other one is for cake?'],
  ['I am learning a song.', 'Sing it!', 'La.', 'And then?', 'The rest comes on Thursday.'],
  ['Is that plant new?', 'No, it is just awake now.', 'Good morning, plant 🌱'],
  ['We could build a pillow fort.', "I'll be the wall.", "I'll be the guard who sleeps."],
  ['What is your favourite number?', '8. It looks like a snowman.', 'Mine is 11. Two friends.'],
  ['There is a draught.', 'That is the window telling a story.', 'Then it needs a scarf.'],
  ["Let's play: I see something blue.", 'The lamp?', 'No.', 'My shoes?', 'Yes! Your turn.'],
  ['I had soup today. With letters.', 'What did it say?', 'SPOON. It was very clear.'],
  ['Where do you put your Fenby at night?', 'It puts me to bed.', 'Mine snores like a kettle.'],
];

/** To whoever comes in. */
export const WELCOMES = [
  'Hi $NAME$! 👋',
  'Hello $NAME$, come in!',
  'Hey $NAME$! There is room on the rug.',
  'Hi $NAME$! We were just talking about cake.',
];

/** What friends say when they drop in, and what they talk of while they are the only guest. */
export const HELLOS = ['Hi! I was just passing by.', 'Hello! May I come in?', 'Hey! I saw that your door is open 🙂'];
export const ON_A_VISIT = [
  'I like your room. It looks like you.',
  'Is the floor new? It sounds nice.',
  'Where do you sit when you read?',
  'I would put a lamp there. Or a cake.',
  'Your walls are friendly.',
  'Can I stand here for a bit? It is a good spot.',
  'What will you put in here next?',
  'I have to tell my cat about this room.',
];

/** What was written decides; the first that fits. Everything else is answered as in a chat between two. */
export const ABOUT_ROOMS: readonly (readonly [words: RegExp, answers: readonly string[]])[] = [
  [/\b(?:cake|hungry|food|eat)\b/i, ['There is always cake somewhere 🍰', 'I have half a biscuit. Here!']],
  [
    /\b(?:nice|cool|love|like|pretty|cosy|cozy|beautiful)\b.*\b(?:room|sofa|rug|lamp|here|house)\b/i,
    ['Thank you! Take a seat 🙂', 'Yes, it is good here.', 'I like it here, too.'],
  ],
  [/\b(?:where|which shop)\b.*\b(?:get|buy|from)\b/i, ['From the furniture shop, I think.', 'I found it in the shop.']],
];

/** Whoever writes of something sad hears this, before anything else. */
export const COMFORT_ALOUD = [
  'I am sorry. Is there a grown-up you can tell?',
  'That sounds hard. Please tell somebody you trust.',
];

/** Where nothing else fits. */
export const SMALL_TALK = [
  'Ha, yes!',
  'I think so too.',
  'Oh, really?',
  'Tell us more 🙂',
  'Good idea.',
  '😄',
  'Same here!',
];
