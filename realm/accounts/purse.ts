import { refusal } from '../framework/Refusal.ts';
import { tellAll } from '../framework/tellAll.ts';
import { type TextId, text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import { unreadPayouts } from '../one2one/unreadPayouts.ts';
import type { Store } from '../store.ts';
import { accountOf } from './accounts.ts';

/** All that a player can be given by number. Things to own are given by the market. */
export interface Gains {
  points?: number;
  diamonds?: number;
  sapphires?: number;
  shopVouchers?: number;
  roomVouchers?: number;
  /** For the Fenbys of others: as many more each day. */
  treats?: number;
}

export interface Price {
  diamonds?: number;
  sapphires?: number;
}

/** Vouchers pay the diamonds of new things, as far as they go. */
export interface Vouchers {
  kind: 'shopVouchers' | 'roomVouchers';
  upTo: number;
}

/** What is said to whoever has too little. */
const TOO_LITTLE: Record<keyof Price, TextId> = { diamonds: 1113, sapphires: 2386 };

const VOUCHERS = { shopVouchers: 'shop_vouchers', roomVouchers: 'room_vouchers' } as const;

/**
 * Gives a player something. Their client counts it by what brings it: the answer to a request, or a message when it is
 * read. Where nothing does, `giveOpenly` tells it.
 */
export function give(store: Store, player: number, gains: Gains): void {
  const { points = 0, diamonds = 0, sapphires = 0, shopVouchers = 0, roomVouchers = 0, treats = 0 } = gains;
  store.run(
    `update accounts set points = points + ?, diamonds = diamonds + ?, sapphires = sapphires + ?,
      shop_vouchers = shop_vouchers + ?, room_vouchers = room_vouchers + ?,
      treats_available = treats_available + ?, treats_total = treats_total + ? where id = ?`,
    points,
    diamonds,
    sapphires,
    shopVouchers,
    roomVouchers,
    treats,
    treats,
    player,
  );
}

/** Gives diamonds or sapphires out of the blue: the player's client counts them up. */
export function giveOpenly(turn: Turn, player: number, { diamonds = 0, sapphires = 0 }: Price): void {
  give(turn.store, player, { diamonds, sapphires });
  if (diamonds) tellAll(turn, player, 'receive.currency', { amount: diamonds, diamonds: true });
  if (sapphires) tellAll(turn, player, 'receive.currency', { amount: sapphires, sapphires: true });
}

/** What lies in messages that were not read yet can't be spent: no client shows it. */
export function balanceOf(store: Store, player: number): Required<Price> {
  const { diamonds, sapphires } = accountOf(store, player);
  return {
    diamonds: diamonds - unreadPayouts(store, player, 'diamonds'),
    sapphires: sapphires - unreadPayouts(store, player, 'sapphires'),
  };
}

/** The currency that a player has too little of, if any. */
export function lacks(store: Store, player: number, price: Price, vouchers = 0): keyof Price | undefined {
  const { diamonds, sapphires } = balanceOf(store, player);
  if ((price.diamonds ?? 0) - vouchers > diamonds) return 'diamonds';
  return (price.sapphires ?? 0) > sapphires ? 'sapphires' : undefined;
}

/** Takes a price, the only way to be paid. Whoever has too little is refused, with the words of that currency. */
export function take(store: Store, player: number, price: Price, vouchers?: Vouchers, words = TOO_LITTLE): void {
  const { diamonds = 0, sapphires = 0 } = price;
  if (!(diamonds >= 0 && sapphires >= 0)) throw refusal();
  const column = vouchers && VOUCHERS[vouchers.kind];
  const byVoucher = column ? Math.min(accountOf(store, player)[column], vouchers.upTo, diamonds) : 0;
  const missing = lacks(store, player, price, byVoucher);
  if (missing) throw refusal({ errorText: text(words[missing]) });
  store.run(
    'update accounts set diamonds = diamonds - ?, sapphires = sapphires - ? where id = ?',
    diamonds - byVoucher,
    sapphires,
    player,
  );
  if (column && byVoucher) store.run(`update accounts set ${column} = ${column} - ? where id = ?`, byVoucher, player);
}
