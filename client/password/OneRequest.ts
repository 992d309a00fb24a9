import type { Answer, MessageName, Refusal, Request } from '../../contract/messages.ts';
import { pavrin } from '../framework/pavrin.ts';

/** Asks the server, and nothing more until it has answered: a second press is ignored. */
export class OneRequest {
  #isUnderWay = false;

  ask<Name extends MessageName>(
    name: Name,
    fields: Request<Name>,
    onAnswer: (answer: Answer<Name>) => void,
    onRefusal: (refusal: Refusal<Name>) => void = () => undefined,
  ): void {
    if (this.#isUnderWay) return;
    this.#isUnderWay = true;
    pavrin.getPage().pipeRequest(
      name,
      fields,
      (_handle, answer) => {
        this.#isUnderWay = false;
        onAnswer(answer as Answer<Name>);
      },
      (_handle, refusal) => {
        this.#isUnderWay = false;
        onRefusal(refusal);
      },
    );
  }
}
