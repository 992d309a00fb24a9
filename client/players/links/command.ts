import type { CommandRecord } from '../../../contract/linkCommands.ts';
import type { Slot } from '../../framework/slot.ts';

export type CommandName = CommandRecord['cmd'];

type Named<Name, Record_ extends CommandRecord = CommandRecord> = Record_ extends { cmd: infer Names }
  ? Name extends Names
    ? Record_
    : never
  : never;

/** Runs another link command, of any form: one that a command holds inside it. */
export type Exec = (command: unknown) => void;

/** What each command does, given its record. */
export type Commands<Names extends CommandName = CommandName> = {
  [Name in Names]: (record: Named<Name>, exec: Exec) => void;
};

/** Ids come as numbers or as digits. */
export const wholeNumber = (id: number | string | undefined): number => Number.parseInt(String(id), 10);

/** Where a command leads. If this client doesn't have it, the log says so and nothing else happens. */
export function lead<Thing>({ current }: Slot<Thing>, to: (thing: Thing) => void): void {
  if (current) to(current);
  else console.log('A link command leads to something that does not exist here');
}
