import type { Store } from '../store.ts';
import type { Deed } from './deeds.ts';
import { usesTable } from './Allowance.ts';
import { factTable } from './facts.ts';
import type { AnyHandler } from './pipe/Desk.ts';
import type { Turn } from './Turn.ts';
import type { Addresses } from './web/WebServer.ts';

/** Makes tables or seeds a part of the world. It runs once in the life of a store. */
export type Step = (store: Store, now: number) => void;

/** What one part of the world brings to the realm. */
export interface Feature {
  /** Stands in every store: never change it. */
  name: string;
  /** In order. Once others may have run a step, leave it as it is and add the next one. */
  steps?: Step[];
  /** Answers on the pipe, by message name. */
  handlers?: Record<string, AnyHandler>;
  /** Answers over HTTP, by path. */
  addresses?: Addresses;
  /** What happens by itself: called every second. */
  beat?: (turn: Turn) => void;
  /** What the realm's own players do: called every second while the world is lively. */
  life?: (turn: Turn) => void;
  /** What they do for a person who is there without having been asked: one thing at a time, whoever's it is. */
  deeds?: Deed[];
}

/** Runs the steps that a store has not seen yet, each whole or not at all. */
export function runSteps(store: Store, features: readonly Feature[], now: number): void {
  const names = features.map(({ name }) => name);
  const twice = names.find((name, place) => names.indexOf(name) !== place);
  if (twice !== undefined) throw new Error(`Two features are called ${twice}: the steps of the second would never run`);
  store.exec('create table if not exists steps (feature text, number integer, primary key (feature, number)) strict');
  store.exec(factTable);
  store.exec(usesTable);
  for (const { name, steps = [] } of features) {
    for (const [number, step] of steps.entries()) {
      if (store.row('select 1 from steps where feature = ? and number = ?', name, number)) continue;
      store.transaction(() => {
        step(store, now);
        store.run('insert into steps values (?, ?)', name, number);
      });
    }
  }
}
