import { Allowance } from '../framework/Allowance.ts';
import type { Turn } from '../framework/Turn.ts';

/** A letter that the realm would mail. Neither code nor link ever goes to a client: who reads the console has got it. */
export interface Letter {
  /** E-mail address. */
  to: string;
  about: string;
  /** What the letter brings: a code to type in, or a link to open. */
  code?: string;
  link?: string;
}

/**
 * For each mailbox. Codes are counted apart: whoever sends a child all sorts of links keeps nobody from a new password.
 */
const letters = new Allowance('letters', 5, 3600);

/** Many addresses can lead to one mailbox: what stands behind a plus is for its owner. */
const mailboxOf = (address: string): string =>
  address
    .trim()
    .toLowerCase()
    .replace(/\+[^@]*/, '');

/** Sends a letter once all changes are kept. Returns false where there have been too many within the hour. */
export function sendLetter(turn: Turn, letter: Letter): boolean {
  const mailbox = `${letter.code ? 'codes' : 'links'} for ${mailboxOf(letter.to)}`;
  if (letters.isUsedUp(turn, mailbox)) return false;
  letters.use(turn, mailbox);
  turn.afterwards(() => print(letter));
  return true;
}

/** No control characters: what a player typed as an address must not draw on the console. */
const plain = (words: string): string => words.replaceAll(/[\p{Cc}\p{Cf}]/gu, ' ');

function print({ to, about, code, link }: Letter): void {
  const lines = [`Letter to ${plain(to)}`, plain(about), code && `Code: ${code}`, link && `Open: ${link}`];
  process.stdout.write(`\n${lines.filter(Boolean).join('\n  ')}\n\n`);
}
