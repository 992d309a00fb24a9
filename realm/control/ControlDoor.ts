/*
 * Keeps rules that were ordered ahead and applies them as traffic passes: the hooks ask #next for
 * a matching rule, and each match uses up one of its times. Held answers wait until they are
 * released, reordered ones until the next packet of their session. Besides that, it logs the
 * packets it is shown, for the log command to read.
 */
import { SystemErrorType } from '../../contract/codes/startUp.ts';
import type { ErrorBody, ServerPacket } from '../../contract/packets.ts';
import type { Client, Line, Meddler } from '../framework/Meddler.ts';
import type { Session } from '../framework/pipe/Session.ts';
import type { Aim } from './Aim.ts';
import type { LoggedPacket } from './commands.ts';

const LONGEST_LOG = 5000;
const SECRET = /password|autologin/i;

type Way = 'shut' | 'hold' | 'reorder' | 'repeat' | 'refuse' | 'change';

interface Rule {
  way: Way;
  aim: Aim;
  /** Address or message. */
  name: string;
  /** How often it still applies. */
  times: number;
  /**
   * Laid over the body by "change" and over the error by "refuse"; the other ways ignore it.
   */
  fields?: object;
}

interface Waiting {
  session: Client;
  send: () => void;
}

/** Keeps what was ordered through the control door until its moment comes. */
export class ControlDoor implements Meddler {
  /**
   * Oldest first: where two rules match, the earlier one is used up before the later.
   */
  #rules: Rule[] = [];
  /** Answers that are kept back, and those that wait for the next one to overtake them. */
  #held: Waiting[] = [];
  #overtaken: Waiting[] = [];
  readonly #log: LoggedPacket[] = [];

  order(rule: Rule): void {
    this.#rules.push(rule);
  }

  /** Forgets what was ordered for somebody, or everything. */
  calm(aim: Aim): void {
    // Without a name all rules go. Otherwise names are compared as they were given, so a rule for
    // a session id outlasts a calm for the account name of the same player.
    this.#rules = this.#rules.filter((rule) => aim.who !== undefined && rule.aim.who !== aim.who);
    this.release(aim);
  }

  release(aim: Aim): void {
    const isMeant = ({ session }: Waiting) => aim.meets(session);
    const released = [...this.#overtaken, ...this.#held].filter(isMeant);
    // Both lists let go of these entries before anything is sent, so none can be released twice.
    this.#overtaken = this.#overtaken.filter((waiting) => !isMeant(waiting));
    this.#held = this.#held.filter((waiting) => !isMeant(waiting));
    for (const { send } of released) send();
  }

  packets(aim: Aim, sessions: Session[]): LoggedPacket[] {
    // The log knows only session ids, so a name finds just the packets of sessions that are passed
    // in here.
    const ids = new Set(sessions.filter((session) => aim.meets(session)).map(({ id }) => id));
    return this.#log.filter(({ session }) => aim.who === undefined || ids.has(session));
  }

  shuts(client: Client, address: string): boolean {
    return this.#next(client, address, 'shut') !== undefined;
  }

  refuses(client: Client, name: string): ErrorBody | undefined {
    const rule = this.#next(client, name, 'refuse');
    return rule && { errorType: SystemErrorType.ERROR_CUSTOM, isCustom: true, ...rule.fields };
  }

  alters<Body extends object>(client: Client, name: string, body: Body): Body {
    return { ...body, ...this.#next(client, name, 'change')?.fields };
  }

  delivers(session: Session, packet: ServerPacket, line: Line): void {
    // Taken out before this packet is looked at, or a reordered packet would release itself. With
    // A under "reorder" and B plain, A is numbered first, but B is posted first and A right behind
    // it.
    const overtaken = this.#overtaken.filter((waiting) => waiting.session === session);
    this.#overtaken = this.#overtaken.filter((waiting) => waiting.session !== session);
    const { h: name } = packet._;
    if (this.#next(session, name, 'hold')) {
      // Numbered only on release, unlike a reordered packet, which is numbered before it waits.
      this.#held.push({ session, send: () => line.post(line.number(packet)) });
    } else if (this.#next(session, name, 'reorder')) {
      const numbered = line.number(packet);
      this.#overtaken.push({ session, send: () => line.post(numbered) });
    } else {
      const numbered = line.number(packet);
      line.post(numbered);
      // The same numbered packet goes out again, not a copy with a number of its own.
      if (this.#next(session, name, 'repeat')) line.post(numbered);
    }
    for (const { send } of overtaken) send();
  }

  holds(client: Client, address: string): Promise<void> | undefined {
    if (!this.#next(client, address, 'hold')) return undefined;
    // The resolver serves as `send`, so a release lets the waiting request go on.
    return new Promise((send) => this.#held.push({ session: client, send }));
  }

  saw({ id }: Session, way: 'in' | 'out', packet: object): void {
    // The replacer also reaches nested fields; empty values stay as they are. Parsing the text
    // again gives the log a copy that later changes to the packet cannot touch.
    const masked = JSON.stringify(packet, (key, value: unknown) => (SECRET.test(key) && value ? '***' : value));
    this.#log.push({ at: Date.now(), session: id, way, packet: JSON.parse(masked) as LoggedPacket['packet'] });
    if (this.#log.length > LONGEST_LOG) this.#log.shift();
  }

  /** The rule that applies here, which is then used up once more. */
  #next(client: Client, name: string, way: Way): Rule | undefined {
    const rule = this.#rules.find((one) => one.way === way && one.name === name && one.aim.meets(client));
    // With 2 times, the second match removes the rule. Infinity less 1 is still Infinity, so such
    // a rule stays until it is calmed.
    if (rule && --rule.times === 0) this.#rules = this.#rules.filter((other) => other !== rule);
    return rule;
  }
}
