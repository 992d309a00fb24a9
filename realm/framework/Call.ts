import type { PushName, Pushes } from '../../contract/messages.ts';
import type { ClientSignature } from '../../contract/packets.ts';
import { keepNewest } from './keepNewest.ts';
import type { Session } from './pipe/Session.ts';
import type { Realm } from './Realm.ts';
import { loginRequired, refusal } from './Refusal.ts';
import { Turn } from './Turn.ts';

/** No client has more pages open, and none of them follows more: all of it is looked through whenever somebody is told. */
const [MOST_PAGES, MOST_TOPICS] = [100, 1000];

/** A turn that a client has asked for. */
export class Call extends Turn {
  readonly session: Session;
  /** Page of the client that asks. */
  readonly page: number;
  readonly #signature: ClientSignature;

  constructor(realm: Realm, session: Session, signature: ClientSignature) {
    super(realm, session);
    this.session = session;
    this.page = signature.p;
    this.#signature = signature;
  }

  /** Account id of whoever asks. */
  get player(): number {
    return this.requirePlayer();
  }

  /** The same for handlers that answer before anybody has logged in, too: then there is none. */
  get playerIfAny(): number | undefined {
    // A client that is about to reload must not be sent back to log in: it would throw out the one that took its place.
    if (this.session.isOver) throw refusal();
    return this.session.player;
  }

  /** Without a login there is no answer. */
  requirePlayer(): number {
    const player = this.playerIfAny;
    if (player === undefined) throw loginRequired();
    return player;
  }

  /**
   * Asked by what sets a thing anew, such as an outfit. Over long-polling requests overtake each other: false when the
   * client has set the same thing later, and that has come already. Then it stays, and the answer is what stands.
   */
  isLatest(thing: string): boolean {
    if (this.session.hasLater(thing, this.#signature)) return false;
    this.afterwards(() => this.session.noteLatest(thing, this.#signature));
    return true;
  }

  /** The page that asks hears of this topic until it closes. Then `onLeave` is called: the player has another one open. */
  follow(topic: string, onLeave?: (call: Call) => void): void {
    const { topics } = this.session;
    this.afterwards(() => {
      const known = topics.get(this.page) ?? new Map<string, typeof onLeave>();
      topics.set(this.page, known.set(topic, onLeave));
      keepNewest(known, MOST_TOPICS);
      keepNewest(topics, MOST_PAGES);
    });
  }

  /** The page that asks is closed and hears of nothing any more. */
  unfollow(): void {
    const { topics } = this.session;
    const left = topics.get(this.page);
    topics.delete(this.page);
    for (const onLeave of left?.values() ?? []) onLeave?.(this);
  }

  /** Sends something after the answer to the very client that asks, where that is how it learns of it. */
  tellAsker<Name extends PushName>(name: Name, fields: Pushes[Name]): void {
    this.afterwards(() => this.session.pipe?.push(name, fields));
  }
}
