/*
 * Gathers the trouser designs into one category; `satisfies` checks its shape and still keeps the
 * exact design names in the type.
 */
import { jeans } from './jeans.ts';
import { cargo } from './cargo.ts';
import { flares } from './flares.ts';
import { joggers } from './joggers.ts';
import { leggings } from './leggings.ts';
import { salwar } from './salwar.ts';
import { shorts } from './shorts.ts';
import { culottes } from './culottes.ts';
import { patched } from './patched.ts';
import { hoopShorts } from './hoopShorts.ts';
import { type Category, COVERS_BOY_PANTS, COVERS_GIRL_PANTS, TORSO_INNER } from '../category.ts';

/**
 * The flags are joined with `|` and stand on the category, so no design repeats them.
 */
export const pants = {
  name: 'PANTS',
  flags: TORSO_INNER | COVERS_GIRL_PANTS | COVERS_BOY_PANTS,
  designs: { jeans, cargo, flares, joggers, leggings, salwar, shorts, culottes, patched, hoopShorts },
} satisfies Category;
