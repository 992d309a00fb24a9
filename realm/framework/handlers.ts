import type { Answer, MessageName, Request } from '../../contract/messages.ts';
import type { Call } from './Call.ts';
import type { Check, Checks } from './checks.ts';

/** An answer that nobody reads need not be given. */
type Given<Name extends MessageName> = object extends Answer<Name> ? Answer<Name> | void : Answer<Name>;

/** How the realm answers one kind of request. */
export interface Handler<Name extends MessageName> {
  /** What each field of the request must be, or all of it: anything else is turned away and never reaches `answer`. */
  takes: Checks<Request<Name>> | Check<Request<Name>>;
  /** Answered before anybody has logged in, too. */
  withoutLogin?: true;
  /** Others hear of it, such as of words or a like: nobody does so much of this that it buries them. */
  reachesOthers?: true;
  /** Clients keep the answer and ask with its tag. */
  isKept?: true;
  /**
   * All that it changes is one transaction, then the answer goes out, then the pushes; it throws a refusal to say no.
   * What takes time comes first, in a promise of the function that then changes something and answers.
   */
  answer(request: Request<Name>, call: Call): Given<Name> | Promise<() => Given<Name>>;
}

/** The handlers of one part of the contract; a missing one fails the build. */
export type Handlers<Table> = { [Name in keyof Table & MessageName]: Handler<Name> };
