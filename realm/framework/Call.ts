import type { PushName, Pushes } from '../../contract/messages.ts';
import type { Session } from './pipe/Session.ts';
import type { Realm } from './Realm.ts';
import { loginRequired, refusal } from './Refusal.ts';
import { Turn } from './Turn.ts';

/** A turn that a client has asked for. */
export class Call extends Turn {
  readonly session: Session;
  /** Page of the client that asks. */
  readonly page: number;

  constructor(realm: Realm, session: Session, page: number) {
    super(realm, session);
    this.session = session;
    this.page = page;
  }

  /** Account id of whoever asks. */
  get player(): number {
    return this.requirePlayer();
  }

  /** Without a login there is no answer. */
  requirePlayer(): number {
    // A client that is about to reload must not be sent back to log in: it would throw out the one that took its place.
    if (this.session.isOver) throw refusal();
    if (this.session.player === undefined) throw loginRequired();
    return this.session.player;
  }

  /** The page that asks hears of this topic until it closes. */
  follow(topic: string): void {
    const { topics } = this.session;
    this.afterwards(() => topics.set(this.page, (topics.get(this.page) ?? new Set()).add(topic)));
  }

  /** Sends something after the answer to the very client that asks, where that is how it learns of it. */
  tellAsker<Name extends PushName>(name: Name, fields: Pushes[Name]): void {
    this.afterwards(() => this.session.pipe?.push(name, fields));
  }
}
