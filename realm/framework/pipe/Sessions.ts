import { Session } from './Session.ts';

/** A client that has lost its line counts as there for this long: most lines are back within a second. */
const GRACE = 10_000;
/** Then its session is forgotten; should it come back after all, it starts anew. */
const FORGOTTEN_AFTER = 15 * 60_000;

/**
 * Of the sessions that were opened last, so many can be without a player and without a line. Whoever opens more of them
 * doesn't want to play.
 */
const MOST_UNUSED = 10_000;

export class Sessions {
  readonly #all = new Map<string, Session>();
  /** Ids of the last ones, the oldest first. */
  readonly #opened = new Set<string>();

  open(label?: string): Session {
    const session = new Session(label);
    this.#all.set(session.id, session);
    this.#opened.add(session.id);
    if (this.#opened.size > MOST_UNUSED) this.#forgetUnused();
    return session;
  }

  #forgetUnused(): void {
    const [oldest = ''] = this.#opened;
    this.#opened.delete(oldest);
    const { player, isOver, pipe } = this.#all.get(oldest) ?? {};
    const isPlayed = player !== undefined && !isOver;
    if (!isPlayed && pipe?.silence() !== 0) this.#all.delete(oldest);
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
