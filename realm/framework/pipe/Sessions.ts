import { Session } from './Session.ts';

/** A client that has lost its line counts as there for this long: most lines are back within a second. */
const GRACE = 10_000;
/** Then its session is forgotten; should it come back after all, it starts anew. */
const FORGOTTEN_AFTER = 15 * 60_000;

export class Sessions {
  readonly #all = new Map<string, Session>();

  open(label?: string): Session {
    const session = new Session(label);
    this.#all.set(session.id, session);
    return session;
  }

  find(id: string | undefined): Session | undefined {
    return id === undefined ? undefined : this.#all.get(id);
  }

  all(): Iterable<Session> {
    return this.#all.values();
  }

  /** Those that play this account, normally one. */
  ofPlayer(player: number): Session[] {
    return [...this.#all.values()].filter((session) => session.player === player && !session.isOver);
  }

  /** Account ids of the people who are there now. */
  present(): Set<number> {
    return this.#players(() => true);
  }

  /** Those of them who have a page open that follows this topic. */
  following(topic: string): Set<number> {
    return this.#players((session) => session.follows(topic));
  }

  #players(isMeant: (session: Session) => boolean): Set<number> {
    const players = new Set<number>();
    for (const session of this.#all.values()) {
      const { player, isOver, isPaused, pipe } = session;
      const isThere = !isOver && !isPaused && pipe && pipe.silence() < GRACE;
      if (player !== undefined && isThere && isMeant(session)) players.add(player);
    }
    return players;
  }

  forgetTheGone(): void {
    for (const [id, { pipe, openedAt }] of this.#all) {
      if ((pipe ? pipe.silence() : performance.now() - openedAt) > FORGOTTEN_AFTER) this.#all.delete(id);
    }
  }
}
