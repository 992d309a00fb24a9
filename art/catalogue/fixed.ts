import { SKINS } from '../figure/body.ts';
import { wear, type Worn } from '../figure/figure.ts';
import { lashes } from '../figure/lashes.ts';
import type { Gender } from '../figure/measures.ts';
import { eyes } from '../garments/eyes/index.ts';
import { HAIR_COLOURS } from '../garments/hair/colours.ts';
import { hair } from '../garments/hair/index.ts';
import { PALETTES } from '../garments/palettes.ts';
import { pants } from '../garments/pants/index.ts';
import { tops } from '../garments/tops/index.ts';
import { shirtAndShorts, undershirt, undershorts } from '../garments/underwear.ts';
import { bodyOf } from './bodies.ts';
import { guideItems, GUIDES } from './guides.ts';
import type { Item } from './item.ts';
import { STARTER_CLOTHES } from './starters.ts';

type Fixed = [id: number, item: Item];

const [plain] = PALETTES;

/** Ids of bodies, in the order of their skins, and of eyes, in the order of their designs. */
export const BODIES = { girl: [6, 1, 7, 8, 12], boy: [13, 14, 2, 16, 17] } as const;
export const EYES = { girl: [3, 18, 19, 20, 21, 22], boy: [815, 816, 817, 818, 819, 820] } as const;

const bodiesOf = (gender: Gender): Fixed[] => SKINS.map((skin, i) => [BODIES[gender][i]!, bodyOf(gender, skin)]);

const worn = (id: number, gender: Item['gender'], item: Worn): Fixed => [id, { gender, ...item }];

const eyesOf = (gender: Gender): Fixed[] =>
  Object.keys(eyes.designs).map((name, i) => worn(EYES[gender][i]!, gender, wear(eyes, name as 'night', plain)));

/** First ids of the clothes that newcomers choose from. */
const STARTERS = { girl: 30, boy: 80 };

const startersOf = (gender: Gender): Fixed[] =>
  STARTER_CLOTHES[gender].map((item, i) => worn(STARTERS[gender] + i, gender, item));

const forNewcomers: Fixed[] = [
  ...bodiesOf('girl'),
  ...bodiesOf('boy'),
  ...eyesOf('girl'),
  ...eyesOf('boy'),
  worn(15, 'girl', wear(hair, 'bob', HAIR_COLOURS[0]!)),
  worn(455, 'boy', wear(hair, 'crop', HAIR_COLOURS[1]!)),
  ...startersOf('girl'),
  ...startersOf('boy'),
];

/** What newcomers choose from, in the order in which they see it. */
export const STARTER_IDS: readonly number[] = forNewcomers.map(([id]) => id);

/** Items that client and realm know by their ids. */
export const FIXED: ReadonlyMap<number, Item> = new Map([
  ...forNewcomers,
  worn(2864, 'girl', wear(hair, 'ponytail', HAIR_COLOURS[1]!)), // leaves the neck free, where others show their clothes
  [4, { category: 'EYE_MAKEUP', gender: 'girl', flags: 0, draw: lashes, cloth: plain }],
  [5, { category: 'EYE_MAKEUP', gender: 'boy', flags: 0, draw: lashes, cloth: plain }],
  [9, { category: 'PANTS', gender: 'girl', flags: pants.flags, draw: undershorts, cloth: plain }],
  [10, { category: 'TOPS', gender: 'girl', flags: tops.flags, draw: undershirt, cloth: plain }],
  [11, { category: 'PANTS', gender: 'boy', flags: pants.flags, draw: shirtAndShorts, cloth: plain }],
  ...GUIDES.flatMap(guideItems),
]);
