import { AvatarGender } from '../../contract/codes/items.ts';

/** The clothes in which everybody starts, as avatar strings. */
const STARTER = {
  [AvatarGender.GIRL]: 'ATADABAPAA',
  [AvatarGender.BOY]: 'AkkvBACHHjUC',
};

/** What one of the realm's own characters wears, as accounts hold it. */
export function outfit(gender: 1 | 2): string {
  return JSON.stringify({ avatarString: STARTER[gender] });
}
