/*
 * Turns a table of cloths and felt things into pictures, one for each key. The key becomes the
 * file name, so renaming it changes the address. All share the size in HOOP, and hoop runs when
 * draw is called.
 */
import type { Cloth } from '../base/cloths.ts';
import { DAWN, SKY } from '../base/colours.ts';
import { at, type Svg } from '../base/svg.ts';
import { tuft } from '../creatures/tuft.ts';
import { letter } from '../icons/letter.ts';
import { fox } from '../pets/forest/fox.ts';
import { standing } from '../pets/standing.ts';
import type { Pictures } from '../picture.ts';
import { cake } from './cake.ts';
import { choice } from './choice.ts';
import { family } from './family.ts';
import { HOOP, hoop } from './hoop.ts';
import { key } from './key.ts';
import { done, lock } from './lock.ts';
import { sorry } from './sorry.ts';
import { terms } from './terms.ts';

/**
 * These cloths carry no weave. A row that uses one spreads it into a new object and adds its own
 * weave, so the shared colours stay unchanged.
 */
const honey: Cloth = { main: DAWN, second: '#FFF1D2' };
const lilac: Cloth = { main: '#D8C3E6', second: '#E7D8F0' };
const sky: Cloth = { main: SKY, second: '#C2E6DF' };
const blue: Cloth = { main: '#BBD3EC', second: '#D3E3F4' };
const sage: Cloth = { main: '#C4DBA8', second: '#DCEBC8' };

/**
 * Things are drawn on a grid of 64, which hoop scales by 1.22 and moves by 25, 39, so 32, 32 lands
 * at about 64, 78, the centre of the hoop. The fox and the tuft are first fitted to that grid with
 * at.
 */
const HOOPS: Record<string, [cloth: Cloth, thing: Svg]> = {
  terms: [{ ...sky, weave: 'cross' }, terms],
  cake: [{ main: '#F6C9B0', second: '#FBDDCB', weave: 'dots' }, cake],
  family: [{ ...honey, weave: 'gingham' }, family],
  choice: [{ ...lilac, weave: 'dots' }, choice],
  letter: [{ ...blue, weave: 'gingham' }, letter],
  thanks: [{ ...sage, weave: 'sprig' }, at(32, 60, 0.125, standing(fox))],
  key: [{ ...honey, weave: 'cross' }, key],
  lock: [{ ...sky, weave: 'dots' }, lock],
  done: [{ ...sage, weave: 'dots' }, done],
  sorry: [{ ...lilac, weave: 'cross' }, sorry],
  lite: [{ ...honey, weave: 'dots' }, at(32, 33, 0.74, tuft)],
};

/** What a page of questions is about, as a picture above its words. */
export const hoopPictures: Pictures = Object.fromEntries(
  Object.entries(HOOPS).map(([name, [cloth, thing]]) => [
    `img/hoops/${name}.png`,
    { ...HOOP, density: 3, draw: () => hoop(cloth, thing) },
  ]),
);
