/*
 * Gathers the dress designs into one category, whose flags join the bits for the girl's top, the
 * girl's pants and the boy's pants. `satisfies` checks the shape but keeps the exact design names
 * in the type.
 */
import { pocketDress } from './pocketDress.ts';
import { jumperDress } from './jumperDress.ts';
import { pinafore } from './pinafore.ts';
import { hanbok } from './hanbok.ts';
import { anarkali } from './anarkali.ts';
import { party } from './party.ts';
import { shirtDress } from './shirtDress.ts';
import { kerchief } from './kerchief.ts';
import { kaftan } from './kaftan.ts';
import { type Category, COVERS_BOY_PANTS, COVERS_GIRL_PANTS, COVERS_GIRL_TOP } from '../category.ts';

export const dresses = {
  name: 'DRESSES',
  flags: COVERS_GIRL_TOP | COVERS_GIRL_PANTS | COVERS_BOY_PANTS,
  designs: { pocketDress, jumperDress, pinafore, hanbok, anarkali, party, shirtDress, kerchief, kaftan },
} satisfies Category;
