/*
 * Draws every design in WARDROBE for each set of measures and checks the sprites that joined
 * returns. A plain draw is compared with one in another palette, weave and motif: ids, their order
 * and rounded boxes have to agree.
 */
import { Resvg } from '@resvg/resvg-js';
import { expect, test } from 'vitest';
import { picture } from '../base/svg.ts';
import { MEASURES } from '../figure/measures.ts';
import { joined, type Sprite } from './garment.ts';
import { PALETTES } from './palettes.ts';
import { WARDROBE } from './wardrobe.ts';

const SLEEVES = [10, 20, 140, 150];
/** The sprites that the pieces of each category may hang on; limbs come with the negative of each. */
const ALLOWED: Record<string, number[]> = {
  tops: [70, ...SLEEVES],
  jackets: [70, ...SLEEVES],
  pants: [80, 50, 60, 120, 130],
  skirts: [80],
  dresses: [70, 80, ...SLEEVES],
  shoes: [40, 41, 110, 111],
  hair: [100],
  hats: [100],
  glasses: [100],
  bags: [70],
  scarves: [70],
  jewellery: [70, 100, 30, 160],
  stuff: [70, 150, 160],
  eyes: [100],
  contacts: [100],
  makeup: [100, 101],
  lipstick: [102, 103, 104, 105, 106, 107, 108],
  paint: [100, 120, 20, 30, 150, 160],
  studs: [100],
};

const designs = Object.entries(WARDROBE).flatMap(([shelf, category]) =>
  Object.entries(category.designs).map(([name, draw]) => ({ shelf, name, draw })),
);

/**
 * Resvg measures the art on a 600 by 800 picture. Rounding absorbs small fractions; art without a
 * box yields undefined, which is compared instead.
 */
const box = ({ art }: Sprite) => {
  const size = new Resvg(picture(600, 800, art), { font: { loadSystemFonts: false } }).getBBox();
  return size && [size.x, size.y, size.width, size.height].map(Math.round);
};

test.each(designs)('$shelf/$name fits its category, and its cut does not depend on the cloth', ({ shelf, draw }) => {
  for (const cut of Object.values(MEASURES)) {
    const plain = joined(draw(cut, PALETTES[0]));
    // A second draw with the same input has to give equal sprites, so a design may not depend on
    // chance or a running counter.
    expect(joined(draw(cut, PALETTES[0]))).toEqual(plain);
    expect(plain.length).toBeLessThanOrEqual(10);
    // The sign is dropped, so -10 passes wherever 10 does. A shelf without an entry in ALLOWED
    // fails for each sprite it draws.
    expect(plain.filter(({ id }) => !ALLOWED[shelf]?.includes(Math.abs(id)))).toEqual([]);

    // A sheet's sprites are measured once for all its colours.
    const rich = joined(draw(cut, { ...PALETTES[10], weave: 'argyle', motif: 'kite' }));
    expect(rich.map(({ id }) => id)).toEqual(plain.map(({ id }) => id));
    expect(rich.map(box)).toEqual(plain.map(box));
  }
});
