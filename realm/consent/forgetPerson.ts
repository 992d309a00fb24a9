import type { Turn } from '../framework/Turn.ts';
import { forgetDetails } from '../friendfinder/pupils.ts';
import { forgetAddresses } from '../settings/addresses.ts';

/** Whoever takes their consent back gives up with it what was known of the person: addresses, age and school. */
export function forgetPerson({ store }: Turn, player: number): void {
  forgetAddresses(store, player);
  forgetDetails(store, player);
  store.run('update accounts set born = 0 where id = ?', player);
  store.run('update consents set age = null where player = ?', player);
}
