import type { PushName, Pushes } from '../../contract/messages.ts';
import { Call } from './Call.ts';
import type { Turn } from './Turn.ts';

/** Tells these players, and the client that asks is no exception: it learns the outcome of its request only from this. */
export function tellAll<Name extends PushName>(
  turn: Turn,
  players: number | readonly number[],
  name: Name,
  fields: Pushes[Name],
): void {
  turn.tell(players, name, fields);
  if (!(turn instanceof Call) || turn.session.player === undefined) return;
  if ([players].flat().includes(turn.session.player)) turn.tellAsker(name, fields);
}

/** Tells everybody who has logged in, the client that asks as well. */
export function tellEveryPlayer<Name extends PushName>(turn: Turn, name: Name, fields: Pushes[Name]): void {
  turn.tellPlayers(name, fields);
  if (turn instanceof Call && turn.session.player !== undefined) turn.tellAsker(name, fields);
}

/** Tells whoever has a page open that follows this topic, the client that asks as well; with `among` only these players. */
export function tellEveryFollower<Name extends PushName>(
  turn: Turn,
  topic: string,
  name: Name,
  fields: Pushes[Name],
  among?: ReadonlySet<number>,
): void {
  turn.tellFollowers(topic, name, fields, among);
  if (!(turn instanceof Call) || !turn.session.follows(topic)) return;
  if (!among || among.has(turn.session.player ?? 0)) turn.tellAsker(name, fields);
}
