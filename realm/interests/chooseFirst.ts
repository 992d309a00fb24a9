import { AccountType } from '../../contract/codes/accounts.ts';
import type { Store } from '../store.ts';
import { INTERESTS, keepInterests } from './interests.ts';

/** What visitors find when they play as the player whom they are invited to be. */
const VISITOR = 'Teal Fox';
const VISITORS = ['Baking', 'Comics', 'Drawing', 'Football', 'Kites'];

/** What many like: by these players have several things in common. */
const POPULAR =
  'Baking, Books, Comics, Dogs, Drawing, Football, Kites, Music, Rabbits, Sewing, Swimming, Video games'.split(', ');
const FROM_POPULAR = [0, 2, 4, 5];
/** Of all others each player likes so many, one player after the other: nobody chooses something that they have to like alone. */
const FROM_OTHERS = [0, 1, 2, 3, 4];

const pick = (list: readonly string[], from: number, steps: readonly number[]): string[] =>
  steps.flatMap((step) => list[(from + step) % list.length] ?? []);

/** The realm's own players like something from the beginning. */
export function chooseFirst(store: Store): void {
  const others = INTERESTS.filter((interest) => !POPULAR.includes(interest));
  const players = store.rows<{ id: number; name: string }>(
    'select id, name from accounts where is_own = 1 and type = ? order by id',
    AccountType.NORMAL,
  );
  for (const [place, { id, name }] of players.entries()) {
    const liked = [...pick(POPULAR, place, FROM_POPULAR), ...pick(others, place * FROM_OTHERS.length, FROM_OTHERS)];
    keepInterests(store, id, name === VISITOR ? VISITORS : liked);
  }
}
