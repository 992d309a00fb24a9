/*
 * Gathers the tops into one category for WARDROBE, through which the wardrobe test finds each
 * design by its key.
 */
import { tee } from './tee.ts';
import { raglan } from './raglan.ts';
import { breton } from './breton.ts';
import { hoodie } from './hoodie.ts';
import { rollneck } from './rollneck.ts';
import { polo } from './polo.ts';
import { jersey } from './jersey.ts';
import { puffBlouse } from './puffBlouse.ts';
import { wrapTop } from './wrapTop.ts';
import { kurta } from './kurta.ts';
import { frillVest } from './frillVest.ts';
import { foxJumper } from './foxJumper.ts';
import { poncho } from './poncho.ts';
import { flannel } from './flannel.ts';
import { type Category, COVERS_GIRL_TOP } from '../category.ts';

/**
 * An import alone does not put a design on the shelf; it has to be listed in designs. satisfies
 * checks the shape against Category but keeps the exact keys in the type.
 */
export const tops = {
  name: 'TOPS',
  flags: COVERS_GIRL_TOP,
  designs: {
    tee,
    raglan,
    breton,
    hoodie,
    rollneck,
    polo,
    jersey,
    puffBlouse,
    wrapTop,
    kurta,
    frillVest,
    foxJumper,
    poncho,
    flannel,
  },
} satisfies Category;
