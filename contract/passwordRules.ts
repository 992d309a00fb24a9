const SHORTEST = 6;
/** The log-in takes no more either. */
export const LONGEST_PASSWORD = 15;
/** What everybody would guess. */
const TOO_EASY = ['123456', 'tesku123', 'lol123'];

/** What the rules need to know of the realm and the player. */
export interface PasswordSetting {
  /** Expression that finds what no password may hold. */
  forbidden: string;
  /** The word "password" in the language of the realm. */
  wordForPassword: string;
  username?: string;
  /** Somebody who is still typing may go on after a blank. */
  mayEndBlank?: boolean;
}

/** Text id of the first rule that a new password breaks, or nothing where it is good. */
export function brokenPasswordRule(
  password: string,
  { forbidden, wordForPassword, username = '', mayEndBlank = false }: PasswordSetting,
): number | undefined {
  if (password.length < SHORTEST) return 2916;
  if (password.length > LONGEST_PASSWORD) return 2830;
  if (forbidden && new RegExp(forbidden, 'i').test(password)) return 1258;
  if (/^\s/.test(password)) return 1187;
  if (/\s\s/.test(password)) return 1188;
  if (!mayEndBlank && /\s$/.test(password)) return 1187;
  const lowerCase = password.toLowerCase();
  const easy = [...TOO_EASY, wordForPassword.toLowerCase()];
  if (easy.some((word) => word && lowerCase.includes(word))) return 2917;
  if (username && lowerCase.includes(username.toLowerCase())) return 2918;
  return undefined;
}
