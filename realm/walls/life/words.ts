/** Below a poll, a look, a question, a picture, or anything else. */
export const REPLIES = {
  poll: [
    'That was hard to choose!',
    'I have voted. I would take all of them, really.',
    'Good question! I am curious who wins.',
  ],
  look: [
    'The shoes! I want those shoes.',
    'That suits you so well.',
    'I would never have put these together. Now I want to.',
    'You look like the best day of the week.',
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
