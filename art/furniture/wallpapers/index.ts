/*
 * Gathers the twelve wallpaper designs into one category record, with three flags combined into a
 * single number.
 */
import { type Category, PATTERN, WALL, WALL_MIRROR } from '../category.ts';
import { sprigs } from './sprigs.ts';
import { heartStripe } from './heartStripe.ts';
import { quilt } from './quilt.ts';
import { chalkBricks } from './chalkBricks.ts';
import { constellations } from './constellations.ts';
import { panelling } from './panelling.ts';
import { glazedTiles } from './glazedTiles.ts';
import { meadow } from './meadow.ts';
import { birches } from './birches.ts';
import { reef } from './reef.ts';
import { kiteHills } from './kiteHills.ts';
import { winterVillage } from './winterVillage.ts';

/**
 * Shorthand keys take their names from the imports, so renaming an import here renames the design
 * as well. `satisfies` checks the shape but keeps the exact keys in the type.
 */
export const wallpapers = {
  name: 'WALLPAPERS',
  flags: PATTERN | WALL | WALL_MIRROR,
  designs: {
    sprigs,
    heartStripe,
    quilt,
    chalkBricks,
    constellations,
    panelling,
    glazedTiles,
    meadow,
    birches,
    reef,
    kiteHills,
    winterVillage,
  },
} satisfies Category;
