import type { FirstPost } from './firstPosts.ts';

/** Newest first. */
export const FIRST_ROOMS: FirstPost[] = [
  {
    by: 'Pocket Owl',
    ago: 0.6,
    showsRoom: true,
    text: 'The new shelf is up! Now the books stand in a row, and I know where the biscuits are. Come and read with me. #myroom',
    comments: [
      ['Sandy Socks', 'Is the rocking chair free on Sunday?'],
      ['Pocket Owl', 'Yes! The bear moves over.'],
    ],
  },
  {
    by: 'Violet Ant',
    ago: 3.6,
    forFriends: true,
    showsRoom: true,
    text: 'It always snows behind my windows, and it is always warm in front of them. I have six cups. Who wants one?',
    comments: [['Fern Whistle', 'Me, please. The one with the crack is fine.']],
  },
  {
    by: 'Acorn Pilot',
    ago: 6.2,
    showsRoom: true,
    text: 'I live in a forest now. The pumpkins came first, and then they asked for a tent. #myroom',
    sharedBy: ['Waffle Wind'],
    comments: [['Velvet Frog', 'Mine is a forest as well! Shall we plant a path between them?']],
  },
  {
    by: 'Olive Rocket',
    ago: 12,
    showsRoom: true,
    text: 'Mission control is ready. We only have to find out which button is the lamp. #myroom',
    comments: [['Plum Comet', 'The big one. Never press the small one next to it.']],
  },
  {
    by: 'Sunday Hat',
    ago: 21,
    forFriends: true,
    showsRoom: true,
    text: 'Tea is at four. Or at five, when the cake takes longer. The door is open in both cases.',
    comments: [['Paper Fish', 'I come at four and wait for the cake.']],
  },
];
