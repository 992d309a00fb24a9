import type { Turn } from '../framework/Turn.ts';

export type Currency = 'points' | 'diamonds' | 'sapphires';

/** Gives a player something. Their client hears of diamonds and sapphires, and counts them up, unless it asked itself. */
export function give(turn: Turn, player: number, currency: Currency, amount: number): void {
  turn.store.run(`update accounts set ${currency} = ${currency} + ? where id = ?`, amount, player);
  if (currency !== 'points') turn.tell(player, 'receive.currency', { amount, [currency]: true });
}
