import type { Weave } from '../../base/cloths.ts';
import { type Colour, dark, light } from '../../base/colours.ts';
import type { GarmentCloth } from '../garment.ts';

export const CREAM = '#FFF3DC';
export const BRASS = '#F2B138';

/** Cream, or the second colour where the cloth is cream itself: for laces, cords and flakes that must be seen. */
export const pale = ({ main, second }: GarmentCloth): Colour => (main === CREAM ? second : CREAM);

/** The thread that closes a seam on a cloth of this colour. */
export const seam = (colour: Colour): Colour => light(colour, 0.62);

/** The same colours, woven as the design asks for, whatever the cloth was. */
export const woven = (cloth: GarmentCloth, weave?: Weave): GarmentCloth => ({ ...cloth, weave });

/** Denim and cord are woven in one colour. */
export const ribbed = (cloth: GarmentCloth, weave: 'denim' | 'cord'): GarmentCloth => ({
  ...cloth,
  weave,
  second: dark(cloth.main, 0.4),
});

/** Plain cloth of another colour, for trims and pieces that are set in. */
export const dyed = (cloth: GarmentCloth, main: Colour): GarmentCloth => ({ ...cloth, main, weave: undefined });
