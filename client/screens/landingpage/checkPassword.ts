import { brokenPasswordRule } from '../../../contract/passwordRules.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';

/** Text id of the first rule that a new password breaks, or nothing where it is good. */
export const checkPassword = (
  password = '',
  username = '',
  includeTrailingWhiteSpaceCheck = false,
): number | undefined =>
  brokenPasswordRule(password, {
    forbidden: RealmUtil.get().getLegalCharactersPasswordRegExpString(),
    wordForPassword: Lumt.get(1001),
    username,
    mayEndBlank: !includeTrailingWhiteSpaceCheck,
  });
