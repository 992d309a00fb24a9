import { createHash } from 'node:crypto';
import { SystemErrorType } from '../../../contract/codes/startUp.ts';
import { CACHE_IS_CURRENT, type ClientPacket } from '../../../contract/packets.ts';
import { text } from '../text.ts';
import { Call } from '../Call.ts';
import { type Check, fields } from '../checks.ts';
import { keepPace } from '../keepPace.ts';
import type { Realm } from '../Realm.ts';
import { Refusal } from '../Refusal.ts';
import type { Session } from './Session.ts';

/** A handler whose message is not known here. */
export interface AnyHandler {
  takes: Record<string, Check<unknown>> | Check<object>;
  withoutLogin?: true;
  reachesOthers?: true;
  isKept?: true;
  answer(request: object, call: Call): object | void | Promise<() => object | void>;
}

export interface Reply {
  body: object;
  ctag?: string;
  /** To be finished once the answer is out: now the others hear of it. */
  call?: Call;
}

/** Hands each request to its handler and turns what comes of it into an answer. */
export class Desk {
  readonly realm: Realm;
  readonly #handlers: Map<string, AnyHandler & { isAsAgreed: Check<object> }>;

  constructor(realm: Realm, handlers: Record<string, AnyHandler>) {
    this.realm = realm;
    this.#handlers = new Map(
      Object.entries(handlers).map(([name, handler]) => {
        const { takes } = handler;
        return [name, { ...handler, isAsAgreed: typeof takes === 'function' ? takes : fields(takes) }];
      }),
    );
  }

  answer(session: Session, packet: ClientPacket): Reply | Promise<Reply> {
    const { _: signature, ...request } = packet;
    const { h: name, ctag } = signature;
    const call = new Call(this.realm, session, signature);
    try {
      const refused = this.realm.meddler?.refuses(session, name);
      if (refused) throw new Refusal(refused);
      const handler = this.#handlers.get(name);
      if (!handler) throw new Error('There is no handler for this message');
      if (!handler.withoutLogin) call.requirePlayer();
      if (!handler.isAsAgreed(request)) throw new Error(`The request is not as agreed: ${typesOf(request)}`);
      const { store } = this.realm;
      const first = store.transaction(() => {
        if (handler.reachesOthers) keepPace(call, request);
        return handler.answer(request, call);
      });
      if (!(first instanceof Promise)) return replyOf(handler, call, first, ctag);
      return first
        .then((change) => replyOf(handler, call, store.transaction(change), ctag))
        .catch((error: unknown) => ({ body: this.#refusal(name, error) }));
    } catch (error) {
      return { body: this.#refusal(name, error) };
    }
  }

  #refusal(name: string, error: unknown): object {
    if (error instanceof Refusal) return error.body;
    this.realm.journal.fault(`Could not answer ${name}`, error);
    return { errorType: SystemErrorType.ERROR_UNCAUGHT_EXCEPTION, errorText: text(1138) };
  }
}

function replyOf({ isKept }: AnyHandler, call: Call, body: object | void, known: string | undefined): Reply {
  return isKept ? { ...tagged(body ?? {}, known), call } : { body: body ?? {}, call };
}

/** Tags an answer by its content, so that a client which has it already is not sent it again, whoever is logged in. */
function tagged(body: { ceparams?: unknown }, known: string | undefined): Pick<Reply, 'body' | 'ctag'> {
  const ctag = createHash('sha256').update(JSON.stringify(body)).digest('base64url').slice(0, 16);
  return known === ctag ? { body: { ceparams: body.ceparams }, ctag: CACHE_IS_CURRENT } : { body, ctag };
}

/** What a request looks like, without what stands in it: that may be a password. */
function typesOf(request: object): string {
  return JSON.stringify(Object.fromEntries(Object.entries(request).map(([key, value]) => [key, typeof value])));
}
