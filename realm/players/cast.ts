/*
 * Lists the characters that moveIn turns into accounts, one after the other. The order counts: a
 * role's place sets the age of its account, its friends, its pattern and how far it is into its
 * level, and furnishFirst picks first words and photos by place, too. Pocket Owl at place 1, for
 * example, joins one day before now with pattern 11 and 14% of the way from level 14 to 15. A role
 * put in the middle therefore shifts all who follow.
 */
import type { CommercialRecord } from '../../contract/accounts.ts';
import { AccountType } from '../../contract/codes/accounts.ts';
import { AvatarGender } from '../../contract/codes/items.ts';
import type { AccountRow } from '../accounts/accounts.ts';

const { GIRL, BOY } = AvatarGender;

/** Name, gender, level and age, and what is special about somebody. */
type Role = [name: string, gender: 1 | 2, level: number, age: number, special?: Partial<AccountRow>];

/**
 * Goes into the last role as JSON text, since the account row holds it as a string. That role
 * still needs a gender although hideGender is set, because moveIn picks the clothes by it. Special
 * values are spread last over the account, so they win over the computed ones.
 */
const museum: CommercialRecord = {
  buttonOneText: 'Look at the shop',
  buttonOneAction: { cmd: 'to_shop' },
  buttonTwoText: 'Word of the day',
  buttonTwoAction: { cmd: 'open_scheduled_overlay', id: 1 },
  hideGender: true,
};

/** Everybody who lives here from the beginning. The first one is who a visitor is invited to be. */
export const CAST: Role[] = [
  ['Teal Fox', GIRL, 12, 11, { sapphires: 30 }],
  ['Pocket Owl', BOY, 14, 12],
  ['Lemon Sock', GIRL, 3, 9],
  ['Zigzag', BOY, 27, 13],
  ['Marble Bee', GIRL, 41, 13],
  ['Paper Fish', BOY, 8, 10],
  ['Plum Comet', GIRL, 19, 12],
  ['Velvet Frog', BOY, 5, 9],
  ['Cotton Cloud', GIRL, 33, 14],
  ['Mint Robot', BOY, 22, 11],
  ['Ginger Moth', GIRL, 1, 8, { lite: 1 }],
  ['Sunday Hat', BOY, 16, 12],
  ['Thread Cat', GIRL, 48, 14, { star: 'd' }],
  ['Snow Pear', BOY, 2, 8, { lite: 1 }],
  ['Inky Otter', GIRL, 11, 10],
  ['Tin Parrot', BOY, 36, 13],
  ['Honey Spoon', GIRL, 7, 9],
  ['Quiet Drum', BOY, 13, 11],
  ['Berry Boots', GIRL, 24, 12],
  ['Moss Knight', BOY, 61, 14],
  ['Star Noodle', GIRL, 9, 10],
  ['Rusty Kite', BOY, 17, 11],
  ['Poppy Seed 7', GIRL, 4, 9],
  ['Cloud Painter', BOY, 29, 13, { star: 'sma' }],
  ['Jelly Lamp', GIRL, 20, 12],
  ['Badger Bus', BOY, 6, 8],
  ['Silk Pirate', GIRL, 72, 14],
  ['Domino Duck', BOY, 10, 10],
  ['Waffle Wind', GIRL, 38, 13],
  ['Moon Pocket', BOY, 1, 9],
  ['Coral Scarf', GIRL, 15, 11, { star: 'fg' }],
  ['Acorn Pilot', BOY, 44, 14],
  ['Fern Whistle', GIRL, 100, 14],
  ['Biscuit Bear', BOY, 3, 8, { lite: 1 }],
  ['Violet Ant', GIRL, 26, 12],
  ['Sandy Socks', BOY, 18, 11],
  ['Ribbon Seal', GIRL, 53, 13],
  ['Toast Dragon', BOY, 21, 12],
  ['Pebble Song', GIRL, 2, 8],
  ['Olive Rocket', BOY, 31, 13],
  ['Team Bobbin', GIRL, 50, 34, { type: AccountType.EMPLOYEE }],
  ['Mod Pincushion', BOY, 45, 29, { type: AccountType.MODERATOR }],
  ['Yarn Library', GIRL, 25, 40, { type: AccountType.PARTNER }],
  ['Parent Willow', GIRL, 1, 38, { type: AccountType.PARENT }],
  ['Button Museum', BOY, 1, 50, { type: AccountType.COMMERCIAL, commercial: JSON.stringify(museum) }],
];
