import { RNG } from '../../contract/RNG.ts';
import { WEAVE_NAMES } from '../base/cloths.ts';
import { type Colour, dark, light, turned } from '../base/colours.ts';
import { ALTERABLE, type Category } from '../garments/category.ts';
import type { GarmentCloth } from '../garments/garment.ts';
import { COVERED, HAIR_COLOURS } from '../garments/hair/colours.ts';
import { MOTIFS, type Motif } from '../garments/motifs.ts';
import { PALETTES } from '../garments/palettes.ts';
import { clearOfSkin } from './clearOfSkin.ts';
import type { Item } from './item.ts';

/** What all colours of an offer share, and how the next colour looks. */
export interface Pattern extends Omit<Item, 'cloth' | 'gender'> {
  /** By the name that the design has on its shelf. */
  design: string;
  /** How many colours of it there can be. */
  colours: number;
  clothOf: (id: number) => GarmentCloth;
}

/**
 * Designs, weaves and motifs that came when children owned items already, each with the first id that may have it.
 * What lies before stays what it is.
 */
const SINCE: Record<string, number> = { posy: 21_000 };

/** Designs that only girls are offered. */
const FOR_GIRLS = [
  'puffBlouse',
  'frillVest',
  'maryJanes',
  'wedges',
  'sideBraid',
  'plaits',
  'puffs',
  'buns',
  'ringlets',
  'hijab',
  'flowerWreath',
];

/** Designs that have their own colours, whatever the cloth. */
const ONE_COLOUR = ['cinema', 'henna', 'rainbowContacts'];

const MOTIF_NAMES = Object.keys(MOTIFS) as Motif[];

/** How a dye comes out: as it should, pale, deep, or a little to either side in the rainbow. */
const DYES: ((colour: Colour) => Colour)[] = [
  (colour) => colour,
  (colour) => light(colour, 0.22),
  (colour) => dark(colour, 0.2),
  (colour) => turned(colour, 7),
  (colour) => turned(colour, -16),
];

const pick = <T>(draws: RNG, from: readonly T[]): T => from[draws.nextRange(0, from.length)]!;

/** Draws what is offered from a shelf under an id and those behind it. The order of the draws gives ids their meaning. */
export function drawPattern(first: number, shelf: Category, gender: Item['gender']): Pattern {
  const draws = new RNG(first);
  draws.nextInt(); // neighbouring seeds begin with neighbouring numbers
  draws.nextInt();
  const isKnown = (name: string) => (SINCE[name] ?? 0) <= first;
  const names = Object.keys(shelf.designs).filter((name) => gender === 'girl' || !FOR_GIRLS.includes(name));
  const name = pick(draws, names.filter(isKnown));
  const weaves = WEAVE_NAMES.filter(isKnown);
  // Half of all clothes are plain, so that there is always something that goes with the others.
  const weave = pick(draws, [...weaves, ...weaves.map(() => undefined)]);
  const altered = ALTERABLE.includes(shelf.name) && draws.nextRange(0, 2) === 1;
  const isTrimSwapped = draws.nextRange(0, 2) === 1;
  const motif = pick(draws, MOTIF_NAMES.filter(isKnown));
  const dye = pick(draws, DYES);

  const palettes = shelf.name === 'HAIR' && !COVERED.includes(name) ? HAIR_COLOURS : PALETTES;
  return {
    design: name,
    category: shelf.name,
    flags: shelf.flags | (shelf.flagsOf?.[name] ?? 0),
    draw: shelf.designs[name]!,
    altered,
    colours: ONE_COLOUR.includes(name) ? 1 : palettes.length,
    clothOf: (id) => {
      const { main, second, thread } = palettes[(id * 5) % palettes.length]!; // neighbours never look alike
      return clearOfSkin(shelf.name, {
        main: dye(main),
        second: isTrimSwapped ? thread : second,
        thread: isTrimSwapped ? second : thread,
        weave,
        motif: !weave || weave === 'knit' ? motif : undefined,
      });
    },
  };
}
