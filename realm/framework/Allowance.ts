import type { Store } from '../store.ts';

export const usesTable = `
  create table if not exists uses (allowance text not null, who text not null, time integer not null) strict;
  create index if not exists usesByWho on uses (allowance, who);
  create index if not exists usesByTime on uses (allowance, time)`;

/** Whatever knows store and time: a call, a turn. */
interface Moment {
  store: Store;
  /** Unix seconds. */
  now: number;
}

/**
 * How often something may happen within a while, for each player, name or address: wrong passwords, letters, searches.
 *
 *     const wrongCodes = new Allowance('wrong codes', 10, HOUR);
 *
 *     if (wrongCodes.isUsedUp(call, player)) throw refusal({ errorText: text(5941) });
 *     if (!isRight) {
 *       wrongCodes.use(call, player);
 *       throw refusal();
 *     }
 *
 * What was used counts though the request is refused, over all connections, and after a restart of the realm.
 */
export class Allowance {
  /** Stands in every store. */
  readonly #name: string;
  readonly #most: number;
  readonly #period: number;

  /** `period` in seconds. */
  constructor(name: string, most: number, period: number) {
    this.#name = name;
    this.#most = most;
    this.#period = period;
  }

  isUsedUp({ store, now }: Moment, who: number | string): boolean {
    // Either way, as the clock may have been set back.
    const sql = 'select count(*) from uses where allowance = ? and who = ? and abs(? - time) < ?';
    const [used = 0] = store.numbers(sql, this.#name, String(who), now, this.#period);
    return used >= this.#most;
  }

  use({ store, now }: Moment, who: number | string): void {
    store.changeForGood(() => {
      store.run('delete from uses where allowance = ? and time <= ?', this.#name, now - this.#period);
      store.run('delete from uses where allowance = ? and time >= ?', this.#name, now + this.#period);
      store.run('insert into uses values (?, ?, ?)', this.#name, String(who), now);
      // Whoever goes on all the same keeps it used up, and fills no store.
      const older = 'select rowid from uses where allowance = ? and who = ? order by rowid desc limit -1 offset ?';
      store.run(`delete from uses where rowid in (${older})`, this.#name, String(who), this.#most);
    });
  }

  /** All is as if nothing had been used, as after the right password. */
  renew({ store }: Moment, who: number | string): void {
    store.run('delete from uses where allowance = ? and who = ?', this.#name, String(who));
  }
}
