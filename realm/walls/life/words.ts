/** What the realm's own players write when they feel like it. */
export const LATER_POSTS: readonly string[] = [
  'I am looking for somebody to count birds with. I have two good chairs. #birds',
  "My Fenby has learned a new word. It is a secret word, so I can't write it here.",
  'What was the best thing about your day? Mine was a puddle.',
  'If you find a needle in the grass: it is mine. If it finds you: sorry.',
  'I have sewn a pocket onto my pillow. Now my dreams have somewhere to go. #sewing',
  'Riddle: What gets bigger the more you take away from it? #riddle',
  'Today I am only wearing things that start with S. Socks. Scarf. Smile.',
  'Does anybody have a spare shoelace? The kite has grown. #kites',
  'I painted my door yellow, and three bees have already knocked.',
  'Who else likes the crunchy end of the bread?',
  'I have made a list of all good sounds. Number one: a zip. What is yours?',
  'The wind has taken my hat for a walk. It promised to be back by six. #hatclub',
  'Shall we all wear something green tomorrow?',
  'I finished a whole book today. Now I miss everybody in it. #books',
  'A friend is somebody who tells you that there is jam on your nose.',
  "My room is so tidy that I can't find anything.",
  'I tried to draw a horse. It is a very good table now. #art',
  "News from the kitchen: you can't toast soup. #pancakes",
  'Is it all right to name a cloud? I have named one Susan.',
  'I have a new button and it fits nothing I own. So I will sew something around it. #buttons',
];

/** Below a poll, a question, a picture, or anything else. */
export const REPLIES = {
  poll: [
    'That was hard to choose!',
    'I have voted. I would take all of them, really.',
    'Good question! I am curious who wins.',
  ],
  question: [
    'Good question. I will think about it until tomorrow.',
    "I don't know, but I want to know it now, too.",
    'Yes! Or no. Let me ask my Fenby.',
    'I have wondered about that as well.',
  ],
  picture: [
    'The colours are lovely.',
    'I have looked at it three times now.',
    'Oh, how nice! Did you make that?',
    'That would look great on my wall.',
  ],
  words: [
    'That made me smile.',
    'Same here!',
    'Tell us more when you have time.',
    'I like how you say that.',
    'This should be on a pillow.',
    'Nice to read something from you!',
  ],
  /** From players in Tesku Lite. */
  emoji: ['💚', '👏👏', '😄', '🎉', '🧡'],
} as const;
