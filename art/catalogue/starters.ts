/*
 * Builds the ready-made garments that each gender may pick from, by calling wear with a garment
 * kind, the name of a cut and its colours. Hair gets an entry of HAIR_COLOURS as it stands, while
 * tops, pants, shoes and the two head coverings that end the hair, hijab and turban, get a cloth
 * made from PALETTES. Both lists run in the same order: nine of hair, nine tops, six pants and
 * five shoes. Replacing an entry in its slot leaves the other ids alone, while inserting or
 * removing one shifts those after it.
 */
import { wear, type Worn } from '../figure/figure.ts';
import type { Gender } from '../figure/measures.ts';
import type { GarmentCloth } from '../garments/garment.ts';
import { HAIR_COLOURS } from '../garments/hair/colours.ts';
import { hair } from '../garments/hair/index.ts';
import { PALETTES } from '../garments/palettes.ts';
import { pants } from '../garments/pants/index.ts';
import { shoes } from '../garments/shoes/index.ts';
import { tops } from '../garments/tops/index.ts';

/**
 * The palette is spread into a new object, so the shared entry of PALETTES is not changed. `more`
 * comes second and therefore wins over a weave or motif that the palette brings itself: cloth(1, {
 * motif: 'star' }) is palette 1 with a star. The index has to exist, since spreading undefined
 * adds nothing and raises no error; the lists here go up to 13.
 */
const cloth = (palette: number, more: Pick<GarmentCloth, 'weave' | 'motif'> = {}): GarmentCloth => ({
  ...PALETTES[palette]!,
  ...more,
});

/** What newcomers choose from, besides the hair that they come with. The place gives the id, and those behind are taken. */
export const STARTER_CLOTHES: Record<Gender, Worn[]> = {
  girl: [
    wear(hair, 'waves', HAIR_COLOURS[1]!),
    wear(hair, 'afro', HAIR_COLOURS[0]!),
    wear(hair, 'plaits', HAIR_COLOURS[5]!),
    wear(hair, 'long', HAIR_COLOURS[8]!),
    wear(hair, 'puffs', HAIR_COLOURS[0]!),
    wear(hair, 'sideBraid', HAIR_COLOURS[4]!),
    wear(hair, 'boxBraids', HAIR_COLOURS[1]!),
    wear(hair, 'pixie', HAIR_COLOURS[7]!),
    wear(hair, 'hijab', cloth(8)),
    wear(tops, 'tee', cloth(1, { motif: 'star' })),
    wear(tops, 'raglan', cloth(7, { motif: 'cloud' })),
    wear(tops, 'tee', cloth(10, { weave: 'argyle' })),
    wear(tops, 'breton', cloth(10)),
    wear(tops, 'hoodie', cloth(4, { motif: 'moon' })),
    wear(tops, 'puffBlouse', cloth(12, { weave: 'sprig' })),
    wear(tops, 'kurta', cloth(8)),
    wear(tops, 'polo', cloth(5)),
    wear(tops, 'foxJumper', cloth(3)),
    wear(pants, 'jeans', cloth(3)),
    wear(pants, 'leggings', cloth(13)),
    wear(pants, 'shorts', cloth(2)),
    wear(pants, 'flares', cloth(7)),
    wear(pants, 'joggers', cloth(6)),
    wear(pants, 'salwar', cloth(4)),
    wear(shoes, 'trainers', cloth(3)),
    wear(shoes, 'maryJanes', cloth(0)),
    wear(shoes, 'wellies', cloth(1)),
    wear(shoes, 'sandals', cloth(11)),
    wear(shoes, 'highTops', cloth(4)),
  ],
  boy: [
    wear(hair, 'afro', HAIR_COLOURS[0]!),
    wear(hair, 'quiff', HAIR_COLOURS[5]!),
    wear(hair, 'curtains', HAIR_COLOURS[7]!),
    wear(hair, 'twists', HAIR_COLOURS[1]!),
    wear(hair, 'shag', HAIR_COLOURS[4]!),
    wear(hair, 'buzz', HAIR_COLOURS[0]!),
    wear(hair, 'locs', HAIR_COLOURS[1]!),
    wear(hair, 'fauxHawk', HAIR_COLOURS[8]!),
    wear(hair, 'turban', cloth(3)),
    wear(tops, 'hoodie', cloth(5, { motif: 'bolt' })),
    wear(tops, 'tee', cloth(3, { weave: 'zigzag' })),
    wear(tops, 'raglan', cloth(10, { motif: 'kite' })),
    wear(tops, 'jersey', cloth(0)),
    wear(tops, 'flannel', cloth(2)),
    wear(tops, 'tee', cloth(1, { motif: 'sprout' })),
    wear(tops, 'polo', cloth(8)),
    wear(tops, 'kurta', cloth(10)),
    wear(tops, 'foxJumper', cloth(13)),
    wear(pants, 'jeans', cloth(3)),
    wear(pants, 'cargo', cloth(11)),
    wear(pants, 'shorts', cloth(9)),
    wear(pants, 'joggers', cloth(13)),
    wear(pants, 'hoopShorts', cloth(0)),
    wear(pants, 'patched', cloth(8)),
    wear(shoes, 'trainers', cloth(0)),
    wear(shoes, 'highTops', cloth(2)),
    wear(shoes, 'wellies', cloth(5)),
    wear(shoes, 'sandals', cloth(9)),
    wear(shoes, 'skates', cloth(3)),
  ],
};
