import { DatabaseSync, type DatabaseSyncInstance, type StatementSyncInstance } from '@photostructure/sqlite';

/** SQLite's word for a file that somebody else has open. */
const BUSY = 5;

export type Value = string | number | null | Uint8Array;

/**
 * The realm's memory, one SQLite file. What a statement has changed is on disk once it has returned,
 * inside a transaction once that has returned: whoever is told of it afterwards can rely on it.
 */
export class Store {
  readonly #database: DatabaseSyncInstance;
  readonly #statements = new Map<string, StatementSyncInstance>();
  /** Whether a transaction has been asked for, and whether it has begun: that is with its first change. */
  #inTransaction = false;
  #hasBegun = false;
  /** What stays of this transaction even if it is taken back. */
  #lasting: (() => void)[] = [];

  constructor(file: string) {
    this.#database = new DatabaseSync(file);
    try {
      // Two realms on one store would each know only half of who is there.
      this.#database.exec('pragma locking_mode = exclusive; pragma journal_mode = wal');
      this.#database.exec('pragma synchronous = full; pragma foreign_keys = on');
    } catch (error) {
      if ((error as { errcode?: number }).errcode !== BUSY) throw error;
      throw new Error(`Another realm runs on ${file}. Stop it, or name another folder with REALM_DATA.`);
    }
  }

  /** The first row that the query finds. The caller names the type of the columns that it asks for. */
  row<Row>(sql: string, ...values: Value[]): Row | undefined {
    return this.#prepared(sql).get(...values) as Row | undefined;
  }

  rows<Row>(sql: string, ...values: Value[]): Row[] {
    return this.#prepared(sql).all(...values) as Row[];
  }

  /** The numbers, such as account ids, that a query for a single column finds. */
  numbers(sql: string, ...values: Value[]): number[] {
    return this.rows<Record<string, number>>(sql, ...values).flatMap((row) => Object.values(row));
  }

  /** Changes something; returns how many rows, and the id of a new one. */
  run(sql: string, ...values: Value[]): { changes: number; id: number } {
    const { changes, lastInsertRowid } = this.#prepared(sql).run(...values);
    return { changes, id: Number(lastInsertRowid) };
  }

  /** Adds a row, given by column; returns its id. */
  insert(table: string, row: Record<string, Value>): number {
    const columns = Object.keys(row);
    const marks = columns.map(() => '?').join();
    return this.run(`insert into ${table} (${columns.join()}) values (${marks})`, ...Object.values(row)).id;
  }

  /** Several statements without values, as for making tables. */
  exec(sql: string): void {
    this.#begin();
    this.#database.exec(sql);
  }

  /**
   * Keeps all that `body` changes, or nothing where it throws. Within another transaction it is part of that one. Most
   * requests only read: they cost nothing here.
   */
  transaction<Result>(body: () => Result): Result {
    if (this.#inTransaction) return body();
    this.#inTransaction = true;
    try {
      const result = body();
      if (this.#hasBegun) this.#database.exec('commit');
      return result;
    } catch (error) {
      if (this.#hasBegun && this.#database.isTransaction) this.#database.exec('rollback'); // a full disk has ended it already
      this.#inTransaction = this.#hasBegun = false;
      const lasting = this.#lasting.splice(0);
      if (lasting.length > 0) this.transaction(() => lasting.forEach((change) => change()));
      throw error;
    } finally {
      this.#inTransaction = this.#hasBegun = false;
      this.#lasting = [];
    }
  }

  /** Changes something that stays though the transaction around it is taken back, such as a count of wrong tries. */
  changeForGood(change: () => void): void {
    change();
    if (this.#inTransaction) this.#lasting.push(change);
  }

  /** Also gives the file free, which the statements that were prepared would hold until the end of the process. */
  close(): void {
    this.#database.exec('pragma journal_mode = delete; pragma locking_mode = normal');
    this.#database.prepare('select count(*) from sqlite_master').get(); // the lock goes with the next look at the file
    this.#database.close();
  }

  #begin(): void {
    if (!this.#inTransaction || this.#hasBegun) return;
    this.#database.exec('begin');
    this.#hasBegun = true;
  }

  #prepared(sql: string): StatementSyncInstance {
    if (!/^\s*select\b/i.test(sql)) this.#begin();
    const statement = this.#statements.get(sql) ?? this.#database.prepare(sql);
    this.#statements.set(sql, statement);
    return statement;
  }
}
