import type { FURNISHED } from './index.ts';

/** Who lives in which of the furnished rooms, and in which of its colours. All others have never saved theirs. */
export const HOMES: Record<keyof typeof FURNISHED, readonly (readonly [name: string, colours: number])[]> = {
  bathhouse: [
    ['Paper Fish', 0],
    ['Domino Duck', 1],
    ['Inky Otter', 2],
  ],
  beachHut: [
    ['Silk Pirate', 0],
    ['Coral Scarf', 1],
    ['Ribbon Seal', 2],
  ],
  catCottage: [
    ['Thread Cat', 0],
    ['Sandy Socks', 2],
  ],
  forestDen: [
    ['Moss Knight', 0],
    ['Acorn Pilot', 1],
    ['Velvet Frog', 2],
  ],
  kitchen: [
    ['Honey Spoon', 0],
    ['Star Noodle', 1],
  ],
  melonBar: [
    ['Berry Boots', 0],
    ['Zigzag', 1],
  ],
  musicRoom: [
    ['Quiet Drum', 0],
    ['Fern Whistle', 1],
    ['Tin Parrot', 3],
  ],
  playroom: [
    ['Toast Dragon', 0],
    ['Badger Bus', 1],
  ],
  readingRoom: [
    ['Pocket Owl', 0],
    ['Yarn Library', 2],
    ['Jelly Lamp', 3],
  ],
  rocketRoom: [
    ['Olive Rocket', 0],
    ['Mint Robot', 1],
    ['Plum Comet', 2],
  ],
  sewingRoom: [
    ['Team Bobbin', 0],
    ['Mod Pincushion', 1],
    ['Cloud Painter', 2],
  ],
  sleepover: [
    ['Cotton Cloud', 0],
    ['Rusty Kite', 2],
  ],
  teaSalon: [
    ['Waffle Wind', 0],
    ['Sunday Hat', 1],
  ],
  winterCabin: [
    ['Violet Ant', 0],
    ['Biscuit Bear', 1],
  ],
  winterGarden: [
    ['Marble Bee', 0],
    ['Poppy Seed 7', 1],
  ],
};
