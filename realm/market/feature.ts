import type { Feature } from '../framework/Feature.ts';
import { goShopping } from './customers.ts';
import { endOldOffers, offerTables } from './offers.ts';

/** How things change their owners, whatever they are. Each kind has its messages in its own feature. */
export const market = {
  name: 'market',
  steps: [(store) => store.exec(offerTables)],
  beat: endOldOffers,
  life: goShopping,
} satisfies Feature;
