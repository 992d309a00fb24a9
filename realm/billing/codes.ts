/*
 * Turns a typed code into diamonds, sapphires and things. useCode asks the allowance first, brings
 * the text into the form of the list, and notes the code as used before anything is given.
 * Whatever stops it is thrown as a refusal with its own text.
 */
import { type KnownType, ThingType } from '../../contract/market.ts';
import type { Answer } from '../../contract/messages.ts';
import { give, type Price } from '../accounts/purse.ts';
import { Allowance } from '../framework/Allowance.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import { giveThings } from './giveThings.ts';

/**
 * The primary key lets each player use a code once, while others still can.
 */
export const codeTable = `
  create table used_codes (
    player integer not null references accounts on delete cascade,
    code text not null,
    primary key (player, code)
  ) strict, without rowid`;

interface Code extends Price {
  things?: KnownType[];
  /** It was good once. */
  isOld?: boolean;
}

const { CLOTHES, FURNITURE, FENBY } = ThingType;
/** Written in capitals, without blanks. The first one stands in a post of the Button Museum. */
const CODES: Partial<Record<string, Code>> = {
  'KITE-2407': { diamonds: 50, things: [CLOTHES, FURNITURE, FENBY] },
  'SOCK-1212': { diamonds: 30, sapphires: 1 },
  'SNOW-0601': { isOld: true },
};

const UNKNOWN = 5938;
const USED = 5939;
const OLD = 5940;
const TOO_MANY = 5941;

/** Nobody guesses a code. */
const wrongCodes = new Allowance('wrong shop codes', 10, 300);

/** Gives a player what a code brings. Each works once for everybody. */
export function useCode(turn: Turn, player: number, typed: string): Answer<'promocodes.findByValue'> {
  const { store } = turn;
  if (wrongCodes.isUsedUp(turn, player)) throw refusal({ errorText: text(TOO_MANY) });
  // This form is also what gets stored, so "kite - 2407" and "KITE-2407" are one code.
  const name = typed.replaceAll(/\s/g, '').toUpperCase();
  const code = Object.hasOwn(CODES, name) ? CODES[name] : undefined;
  if (!code) {
    // Only unknown codes count as guesses; old and used ones cost nothing.
    wrongCodes.use(turn, player);
    throw refusal({ errorText: text(UNKNOWN) });
  }
  if (code.isOld) throw refusal({ errorText: text(OLD) });
  // With the row already there the insert is ignored and changes is 0: check and claim are one
  // statement.
  const { changes } = store.run('insert or ignore into used_codes values (?, ?)', player, name);
  if (changes === 0) throw refusal({ errorText: text(USED) });
  const { diamonds = 0, sapphires = 0, things = [] } = code;
  give(store, player, { diamonds, sapphires });
  return { diamondsAmount: diamonds, sapphiresAmount: sapphires, ...giveThings(turn, player, things) };
}
