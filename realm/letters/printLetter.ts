/** A letter that the realm would mail. Neither code nor link ever goes to a client: who reads the console has got it. */
export interface Letter {
  /** E-mail address. */
  to: string;
  about: string;
  /** What the letter brings: a code to type in, or a link to open. */
  code?: string;
  link?: string;
}

/** No control characters: what a player typed as an address must not draw on the console. */
const plain = (words: string): string => words.replaceAll(/[\p{Cc}\p{Cf}]/gu, ' ');

export function printLetter({ to, about, code, link }: Letter): void {
  const lines = [`Letter to ${plain(to)}`, plain(about), code && `Code: ${code}`, link && `Open: ${link}`];
  process.stdout.write(`\n${lines.filter(Boolean).join('\n  ')}\n\n`);
}
