import { AccountType } from '../../contract/codes/accounts.ts';
import { wasPlayed } from '../one2one/life/marel.ts';
import type { Store } from '../store.ts';
import { hasChosen, keepInterests } from './interests.ts';
import { INTERESTS } from './names.ts';

/** What visitors find when they play as the player whom they are invited to be. */
const VISITOR = 'Teal Fox';
const VISITORS = ['Baking', 'Comics', 'Drawing', 'Football', 'Kites'];

/** What many like: by these players have several things in common. */
const POPULAR =
  'Baking, Books, Comics, Dogs, Drawing, Football, Kites, Music, Rabbits, Sewing, Swimming, Video games'.split(', ');
const FROM_POPULAR = [0, 2, 4, 5];
/** Of all others each player likes so many, one player after the other: nobody chooses something that they have to like alone. */
const FROM_OTHERS = [0, 1, 2, 3, 4, 5];

const pick = (list: readonly string[], from: number, steps: readonly number[]): string[] =>
  steps.flatMap((step) => list[(from + step) % list.length] ?? []);

/** The realm's own players like something. What a person has chosen who has played one of them stays. */
export function chooseFirst(store: Store): void {
  const others = INTERESTS.filter((interest) => !POPULAR.includes(interest));
  const players = store.rows<{ id: number; name: string }>(
    'select id, name from accounts where is_own = 1 and type = ? order by name = ?, id',
    AccountType.NORMAL,
    VISITOR,
  );
  for (const [place, { id, name }] of players.entries()) {
    if (hasChosen(store, id) && wasPlayed(store, id)) continue;
    store.run('delete from account_interests where player = ?', id);
    const liked = [...pick(POPULAR, place, FROM_POPULAR), ...pick(others, place * FROM_OTHERS.length, FROM_OTHERS)];
    keepInterests(store, id, name === VISITOR ? VISITORS : liked);
  }
}
