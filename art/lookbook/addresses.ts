/*
 * Gathers the pictures of the look book under their addresses: backgrounds, covers, ribbon and new
 * page. The number of a look leads through the first table to a function, which runs only when its
 * picture is drawn. Numbers have gaps, and one without an entry gets no picture. Giving a number
 * to another scene changes what is seen behind looks that already keep it.
 */
import type { Svg } from '../base/svg.ts';
import type { Pictures } from '../picture.ts';
import { cover } from './cover.ts';
import { faraway } from './faraway.ts';
import { BACKGROUND } from './ground.ts';
import { indoors } from './indoors.ts';
import { NEW_PAGE, newPage } from './newPage.ts';
import { outdoors } from './outdoors.ts';
import { RIBBON, ribbon } from './ribbon.ts';
import { seasonal } from './seasonal.ts';

/** By the number that looks keep, and that stands in the address. 0 is for whoever has chosen no look, 1 for girls, 2 for boys. */
export const BACKGROUNDS: Record<number, () => Svg> = {
  0: outdoors.plain,
  1: outdoors.meadow,
  2: outdoors.kiteHill,
  3: outdoors.beach,
  4: outdoors.wood,
  5: outdoors.spoolTown,
  6: seasonal.christmas,
  7: seasonal.newYear,
  11: seasonal.snow,
  12: faraway.seaBed,
  13: faraway.space,
  14: indoors.party,
  21: indoors.toyShelf,
  22: faraway.jungle,
  23: faraway.stars,
  24: indoors.sewingRoom,
  25: indoors.stage,
  26: outdoors.rainbow,
  27: outdoors.sunset,
  28: faraway.city,
  34: seasonal.halloween,
  44: outdoors.poppies,
};

/** Of the cover, by layout. */
const COVERS = { w320: [289, 438], w768: [713, 824], browser: [624, 624] } as const;

/**
 * Number 12 becomes look_bg_12.jpg in the common size of backgrounds, drawn by the sea bed. A
 * cover is laid out anew for its own width and height, 289 x 438 for w320, rather than scaled from
 * one drawing.
 */
export const lookPictures: Pictures = {
  ...Object.fromEntries(
    Object.entries(BACKGROUNDS).map(([number, draw]) => [
      `lookbook/img/look_bg_${number}.jpg`,
      { ...BACKGROUND, draw },
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(COVERS).map(([layout, [width, height]]) => [
      `lookbook/img/cover_${layout}.png`,
      { width, height, draw: () => cover(width, height) },
    ]),
  ),
  'lookbook/img/ribbon.png': { ...RIBBON, draw: () => ribbon },
  'lookbook/img/new_page.png': { ...NEW_PAGE, draw: () => newPage },
};
