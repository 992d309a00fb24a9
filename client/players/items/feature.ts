/*
 * Names the collections for the time before log-in and the wardrobe store for after it, and
 * registers clothes as a kind on loading.
 */
import type { Feature } from '../../framework/start/Feature.ts';
import { addThingKind } from '../market/kinds.ts';
import { clothesThing } from './clothesThing.ts';
import { DressUpItemDataStore } from './DressUpItemDataStore.ts';
import { ItemCollectionController } from './ItemCollectionController.ts';

export const items: Feature = {
  beforeLogin: { ItemCollectionController },
  afterLogin: { DressUpItemDataStore },
};

addThingKind(clothesThing);
