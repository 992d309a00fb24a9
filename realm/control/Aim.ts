import type { Client } from '../framework/Meddler.ts';
import type { Store } from '../store.ts';

/** Whom a command or a rule is meant for. */
export class Aim {
  readonly who: string | undefined;
  /** Account id, where `who` is the name of a player. */
  readonly player: number | undefined;

  constructor(store: Store, who: string | undefined) {
    this.who = who;
    this.player = store.row<{ id: number }>('select id from accounts where name = ?', who ?? '')?.id;
  }

  meets({ id, label, player }: Client): boolean {
    if (this.who === undefined) return true;
    return this.who === id || this.who === label || (player !== undefined && player === this.player);
  }
}
