/*
 * Carries out the commands of the control door. For each one obey works out the aim and passes it,
 * with the door and the turn, to the entry of that name in the table. Some entries only leave
 * rules with the door for later traffic; the others act at once on sessions, accounts or the
 * realm. A command that cannot be done throws, and its message tells why.
 */
import { give, giveOpenly } from '../accounts/purse.ts';
import { sendBird, sendKivo } from '../anivent/birds.ts';
import type { Session } from '../framework/pipe/Session.ts';
import type { Turn } from '../framework/Turn.ts';
import { throwOut } from '../landingpage/logins.ts';
import { announce } from '../landingpage/systemMessage.ts';
import { Aim } from './Aim.ts';
import type { Command, Commands, Results } from './commands.ts';
import type { ControlDoor } from './ControlDoor.ts';

interface Context {
  door: ControlDoor;
  turn: Turn;
  aim: Aim;
}

type Obey<Name extends keyof Commands> = (command: Commands[Name], context: Context) => Results[Name] | void;

/** The clients whom a command concerns. */
function sessionsOf({ turn, aim }: Context): Session[] {
  const sessions = [...turn.realm.sessions.all()].filter((session) => aim.meets(session));
  // A name that fits no session is an error; without a name, an empty realm is none, and nothing
  // happens.
  if (aim.who !== undefined && sessions.length === 0) throw new Error(`${aim.who} is not here`);
  return sessions;
}

/** The player whom a command concerns. */
function playerOf({ aim }: Context): number {
  // Needs the name of an account: a session id or a label is enough for sessionsOf, but not here.
  // The player need not be connected.
  if (aim.player === undefined) throw new Error(`Nobody is called ${aim.who}`);
  return aim.player;
}

/**
 * Makes the table entry for one way. Without `times` the rule holds for a single answer.
 */
function order(way: 'hold' | 'reorder' | 'repeat' | 'refuse' | 'change') {
  return (
    { name, times = 1, fields = {} }: { name: string; times?: number; fields?: object },
    { door, aim }: Context,
  ) => door.order({ way, aim, name, times, fields });
}

const commands: { [Name in keyof Commands]: Obey<Name> } = {
  cut(_command, context) {
    for (const { pipe } of sessionsOf(context)) pipe?.cut();
  },
  close({ code, reason }, context) {
    for (const { pipe } of sessionsOf(context)) pipe?.close(code, reason && JSON.stringify(reason));
  },
  shut: ({ address }, { door, aim }) => door.order({ way: 'shut', aim, name: address, times: Infinity }),
  hold: order('hold'),
  reorder: order('reorder'),
  repeat: order('repeat'),
  refuse: order('refuse'),
  change: order('change'),
  release: (_command, { door, aim }) => door.release(aim),
  calm: (_command, { door, aim }) => door.calm(aim),
  push({ name, fields }, context) {
    for (const { pipe } of sessionsOf(context)) pipe?.push(name, fields);
  },
  kick({ message, title }, context) {
    throwOut(context.turn, playerOf(context), message, title);
  },
  announce({ message }, { turn }) {
    // Plain text is wrapped as { text }. A null becomes undefined, which passes the check below
    // and reaches announce as "nothing".
    const words = typeof message === 'string' ? { text: message } : (message ?? undefined);
    if (words && !words.text && !words.lumt) throw new Error('There is nothing to announce: give a text or a lumt');
    announce(turn, words);
  },
  hours({ isOpen }, { turn }) {
    turn.realm.isOpen = isOpen;
    turn.tellEverybody(isOpen ? 'system.serverOpen' : 'system.serverClosed', {});
  },
  clock({ time }, { turn }) {
    // Kept as a distance from the real time in ms: a time one hour from now gives 3600000.
    // Unreadable text gives NaN and is refused before the clock is touched.
    const ahead = time === null ? 0 : Date.parse(time) - Date.now();
    if (Number.isNaN(ahead)) throw new Error(`${time} is no time`);
    turn.realm.clock.ahead = ahead;
  },
  give(amounts, context) {
    const { points = 0, ...money } = amounts;
    // Looked up before anything is given, so that an unknown name changes nothing.
    const player = playerOf(context);
    give(context.turn.store, player, { points });
    giveOpenly(context.turn, player, money);
  },
  bird({ who, brings }, context) {
    const player = playerOf(context);
    if (brings === 'diamonds') sendBird(context.turn, player);
    else if (!sendKivo(context.turn, player)) throw new Error(`${who} has fetched the present of today`);
  },
  life({ isLively }, { turn }) {
    turn.realm.isLively = isLively;
  },
  log: (_command, { door, aim, turn }) => ({ packets: door.packets(aim, [...turn.realm.sessions.all()]) }),
};

/** Carries out one command. */
export function obey(door: ControlDoor, turn: Turn, command: Command): object {
  // Looks at own keys only; otherwise "toString" would be found on the prototype and run as a
  // command.
  if (!Object.hasOwn(commands, command.do)) throw new Error(`There is no command ${command.do}`);
  // Commands without `who` get an aim that meets everybody.
  const context = { door, turn, aim: new Aim(turn.store, 'who' in command ? command.who : undefined) };
  const run = commands[command.do] as Obey<keyof Commands>;
  // Most entries return nothing, and the reply is then an empty object.
  return run(command as never, context) ?? {};
}
