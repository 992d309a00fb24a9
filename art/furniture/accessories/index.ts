/*
 * Gathers the accessories into one category, so that other code can take them all from a single
 * place.
 */
import type { Category } from '../category.ts';
import { mushroomLamp } from './mushroomLamp.ts';
import { moonLamp } from './moonLamp.ts';
import { spoolLamp } from './spoolLamp.ts';
import { cactus } from './cactus.ts';
import { leafBasket } from './leafBasket.ts';
import { rockingSheep } from './rockingSheep.ts';
import { bear } from './bear.ts';
import { cushionPile } from './cushionPile.ts';
import { buttonTrain } from './buttonTrain.ts';
import { toyBox } from './toyBox.ts';
import { yarnBasket } from './yarnBasket.ts';
import { pumpkin } from './pumpkin.ts';
import { parcels } from './parcels.ts';
import { eggNest } from './eggNest.ts';
import { floorLamp } from './floorLamp.ts';
import { pottedPlant } from './pottedPlant.ts';

/**
 * A design's key is the name of its constant, so renaming the constant renames the key as well.
 * `satisfies` checks the shape but keeps these exact keys in the type; a new design needs both an
 * import and an entry.
 */
export const accessories = {
  name: 'ACCESSORIES',
  flags: 0,
  designs: {
    mushroomLamp,
    moonLamp,
    spoolLamp,
    cactus,
    leafBasket,
    rockingSheep,
    bear,
    cushionPile,
    buttonTrain,
    toyBox,
    yarnBasket,
    pumpkin,
    parcels,
    eggNest,
    floorLamp,
    pottedPlant,
  },
} satisfies Category;
