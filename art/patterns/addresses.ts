/*
 * Gives each background pattern its number and makes a picture of it under the address that
 * belongs to that number. `PATTERNS` holds finished patterns, either imported or made here by
 * `plain` from one colour, and `patternPictures` is derived from it, so a new entry there gets its
 * picture without further work. Since accounts carry the numbers, giving an existing number to
 * another pattern changes what players see who chose it. The order of the lines has no meaning,
 * only the keys have.
 */
import { backgroundPatternPicture } from '../../contract/backgroundPatterns.ts';
import type { Pictures } from '../picture.ts';
import { apples } from './apples.ts';
import { argyle } from './argyle.ts';
import { butterflies } from './butterflies.ts';
import { buttons } from './buttons.ts';
import { cats } from './cats.ts';
import { cherries } from './cherries.ts';
import { clouds } from './clouds.ts';
import { commercial } from './commercial.ts';
import { cupcakes } from './cupcakes.ts';
import { fish } from './fish.ts';
import { flowers } from './flowers.ts';
import { footballs } from './footballs.ts';
import { foxes } from './foxes.ts';
import { gingham } from './gingham.ts';
import { hearts } from './hearts.ts';
import { kites } from './kites.ts';
import { leaves } from './leaves.ts';
import { lips } from './lips.ts';
import { moons } from './moons.ts';
import { moustaches } from './moustaches.ts';
import { mushrooms } from './mushrooms.ts';
import { music } from './music.ts';
import { paws } from './paws.ts';
import { pencils } from './pencils.ts';
import { planets } from './planets.ts';
import { polka } from './polka.ts';
import { rainbows } from './rainbows.ts';
import { skulls } from './skulls.ts';
import { snowflakes } from './snowflakes.ts';
import { spools } from './spools.ts';
import { sprigs } from './sprigs.ts';
import { stars } from './stars.ts';
import { strawberries } from './strawberries.ts';
import { stripes } from './stripes.ts';
import { summits } from './summits.ts';
import { thunder } from './thunder.ts';
import { waves } from './waves.ts';
import { zigzag } from './zigzag.ts';
import { plain } from './plain.ts';
import type { Pattern } from './pattern.ts';

/** The patterns by their number: what a player chooses and the account carries. */
export const PATTERNS: Record<number, Pattern> = {
  0: plain('#A9D9D2'),
  1: stripes,
  2: moustaches,
  3: lips,
  4: skulls,
  5: polka,
  6: thunder,
  7: cats,
  8: cupcakes,
  9: commercial,
  10: plain('#F7D08A'),
  11: plain('#F3C0A8'),
  12: plain('#D8C3E6'),
  13: plain('#BFD7A6'),
  14: plain('#EBB3BF'),
  15: plain('#AFC8E4'),
  16: plain('#F0E2C6'),
  17: summits,
  18: sprigs,
  19: stars,
  20: hearts,
  21: kites,
  22: moons,
  23: clouds,
  24: paws,
  25: plain('#4FA39B'),
  26: plain('#E8846A'),
  27: plain('#9A78BC'),
  28: plain('#5D6CA6'),
  29: foxes,
  30: leaves,
  31: mushrooms,
  32: apples,
  33: strawberries,
  34: cherries,
  35: flowers,
  36: snowflakes,
  37: waves,
  38: fish,
  39: butterflies,
  40: rainbows,
  41: music,
  42: gingham,
  43: argyle,
  44: zigzag,
  45: buttons,
  46: spools,
  47: pencils,
  48: planets,
  49: footballs,
};

/**
 * `Object.entries` turns the keys into strings, so `Number` makes '17' into 17 again before the
 * address is built. The addresses have to differ from each other, because `Object.fromEntries`
 * keeps only the last of two equal keys. The art already exists when this map is made, and `draw`
 * merely hands it over.
 */
export const patternPictures: Pictures = Object.fromEntries(
  Object.entries(PATTERNS).map(([number, { width, height, art }]) => [
    backgroundPatternPicture(Number(number)),
    { width, height, draw: () => art },
  ]),
);
