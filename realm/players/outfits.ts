import { AvatarGender } from '../../contract/codes/items.ts';
import { GUIDES } from '../accounts/guides.ts';
import { outfits } from '../items/catalogue.ts';
import type { Store } from '../store.ts';

/** The clothes in which everybody starts, as avatar strings. */
const STARTER = {
  [AvatarGender.GIRL]: 'ATADABAPAA',
  [AvatarGender.BOY]: 'AkkvBACHHjUC',
};

/** What one of the realm's own characters wears at first, as accounts hold it. */
export function outfit(gender: 1 | 2): string {
  return asHeld(STARTER[gender]);
}

const asHeld = (avatarString: string): string => JSON.stringify({ avatarString });

/** Guides and players put on clothes of their own. */
export function getDressed(store: Store): void {
  const dress = (id: number, avatarString = '') =>
    store.run('update accounts set avatar = ? where id = ?', asHeld(avatarString), id);
  for (const guide of ['marel', 'toben', 'drummel'] as const) dress(GUIDES[guide], outfits[guide]);
  for (const gender of [AvatarGender.GIRL, AvatarGender.BOY]) {
    const players = store.numbers('select id from accounts where is_own and gender = ? order by id', gender);
    const clothes = gender === AvatarGender.GIRL ? outfits.girls : outfits.boys;
    players.forEach((id, place) => dress(id, clothes[place % clothes.length]));
  }
}
