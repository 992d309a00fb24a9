import { Lumt } from '../framework/texts/Lumt.ts';
import { RealmUtil } from '../framework/util/RealmUtil.ts';

const SHORTEST = 6;
const LONGEST = 15;
/** What everybody would guess. */
const TOO_EASY = ['123456', 'tesku123', 'lol123'];

/** Text id of the first rule that a new password breaks, or nothing where it is good. */
export function checkPassword(
  password = '',
  username = '',
  includeTrailingWhiteSpaceCheck = false,
): number | undefined {
  if (password.length < SHORTEST) return 2916;
  if (password.length > LONGEST) return 2830;
  const forbidden = RealmUtil.get().getLegalCharactersPasswordRegExpString();
  if (forbidden && new RegExp(forbidden, 'i').test(password)) return 1258;
  if (/^\s/.test(password)) return 1187;
  if (/\s\s/.test(password)) return 1188;
  if (includeTrailingWhiteSpaceCheck && /\s$/.test(password)) return 1187;
  const lowerCase = password.toLowerCase();
  const easy = [...TOO_EASY, Lumt.get(1001).toLowerCase()];
  if (easy.some((word) => word && lowerCase.includes(word))) return 2917;
  if (username && lowerCase.includes(username.toLowerCase())) return 2918;
  return undefined;
}
