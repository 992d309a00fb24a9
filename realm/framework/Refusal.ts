import { SystemErrorType } from '../../contract/codes/startUp.ts';
import type { MessageName, Refusal as RefusalBody } from '../../contract/messages.ts';

/** Thrown by a handler that says no. Nothing is changed, and the client gets the words and fields that it shows. */
export class Refusal extends Error {
  readonly body: object;

  constructor(body: object) {
    super('Refused');
    this.body = body;
  }
}

/** The feature that asked shows the refusal itself: `throw refusal<'landingpage.login'>({ errorText: 'name' })`. */
export function refusal<Name extends MessageName>(fields: Partial<RefusalBody<Name>> = {}): Refusal {
  return new Refusal({ errorType: SystemErrorType.ERROR_CUSTOM, isCustom: true, ...fields });
}

export const loginRequired = (): Refusal => new Refusal({ errorType: SystemErrorType.ERROR_LOGIN_REQUIRED });
