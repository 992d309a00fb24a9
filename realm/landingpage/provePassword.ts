import { Allowance } from '../framework/Allowance.ts';
import type { Call } from '../framework/Call.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import { isPassword } from './passwords.ts';

/** More of them close an account for five minutes, to its owner as well. */
const wrongPasswords = new Allowance('wrong passwords', 10, 300);

/** Whether this is the password of an account, given with its hash. Refuses to look after too many wrong ones. */
export async function provePassword(
  call: Call,
  player: number,
  password: string,
  hashed: string | undefined,
): Promise<boolean> {
  if (wrongPasswords.isUsedUp(call, player)) throw refusal({ errorText: text(5941) });
  // Each counts as wrong until it has proved right: others may be tried at the same moment.
  wrongPasswords.use(call, player);
  if (hashed === undefined || !(await isPassword(password, hashed))) return false;
  wrongPasswords.renew(call, player);
  return true;
}
