import { AccountType } from '../../contract/codes/accounts.ts';
import { AvatarGender } from '../../contract/codes/items.ts';
import type { Store } from '../store.ts';
import { keepDetails } from './pupils.ts';
import { noteReward } from './reminders.ts';

const GIRLS =
  'Alva Ida Maja Luna Ronja Mille Freja Ella Nora Clara Tilde Liva Agnes Saga Vera Lily Olga Marie Asta Zoe';
const BOYS = 'Noah Emil Oskar Anton Kai Theo Malik Elias Otto Finn Hugo Liam Viggo Adam Jonas Leo Karl Milo Sami Albin';

/** So many schools have pupils: each some in one class, 5 B, and others here and there. */
const LIVELY_SCHOOLS = 4;
/** Grade and number of the class. */
const CLASSES = [
  [5, 2],
  [5, 2],
  [5, 2],
  [5, 1],
  [6, 2],
  [4, 1],
  [6, 3],
  [5, 1],
  [4, 2],
] as const;

/** Whom visitors are invited to be: they save details of their own. */
const VISITOR = 'Teal Fox';

/** Most of the realm's own players have saved where they go to school. */
export function goToSchool(store: Store, now: number): void {
  const players = store.rows<{ id: number; gender: 1 | 2 }>(
    'select id, gender from accounts where is_own = 1 and type = ? and not lite and name <> ? order by id',
    AccountType.NORMAL,
    VISITOR,
  );
  const names = { [AvatarGender.GIRL]: GIRLS.split(' '), [AvatarGender.BOY]: BOYS.split(' ') };
  for (const [place, { id, gender }] of players.entries()) {
    const [schoolGrade, schoolClass] = CLASSES[Math.floor(place / LIVELY_SCHOOLS) % CLASSES.length] ?? CLASSES[0];
    const schoolId = (place % LIVELY_SCHOOLS) + 1;
    keepDetails(store, now, id, { schoolId, schoolGrade, schoolClass, firstName: names[gender].shift() ?? 'Kim' });
    noteReward(store, id);
  }
}
