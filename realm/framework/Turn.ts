import type { PushName, Pushes } from '../../contract/messages.ts';
import type { Session } from './pipe/Session.ts';
import type { Realm } from './Realm.ts';
import type { Store } from '../store.ts';

/**
 * One turn in the life of the realm: what it changes is kept whole or not at all, and only then is anybody told.
 * The client that caused it knows already: it is never told of its own doing.
 */
export class Turn {
  readonly realm: Realm;
  readonly #maker: Session | undefined;
  readonly #afterwards: (() => void)[] = [];

  constructor(realm: Realm, maker?: Session) {
    this.realm = realm;
    this.#maker = maker;
    realm.lookAgain();
  }

  get store(): Store {
    return this.realm.store;
  }

  /** Unix seconds. */
  get now(): number {
    return this.realm.clock.seconds();
  }

  /** Tells these players, given by account id, whether one or many. */
  tell<Name extends PushName>(players: number | Iterable<number>, name: Name, fields: Pushes[Name]): void {
    const wanted = new Set(typeof players === 'number' ? [players] : players);
    this.#push(({ player }) => player !== undefined && wanted.has(player), name, fields);
  }

  /** Tells everybody who has logged in. */
  tellPlayers<Name extends PushName>(name: Name, fields: Pushes[Name]): void {
    this.#push(({ player }) => player !== undefined, name, fields);
  }

  /** Tells every client, also those on the landing page. */
  tellEverybody<Name extends PushName>(name: Name, fields: Pushes[Name]): void {
    this.#push(() => true, name, fields);
  }

  /** Tells whoever has a page open that follows this topic; with `among` only those of them who belong to these players. */
  tellFollowers<Name extends PushName>(
    topic: string,
    name: Name,
    fields: Pushes[Name],
    among?: ReadonlySet<number>,
  ): void {
    const isAmong = ({ player }: Session) => !among || (player !== undefined && among.has(player));
    this.#push((session) => session.follows(topic) && isAmong(session), name, fields);
  }

  /** Account ids of those who have such a page open now. */
  followersOf(topic: string): Set<number> {
    return this.realm.sessions.following(topic);
  }

  /** Does something once all changes are kept and the answer is out. */
  afterwards(action: () => void): void {
    this.#afterwards.push(action);
  }

  /** The changes are kept: now everybody hears of them. */
  finish(): void {
    for (const action of this.#afterwards.splice(0)) {
      try {
        action();
      } catch (error) {
        this.realm.journal.fault('After a turn', error);
      }
      this.realm.lookAgain();
    }
  }

  #push<Name extends PushName>(isMeant: (session: Session) => boolean, name: Name, fields: Pushes[Name]): void {
    this.afterwards(() => {
      for (const session of this.realm.sessions.all()) {
        if (session !== this.#maker && !session.isOver && isMeant(session)) session.pipe?.push(name, fields);
      }
    });
  }
}
