import { type Outfit, POSE_IDS } from '../../contract/avatarString.ts';
import { AvatarGender } from '../../contract/codes/items.ts';
import { RNG } from '../../contract/RNG.ts';
import type { Weave } from '../base/cloths.ts';
import { type Colour, distance } from '../base/colours.ts';
import { itemOf, RUNS } from '../catalogue.ts';
import type { Gender } from '../figure/measures.ts';
import { dresses } from '../garments/dresses/index.ts';
import type { Design } from '../garments/garment.ts';
import { HAIR_COLOURS } from '../garments/hair/colours.ts';
import { hair } from '../garments/hair/index.ts';
import { hats } from '../garments/hats/index.ts';
import { pants } from '../garments/pants/index.ts';
import { scarves } from '../garments/scarves/index.ts';
import { shoes } from '../garments/shoes/index.ts';
import { skirts } from '../garments/skirts/index.ts';
import { tops } from '../garments/tops/index.ts';
import { BODIES, EYES } from './fixed.ts';
import type { Item } from './item.ts';

type Category = Item['category'];
type Entry = Item & { id: number };

/** Legs look best in these below a bright top. */
const QUIET: Colour[] = ['#2E5E8C', '#3A3358', '#4A4E86', '#1F7A78'];

/** Hair that goes with each skin, by the number of its colour: dark skins have dark hair, light ones any natural one. */
const HAIR_BY_SKIN = [9, 9, 6, 4, 3];

/** Most boys wear their hair like this. */
const SHORT_HAIR: Design[] = (
  ['afro', 'crop', 'quiff', 'curtains', 'coilTop', 'twists', 'fauxHawk', 'buzz', 'shag', 'turban'] as const
).map((name) => hair.designs[name]);

/** These have a pattern whatever they are sewn from. */
const PATTERNED: Design[] = [
  tops.designs.breton,
  tops.designs.flannel,
  tops.designs.foxJumper,
  pants.designs.patched,
  pants.designs.leggings,
  skirts.designs.pleats,
  skirts.designs.tiers,
  dresses.designs.jumperDress,
  dresses.designs.pinafore,
  dresses.designs.kerchief,
  hats.designs.bucket,
  hats.designs.headwrap,
  scarves.designs.scarf,
  scarves.designs.sash,
  scarves.designs.neckerchief,
];
const PLAIN_WEAVES: (Weave | undefined)[] = [undefined, 'knit', 'denim', 'cord'];

/** Trouser legs are worn inside. */
const TALL_BOOTS = [shoes.designs.wellies, shoes.designs.snowBoots];

/** One in so many wears it; nobody wears more than two of these. */
const EXTRAS: [category: Category, rarity: number][] = [
  ['JACKETS', 3],
  ['BELTS_SCARFS', 8],
  ['JEWELRY', 9],
  ['BAGS', 6],
  ['GLASSES', 7],
  ['HATS', 5],
  ['STUFF', 14],
];

const MOST_EXTRAS = 2;

/** Colours that are no further apart go together. */
const RELATED = 60;

/** What lies over what. Eyes and body come first. */
const WEARING_ORDER: Category[] = [
  'SHOES',
  'PANTS',
  'TOPS',
  'SKIRTS',
  'DRESSES',
  'JACKETS',
  'BELTS_SCARFS',
  'JEWELRY',
  'BAGS',
  'HAIR',
  'GLASSES',
  'HATS',
  'STUFF',
];
const ABOVE_LEGS = WEARING_ORDER.indexOf('DRESSES') + 0.5;

const shelves = new Map<string, Entry[]>();
for (const { category, gender, ids } of RUNS) {
  for (const wearer of gender === 'both' ? ['girl', 'boy'] : [gender]) {
    const name = `${wearer} ${category}`;
    const shelf = shelves.get(name) ?? [];
    shelves.set(name, shelf);
    for (const id of ids) shelf.push({ id, ...itemOf(id)! });
  }
}

const isPatterned = ({ draw, cloth }: Entry): boolean =>
  PATTERNED.includes(draw) || !PLAIN_WEAVES.includes(cloth.weave);

/**
 * Dresses somebody for a day: one piece that they like, and others in its colours, of all of them one with a pattern at
 * most. The same seed, the same clothes.
 */
export function outfitOf(gender: Gender, seed: number): Outfit {
  const draws = new RNG(seed);
  draws.nextInt(); // neighbouring seeds begin with neighbouring numbers
  draws.nextInt();
  const happens = (rarity: number) => draws.nextRange(0, rarity) === 0;
  const pick = <T>(from: readonly T[]): T => from[draws.nextRange(0, from.length)]!;
  const shelf = (category: Category) => shelves.get(`${gender} ${category}`)!;

  const wearsDress = gender === 'girl' && happens(4);
  const favourite = pick(shelf(wearsDress ? 'DRESSES' : 'TOPS'));
  const worn = [favourite];
  const add = (category: Category, colour: Colour, suits: (entry: Entry) => boolean = () => true) => {
    const isPlainWanted = worn.some(isPatterned);
    const suitable = shelf(category).filter((entry) => suits(entry) && !(isPlainWanted && isPatterned(entry)));
    const related = suitable.filter(({ cloth }) => distance(cloth.main, colour) < RELATED);
    worn.push(pick(related.length ? related : suitable));
  };

  const skin = draws.nextRange(0, BODIES[gender].length);
  const hairColour = pick(happens(9) ? HAIR_COLOURS : HAIR_COLOURS.slice(0, HAIR_BY_SKIN[skin])).main;
  const isShort = gender === 'boy' && !happens(5);
  add('HAIR', hairColour, ({ draw }) => !isShort || SHORT_HAIR.includes(draw));

  const accents = [favourite.cloth.second, favourite.cloth.thread];
  if (!wearsDress) {
    const contrast = (colour: Colour) => distance(colour, favourite.cloth.main);
    const [, ...others] = QUIET.toSorted((a, b) => contrast(a) - contrast(b));
    if (gender === 'girl' && happens(4)) add('SKIRTS', pick(accents));
    else add('PANTS', pick(others));
  }
  add('SHOES', pick(accents));
  const extras = EXTRAS.filter(([, rarity]) => happens(rarity)).slice(0, MOST_EXTRAS);
  for (const [category] of extras) add(category, pick(accents));

  const place = ({ category, draw }: Entry) =>
    TALL_BOOTS.includes(draw) ? ABOVE_LEGS : WEARING_ORDER.indexOf(category);
  return {
    gender: gender === 'girl' ? AvatarGender.GIRL : AvatarGender.BOY,
    poseId: draws.nextRange(POSE_IDS.first, POSE_IDS.last + 1),
    itemIds: [
      pick(EYES[gender]),
      BODIES[gender][skin]!,
      ...worn.toSorted((a, b) => place(a) - place(b)).map(({ id }) => id),
    ],
  };
}
